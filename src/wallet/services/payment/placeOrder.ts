import { statusString } from '@/core/config/statusString';
import { serverClock } from '@/core/kit/serverClock';
import { appState } from '@/core/services/appState';
import { askAgain, forAWhile } from '@/core/services/askAgain';
import { hasAnswered, hasLapsed, lapsed, type ApiResponse } from '@/core/services/http';
import type { PaymentOrder } from '@/core/services/records/money';
import { needsGateway, paymentPlatforms, type PaymentInfo } from '../../rules/paymentInfo';
import type { Ordered } from './checkOut';
import type { Confirmation } from './confirmPayment';
import type { Payer } from './createPaymentQueues';
import { giveUpOrder } from './giveUpOrder';
import { openPayments, type HistoryRow } from './openPayments';
import { payFromBalance } from './payFromBalance';
import { readOwnedNumber } from './readOwnedNumber';
import { readProof } from './readProof';
import type { Sale } from './sale';
import { unansweredOrders } from './unansweredOrders';

export type OrderEnd =
  Confirmation | { end: 'refused'; at: 'order'; reply: ApiResponse } | { end: 'left' };

const isOrder = (data: unknown): data is PaymentOrder =>
  typeof data === 'object' && data !== null && ('apiKey' in data || 'orderId' in data);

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

/** Before the first wait: by its end somebody else may have signed in. */
const describe = (sale: Sale, { totalPayableAmount }: PaymentInfo) => ({
  id: sale.id,
  title: sale.title,
  owned: sale.owned,
  boughtRow: sale.boughtRow,
  userId: appState.getUser()?.userId ?? '',
  isFree: totalPayableAmount <= 0,
  since: serverClock.now(),
});

type Purchase = ReturnType<typeof describe>;

/** What the answer to an order comes to: an end, or what the gateway is to be paid for. */
async function judge(
  sale: Sale,
  info: PaymentInfo,
  payment: Purchase & { key: string },
  reply: ApiResponse,
): Promise<{ order: PaymentOrder } | OrderEnd> {
  const { data, status } = reply;
  if ((needsGateway(info) || sale.asksForTheRest) && isOrder(data)) return { order: data };
  const isCovered = isPaidFromBalance(info) || (sale.asksForTheRest && info.isWalletSelected);
  const needsCheckout = !isCovered && !sale.canBeFree && info.totalPayableAmount > 0;
  const isBought = status === statusString.success && !needsCheckout;
  if (isBought) await openPayments.begin({ ...payment, state: 'bought' });
  else if (hasAnswered(reply)) await openPayments.drop(payment);
  if (hasAnswered(reply)) await unansweredOrders.end(payment);
  return isBought ? { end: 'paid' } : { end: 'refused', at: 'order', reply };
}

/** As long as nothing has been paid, the same order may be asked for again. */
async function askForAWhile(ask: () => Promise<ApiResponse>, { hasLeft }: Payer) {
  const isInTime = forAWhile();
  return (await askAgain(ask, { isWanted: () => isInTime() && !hasLeft() })) ?? lapsed;
}

/**
 * What the wallet may have set aside for an order that nobody has answered comes back before there is another: how
 * much the gateway would take for that one, nobody could tell the player. The result says what stands in the way.
 */
export async function takeBackOrder(sale: Sale, payer: Payer): Promise<OrderEnd | undefined> {
  const earlier = await unansweredOrders.find(sale.id);
  // What has been answered since can be paid as it is.
  if (!earlier?.shared || (await openPayments.find(sale.id))) return undefined;
  const { key, shared: info } = earlier;
  const payment = { ...describe(sale, info), key };
  const reply = await askForAWhile(() => sale.order(paymentPlatforms[info.mode], key), payer);
  const judged = await judge(sale, info, payment, reply);
  if ('order' in judged) return giveUpOrder(sale, { ...payment, ...judged });
  return judged.end === 'paid' || !hasAnswered(reply) ? judged : undefined;
}

/** Asks the service for the order. Where a balance pays alone, or nothing is due, that is the end. */
export async function placeOrder(
  sale: Sale,
  info: PaymentInfo,
  payer: Payer,
): Promise<Ordered | OrderEnd> {
  const terms = getTerms(sale, info);
  // Where the service never hears of an order that is given up, it sets nothing aside.
  const shared = sale.verification && info.mode === 'jxWalletExtPay' ? info : undefined;
  const purchase = describe(sale, info);
  const early = sale.owned && needsGateway(info) ? readOwnedNumber(sale.owned) : undefined;
  const key = await unansweredOrders.begin(sale.id, terms, shared);
  const payment = { ...purchase, key };
  const send = () => sale.order(paymentPlatforms[info.mode], key);
  const sent = isPaidFromBalance(info)
    ? await payFromBalance({ payment, row: findRow(sale, info), send }, payer)
    : { reply: await askForAWhile(send, payer) };
  if ('end' in sent) return { end: sent.end };
  const { reply } = sent;
  // It was not sent at all.
  if (hasLapsed(reply) && payer.hasLeft()) return { end: 'left' };

  const judged = await judge(sale, info, payment, reply);
  if ('end' in judged) return judged;
  const ordered = { ...payment, ...judged, terms, reserved: shared?.walletAmount };
  const known = await readProof(sale, info, { early, isWanted: () => !payer.hasLeft() });
  if (known && !payer.hasLeft()) return { ...ordered, ...known };
  void giveUpOrder(sale, ordered);
  return { end: 'left' };
}
