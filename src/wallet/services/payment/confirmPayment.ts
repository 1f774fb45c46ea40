import { statusString } from '@/core/config/statusString';
import { serverClock } from '@/core/kit/serverClock';
import { appState } from '@/core/services/appState';
import { askAgain } from '@/core/services/askAgain';
import { doPut, hasAnswered, type ApiResponse } from '@/core/services/http';
import { findHistoryRow } from './findHistoryRow';
import { openPayments, type OpenPayment, type PaymentCheck } from './openPayments';
import { readOwnedNumber } from './readOwnedNumber';

/**
 * paid: the player has got the thing. returned: the gateway took the money, but the thing was gone by then,
 * and the money lies in the wallet. refused: the service has never heard of the money that the gateway says
 * it has. cancelled: nothing was taken.
 */
type Answer =
  | { end: 'paid' }
  | { end: 'returned'; reply?: ApiResponse }
  | { end: 'refused'; at: 'verification'; reply?: ApiResponse }
  | { end: 'cancelled' };

/** confirming: the player has signed out before the answer came, and hears it when back. */
export type Confirmation = Answer | { end: 'confirming' };

/** As long as an order waits for its payment: after that, the gateway takes none. */
const ORDER_LIVES = 15 * 60_000;

/** What one look at the service's records says; nothing when it does not answer. */
type Finding = { is: 'paid' | 'returned' | 'unpaid'; reply?: ApiResponse };

const {
  success,
  transactionAlreadyCompleted,
  payment_returned_to_wallet,
  zelk_transaction_success_debit_failed,
} = statusString;
const returnedStatuses: readonly string[] = [
  payment_returned_to_wallet,
  zelk_transaction_success_debit_failed,
];

type CheckBy<By> = Extract<PaymentCheck, { by: By }>;

async function tellCheckout(check: CheckBy<'answer'>): Promise<Finding | undefined> {
  const reply = await doPut(check.url, check.body);
  // A lapsed sign-in says nothing about the money.
  if (!hasAnswered(reply) || reply.code === 401) return undefined;
  if (returnedStatuses.includes(reply.status)) return { is: 'returned', reply };
  // To the word that a checkout has failed, "success" only says that it was heard.
  const isPaid =
    reply.status === transactionAlreadyCompleted ||
    (check.isPaidAtGateway && reply.status === success);
  return { is: isPaid ? 'paid' : 'unpaid', reply };
}

async function lookAtOwned(
  { before, refund }: CheckBy<'ownedNumber'>,
  { owned }: OpenPayment,
): Promise<Finding | undefined> {
  const now = owned && (await readOwnedNumber(owned));
  if (now === undefined) return undefined;
  if (now - before >= (owned?.rise ?? 1)) return { is: 'paid' };
  const isReturned = refund && (await findHistoryRow(refund));
  return { is: isReturned ? 'returned' : 'unpaid' };
}

async function lookIntoHistory(row: CheckBy<'history'>): Promise<Finding | undefined> {
  const isThere = await findHistoryRow(row);
  return isThere === undefined ? undefined : { is: isThere ? 'paid' : 'unpaid' };
}

function look(payment: OpenPayment): Promise<Finding | undefined> {
  const { check } = payment;
  if (check.by === 'answer') return tellCheckout(check);
  return check.by === 'history' ? lookIntoHistory(check) : lookAtOwned(check, payment);
}

async function askOnce(payment: OpenPayment): Promise<Answer | undefined> {
  const finding = await look(payment);
  if (!finding) return undefined;
  const { is, reply } = finding;
  if (is === 'paid') return { end: 'paid' };
  if (is === 'returned') return { end: 'returned', reply };
  if (!payment.check.isPaidAtGateway) return { end: 'cancelled' };
  const isLapsed = serverClock.now() - payment.since > ORDER_LIVES;
  return isLapsed ? { end: 'refused', at: 'verification', reply } : undefined;
}

async function askUntilAnswered(payment: OpenPayment): Promise<Confirmation> {
  const answer = await askAgain(async () => askOnce(await openPayments.newest(payment)), {
    isWanted: () => appState.getUser()?.userId === payment.userId,
    isAnswer: Boolean,
    longestPause: 60_000,
  });
  if (!answer) return { end: 'confirming' };
  await (answer.end === 'paid' ? openPayments.dropPaid(payment) : openPayments.drop(payment));
  return answer;
}

const asked = new Map<string, Promise<Confirmation>>();

/** How long a player looks at a loader before hearing that the payment is being confirmed. */
export const PATIENCE = 6_000;

/**
 * Finds out how a payment has ended, however long that takes. Whoever else asks hears the same.
 * `onLate` is called when the player has waited long enough.
 */
export async function confirmPayment(
  payment: OpenPayment,
  onLate?: () => unknown,
): Promise<Confirmation> {
  const { key } = payment;
  await openPayments.keep(payment);
  const asking = asked.get(key) ?? askUntilAnswered(payment).finally(() => void asked.delete(key));
  asked.set(key, asking);
  const timer = setTimeout(() => onLate?.(), PATIENCE);
  return asking.finally(() => clearTimeout(timer));
}
