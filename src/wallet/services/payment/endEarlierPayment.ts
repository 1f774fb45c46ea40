import { serverClock } from '@/core/kit/serverClock';
import { within } from '@/core/kit/within';
import { newMoneyKey } from '../moneyHeaders';
import type { Ordered } from './checkOut';
import { canStillBePaid, confirmPayment, PATIENCE, type Confirmation } from './confirmPayment';
import { isNewsDue, lookUpPayment } from './lookUpPayment';
import { openPayments, type OpenPayment } from './openPayments';

/**
 * A checkout whose end nobody knows: the app was closed on it, or it has gone without a word. Whoever has paid in it
 * has bought; else the same order is opened again, which the gateway lets nobody pay twice.
 */
async function takeUp(
  earlier: OpenPayment,
  terms: string,
  onLate: () => void,
): Promise<Confirmation | Ordered | undefined> {
  const found = await within(PATIENCE, lookUpPayment(earlier));
  if (found?.is === 'paid') {
    await openPayments.keepBought(earlier);
    return { end: 'paid' };
  }
  if (found?.is === 'returned') {
    await openPayments.drop(earlier);
    return { end: 'returned', reply: found.reply };
  }
  const { run, order, endedAt, ...payment } = earlier;
  if (!order || !canStillBePaid(earlier)) return undefined;
  if (earlier.terms !== terms) {
    // Before there is a second order, the service must have had the time to hear who has paid the first.
    const isUnpaid = found !== undefined && isNewsDue(earlier);
    return isUnpaid ? undefined : confirmPayment({ ...earlier, state: 'lost' }, onLate);
  }
  const renewed = { ...payment, order, key: newMoneyKey() };
  await openPayments.keep(renewed);
  await openPayments.drop(earlier);
  return { ...renewed, isOpenedAgain: true };
}

/**
 * What becomes of an earlier payment for the same thing whose end nobody knew yet: its end, or its order to
 * be paid now. Nothing where a new order is in place.
 */
export async function endEarlierPayment(
  id: string,
  terms: string,
  onLate: () => void,
): Promise<Confirmation | Ordered | undefined> {
  const earlier = await openPayments.find(id);
  if (!earlier || earlier.state === 'ordering') return undefined;
  if (earlier.state === 'open') return takeUp(earlier, terms, onLate);
  if (earlier.state === 'unpaid') {
    // The gateway has taken nothing, whenever the service hears of that.
    const end = await within(PATIENCE, confirmPayment(earlier));
    return end?.end === 'cancelled' ? undefined : end;
  }
  const start = serverClock.elapsed();
  const end = await confirmPayment(earlier, onLate);
  // After a long wait a checkout would surprise.
  if (serverClock.elapsed() - start >= PATIENCE) return end;
  if (end.end === 'silent') return takeUp(earlier, terms, onLate);
  return end.end === 'cancelled' ? undefined : end;
}
