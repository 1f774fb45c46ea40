import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { AppText } from '@/widgets/AppText';
import { RadioMark } from '@/widgets/RadioButton';
import { Tappable } from '@/widgets/Tappable';

type Props = {
  icon: ImageSourcePropType;
  /** The way to pay, and below it the balance or what it takes. */
  paymentMode: string;
  paymentInfo: string;
  /** The balance does not cover the price: it is shown in red. */
  isTooLittle?: boolean;
  /** Stands before the radio mark. */
  buttonText?: string;
  selected: boolean;
  disabled?: boolean;
  onPress: () => void;
  testID?: string;
};

export function PaymentOptionRow(props: Props) {
  const { icon, paymentMode, paymentInfo, isTooLittle, buttonText } = props;
  const { selected, disabled, onPress, testID } = props;
  const colors = useColors();
  const text = textStyles(colors);
  return (
    <Tappable
      role="radio"
      aria-checked={selected}
      testID={testID}
      disabled={disabled}
      onPress={onPress}
      style={styles.row}
    >
      <Picture source={icon} resizeMode="contain" style={styles.icon} />
      <View style={styles.words}>
        <AppText style={text.subHeadlineSemiBold}>{paymentMode}</AppText>
        <AppText
          style={[
            text.bodyMedium,
            isTooLittle ? { color: colors.labelsRed } : text.labelsSecondary,
          ]}
        >
          {paymentInfo}
        </AppText>
      </View>
      <View style={[styles.choice, disabled && styles.disabled]}>
        {buttonText ? <AppText style={text.bodyBold}>{buttonText}</AppText> : null}
        <RadioMark
          selected={selected}
          color={colors.labelsPrimary}
          innerColor={colors.backgroundPrimary}
        />
      </View>
    </Tappable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 64, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  icon: { width: 40, height: 40 },
  words: { flex: 1, gap: 2 },
  choice: { flexDirection: 'row', alignItems: 'center' },
  disabled: { opacity: 0.5 },
});
