/*
 * Finds the pass plan to offer to a player who lacks one for certain fees. The service's
 * recommendation is asked for first; without a usable one, a second request gets the active passes
 * and a fallback plan is picked from the first. Either way the plan is joined with data of its
 * pass and the date until which it would last.
 */
import { serverClock } from '@/core/kit/serverClock';
import type { Iso } from '@/core/services/records/common';
import type { Pass } from '@/core/services/records/pass';
import { translationFn } from '@/core/services/translation';
import { passSlice } from '@/core/store/pass';
import { getPeriod } from '../rules/membership';
import { updatePassObject, type ReadyPlan } from '../rules/passRecord';
import type { PassOffer } from '../rules/purchasedPlan';
import { passManager } from './passManager';
import { passService } from './passService';

/** What the service recommends for fees of that sum, else the plan that players like this one take. */
export async function findPassOffer(fees: number, startDate?: Iso): Promise<PassOffer | undefined> {
  const { data } = await passService.getRecommendedPassPlan(fees, startDate);
  const recommended = data?.recommendedPassPlan;
  // Takes the first plan, so it relies on the order in which `updatePassObject` leaves them. A
  // recommendation without plans falls through to the fallback.
  const [longest] = recommended ? updatePassObject(recommended, translationFn).plansArray : [];
  if (recommended && longest) return withPass(longest, recommended);

  const reply = await passService.getAllActivePasses();
  const pass = reply.data?.passes?.[0];
  // With no active pass or no fallback plan the result is undefined, which callers must handle.
  const plan = pass && passManager.getFallbackPassPlan(pass);
  return plan && withPass(plan, pass);
}

/**
 * The end date takes account of the pass already held, read from the store at this moment, and of
 * the server's clock. Fields set after the spread win over those of the plan.
 */
function withPass(plan: ReadyPlan, pass: Pass): PassOffer {
  const held = passSlice.get().passInfo.passPurchasedInfo;
  return {
    ...plan,
    passId: pass._id,
    applicableFlows: pass.applicableFlows ?? [],
    passValidDate: getPeriod(held, plan.durationInDays, serverClock.now()).validTill,
  };
}
