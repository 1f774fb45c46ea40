import { statusString } from '@/core/config/statusString';
import { serverClock } from '@/core/kit/serverClock';
import { within } from '@/core/kit/within';
import { appState } from '@/core/services/appState';
import { askAgain, forAWhile } from '@/core/services/askAgain';
import { hasAnswered, hasLapsed, lapsed, type ApiResponse } from '@/core/services/http';
import { measureServerClock } from '@/core/services/measureServerClock';
import type { PaymentOrder } from '@/core/services/records/money';
import { paymentPlatforms, type PaymentInfo } from '../../rules/paymentInfo';
import { idempotentRequest } from '../idempotentRequest';
import { newMoneyKey } from '../moneyHeaders';
import type { Ordered } from './checkOut';
import { canBeOpened, type Confirmation } from './confirmPayment';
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

const readTime = async () =>
  serverClock.isMeasured() || (await measureServerClock()) ? serverClock.now() : undefined;

/** One that nobody has answered comes again by its key, also after a restart, for as long as it can be paid. */
async function findOrderKey(id: string, terms: string): Promise<string> {
  const earlier = await openPayments.find(id);
  const isSame = earlier?.state === 'ordering' && earlier.terms === terms;
  return isSame && canBeOpened(earlier) ? earlier.key : newMoneyKey();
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
  const readBefore = async () => owned && readOwnedNumber(owned);
  const early = needsGateway(info) ? readBefore() : undefined;

  async function payAtOnce() {
    const request = idempotentRequest(id, terms);
    const payment = { ...buyer, key: request.key };
    const sent = await payFromBalance(
      { request, payment, row: findRow(sale, info), send },
      waiting,
    );
    return { ...sent, payment };
  }
  /** As long as nothing has been paid, the same order may be asked for again. */
  async function askForOrder() {
    const payment = { ...buyer, terms, reserved: info.walletAmount, since: serverClock.now() };
    const isInTime = forAWhile();
    const key = await findOrderKey(id, terms);
    await openPayments.keep({ ...payment, key, state: 'ordering' });
    const isWanted = () => isInTime() && !waiting.hasLeft();
    const reply = await askAgain(() => send(key), { isWanted });
    return { payment: { ...payment, key }, reply: reply ?? lapsed };
  }
  const isFromBalance = isPaidFromBalance(info);
  const sent = isFromBalance ? await payAtOnce() : await askForOrder();
  if ('end' in sent) return { end: sent.end };
  const { payment, reply } = sent;
  // It was not sent at all.
  if (hasLapsed(reply) && waiting.hasLeft()) return { end: 'left' };

  if ((needsGateway(info) || sale.asksForTheRest) && isOrder(reply.data)) {
    /** No money is taken before: nothing else could show later what it has bought. */
    const untilKnown = <Value>(read: () => Promise<Value | undefined>) =>
      askAgain(read, {
        isWanted: () => !waiting.hasLeft(),
        isAnswer: (value) => value !== undefined,
        patience: SOON,
      });
    const since = (await untilKnown(readTime)) ?? serverClock.now();
    const known = early && (await within(SOON, early));
    const before = owned && (known ?? (await untilKnown(readBefore)));
    const proof = getProof(sale, info, { before, since });
    return { ...payment, since, terms, order: reply.data, proof, reserved: info.walletAmount };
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
