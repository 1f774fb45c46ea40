import { statusString } from '@/core/config/statusString';
import { nextChance } from '@/core/kit/nextChance';
import { within } from '@/core/kit/within';
import { appState } from '@/core/services/appState';
import { hasAnswered, type ApiResponse } from '@/core/services/http';
import type { PaymentOrder } from '@/core/services/records/money';
import { paymentPlatforms, type PaymentInfo } from '../../rules/paymentInfo';
import { newMoneyKey } from '../moneyHeaders';
import { confirmPayment, PATIENCE, type Confirmation } from './confirmPayment';
import type { OpenPayment } from './openPayments';
import { readTrace } from './readTrace';
import type { Sale } from './sale';

/** What the gateway is to be paid for. */
export type Ordered = {
  payment: Omit<OpenPayment, 'question'>;
  order: PaymentOrder;
  /** Of the sale's trace, if it has one. */
  before?: number;
};

export type OrderEnd = Confirmation | { end: 'refused'; at: 'order'; reply: ApiResponse };

const isOrder = (data: unknown): data is PaymentOrder =>
  typeof data === 'object' && data !== null && ('apiKey' in data || 'orderId' in data);

/**
 * Keys of orders that nobody has answered. Who presses again on the same terms means the same order:
 * it may have reached the service.
 */
const unanswered = new Map<string, string>();

/** How long an order that nobody answers is asked for again, before the player has to. */
const PERSISTENCE = 3_000;

/** Asks the service for the order. Where the wallet pays alone, or nothing is due, that is the end. */
export async function placeOrder(
  sale: Sale,
  info: PaymentInfo,
  onLate: () => void,
): Promise<Ordered | OrderEnd> {
  const userId = appState.getUser()?.userId ?? '';
  const terms = JSON.stringify([userId, sale.id, sale.terms, info]);
  const key = unanswered.get(terms) ?? newMoneyKey();
  const payment = { key, id: sale.id, userId, since: Date.now() };
  unanswered.set(terms, key);
  const isFromWallet = info.mode === 'jx_wallet' && info.walletAmount > 0;
  const before = sale.trace && readTrace(sale.trace);
  let reply = await sale.order(paymentPlatforms[info.mode], key);
  // Nothing has been paid yet: the same order may be asked for again.
  while (!isFromWallet && !hasAnswered(reply) && Date.now() - payment.since < PERSISTENCE) {
    await nextChance(1_000);
    reply = await sale.order(paymentPlatforms[info.mode], key);
  }
  if (hasAnswered(reply)) unanswered.delete(terms);
  if (isOrder(reply.data)) {
    return { payment, order: reply.data, before: before && (await within(PATIENCE, before)) };
  }

  if (isFromWallet && !hasAnswered(reply)) {
    const end = await confirmPayment({ ...payment, question: 'walletHistory' }, onLate);
    if (end.end !== 'refused') unanswered.delete(terms);
    return end;
  }
  const needsCheckout = !isFromWallet && !sale.canBeFree && info.totalPayableAmount > 0;
  return reply.status === statusString.success && !needsCheckout
    ? { end: 'paid' }
    : { end: 'refused', at: 'order', reply };
}
