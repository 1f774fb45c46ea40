import type { Iso } from '@/core/services/records/common';
import type {
  Pass,
  PassOrder,
  PassPause,
  PassPlan,
  PassPurchasedInfo,
  TrialTransaction,
} from '@/core/services/records/pass';
import { getPeriod } from './membership';
import { getReadyPlan, type ReadyPlan, type Translate } from './passRecord';

type Purchased = Partial<PassPurchasedInfo>;

/** A plan on sale, with what its pass says. */
export type OfferedPlan = ReadyPlan & Pick<PassPurchasedInfo, 'passId' | 'applicableFlows'>;

/** A plan to buy together with something else, and when it would end. */
export type PassOffer = OfferedPlan & { passValidDate: Iso };

/** What a membership copies from its plan, so that later changes of the plan do not touch it. */
const getPlanPart = (plan: ReadyPlan | undefined) => ({
  planId: plan?._id,
  limitedBenefitsApplicableFlowMap: plan?.limitedBenefitsApplicableFlowMap,
  applicableFlowDiscountsMap: plan?.applicableFlowDiscountsMap,
  applicableFlowFeeFreeUptoMap: plan?.applicableFlowFeeFreeUptoMap,
  limitedBenefitsApplicableFlowThresholdCount: plan?.limitedBenefitsApplicableFlowThresholdCount,
  parsedBenefitsObject: plan?.parsedBenefitsObject ?? {},
  durationInDays: plan?.durationInDays,
  displayDuration: plan?.displayDuration,
  displayDurationUnit: plan?.displayDurationUnit,
  isPausingPassAllowed: plan?.isPausingPassAllowed,
  maxPausingPeriodInDays: plan?.maxPausingPeriodInDays,
  status: 'active' as const,
});

const getPausePart = (held: Partial<PassPause>) => ({
  isPaused: held.isPaused,
  pausedFrom: held.pausedFrom,
  pausedTill: held.pausedTill,
  totalPauseDaysUsed: held.totalPauseDaysUsed,
  totalPauseDaysAvailable: held.totalPauseDaysAvailable,
});

const getSavingsPart = (savings: Purchased = {}) => ({
  totalSavings: savings.totalSavings ?? 0,
  totalFlowWiseSavingsInfo: savings.totalFlowWiseSavingsInfo ?? {},
  totalSavingsFlowsCountInfo: savings.totalSavingsFlowsCountInfo ?? {},
});

/** The plan as it was when sold. Old orders lack its length in words: then it is worked out here. */
function findPlan(snapshot: Pass | undefined, planId: string, translate: Translate) {
  const plans: PassPlan[] = Object.values(snapshot?.plansInfo ?? {});
  const plan = plans.find(({ _id }) => _id === planId);
  if (!plan) return undefined;
  const ready = getReadyPlan(plan, translate);
  const { displayDuration, displayDurationUnit } = plan.displayDuration ? plan : ready;
  return { ...ready, displayDuration, displayDurationUnit };
}

/**
 * The orders of the membership that runs, or ran last, by time. A renewal may be one of its own, which begins
 * where the one before it ends: together they are one membership.
 */
function findOrders({ orders = [] }: Pass, now: number): PassOrder[] {
  const endOf = ({ passValidTill }: PassOrder) => Date.parse(passValidTill);
  const byTime = [...orders].sort((one, other) => endOf(one) - endOf(other));
  const isApart = (order: PassOrder, at: number) =>
    endOf(order) < Math.min(now, Date.parse(byTime[at + 1]?.passValidFrom));
  return byTime.slice(byTime.findLastIndex(isApart) + 1);
}

/** The membership that the player holds, as it was when bought; nothing without an order. */
export function getPurchasedPlanInfo(
  pass: Pass,
  translate: Translate,
  now: number,
): Purchased | undefined {
  const orders = findOrders(pass, now);
  const last = orders.at(-1);
  if (!last) return undefined;
  const running = orders.find(({ passValidTill }) => Date.parse(passValidTill) >= now) ?? last;
  const planOf = ({ passSnapshot, passPlanId }: PassOrder) =>
    getPlanPart(findPlan(passSnapshot, passPlanId, translate));
  const { durationInDays, displayDuration, displayDurationUnit } = planOf(last);
  return {
    ...planOf(running),
    ...getSavingsPart(pass.savingsInfo),
    ...getPausePart(running),
    // The plan that the player knows is the one that they have bought last.
    planId: last.passPlanId,
    durationInDays,
    displayDuration,
    displayDurationUnit,
    passId: pass._id,
    applicableFlows: pass.applicableFlows,
    validFrom: orders[0].passValidFrom,
    validTill: last.passValidTill,
  };
}

/**
 * The membership that a plan brings which was bought just now, until the service tells its own record of
 * it. A running one goes on.
 */
export const getBoughtPlanInfo = (
  plan: OfferedPlan,
  held: Purchased | undefined,
  now: number,
): Purchased => ({
  ...getPlanPart(plan),
  ...getSavingsPart(held),
  ...getPausePart(held ?? {}),
  passId: plan.passId,
  applicableFlows: plan.applicableFlows,
  ...getPeriod(held, plan.durationInDays, now),
});

/** The membership of a trial that was claimed just now. */
export const getTrailPassClaimPlanInfo = (
  { passId, passPlanId, passSnapshot, passValidFrom, passValidTill }: TrialTransaction,
  held: Purchased = {},
  translate: Translate,
): Purchased => ({
  ...getPlanPart(findPlan(passSnapshot, passPlanId, translate)),
  ...getSavingsPart(),
  ...getPausePart(held),
  planId: passPlanId,
  passId,
  applicableFlows: passSnapshot?.applicableFlows,
  validFrom: passValidFrom,
  validTill: passValidTill,
});
