/*
 * Draws a divider with the translated "or" in capitals at its middle and, under it, an outlined
 * button. The press and the busy and disabled states come from the caller, who does the signing
 * in.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { deviceInfo } from '@/platform/deviceInfo';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { BrandIcon } from '@/widgets/BrandIcon';
import { PrimaryButton } from '@/widgets/PrimaryButton';

type Props = { isBusy: boolean; disabled: boolean; onPress: () => void; testID: string };

/** Signs in with a Google account. On iOS it is not offered. */
export function GoogleButton(props: Props) {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // at every render.
  if (deviceInfo.platformName === 'ios') return null;
  // The same element stands on both sides of the word; each takes an equal share of the free
  // width, which keeps the word centred.
  const line = <View style={[styles.line, { backgroundColor: colors.separatorNonOpaque }]} />;
  return (
    <>
      <View style={styles.row}>
        {line}
        <AppText style={[textStyles(colors).captionSemiBold, textStyles(colors).labelsSecondary]}>
          {translationFn(textKeys.or).toUpperCase()}
        </AppText>
        {line}
      </View>
      <PrimaryButton
        {...props}
        look="outlined"
        icon={<BrandIcon name="google" size={20} />}
        title={translationFn(textKeys.continueWithGoogle)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { flex: 1, height: 1 },
});
