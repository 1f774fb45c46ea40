import type { StyleProp, ViewStyle } from 'react-native';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import type { Payment } from './usePayment';

type Props = {
  payment: Payment;
  title: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** From the press on until the end of the payment is known it takes no other. */
export const PayButton = ({ payment, title, onPress, style }: Props) => (
  <PrimaryButton
    testID="payment.pay"
    title={title}
    isBusy={payment.phase !== 'choosing'}
    onPress={onPress}
    style={style}
  />
);
