/*
 * Shows one centred text about a withdrawal, with one or two buttons under it. Whether onVerify is
 * passed decides the layout: with it, a verify button stands above an outlined Close; without it,
 * a single filled OK is left. The component keeps no state, so closing and verifying are both left
 * to the caller.
 */
import { StyleSheet } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { PrimaryButton } from '@/widgets/PrimaryButton';

type Props = {
  /**
   * Drawn as it is, unlike the button titles, so it has to arrive already translated.
   */
  text: string;
  /** Absent where the player can do nothing about it. */
  onVerify?: () => void;
  onClose: () => void;
};

/** Why no money can be taken out yet. */
export function WithdrawalNotice({ text, onVerify, onClose }: Props) {
  const { translationFn } = useCustomTranslation();
  return (
    <>
      <AppText
        testID="withdrawMoney.notice"
        style={[textStyles(useColors()).subHeadlineSemiBold, styles.text]}
      >
        {text}
      </AppText>
      {onVerify ? (
        <PrimaryButton
          testID="withdrawMoney.verify"
          title={translationFn(textKeys.verify)}
          onPress={onVerify}
        />
      ) : null}
      <PrimaryButton
        testID="withdrawMoney.close"
        look={onVerify ? 'outlined' : 'filled'}
        title={translationFn(onVerify ? textKeys.close : textKeys.ok)}
        onPress={onClose}
      />
    </>
  );
}

const styles = StyleSheet.create({
  text: { paddingVertical: 20, lineHeight: 22, textAlign: 'center' },
});
