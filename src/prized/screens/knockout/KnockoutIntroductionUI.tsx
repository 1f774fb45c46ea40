/*
 * Explains the knockout mode on one scrolled page: a card, an introduction, the steps, the
 * benefits, a button to play and a list of questions. The steps, benefits and questions come from
 * knockoutIntroductionData, and their texts are keys that are translated when drawn. Which
 * questions are open is not kept here: the page is given their positions, reports a press through
 * onExpandCollapse and is drawn again with the new list.
 */
import { View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { FaintCircles } from '@/widgets/FaintCircles';
import { FaqList } from '@/widgets/FaqList';
import { Page } from '@/widgets/page/Page';
import { PageScroll } from '@/widgets/page/PageScroll';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { knockoutIntroductionData } from './knockoutIntroductionData';
import { knockoutIntroductionDetailStyle } from './knockoutIntroductionDetailStyle';

type Props = {
  /**
   * Positions in the list of questions, counted from 0: [0, 2] means that the first and the third
   * are open. Several can be open at once.
   */
  openFaqs: readonly number[];
  /**
   * Gets the position of the pressed question whether it is open or not; the parent adds it to the
   * list if it is absent and takes it out if it is there.
   */
  onExpandCollapse: (at: number) => void;
  /**
   * The parent leads to the list of active knockout quizzes; this page knows no routes.
   */
  navigateToPrizedQuizListing: () => void;
  onBackPress: () => void;
};

export function KnockoutIntroductionUI(props: Props) {
  const colors = useColors();
  const styles = knockoutIntroductionDetailStyle(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <Page
      testID="knockout"
      bar={{ title: translationFn(textKeys.knockout), onBackPress: props.onBackPress }}
    >
      <PageScroll contentContainerStyle={styles.content}>
        <KnockoutIntroductionContent />
        <PrimaryButton
          testID="knockout.play"
          title={translationFn(textKeys.play)}
          color={colors.shadesVividBlue}
          titleColor={colors.nonAdaptableLightText}
          onPress={props.navigateToPrizedQuizListing}
        />
        <View style={styles.line} />
        <FaqList
          faqs={knockoutIntroductionData.faqs}
          open={props.openFaqs}
          onPress={props.onExpandCollapse}
        />
      </PageScroll>
    </Page>
  );
}

/**
 * Returns a fragment, so its pieces are children of the scrolled column just like the button and
 * the questions, and are laid out by the same styles.content.
 */
function KnockoutIntroductionContent() {
  const colors = useColors();
  const styles = knockoutIntroductionDetailStyle(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <>
      <View style={styles.card}>
        <FaintCircles />
        <AppText style={[text.extraLargeHeadlineBold, styles.light]}>
          {translationFn(textKeys.knockout)}
        </AppText>
        <AppText style={[text.bodySemiBold, styles.light]}>
          {translationFn(textKeys.onlyTheBestSurvive)}
        </AppText>
      </View>
      <View style={styles.words}>
        <Heading text={textKeys.introducingKnockout} />
        <AppText style={[text.subHeadlineRegular, text.labelsSecondary, styles.text]}>
          {translationFn(textKeys.knockoutIntroductionShortDescription)}
        </AppText>
      </View>
      <HowItWorks />
      <View style={styles.line} />
      <View style={styles.words}>
        <Heading text={textKeys.whyYouWillLoveKnockoutMode} />
        {knockoutIntroductionData.usingBenefits.map((benefit) => (
          <AppText key={benefit.key} style={[text.subHeadlineMedium, styles.text]}>
            {`•  ${translationFn(benefit)}`}
          </AppText>
        ))}
      </View>
    </>
  );
}

/**
 * Draws each step as a picture with its words. The last one gets a wide form of its own, and the
 * others share the ordinary, centred one.
 */
function HowItWorks() {
  const colors = useColors();
  const styles = knockoutIntroductionDetailStyle(colors);
  const { bodyBold, captionMedium, labelsSecondary } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // The wide step is found by the length of this list, so a step added at the end becomes the wide
  // one, and the step that was last turns into an ordinary one.
  const steps = knockoutIntroductionData.howItWorks;
  return (
    <>
      <Heading text={textKeys.howKnockoutModeWorks} />
      <View style={styles.steps}>
        {steps.map(({ imageUrl, title, description }, at) => {
          // The last one closes the row on its own.
          const isWide = at === steps.length - 1;
          // With four steps, those at 0, 1 and 2 are centred and the one at 3 is wide. For the
          // wide one this is false, which React Native ignores in a list of styles. A single step
          // would be the wide one at once.
          const centred = !isWide && styles.centred;
          // The address of the picture is the key, so no two steps may share a picture.
          return (
            <View key={imageUrl} style={[styles.step, isWide && styles.wideStep]}>
              <Picture
                source={{ uri: imageUrl }}
                resizeMode="contain"
                style={isWide ? styles.widePicture : styles.picture}
              />
              <View style={[styles.stepWords, isWide && styles.wideWords]}>
                <AppText style={[bodyBold, centred]}>{translationFn(title)}</AppText>
                <AppText style={[captionMedium, labelsSecondary, styles.stepText, centred]}>
                  {translationFn(description)}
                </AppText>
              </View>
            </View>
          );
        })}
      </View>
    </>
  );
}

/**
 * Takes a key and not the words themselves, so a heading is translated in this one place. The role
 * lets screen readers announce the section as a heading.
 */
function Heading({ text }: { text: TextKey }) {
  const { translationFn } = useCustomTranslation();
  return (
    <AppText role="heading" style={textStyles(useColors()).largeHeadlineBold}>
      {translationFn(text)}
    </AppText>
  );
}
