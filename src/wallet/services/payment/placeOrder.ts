import { statusString } from '@/core/config/statusString';
import { within } from '@/core/kit/within';
import { appState } from '@/core/services/appState';
import type { ApiResponse } from '@/core/services/http';
import type { PaymentOrder } from '@/core/services/records/money';
import { paymentPlatforms, type PaymentInfo } from '../../rules/paymentInfo';
import { openWish } from '../openWish';
import { PATIENCE, type Confirmation } from './confirmPayment';
import type { Booking, OpenPayment } from './openPayments';
import { payFromBalance } from './payFromBalance';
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

const needsGateway = ({ mode }: PaymentInfo) => mode === 'extPay' || mode === 'jxWalletExtPay';

/** What a balance that pays alone would book. Where the gateway is needed, none does. */
function findBooking({ mode, walletAmount, totalPayableAmount }: PaymentInfo): Booking | undefined {
  if (mode === 'jx_wallet' && walletAmount > 0) {
    return { history: 'walletHistory', amount: walletAmount };
  }
  return mode === 'jx_zelk' && totalPayableAmount > 0
    ? { history: 'zelkHistory', amount: totalPayableAmount }
    : undefined;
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
  const booking = findBooking(info);
  const before = sale.trace && readTrace(sale.trace);
  const send = (key: string) => sale.order(paymentPlatforms[info.mode], key);
  const sent = booking
    ? await payFromBalance({ wish, payment, booking, send }, onLate)
    : // As long as nothing has been paid, the same order may be asked for again.
      { reply: await wish.ask(send) };
  if ('end' in sent) return sent;
  const { reply } = sent;
  if ((needsGateway(info) || sale.asksForTheRest) && isOrder(reply.data)) {
    return { payment, order: reply.data, before: before && (await within(PATIENCE, before)) };
  }

  const needsCheckout = !booking && !sale.canBeFree && info.totalPayableAmount > 0;
  return reply.status === statusString.success && !needsCheckout
    ? { end: 'paid' }
    : { end: 'refused', at: 'order', reply };
}
