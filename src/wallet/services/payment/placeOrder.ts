import { statusString } from '@/core/config/statusString';
import { serverClock } from '@/core/kit/serverClock';
import { appState } from '@/core/services/appState';
import { askAgain, forAWhile } from '@/core/services/askAgain';
import { hasAnswered, hasLapsed, lapsed, type ApiResponse } from '@/core/services/http';
import type { PaymentOrder } from '@/core/services/records/money';
import { paymentPlatforms, type PaymentInfo } from '../../rules/paymentInfo';
import { idempotentRequest } from '../idempotentRequest';
import { newMoneyKey } from '../moneyHeaders';
import type { Ordered } from './checkOut';
import { canBeOpened, type Confirmation } from './confirmPayment';
import { openPayments, type HistoryRow, type OpenPayment } from './openPayments';
import { payFromBalance, type Waiting } from './payFromBalance';
import { readOwnedNumber } from './readOwnedNumber';
import { readProof } from './readProof';
import type { Sale } from './sale';

export type OrderEnd =
  Confirmation | { end: 'refused'; at: 'order'; reply: ApiResponse } | { end: 'left' };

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

/** One that nobody has answered comes again by its key, also after a restart, for as long as it can be paid. */
async function findOrderKey(id: string, terms: string): Promise<string> {
  const earlier = await openPayments.find(id);
  const isSame = earlier?.state === 'ordering' && earlier.terms === terms;
  return isSame && canBeOpened(earlier) ? earlier.key : newMoneyKey();
}

type Buyer = Pick<OpenPayment, 'id' | 'title' | 'userId' | 'owned' | 'isFree'>;
type Asking = { buyer: Buyer; terms: string; info: PaymentInfo; send: Send };
type Send = (key: string) => Promise<ApiResponse>;

/** As long as nothing has been paid, the same order may be asked for again. */
async function askForOrder({ buyer, terms, info, send }: Asking, { hasLeft }: Waiting) {
  const isInTime = forAWhile();
  const key = await findOrderKey(buyer.id, terms);
  const reserved = info.walletAmount;
  const payment = { ...buyer, key, terms, reserved, since: serverClock.now() };
  await openPayments.keep({ ...payment, state: 'ordering' });
  const reply = await askAgain(() => send(key), { isWanted: () => isInTime() && !hasLeft() });
  return { payment, reply: reply ?? lapsed };
}

/** Asks the service for the order. Where a balance pays alone, or nothing is due, that is the end. */
export async function placeOrder(
  sale: Sale,
  info: PaymentInfo,
  waiting: Waiting,
): Promise<Ordered | OrderEnd> {
  const { id, title, owned } = sale;
  const terms = getTerms(sale, info);
  const userId = appState.getUser()?.userId ?? '';
  const isFree = info.totalPayableAmount <= 0;
  const buyer = { id, title, userId, owned, isFree };
  const send = (key: string) => sale.order(paymentPlatforms[info.mode], key);
  const early = owned && needsGateway(info) ? readOwnedNumber(owned) : undefined;

  async function payAtOnce() {
    const request = idempotentRequest(id, terms);
    const payment = { ...buyer, key: request.key };
    const paying = { request, payment, row: findRow(sale, info), send };
    return { ...(await payFromBalance(paying, waiting)), payment };
  }
  const isFromBalance = isPaidFromBalance(info);
  const sent = isFromBalance
    ? await payAtOnce()
    : await askForOrder({ buyer, terms, info, send }, waiting);
  if ('end' in sent) return { end: sent.end };
  const { payment, reply } = sent;
  // It was not sent at all.
  if (hasLapsed(reply) && waiting.hasLeft()) return { end: 'left' };

  if ((needsGateway(info) || sale.asksForTheRest) && isOrder(reply.data)) {
    const known = await readProof(sale, info, { early, isWanted: () => !waiting.hasLeft() });
    return { ...payment, ...known, terms, order: reply.data, reserved: info.walletAmount };
  }

  const isCovered = isFromBalance || (sale.asksForTheRest && info.isWalletSelected);
  const needsCheckout = !isCovered && !sale.canBeFree && info.totalPayableAmount > 0;
  if (reply.status === statusString.success && !needsCheckout) {
    await openPayments.keepBought(payment);
    return { end: 'paid' };
  }
  if (hasAnswered(reply)) await openPayments.drop(payment);
  return { end: 'refused', at: 'order', reply };
}
