import { within } from '@/core/kit/within';
import { askAgain } from '@/core/services/askAgain';
import { readServiceTime } from '@/core/services/getServiceTime';
import type { PaymentInfo } from '../../rules/paymentInfo';
import type { OpenPayment } from './openPayments';
import { readOwnedNumber } from './readOwnedNumber';
import type { Sale } from './sale';

const SOON = 1_000;

type Reading = {
  /** What the player owns, asked for beside the order. */
  early?: Promise<number | undefined>;
  isWanted: () => boolean;
};

/**
 * What will show that the gateway's money has bought the thing. It has to be known before any is taken: nothing else
 * could tell later. Nothing for a player who has left before that.
 */
export async function readProof(
  { boughtRow, owned }: Sale,
  { totalPayableAmount: amount }: PaymentInfo,
  { early, isWanted }: Reading,
): Promise<Pick<OpenPayment, 'since' | 'proof'> | undefined> {
  const untilKnown = (read: () => Promise<number | undefined>) =>
    askAgain(read, { isWanted, isAnswer: (value) => value !== undefined, patience: SOON });
  const since = await untilKnown(readServiceTime);
  if (since === undefined) return undefined;
  if (boughtRow) return { since, proof: { by: 'history', ...boughtRow, after: since } };
  if (!owned) return { since };
  const known = early && (await within(SOON, early));
  const before = known ?? (await untilKnown(() => readOwnedNumber(owned)));
  if (before === undefined) return undefined;
  // What can no longer be had comes back as money, as much as the gateway took.
  const refund = {
    history: 'wallet',
    type: 'credit',
    flow: 'refund',
    amount,
    after: since,
  } as const;
  return { since, proof: { by: 'ownedNumber', before, refund } };
}
