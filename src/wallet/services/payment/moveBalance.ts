import { getPaymentInfo } from '../../rules/paymentInfo';
import type { PaymentScreen } from './createPaymentQueues';
import type { Sale } from './sale';
import { settlePayment } from './settlePayment';

export type TransferEnd = 'done' | 'failed' | 'confirming';

/** Zelks to a friend, rupees to the bank: paid as a purchase is that the balance covers. */
export async function moveBalance(
  amount: number,
  transfer: Sale,
  screen: PaymentScreen,
): Promise<TransferEnd> {
  const info = getPaymentInfo({ price: amount, wallet: amount, usesWallet: true });
  const { end } = await settlePayment(transfer, async () => info, screen);
  if (end === 'paid') return 'done';
  return end === 'confirming' ? end : 'failed';
}
