import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import type { Payment } from './usePayment';

type Props = {
  payment: Payment;
  title: string;
  onPress: () => void;
  /** As it stands, it cannot be paid. */
  disabled?: boolean;
  icon?: ReactElement;
  style?: StyleProp<ViewStyle>;
};

/** From the press on until the end of the payment is known it takes no other. */
export const PayButton = ({ payment, ...button }: Props) => (
  <PrimaryButton testID="payment.pay" {...button} isBusy={payment.phase !== 'choosing'} />
);
