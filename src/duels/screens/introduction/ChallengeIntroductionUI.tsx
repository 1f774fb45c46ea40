/*
 * Draws the introduction page from top to bottom: a card with the name, a short text, the steps,
 * the play button and the questions. It keeps no state of its own: the open questions come in as
 * props, and presses go back out through the callbacks. What it tells comes as text keys from
 * `challengeIntroductionContent`. The texts of the steps are translated here while rendering,
 * whereas the questions go to `FaqList` as keys.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { FaintCircles } from '@/widgets/FaintCircles';
import { FaqList } from '@/widgets/FaqList';
import { Page } from '@/widgets/page/Page';
import { PageScroll } from '@/widgets/page/PageScroll';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { challengeIntroductionContent } from './challengeIntroductionContent';

type Props = {
  /**
   * Owned by the parent. A press on a question changes nothing here until the parent passes a new
   * array.
   */
  openFaqs: readonly number[];
  onExpandCollapse: (at: number) => void;
  onPlay: () => void;
  onBackPress: () => void;
};

/**
 * Read once when the module loads. That works because these are keys and not translated words,
 * which are looked up at render.
 */
const { howItWorks, faqs } = challengeIntroductionContent;

export function ChallengeIntroductionUI(props: Props) {
  const colors = useColors();
  const styles = introductionStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Used three times: in the bar, on the card, and after the word `introducing` in the first
  // heading, joined by a space.
  const name = translationFn(textKeys.challenge);
  return (
    <Page testID="duelIntroduction" bar={{ title: name, onBackPress: props.onBackPress }}>
      <PageScroll contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <FaintCircles />
          <AppText style={styles.name}>{name}</AppText>
          <AppText style={[text.subHeadlineBold, styles.light]}>
            {translationFn(textKeys.thinkFastScoreSmart)}
          </AppText>
        </View>
        <View style={styles.words}>
          <AppText role="heading" style={text.largeHeadlineBold}>
            {`${translationFn(textKeys.introducing)} ${name}`}
          </AppText>
          <AppText style={[text.subHeadlineRegular, text.labelsSecondary, styles.text]}>
            {translationFn(textKeys.introducingChallengeText)}
          </AppText>
        </View>
        <AppText role="heading" style={text.largeHeadlineBold}>
          {translationFn(howItWorks.header)}
        </AppText>
        {howItWorks.steps.map(({ title, description }) => (
          <View key={title.key} style={styles.step}>
            <AppText style={text.subHeadlineBold}>{translationFn(title)}</AppText>
            <AppText style={[text.bodyMedium, text.labelsSecondary, styles.text]}>
              {translationFn(description)}
            </AppText>
          </View>
        ))}
        <PrimaryButton
          testID="duelIntroduction.play"
          title={translationFn(textKeys.play)}
          onPress={props.onPlay}
        />
        <View style={styles.line} />
        <FaqList faqs={faqs} open={props.openFaqs} onPress={props.onExpandCollapse} />
      </PageScroll>
    </Page>
  );
}

/**
 * The card's background is a fixed colour, while the steps take theirs from the theme. An
 * `aspectRatio` of 2 makes the card half as high as it is wide, so 350 gives 175, and `overflow`
 * cuts the circles off at its rounded corners.
 */
const introductionStyles = stylesFor((colors) =>
  StyleSheet.create({
    content: { gap: 18 },
    card: {
      aspectRatio: 2,
      overflow: 'hidden',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 6,
      borderRadius: 25,
      backgroundColor: '#B3261E',
    },
    name: {
      fontFamily: 'VornelleDisplay-Regular',
      fontSize: 50,
      lineHeight: 62,
      color: colors.nonAdaptableLightText,
    },
    light: { color: colors.nonAdaptableLightText },
    words: { gap: 8 },
    text: { lineHeight: 22 },
    step: {
      gap: 5,
      padding: 16,
      borderRadius: 20,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    line: { height: StyleSheet.hairlineWidth, backgroundColor: colors.separatorNonOpaque },
  }),
);
