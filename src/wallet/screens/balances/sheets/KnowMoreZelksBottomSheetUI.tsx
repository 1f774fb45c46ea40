/*
 * Shows a static explanation of how Zelks can be spent: headings, a text, a strip of lifeline
 * tiles and one button. The tiles are drawn from a fixed array in the code, so nothing is loaded
 * and there is no waiting or failure to handle. The only way back to the caller is the close
 * function taken from the sheet's ref, which the button calls.
 */
import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { prepareImages } from '@/assets/images/prepare';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { NamedCount } from '@/widgets/NamedCount';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { ShadowCard } from '@/widgets/ShadowCard';
import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';

/**
 * One entry makes one tile, in this order. The width serves as the height too, so each picture
 * gets a square box, and it should stay within the 52 by 52 place that the tile reserves: 44
 * leaves 4 points free on each side, 50 leaves 1.
 */
const lifelines = [
  { picture: generalImages.icLifeline, width: 44 },
  { picture: prepareImages.imgFiftyFifty, width: 50 },
  { picture: prepareImages.imgFlip, width: 50 },
  { picture: prepareImages.imgBonusShot, width: 50 },
];

/**
 * Only close is used from the ref. It is pulled out by destructuring and called without its
 * object, so it must not depend on "this".
 */
type Props = {
  /** The sheet that this is the content of. */
  bottomSheetModalRef: BottomSheetRef;
};

/** What Zelks are good for. */
export function KnowMoreZelksBottomSheetUI({ bottomSheetModalRef: { close } }: Props) {
  const colors = useColors();
  const styles = knowMoreZelksStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // The index can serve as key because the array never changes order or length while the app runs.
  // The price "02" is literal text shared by all tiles, so a tile with another price would need a
  // field of its own in the array.
  return (
    <View testID="knowMoreZelks" style={styles.content}>
      <AppText role="heading" style={[text.headlineBold, styles.title]}>
        {translationFn(textKeys.whatToDoWithZelks)}
      </AppText>
      <AppText role="heading" style={text.subHeadlineBold}>
        {translationFn(textKeys.useLifelinesInQuizzes)}
      </AppText>
      <AppText style={[text.bodyMedium, text.labelsSecondary, styles.text]}>
        {translationFn(textKeys.useLifelinesInQuizzesText)}
      </AppText>
      <View style={styles.strip}>
        {lifelines.map(({ picture, width }, at) => (
          <ShadowCard key={at} shadowSize={3} shadowColor={colors.shadesGoldenRod}>
            <View style={styles.tile}>
              <View style={styles.place}>
                <Picture source={picture} resizeMode="contain" style={{ width, height: width }} />
              </View>
              <View style={styles.price}>
                <Picture source={generalImages.icCoinTopView} style={styles.coin} />
                <NamedCount name={textKeys.zelks} style={text.captionBold}>
                  02
                </NamedCount>
              </View>
            </View>
          </ShadowCard>
        ))}
      </View>
      <PrimaryButton
        testID="knowMoreZelks.ok"
        title={translationFn(textKeys.ok)}
        color={colors.shadesOrange}
        onPress={close}
      />
    </View>
  );
}

/**
 * The fixed size of place lines up the prices below pictures of different widths, and space-evenly
 * spreads the tiles over the strip. The strip has no wrapping, so further lifelines would have to
 * fit into the same row.
 */
const knowMoreZelksStyles = stylesFor((colors) =>
  StyleSheet.create({
    content: { gap: 12, padding: 16 },
    title: {
      paddingBottom: 12,
      borderBottomWidth: 1,
      borderColor: colors.separatorLessOpaque,
      textAlign: 'center',
    },
    text: { lineHeight: 20 },
    strip: {
      flexDirection: 'row',
      justifyContent: 'space-evenly',
      marginVertical: 8,
      paddingVertical: 20,
      borderRadius: 16,
      backgroundColor: colors.backgroundSecondary,
    },
    tile: {
      alignItems: 'center',
      gap: 6,
      padding: 6,
      borderRadius: 12,
      borderWidth: 1,
      borderColor: colors.shadesGoldenRod,
      backgroundColor: colors.shadesGoldYellow,
    },
    place: { width: 52, height: 52, alignItems: 'center', justifyContent: 'center' },
    price: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 4,
      paddingVertical: 2,
      paddingHorizontal: 6,
      borderRadius: 10,
      backgroundColor: colors.backgroundPrimary,
    },
    coin: { width: 20, height: 20 },
  }),
);
