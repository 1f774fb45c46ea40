import { statusString } from '@/core/config/statusString';
import { appState } from '@/core/services/appState';
import { isNoAnswer, type ApiResponse } from '@/core/services/http';
import type { PaymentOrder } from '@/core/services/records/money';
import { checkOut, type Checkout, type CheckoutEnd } from './checkOut';
import { confirmPayment } from './confirmPayment';
import { openPayments } from './openPayments';

export type Purchase<Reply> = Checkout & {
  /** The very thing that is bought, down to plan or amount: "pass-<plan id>", "zelks-100". */
  id: string;
  /** Asks the service for the order. */
  order: () => Promise<Reply>;
  /**
   * balance: the money has moved once the service says success. checkout: success must bring an
   * order to pay. either: success without an order means that there was nothing left to pay.
   */
  from: 'balance' | 'checkout' | 'either';
};

/**
 * paid: the purchase is complete. refused: by the service or the gateway, at the step named.
 * confirming: money may have moved, so never call it failed. After a checkout the app goes on
 * asking and tells the player; after a payment from a balance, read that balance anew.
 */
export type Settlement<Reply> =
  { end: 'paid'; by: 'balance' } | { end: 'refused'; at: 'order'; reply: Reply } | CheckoutEnd;

const isOrder = (data: unknown): data is PaymentOrder =>
  typeof data === 'object' && data !== null && ('apiKey' in data || 'orderId' in data);

async function settle<Reply extends ApiResponse>(
  purchase: Purchase<Reply>,
  userId: string,
): Promise<Settlement<Reply>> {
  const { id, order, from } = purchase;
  const open = (await openPayments.of(userId)).find((payment) => payment.id === id);
  if (open) return open.confirmation ? confirmPayment(open) : checkOut(purchase, open, true);

  const reply = await order();
  if (isOrder(reply.data)) {
    const payment = { id, userId, since: Date.now(), order: reply.data };
    return checkOut(purchase, payment, false);
  }
  if (from === 'balance' && isNoAnswer(reply)) return { end: 'confirming' };
  if (from !== 'checkout' && reply.status === statusString.success) {
    return { end: 'paid', by: 'balance' };
  }
  return { end: 'refused', at: 'order', reply };
}

const settling = new Map<string, Promise<Settlement<never>>>();

/**
 * Buys something: order, checkout, verification. While its payment is open there is no second
 * order for the same thing, also after a restart: the next call goes on with the first.
 */
export function settlePayment<Reply extends ApiResponse>(
  purchase: Purchase<Reply>,
): Promise<Settlement<Reply>> {
  const userId = appState.getUser()?.userId ?? '';
  const key = `${userId}/${purchase.id}`;
  const running = settling.get(key);
  if (running) return running;
  const started = settle(purchase, userId).finally(() => settling.delete(key));
  settling.set(key, started as Promise<Settlement<never>>);
  return started;
}
