import { statusString } from '@/core/config/statusString';
import { within } from '@/core/kit/within';
import { appState } from '@/core/services/appState';
import { hasAnswered, type ApiResponse } from '@/core/services/http';
import type { PaymentOrder } from '@/core/services/records/money';
import { paymentPlatforms, type PaymentInfo } from '../../rules/paymentInfo';
import { openWish } from '../openWish';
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

/** The history that tells whether a balance has paid alone. Where the gateway is needed, none does. */
function findPayingBalance({ mode, walletAmount, totalPayableAmount }: PaymentInfo) {
  if (mode === 'jx_wallet' && walletAmount > 0) return 'walletHistory';
  return mode === 'jx_zelk' && totalPayableAmount > 0 ? 'zelkHistory' : undefined;
}

/** Asks the service for the order. Where a balance pays alone, or nothing is due, that is the end. */
export async function placeOrder(
  sale: Sale,
  info: PaymentInfo,
  onLate: () => void,
): Promise<Ordered | OrderEnd> {
  const wish = openWish(sale.id, sale.terms, info);
  const userId = appState.getUser()?.userId ?? '';
  const payment = { key: wish.key, id: sale.id, userId, since: Date.now() };
  const history = findPayingBalance(info);
  const before = sale.trace && readTrace(sale.trace);
  // As long as nothing has been paid, the same order may be asked for again.
  const reply = await wish.ask(
    (key) => sale.order(paymentPlatforms[info.mode], key),
    history ? 0 : undefined,
  );
  if (isOrder(reply.data)) {
    return { payment, order: reply.data, before: before && (await within(PATIENCE, before)) };
  }

  if (history && !hasAnswered(reply)) {
    const end = await confirmPayment({ ...payment, question: history }, onLate);
    if (end.end !== 'refused') wish.end();
    return end;
  }
  const needsCheckout = !history && !sale.canBeFree && info.totalPayableAmount > 0;
  return reply.status === statusString.success && !needsCheckout
    ? { end: 'paid' }
    : { end: 'refused', at: 'order', reply };
}
