import { statusString } from '@/core/config/statusString';
import { within } from '@/core/kit/within';
import { appState } from '@/core/services/appState';
import { forAWhile } from '@/core/services/askAgain';
import { hasLapsed, type ApiResponse } from '@/core/services/http';
import type { PaymentOrder } from '@/core/services/records/money';
import { paymentPlatforms, type PaymentInfo } from '../../rules/paymentInfo';
import { idempotentRequest } from '../idempotentRequest';
import type { Ordered } from './checkOut';
import { PATIENCE, type Confirmation } from './confirmPayment';
import { getServiceTime } from './getServiceTime';
import { openPayments, type HistoryRow, type Proof } from './openPayments';
import { payFromBalance, type Waiting } from './payFromBalance';
import { readOwnedNumber } from './readOwnedNumber';
import type { Sale } from './sale';

export type OrderEnd =
  Confirmation | { end: 'refused'; at: 'order'; reply: ApiResponse } | { end: 'left' };

const SOON = 1_000;

const isOrder = (data: unknown): data is PaymentOrder =>
  typeof data === 'object' && data !== null && ('apiKey' in data || 'orderId' in data);

const needsGateway = ({ mode }: PaymentInfo) => mode === 'extPay' || mode === 'jxWalletExtPay';

const isPaidFromBalance = ({ mode, walletAmount, totalPayableAmount }: PaymentInfo) =>
  (mode === 'jx_wallet' && walletAmount > 0) || (mode === 'jx_zelk' && totalPayableAmount > 0);

/** What a history would show of a purchase that a balance pays alone. */
const findRow = (
  { boughtRow, walletFlow }: Sale,
  { walletAmount: amount }: PaymentInfo,
): Omit<HistoryRow, 'after'> | undefined =>
  boughtRow ??
  (walletFlow ? { history: 'wallet', type: 'debit', flow: walletFlow, amount } : undefined);

/** What makes two orders for the same thing the same order. What the wallet could pay besides may change. */
export const getTerms = (
  { terms }: Sale,
  { mode, walletAmount, totalPayableAmount }: PaymentInfo,
) => JSON.stringify([terms, mode, walletAmount, totalPayableAmount]);

/** What will show that the gateway's money has bought the thing. `before` is read ahead of the order. */
function getProof(
  { boughtRow }: Sale,
  { totalPayableAmount: amount }: PaymentInfo,
  { before, since }: { before?: number; since: number },
): Proof | undefined {
  if (boughtRow) return { by: 'history', ...boughtRow, after: since };
  if (before === undefined) return undefined;
  // What can no longer be had comes back as money, as much as the gateway took.
  const refund = {
    history: 'wallet',
    type: 'credit',
    flow: 'refund',
    amount,
    after: since,
  } as const;
  return { by: 'ownedNumber', before, refund };
}

/** Asks the service for the order. Where a balance pays alone, or nothing is due, that is the end. */
export async function placeOrder(
  sale: Sale,
  info: PaymentInfo,
  waiting: Waiting,
): Promise<Ordered | OrderEnd> {
  const { id, title, owned } = sale;
  const terms = getTerms(sale, info);
  const request = idempotentRequest(id, terms);
  const userId = appState.getUser()?.userId ?? '';
  const payment = { key: request.key, id, title, userId, owned };
  const readBefore = async () => owned && within(PATIENCE, readOwnedNumber(owned));
  const early = needsGateway(info) ? readBefore() : undefined;
  const send = (key: string) => sale.order(paymentPlatforms[info.mode], key);
  const isFromBalance = isPaidFromBalance(info);
  const isInTime = forAWhile();
  const sent = isFromBalance
    ? await payFromBalance({ request, payment, row: findRow(sale, info), send }, waiting)
    : // As long as nothing has been paid, the same order may be asked for again.
      { reply: await request.send(send, () => isInTime() && !waiting.hasLeft()) };
  if ('end' in sent) return sent;
  const { reply } = sent;
  // It was not sent at all.
  if (hasLapsed(reply) && waiting.hasLeft()) return { end: 'left' };
  if ((needsGateway(info) || sale.asksForTheRest) && isOrder(reply.data)) {
    const since = await getServiceTime();
    const before =
      sale.verification && early
        ? // Of this payment the service will be told: the checkout need not wait.
          await within(SOON, early)
        : // Who has answered the order answers this too, if the first question got lost.
          ((await early) ?? (await readBefore()));
    const proof = getProof(sale, info, { before, since });
    const reserved = info.walletAmount;
    return { ...payment, since, terms, order: reply.data, proof, reserved };
  }

  const isCovered = isFromBalance || (sale.asksForTheRest && info.isWalletSelected);
  const needsCheckout = !isCovered && !sale.canBeFree && info.totalPayableAmount > 0;
  if (reply.status !== statusString.success || needsCheckout) {
    return { end: 'refused', at: 'order', reply };
  }
  await openPayments.dropPaid(payment);
  return { end: 'paid' };
}
