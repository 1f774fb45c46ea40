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
  /** Something has to be found out before the payment. */
  isBusy?: boolean;
  icon?: ReactElement;
  style?: StyleProp<ViewStyle>;
};

/** Shows the loader, and takes no press, from the order until the payment has ended. */
export const PayButton = ({ payment, isBusy = false, ...button }: Props) => (
  <PrimaryButton testID="payment.pay" {...button} isBusy={isBusy || payment.phase !== 'choosing'} />
);
