import { conditionalString } from '@/core/config/conditionalString';
import { roundToPaise } from '@/core/kit/money';
import { nextChance } from '@/core/kit/nextChance';
import { serverClock } from '@/core/kit/serverClock';
import { appState } from '@/core/services/appState';
import { doPut, hasAnswered, type ApiResponse } from '@/core/services/http';
import { measureServerClock } from '@/core/services/measureServerClock';
import { walletService } from '../walletService';
import { zelkService } from '../zelkService';
import { openPayments, type Booking, type OpenPayment } from './openPayments';
import { readTrace } from './readTrace';

type Answer =
  | { end: 'paid' }
  | { end: 'refused'; at: 'verification'; reply?: ApiResponse }
  | { end: 'cancelled' };

/** confirming: the player has signed out before the answer came, and hears it when back. */
export type Confirmation = Answer | { end: 'confirming' };

/** The service may have booked it a little before the phone's clock says that it was sent. */
const LEEWAY = 2_000;

const { debit } = conditionalString;

/** As long as an order waits for its payment: after that, the gateway takes none. */
const ORDER_LIVES = 15 * 60_000;

const histories = {
  walletHistory: () => walletService.getAllWalletTransactions(1, 10, debit),
  zelkHistory: () => zelkService.getAllZelkTransactions(1, 10, debit),
};

/**
 * Whether the balance has paid so much since then (by the clock of the device). Undefined when nobody
 * answers.
 */
async function findBooking(
  { history, amount }: Booking,
  since: number,
): Promise<boolean | undefined> {
  if (!(await measureServerClock())) return undefined;
  const { data } = await histories[history]();
  const earliest = since + serverClock.now() - Date.now() - LEEWAY;
  return data?.some(
    ({ createdAt, transactionAmount, zelkCount }) =>
      Date.parse(createdAt) >= earliest &&
      roundToPaise(zelkCount ?? transactionAmount ?? 0) === roundToPaise(amount),
  );
}

async function askOnce({ question, since }: OpenPayment): Promise<Answer | undefined> {
  if ('history' in question) {
    const hasPaid = await findBooking(question, since);
    if (hasPaid === undefined) return undefined;
    if (hasPaid) return { end: 'paid' };
    return question.else === 'cancelled'
      ? { end: 'cancelled' }
      : { end: 'refused', at: 'verification' };
  }
  if ('before' in question) {
    const figure = await readTrace(question);
    if (figure === undefined) return undefined;
    if (figure !== question.before) return { end: 'paid' };
    if (question.else === 'cancelled') return { end: 'cancelled' };
    // The gateway may not have told the service yet.
    return Date.now() - since > ORDER_LIVES ? { end: 'refused', at: 'verification' } : undefined;
  }
  const reply = await doPut(question.url, question.body);
  // A lapsed sign-in says nothing about the money.
  if (!hasAnswered(reply) || reply.code === 401) return undefined;
  const { paidStatuses, unpaidStatuses } = question;
  const isPaid = unpaidStatuses
    ? !unpaidStatuses.includes(reply.status)
    : paidStatuses.includes(reply.status);
  if (isPaid) return { end: 'paid' };
  return question.else === 'cancelled'
    ? { end: 'cancelled' }
    : { end: 'refused', at: 'verification', reply };
}

async function askUntilAnswered(payment: OpenPayment): Promise<Confirmation> {
  let pause = 1_000;
  while (appState.getUser()?.userId === payment.userId) {
    const answer = await askOnce(payment);
    if (answer) {
      await openPayments.drop(payment);
      return answer;
    }
    await nextChance(pause);
    pause = Math.min(2 * pause, 60_000);
  }
  return { end: 'confirming' };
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
