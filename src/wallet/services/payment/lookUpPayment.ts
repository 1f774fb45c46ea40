import { statusString } from '@/core/config/statusString';
import { serverClock } from '@/core/kit/serverClock';
import { doPut, saysHowItStands, type ApiResponse } from '@/core/services/http';
import { findHistoryRow } from './findHistoryRow';
import {
  openPayments,
  sharesProof,
  type OpenPayment,
  type PaymentReport,
  type Proof,
} from './openPayments';
import { paymentsUnderWay } from './paymentsUnderWay';
import { readOwnedNumber } from './readOwnedNumber';

/** What the service says of a payment now. returned: the money lies in the wallet, in place of the thing. */
export type Finding = { is: 'paid' | 'returned' | 'unpaid'; reply?: ApiResponse };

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

/** Tells the service what the gateway has said, and reads what it makes of that. */
async function tellService(
  { url, body, isAlsoBoughtBy = [] }: PaymentReport,
  isPaid: boolean,
): Promise<Finding | undefined> {
  const reply = await doPut(url, body);
  const { status } = reply;
  if (!saysHowItStands(reply)) return undefined;
  if (returnedStatuses.includes(status)) return { is: 'returned', reply };
  if (status === transactionAlreadyCompleted) return { is: 'paid', reply };
  // To the word that a checkout has failed, every other answer only says that it was heard.
  if (!isPaid) return { is: 'unpaid', reply };
  const isBought =
    status === success || isAlsoBoughtBy === 'every answer' || isAlsoBoughtBy.includes(status);
  return { is: isBought ? 'paid' : 'unpaid', reply };
}

async function lookAtOwned(
  { before, refund }: Extract<Proof, { by: 'ownedNumber' }>,
  { owned, since }: OpenPayment,
): Promise<Finding | undefined> {
  if (!owned) return undefined;
  const { rise = 1, isDate } = owned;
  const now = await readOwnedNumber(owned);
  if (now === undefined) return undefined;
  // First: the thing may be the player's because another phone has paid for it, too.
  const isReturned = refund ? await findHistoryRow(refund) : false;
  if (isReturned === undefined) return undefined;
  if (isReturned) return { is: 'returned' };
  // Where nothing ran, the days begin with the order. They are not equally long everywhere.
  const start = isDate ? Math.max(before, since) : before;
  const least = isDate ? rise / 2 : rise;
  return { is: now - start >= least ? 'paid' : 'unpaid' };
}

async function lookAtProof(payment: OpenPayment): Promise<Finding | undefined> {
  const { proof } = payment;
  if (!proof) return { is: 'unpaid' };
  if (proof.by === 'ownedNumber') return lookAtOwned(proof, payment);
  const isThere = await findHistoryRow(proof);
  return isThere === undefined ? undefined : { is: isThere ? 'paid' : 'unpaid' };
}

/** Whether what seems to prove a lost checkout may come of another one, which is paid or just being made. */
async function mayProveAnother(payment: OpenPayment): Promise<boolean> {
  if (payment.state !== 'open' && payment.state !== 'lost') return false;
  const others = await openPayments.of(payment.userId);
  return others.some((other) => {
    const isBeingMade = other.since > payment.since && paymentsUnderWay.areThere();
    const isFirst = other.state === 'paid' || isBeingMade;
    return isFirst && other.key !== payment.key && sharesProof(payment, other);
  });
}

/** By then the gateway has told the service of whoever has paid, and the service has settled it. */
export const NEWS_TAKES = 60_000;

export const isNewsDue = ({ endedAt }: OpenPayment) =>
  serverClock.isMeasured() && endedAt !== undefined && serverClock.now() - endedAt >= NEWS_TAKES;

/** Asks the service once how a payment stands; nothing when it does not answer, or not clearly. */
export async function lookUpPayment(payment: OpenPayment): Promise<Finding | undefined> {
  const { state, report } = payment;
  const told = report && (await tellService(report, state === 'paid'));
  if (state === 'unpaid' || told?.is === 'paid' || told?.is === 'returned') return told;
  // What the player owns may come of another phone: this money is still to be settled.
  if (report && !told && !isNewsDue(payment)) return undefined;
  // In doubt, what the player owns counts. That they do not own it yet is no answer in place of that one.
  const found = await lookAtProof(payment);
  if (found?.is === 'paid' && (await mayProveAnother(payment))) return undefined;
  return report && found?.is === 'unpaid' ? told : found;
}
