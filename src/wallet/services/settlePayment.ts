import { statusString } from '@/core/config/statusString';
import { appState } from '@/core/services/appState';
import { hasAnswered, type ApiResponse } from '@/core/services/http';
import { logger } from '@/core/services/logger';
import type { PaymentOrder } from '@/core/services/records/money';
import { checkOut, type Checkout, type CheckoutEnd } from './checkOut';
import { confirmPayment, type Confirmation } from './confirmPayment';
import { openPayments } from './openPayments';

export type Purchase<Reply> = Checkout & {
  /** The very thing that is bought, down to plan or amount: "pass-<plan id>", "zelks-100". */
  id: string;
  /** Asks the service for the order. */
  order: () => Promise<Reply>;
  /**
   * wallet: the money has moved once the service says success. checkout: success must bring an
   * order to pay. either: success without an order means that there was nothing left to pay.
   */
  from: 'wallet' | 'checkout' | 'either';
  /**
   * Puts what was bought where the app keeps it. Runs once, before anybody hears that it is paid;
   * also when that is known late and the screen is gone.
   */
  handOver?: () => unknown;
};

/**
 * paid: the purchase is complete. refused: by the service or the gateway, at the step named.
 * confirming: money may have moved, so never call it failed. The app goes on asking and tells the
 * player.
 */
export type Settlement<Reply = ApiResponse> =
  { end: 'paid'; by: 'wallet' } | { end: 'refused'; at: 'order'; reply: Reply } | CheckoutEnd;

const isOrder = (data: unknown): data is PaymentOrder =>
  typeof data === 'object' && data !== null && ('apiKey' in data || 'orderId' in data);

async function settle<Reply extends ApiResponse>(
  purchase: Purchase<Reply>,
  userId: string,
): Promise<Settlement<Reply>> {
  const { id, from } = purchase;
  const open = (await openPayments.of(userId)).find((payment) => payment.id === id);
  if (open?.confirmation) return confirmPayment(open);
  if (open?.order) return checkOut(purchase, { ...open, order: open.order }, true);

  const payment = { id, userId, since: Date.now() };
  const reply = await purchase.order();
  if (isOrder(reply.data)) return checkOut(purchase, { ...payment, order: reply.data }, false);
  if (from === 'wallet' && !hasAnswered(reply)) {
    return confirmPayment({ ...payment, confirmation: 'walletHistory' });
  }
  if (from !== 'checkout' && reply.status === statusString.success) {
    return { end: 'paid', by: 'wallet' };
  }
  return { end: 'refused', at: 'order', reply };
}

async function handOver(purchase: { handOver?: () => unknown }, { end }: { end: string }) {
  try {
    if (end === 'paid') await purchase.handOver?.();
  } catch (error) {
    // It is paid all the same, and comes with the next answer of the service.
    logger.error('ERROR ::: found in settlePayment in handOver', error);
  }
}

const settling = new Map<string, Promise<Settlement<never>>>();

/**
 * Buys something: order, checkout, verification. Until its end is known there is no second order
 * for the same thing, also after a restart: the next call goes on with the first.
 */
export function settlePayment<Reply extends ApiResponse>(
  purchase: Purchase<Reply>,
): Promise<Settlement<Reply>> {
  const userId = appState.getUser()?.userId ?? '';
  const key = `${userId}/${purchase.id}`;
  const forget = () => void settling.delete(key);

  async function start() {
    let later: Promise<Confirmation> | undefined;
    try {
      const settlement = await settle(purchase, userId);
      if (settlement.end === 'confirming') later = settlement.later;
      await handOver(purchase, settlement);
      return settlement;
    } finally {
      if (later) later.then((last) => handOver(purchase, last)).then(forget, forget);
      else forget();
    }
  }

  const started = settling.get(key) ?? start();
  settling.set(key, started as Promise<Settlement<never>>);
  return started;
}
