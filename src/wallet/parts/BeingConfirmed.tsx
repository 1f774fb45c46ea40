import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { LogoLoader } from '@/widgets/LogoLoader';

const words = {
  payment: [textKeys.paymentBeingConfirmed, textKeys.paymentBeingConfirmedText],
  transfer: [textKeys.transferBeingConfirmed, textKeys.transferBeingConfirmedText],
} as const;

export type Unconfirmed = keyof typeof words;

/** Tells the player that the service is still finding out whether their money has moved. */
export function BeingConfirmed({ what = 'payment' }: { what?: Unconfirmed }) {
  const { subHeadlineBold, bodyMedium, labelsSecondary } = textStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const [title, text] = words[what].map(translationFn);
  return (
    <View testID="payment.confirming" role="status" style={styles.notice}>
      <LogoLoader />
      <AppText style={[subHeadlineBold, styles.text]}>{title}</AppText>
      <AppText style={[bodyMedium, labelsSecondary, styles.text]}>{text}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 8, paddingVertical: 12 },
  text: { textAlign: 'center' },
});
