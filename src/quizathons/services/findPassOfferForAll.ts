/*
 * Weighs the amounts for an event's quizzes against the pass the player holds, and looks for an
 * offer only if one could help.
 */
import { serverClock } from '@/core/kit/serverClock';
import type { Mcq } from '@/core/services/records/mcq';
import { isMember, passSlice } from '@/core/store/pass';
import type { PassOffer } from '@/pass/rules/purchasedPlan';
import { findPassOffer } from '@/pass/services/findPassOffer';
import { getQuizathonAmounts } from '../rules/registrationAmounts';

/** A pass to offer with the registration, unless the player's own covers all of the quizzes. */
export async function findPassOfferForAll(quizzes: readonly Mcq[]): Promise<PassOffer | undefined> {
  const held = passSlice.get().passInfo.passPurchasedInfo;
  // One reading of the clock serves amounts and membership, so a pass cannot run out between the
  // two.
  const now = serverClock.now();
  const known = getQuizathonAmounts(quizzes, { held, now });
  // A member whose pass leaves some quizzes uncovered can still get an offer.
  const isServed = isMember(held, now) && !known.isQuizzesNotCover;
  if (known.totalPayableAmount <= 0 || isServed) return undefined;
  return findPassOffer(known.totalRegistrationAmount);
}
