/*
 * Draws a centred note of two translated parts, the second in orange, as a foot without a ground
 * of its own.
 */
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { PageFoot } from '@/widgets/page/PageFoot';

/** The foot of the show's pages: nobody shall take the amounts for money. */
export function PlayMoneyNote() {
  // The two parts are nested in one text so that they wrap as one paragraph. Nothing is put
  // between them, so a space has to come from the translations.
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  return (
    <PageFoot isClear>
      <AppText
        style={[
          textStyles(colors).captionMedium,
          { textAlign: 'center', color: colors.nonAdaptableLightText },
        ]}
      >
        {translationFn(textKeys.kbcDummyMoneyInfo1)}
        <AppText style={{ color: colors.shadesOrange }}>
          {translationFn(textKeys.kbcDummyMoneyInfo2)}
        </AppText>
      </AppText>
    </PageFoot>
  );
}
