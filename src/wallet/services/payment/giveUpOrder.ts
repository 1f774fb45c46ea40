import type { GatewayError } from '@/core/services/records/money';
import { confirmPayment, type Confirmation } from './confirmPayment';
import { openPayments, type OpenPayment } from './openPayments';
import { withErrorInfo } from './razorpayService';
import type { Sale } from './sale';
import { unansweredOrders } from './unansweredOrders';

const UNOPENED = { error: { description: 'The player left before the checkout opened' } };

/**
 * The service hears that nothing was paid, and sets free what it has kept for the order. Resolves with how it has
 * ended if something was, or "silent" if it does not say so soon. Some take no such calls.
 */
export async function giveUpOrder(
  { verification }: Pick<Sale, 'verification'>,
  payment: Omit<OpenPayment, 'state'>,
  failure: GatewayError = withErrorInfo(UNOPENED, payment.order?.orderId),
): Promise<Confirmation | undefined> {
  if (!verification) return void (await openPayments.drop(payment));
  const report = verification.onFailure(failure);
  const unpaid = { ...payment, state: 'unpaid', report } as const;
  await openPayments.begin(unpaid);
  await unansweredOrders.end(payment);
  const end = await confirmPayment(unpaid);
  return end.end === 'cancelled' ? undefined : end;
}
