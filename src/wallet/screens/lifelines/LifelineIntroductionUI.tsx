/*
 * Lays out the page that explains lifeline packs and sells them. The chip in the bar and the buy
 * button both call openShop, and the sheet at the end of the page is what the shop ref opens, so
 * it has to stay mounted here. The words come from lifelineIntroductionContent as text keys: the
 * benefits are translated here, while the questions go to FaqList as keys. The component keeps no
 * state, and the opened answers are passed in.
 */
import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { FaqList } from '@/widgets/FaqList';
import { Page } from '@/widgets/page/Page';
import { PageScroll } from '@/widgets/page/PageScroll';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { Tappable } from '@/widgets/Tappable';
import { LifelinePackListBottomSheet } from '../../parts/lifelinePacks/LifelinePackListBottomSheet';
import { PacksHeader } from '../../parts/lifelinePacks/PacksHeader';
import { lifelineIntroductionContent } from './lifelineIntroductionContent';

type Props = {
  /** How many the player has left. */
  lifelines: number;
  /**
   * Holds the numbers that FaqList gave to onExpandCollapse, so both sides must count the
   * questions in the same way.
   */
  openFaqs: readonly number[];
  onExpandCollapse: (at: number) => void;
  /**
   * Must be the same ref that openShop presents; with another one, the buttons would not open this
   * sheet.
   */
  shop: BottomSheetRef;
  /**
   * Decides for itself whether the sheet opens, since a guest has to log in first. Buttons here
   * should call this and not present the sheet on their own.
   */
  openShop: () => void;
  onBackPress: () => void;
};

export function LifelineIntroductionUI(props: Props) {
  const { lifelines, openFaqs, onExpandCollapse, openShop } = props;
  const styles = lifelineIntroductionStyles(useColors());
  const { translationFn } = useCustomTranslation();
  return (
    <Page
      testID="lifelines"
      bar={{
        title: translationFn(textKeys.lifelinePacks),
        onBackPress: props.onBackPress,
        customComponent: <LifelineChip count={lifelines} onPress={openShop} />,
      }}
    >
      <PageScroll contentContainerStyle={styles.content}>
        <View style={styles.band}>
          <PacksHeader />
        </View>
        <Introduction />
        <PrimaryButton
          testID="lifelines.buy"
          title={translationFn(textKeys.buyLifelinePacks)}
          onPress={openShop}
        />
        <View style={styles.line} />
        <FaqList
          faqs={lifelineIntroductionContent.faqs}
          open={openFaqs}
          onPress={onExpandCollapse}
        />
      </PageScroll>
      <LifelinePackListBottomSheet bottomSheetRef={props.shop} isLifelineIntroductionDetailRoute />
    </Page>
  );
}

/**
 * The label joins the count and the translated word, because a number alone tells a screen
 * reader's user little. The chip is at least 36 high, and a hitSlop of 6 on both sides brings the
 * touch area to 48.
 */
function LifelineChip({ count, onPress }: { count: number; onPress: () => void }) {
  const colors = useColors();
  const styles = lifelineIntroductionStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <Tappable
      testID="lifelines.count"
      label={`${count} ${translationFn(textKeys.lifelines)}`}
      hitSlop={6}
      onPress={onPress}
      style={styles.chip}
    >
      <Picture source={generalImages.icLifeline} resizeMode="contain" style={styles.chipIcon} />
      <AppText style={textStyles(colors).subHeadlineBold}>{count}</AppText>
    </Tappable>
  );
}

/**
 * Returns two blocks in a fragment instead of one View, so they become direct children of the
 * scroll content and stand 20 apart like the rest of the page, while the lines within a block
 * stand 8 apart. The benefits use the key of their text as React key, so the same text must not be
 * listed twice.
 */
function Introduction() {
  const colors = useColors();
  const styles = lifelineIntroductionStyles(colors);
  const { subHeadlineRegular, subHeadlineMedium, labelsSecondary } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <>
      <View style={styles.words}>
        <Heading text={textKeys.lifelineIntroductionTitle} />
        <AppText style={[subHeadlineRegular, labelsSecondary, styles.text]}>
          {translationFn(textKeys.lifelineIntroductionDescription)}
        </AppText>
      </View>
      <View style={styles.words}>
        <Heading text={textKeys.whyLifelinePacks} />
        {lifelineIntroductionContent.usingBenefits.map((benefit) => (
          <AppText key={benefit.key} style={[subHeadlineMedium, styles.text]}>
            {`•  ${translationFn(benefit)}`}
          </AppText>
        ))}
      </View>
    </>
  );
}

/**
 * The heading role lets a screen reader announce the text as a heading, which the larger type
 * alone would not do.
 */
function Heading({ text }: { text: TextKey }) {
  const { translationFn } = useCustomTranslation();
  return (
    <AppText role="heading" style={textStyles(useColors()).largeHeadlineBold}>
      {translationFn(text)}
    </AppText>
  );
}

/**
 * The band hides its overflow so that the header inside is cut to the rounded corners. The chip's
 * radius of 18 is half its least height, which makes the ends round.
 */
const lifelineIntroductionStyles = stylesFor((colors) =>
  StyleSheet.create({
    content: { gap: 20 },
    band: { overflow: 'hidden', borderRadius: 25 },
    words: { gap: 8 },
    text: { lineHeight: 23 },
    line: { height: StyleSheet.hairlineWidth, backgroundColor: colors.separatorNonOpaque },
    chip: {
      minHeight: 36,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 6,
      paddingHorizontal: 12,
      borderRadius: 18,
      backgroundColor: colors.fillSecondary,
    },
    chipIcon: { width: 24, height: 24 },
  }),
);
