/*
 * Turns a pass record into one that screens can show, and draws the banner's figures from the
 * result. `updatePassObject` takes the plans out of their map, has `getReadyPlan` complete each
 * one, sorts them by length and builds the referral list in the same order. `getPassBannerInfo`
 * depends on that order, reading the first plan as the longest and the last as the shortest. Lists
 * are copied before sorting, so the record passed in keeps its own order.
 */
import type {
  Pass,
  PassBannerInfo,
  PassPlan,
  PlanBenefits,
  ReferralBenefit,
} from '@/core/services/records/pass';
import { textKeys, type TextKey } from '@/texts/textKeys';

export type Translate = (entry: TextKey | string) => string;

export type ReadyPlan = PassPlan & { parsedBenefitsObject: PlanBenefits };

/** A pass as screens show it: its plans in a list, the longest first. */
export type ReadyPass = Pass & {
  plansArray: ReadyPlan[];
  /**
   * One entry for each plan, in the order of `plansArray`.
   */
  referralBenefits: ReferralBenefit[];
  plansCount: number;
};

const { day, days, month, months } = textKeys;

export const isInMonths = ({ durationInDays }: Pick<PassPlan, 'durationInDays'>) =>
  durationInDays >= 30;

/** Months of 30 days, or days below that. */
export function getDisplayDuration(durationInDays: number, translate: Translate) {
  const inMonths = isInMonths({ durationInDays });
  // Only whole months count: 45 days show as 1 month and 365 as 12.
  const displayDuration = inMonths ? Math.floor(durationInDays / 30) : durationInDays;
  const [one, many] = inMonths ? [month, months] : [day, days];
  return { displayDuration, displayDurationUnit: translate(displayDuration <= 1 ? one : many) };
}

function parseBenefits(text: string | undefined): PlanBenefits | undefined {
  try {
    const benefits: unknown = JSON.parse(text ?? '');
    // Valid JSON may also be a number, a string or null. As null has the type `object` too, it
    // needs the second test.
    return typeof benefits === 'object' && benefits ? benefits : undefined;
  } catch {
    // One unreadable text must not stop the whole pass from loading; `getReadyPlan` puts an empty
    // object in its place.
    return undefined;
  }
}

export function getReadyPlan(plan: PassPlan, translate: Translate): ReadyPlan {
  const { isPausingPassAllowed, maxPausingPeriodInDays, discounts } = plan;
  const benefits = parseBenefits(plan.benefits);
  // Later entries win, so the duration worked out here replaces one that the plan brings along.
  // The offers are sorted by percent, lowest first, because `getOfferAmount` looks at the first
  // alone: 20 and 10 become 10 and 20. The pausing fields join the benefits only if their text
  // could be read.
  return {
    ...plan,
    ...getDisplayDuration(plan.durationInDays, translate),
    ...(discounts && {
      discounts: [...discounts].sort((one, other) => one.discountPercent - other.discountPercent),
    }),
    parsedBenefitsObject: benefits
      ? { ...benefits, isPausingPassAllowed, maxPausingPeriodInDays }
      : {},
  };
}

/**
 * Compares nothing but `durationInDays`, which is why it can sort whole plans as well.
 */
const longestFirst = (one: ReferralBenefit, other: ReferralBenefit) =>
  other.durationInDays - one.durationInDays;

export function updatePassObject(pass: Pass, translate: Translate): ReadyPass {
  // A pass without plans gives an empty list, not an error.
  const plansArray = Object.values(pass.plansInfo ?? {})
    .map((plan) => getReadyPlan(plan, translate))
    .sort(longestFirst);
  const referralBenefits = plansArray.map((plan) => ({
    durationInDays: plan.durationInDays,
    displayDuration: plan.displayDuration,
    displayDurationUnit: plan.displayDurationUnit,
    referralPassRewardZelks: plan.referralPassRewardZelks,
    refereePassExtensionPeriodInDays: plan.refereePassExtensionPeriodInDays,
    refereePassRewardCash: plan.refereePassRewardCash,
  }));
  return { ...pass, plansArray, referralBenefits, plansCount: plansArray.length };
}

/** What banners advertise: the benefits of the longest plan, and the price of the shortest. */
export function getPassBannerInfo(pass: ReadyPass): Partial<PassBannerInfo> {
  // With an empty list this is undefined, and so are the benefits and the price, while the two
  // referral figures fall back to 0.
  const longest = pass.plansArray.at(0);
  return {
    parsedMaxBenefitsPlanObject: longest?.parsedBenefitsObject,
    maxPlanBenefit: longest?.benefitsWorthPrice,
    isPausingPassAllowed: longest?.isPausingPassAllowed,
    maxPausingPeriodInDays: longest?.maxPausingPeriodInDays,
    minPlanPrice: pass.plansArray.at(-1)?.displayPrice,
    maxReferralExtensionDays: longest?.refereePassExtensionPeriodInDays || 0,
    maxRefereePassRewardCash: longest?.refereePassRewardCash || 0,
    referralBenefits: pass.referralBenefits,
  };
}
