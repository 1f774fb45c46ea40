import type { GatewayError } from '@/core/services/records/money';
import { confirmPayment, type Confirmation } from './confirmPayment';
import { openPayments, type OpenPayment } from './openPayments';
import type { Sale } from './sale';
import { unansweredOrders } from './unansweredOrders';

/**
 * The service hears that nothing was paid, and sets free what it has kept for the order. Where it takes no such
 * calls there is nothing to wait for.
 */
export async function giveUpOrder(
  { verification }: Pick<Sale, 'verification'>,
  payment: Omit<OpenPayment, 'state'>,
  failure: GatewayError = leftUnopened(payment),
): Promise<Confirmation> {
  if (!verification) {
    await openPayments.drop(payment);
    return { end: 'cancelled' };
  }
  const report = verification.onFailure(failure);
  const unpaid = { ...payment, state: 'unpaid', report } as const;
  await openPayments.begin(unpaid);
  await unansweredOrders.end(payment);
  return confirmPayment(unpaid);
}

function leftUnopened({ order }: Omit<OpenPayment, 'state'>): GatewayError {
  const metaData = { order_id: order?.orderId ?? '', payment_id: 'payment_id' };
  const error = { description: 'The player left before the checkout opened', metaData };
  return { error, errorInfo: error };
}
