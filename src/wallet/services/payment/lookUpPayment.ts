import { statusString } from '@/core/config/statusString';
import { serverClock } from '@/core/kit/serverClock';
import { doPut, saysHowItStands, type ApiResponse } from '@/core/services/http';
import { findHistoryRow } from './findHistoryRow';
import type { OpenPayment, PaymentReport, Proof } from './openPayments';
import { readOwnedNumber } from './readOwnedNumber';

/** What the service says of a payment now. returned: the money lies in the wallet, in place of the thing. */
type Finding = { end: 'paid' | 'returned' | 'unpaid'; reply?: ApiResponse };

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
  if (returnedStatuses.includes(status)) return { end: 'returned', reply };
  if (status === transactionAlreadyCompleted) return { end: 'paid' };
  // To the word that a checkout has failed, every other answer only says that it was heard.
  if (!isPaid) return { end: 'unpaid', reply };
  const isBought =
    status === success || isAlsoBoughtBy === 'every answer' || isAlsoBoughtBy.includes(status);
  return isBought ? { end: 'paid' } : { end: 'unpaid', reply };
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
  if (isReturned) return { end: 'returned' };
  // Where nothing ran, the days begin with the order. They are not equally long everywhere.
  const start = isDate ? Math.max(before, since) : before;
  const least = isDate ? rise / 2 : rise;
  return { end: now - start >= least ? 'paid' : 'unpaid' };
}

async function lookAtProof(payment: OpenPayment): Promise<Finding | undefined> {
  const { proof, state, report } = payment;
  // Then the gateway's word counts, unless the service has been told of it.
  if (!proof) return { end: state === 'paid' && !report ? 'paid' : 'unpaid' };
  if (proof.by === 'ownedNumber') return lookAtOwned(proof, payment);
  const isThere = await findHistoryRow(proof);
  return isThere === undefined ? undefined : { end: isThere ? 'paid' : 'unpaid' };
}

/** By then the gateway has told the service of whoever has paid, and the service has settled it. */
export const NEWS_TAKES = 60_000;

export const isNewsDue = ({ endedAt }: OpenPayment) =>
  serverClock.isMeasured() && endedAt !== undefined && serverClock.now() - endedAt >= NEWS_TAKES;

/** Asks the service once how a payment stands; nothing when it does not answer, or not clearly. */
export async function lookUpPayment(payment: OpenPayment): Promise<Finding | undefined> {
  const { state, report } = payment;
  const told = report && (await tellService(report, state === 'paid'));
  if (state === 'unpaid' || told?.end === 'paid' || told?.end === 'returned') return told;
  // What the player owns may come of another phone: this money is still to be settled.
  if (report && !told && !isNewsDue(payment)) return undefined;
  // In doubt, what the player owns counts. That they do not own it yet is no answer in place of that one.
  const found = await lookAtProof(payment);
  return report && found?.end === 'unpaid' ? told : found;
}
