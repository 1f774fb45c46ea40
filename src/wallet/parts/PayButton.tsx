import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import type { Payment } from './usePayment';

type Props = {
  payment: Payment;
  title: string;
  onPress: () => void;
  /** The balance is too small, say. */
  disabled?: boolean;
  icon?: ReactElement;
  style?: StyleProp<ViewStyle>;
};

/** Shows the loader, and takes no press, from the order until the payment has ended. */
export const PayButton = ({ payment, ...button }: Props) => (
  <PrimaryButton testID="payment.pay" {...button} isBusy={payment.phase !== 'choosing'} />
);
