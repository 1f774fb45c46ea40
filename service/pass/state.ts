import type { Id, Iso } from '../core/records';

/** The one flow under which a pass gives benefits: the app prices every fee under it. */
export const benefitFlow = 'prized_quiz_registration';

export type SavingsFlow = 'prized_mcq_registration' | 'prized_exclusive_mcq_registration';

export type Plan = {
  _id: Id;
  durationInDays: number;
  displayPrice: number;
  originalPrice: number;
  benefitsWorthPrice: number;
  prizedQuizCount: number;
  /** Rupees that a member can play for. */
  prizePool: number;
  isPausingPassAllowed: boolean;
  maxPausingPeriodInDays: number;
  referralPassRewardZelks: number;
  refereePassExtensionPeriodInDays: number;
  refereePassRewardCash: number;
  applicableFlowDiscountsMap: Record<string, number>;
  applicableFlowFeeFreeUptoMap: Record<string, number>;
  limitedBenefitsApplicableFlowMap: Record<string, boolean>;
};

export type Pause = {
  isPaused: boolean;
  pausedFrom: Iso | null;
  pausedTill: Iso | null;
  totalPauseDaysUsed: number;
  totalPauseDaysAvailable: number;
};

/** What a player has bought, and for which time. */
export type Purchase = { plan: Plan; validFrom: Iso; validTill: Iso };

/** A player's membership. Renewals go on with it: `plan` is the last one. */
export type Membership = Pause &
  Purchase & {
    /** Plans that were renewed, the first one first, and when the next one takes over. */
    renewed?: Pick<Purchase, 'plan' | 'validTill'>[];
  };

export type Savings = Partial<Record<SavingsFlow, { rupees: number; count: number }>>;

export type PassOffer = { token: string; percent: number };

export const emptyPass = () => ({
  memberships: new Map<Id, Membership>(),
  savings: new Map<Id, Savings>(),
  /** Players and devices that have had their free week. */
  trials: new Map<string, Iso>(),
  /** Discounts on the next purchase, by player. */
  offers: new Map<Id, PassOffer[]>(),
});
