/*
 * Draws the coloured top of the set shop: an emblem on one side, a heading and a sentence on the
 * other. What differs between set types comes from `setLooks`, so this component has no branches
 * by type.
 */
import { View } from 'react-native';
import { formatString } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { GradientBackground } from '@/widgets/GradientBackground';
import type { SetType } from '../../services/families';
import { setLooks } from './setLooks';
import { setPurchaseStyles } from './setPurchaseStyles';

export function SetHeader({ type }: { type: SetType }) {
  const colors = useColors();
  const styles = setPurchaseStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // A type without an entry here would break the reading of `look.getGround` below.
  const look = setLooks[type];
  // The ground is worked out from the current colours, so the gradient goes with the theme.
  // `label` is optional: without it the emblem is the logo alone. The type's name is translated
  // first and then put into the translated sentence at its `type` placeholder.
  return (
    <GradientBackground colors={look.getGround(colors)} style={styles.header}>
      <View style={styles.emblem}>
        <Picture source={look.logo} resizeMode="contain" style={styles.logo} />
        {look.label ? (
          <AppText style={[text.captionBold, styles.onHeader, styles.label]}>
            {translationFn(look.label)}
          </AppText>
        ) : null}
      </View>
      <View style={styles.headerWords}>
        <AppText role="heading" style={[text.headlineBold, styles.onHeader, styles.upperCase]}>
          {translationFn(textKeys.unlockMoreSets)}
        </AppText>
        <AppText style={[text.bodyMedium, styles.onHeader]}>
          {formatString(translationFn(textKeys.buyMoreSetsText), {
            type: translationFn(look.type),
          })}
        </AppText>
      </View>
    </GradientBackground>
  );
}
