import type { Id, Iso } from './common';

/** Keys name a kind of paid action: "prized_quiz_registration". */
type ByFlow<Value> = Record<string, Value>;

export type PlanBenefits = {
  totalPrizedQuizCount?: number;
  displayTotalPrizedPoolString?: string;
  totalExclusivePrizedQuizCount?: number;
  isPausingPassAllowed?: boolean;
  maxPausingPeriodInDays?: number;
};

export type PlanDiscount = {
  discountPercent: number;
  discountToken: string;
  discountType: string;
};

/** What a voucher takes off: percent, and the most in rupees. */
export type VoucherOffer = { discountPercent: number; discountUpto?: number };

export type PassPlan = {
  _id: Id;
  durationInDays: number;
  displayPrice: number;
  originalPrice: number;
  benefitsWorthPrice: number;
  /** `PlanBenefits` as JSON text. */
  benefits?: string;
  isPausingPassAllowed?: boolean;
  maxPausingPeriodInDays?: number;
  /** Offers of this player. */
  discounts?: PlanDiscount[];
  referralPassRewardZelks?: number;
  refereePassExtensionPeriodInDays?: number;
  refereePassRewardCash?: number;
  /** Percent, and the most that it takes off in rupees. */
  applicableFlowDiscountsMap?: ByFlow<number>;
  applicableFlowFeeFreeUptoMap?: ByFlow<number>;
  /** False: unlimited. A flow without a key gets no discount. */
  limitedBenefitsApplicableFlowMap?: ByFlow<boolean>;
  limitedBenefitsApplicableFlowThresholdCount?: ByFlow<number>;
  displayDuration?: number;
  displayDurationUnit?: string;
};

export type PassPause = {
  isPaused: boolean;
  pausedFrom: Iso | null;
  pausedTill: Iso | null;
  totalPauseDaysUsed: number;
  totalPauseDaysAvailable: number;
};

export type PassOrder = PassPause & {
  passPlanId: Id;
  passValidFrom: Iso;
  passValidTill: Iso;
  passSnapshot?: Pass;
};

export type Pass = {
  _id: Id;
  /** Plans are found by their `_id`, not by the key. */
  plansInfo?: Record<string, PassPlan>;
  applicableFlows?: string[];
  /** Only when this player holds it. A renewal may be one of its own, which begins where another ends. */
  orders?: PassOrder[];
  savingsInfo?: {
    totalSavings: number;
    totalFlowWiseSavingsInfo?: ByFlow<number>;
    totalSavingsFlowsCountInfo?: ByFlow<number>;
  };
};

/** The membership that a claimed trial brings. */
export type TrialTransaction = Pick<PassOrder, 'passPlanId' | 'passValidFrom' | 'passValidTill'> & {
  passId: Id;
  passSnapshot: Pass;
};

export type ReferralBenefit = Pick<
  PassPlan,
  | 'durationInDays'
  | 'displayDuration'
  | 'displayDurationUnit'
  | 'referralPassRewardZelks'
  | 'refereePassExtensionPeriodInDays'
  | 'refereePassRewardCash'
>;

/** What banners say about the pass on sale. */
export type PassBannerInfo = {
  parsedMaxBenefitsPlanObject: PlanBenefits;
  maxPlanBenefit: number;
  isPausingPassAllowed: boolean;
  maxPausingPeriodInDays: number;
  minPlanPrice: number;
  maxReferralExtensionDays: number;
  maxRefereePassRewardCash: number;
  referralBenefits: ReferralBenefit[];
};

/** The player's own membership. */
export type PassPurchasedInfo = Partial<PassPause> &
  Pick<
    PassPlan,
    | 'durationInDays'
    | 'displayDuration'
    | 'displayDurationUnit'
    | 'isPausingPassAllowed'
    | 'maxPausingPeriodInDays'
    | 'applicableFlowDiscountsMap'
    | 'applicableFlowFeeFreeUptoMap'
    | 'limitedBenefitsApplicableFlowMap'
    | 'limitedBenefitsApplicableFlowThresholdCount'
  > & {
    passId: Id;
    planId: Id;
    parsedBenefitsObject: PlanBenefits;
    totalSavings: number;
    totalFlowWiseSavingsInfo: ByFlow<number>;
    totalSavingsFlowsCountInfo: ByFlow<number>;
    validFrom: Iso;
    validTill: Iso;
    status: 'active';
    applicableFlows: string[];
  };

/** Both absent once nobody is signed in; empty until they have been read. */
export type PassInfo = {
  passBannerInfo?: Partial<PassBannerInfo>;
  passPurchasedInfo?: Partial<PassPurchasedInfo>;
};
