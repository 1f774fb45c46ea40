import { within } from '@/core/kit/within';
import { appState } from '@/core/services/appState';
import { newRequestKey } from '@/core/services/requestKey';
import type { PaymentInfo } from '../../rules/paymentInfo';
import type { Ordered } from './checkOut';
import { canBeOpened, confirmPayment, noteAnswer, PATIENCE } from './confirmPayment';
import type { Payer } from './createPaymentQueues';
import { giveUpOrder } from './giveUpOrder';
import { isNewsDue, lookUpPayment } from './lookUpPayment';
import { openPayments, provedBy, type Provable } from './openPayments';
import { getTerms, type OrderEnd } from './placeOrder';
import { readProof } from './readProof';
import type { Sale } from './sale';

/**
 * Waits for the end of earlier payments that could not be told apart from a new one. Resolves with that of one for
 * the very same thing, unless nothing was paid. One whose order can be opened again waits for its terms.
 */
export async function awaitEarlierPayments(
  thing: Provable,
  { onLate }: Payer,
): Promise<OrderEnd | undefined> {
  for (const earlier of await openPayments.of(appState.getUser()?.userId ?? '')) {
    const isSame = earlier.id === thing.id;
    if (isSame ? canBeOpened(earlier) : provedBy(earlier) !== provedBy(thing)) continue;
    // What the player pays for now is not being confirmed as long as they wait for another.
    const end = await confirmPayment(earlier, isSame ? onLate : undefined);
    const isUnpaid = earlier.state === 'unpaid' && end.end === 'silent';
    if (isSame && !isUnpaid && end.end !== 'cancelled') return end;
  }
  return undefined;
}

/**
 * A checkout whose end nobody knows: the app was closed on it, or it has gone without a word. Whoever has paid in it
 * has bought; else the same order is opened again, which the gateway lets nobody pay twice. Nothing where a new order
 * is in place.
 */
export async function takeUpCheckout(
  sale: Sale,
  info: PaymentInfo,
  { onLate, hasLeft }: Payer,
): Promise<OrderEnd | Ordered | undefined> {
  const earlier = await openPayments.find(sale.id);
  if (!canBeOpened(earlier)) return undefined;
  const found = await within(PATIENCE, lookUpPayment(earlier));
  if (found && found.end !== 'unpaid') {
    await noteAnswer(earlier, { end: found.end });
    return { ...found, end: found.end };
  }
  if (earlier.terms !== getTerms(sale, info)) {
    // Before there is a second order, the service must have had the time to hear who has paid the first.
    if (!found || !isNewsDue(earlier)) return confirmPayment({ ...earlier, state: 'lost' }, onLate);
    // What the wallet has set aside for it helps to pay the next one.
    return earlier.reserved ? giveUpOrder(sale, earlier) : undefined;
  }
  // Another purchase may have taken the place of its proof.
  const known = earlier.proof
    ? earlier
    : await readProof(sale, info, { isWanted: () => !hasLeft() });
  // The first checkout may have been paid: the player hears of it once that is known.
  if (!known || hasLeft()) return { end: 'confirming' };
  const { run, endedAt, ...payment } = earlier;
  const renewed = { ...payment, proof: known.proof, key: newRequestKey() };
  await openPayments.begin(renewed);
  await openPayments.drop(earlier);
  return { ...renewed, openedBefore: { proof: earlier.proof } };
}
