import { statusString } from '@/core/config/statusString';
import { within } from '@/core/kit/within';
import { appState } from '@/core/services/appState';
import type { ApiResponse } from '@/core/services/http';
import type { PaymentOrder } from '@/core/services/records/money';
import { paymentPlatforms, type PaymentInfo } from '../../rules/paymentInfo';
import { idempotentRequest } from '../idempotentRequest';
import { PATIENCE, type Confirmation } from './confirmPayment';
import { getServiceTime } from './getServiceTime';
import { openPayments, type HistoryRow, type OpenPayment } from './openPayments';
import { payFromBalance, type Waiting } from './payFromBalance';
import { readOwnedNumber } from './readOwnedNumber';
import type { Sale } from './sale';

/** What the gateway is to be paid for. */
export type Ordered = {
  payment: Omit<OpenPayment, 'check' | 'isBeingConfirmed'>;
  order: PaymentOrder;
  /** The sale's `owned` number before the purchase, if it is known. */
  before?: number;
};

export type OrderEnd = Confirmation | { end: 'refused'; at: 'order'; reply: ApiResponse };

const isOrder = (data: unknown): data is PaymentOrder =>
  typeof data === 'object' && data !== null && ('apiKey' in data || 'orderId' in data);

const needsGateway = ({ mode }: PaymentInfo) => mode === 'extPay' || mode === 'jxWalletExtPay';

const isPaidFromBalance = ({ mode, walletAmount, totalPayableAmount }: PaymentInfo) =>
  (mode === 'jx_wallet' && walletAmount > 0) || (mode === 'jx_zelk' && totalPayableAmount > 0);

/** What the wallet's history would show, where no other record shows the purchase better. */
const findRow = (
  { walletFlow }: Sale,
  { walletAmount: amount }: PaymentInfo,
): Omit<HistoryRow, 'after'> | undefined =>
  walletFlow ? { history: 'wallet', type: 'debit', flow: walletFlow, amount } : undefined;

/** Asks the service for the order. Where a balance pays alone, or nothing is due, that is the end. */
export async function placeOrder(
  sale: Sale,
  info: PaymentInfo,
  waiting: Waiting,
): Promise<Ordered | OrderEnd> {
  const { id, owned } = sale;
  const request = idempotentRequest(id, sale.terms, info);
  const userId = appState.getUser()?.userId ?? '';
  const payment = { key: request.key, id, userId, owned };
  const readBefore = () => owned && within(PATIENCE, readOwnedNumber(owned));
  const isReadBefore = needsGateway(info) && !sale.verification;
  const before = isReadBefore ? readBefore() : undefined;
  const send = (key: string) => sale.order(paymentPlatforms[info.mode], key);
  const isFromBalance = isPaidFromBalance(info);
  const sent = isFromBalance
    ? await payFromBalance({ request, payment, row: findRow(sale, info), send }, waiting)
    : // As long as nothing has been paid, the same order may be asked for again.
      { reply: await request.send(send) };
  if ('end' in sent) return sent;
  const { reply } = sent;
  if ((needsGateway(info) || sale.asksForTheRest) && isOrder(reply.data)) {
    return {
      payment: { ...payment, since: await getServiceTime() },
      order: reply.data,
      // Who has answered the order answers this too, if the first question got lost.
      before: isReadBefore ? ((await before) ?? (await readBefore())) : undefined,
    };
  }

  const needsCheckout = !isFromBalance && !sale.canBeFree && info.totalPayableAmount > 0;
  if (reply.status !== statusString.success || needsCheckout) {
    return { end: 'refused', at: 'order', reply };
  }
  await openPayments.dropPaid(payment);
  return { end: 'paid' };
}
