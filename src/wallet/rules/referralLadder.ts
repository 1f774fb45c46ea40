/** Friends to bring in, and the lifelines that so many earn. */
const ladder = [
  { referLimit: 10, lifelinePacks: 20 },
  { referLimit: 25, lifelinePacks: 50 },
  { referLimit: 50, lifelinePacks: 100 },
];

export type ReferralTier = (typeof ladder)[number] & {
  unlocked: boolean;
  /** The one that the player works towards. */
  ongoing: boolean;
};

export type ReferralProgress = {
  referralBenefitsState: readonly ReferralTier[];
  /** The tier that the headline and the ring speak of: one just reached is still the player's. */
  activeLevel: number;
  /** Nothing once it is reached. */
  friendsMissing: number;
  /** Of the ring, from 0 to 1. */
  share: number;
};

/** How far a player is who has brought in so many friends. */
export function getReferralProgress(total: number): ReferralProgress {
  const next = ladder.find(({ referLimit }) => referLimit > total);
  const reached = ladder.findIndex(({ referLimit }) => referLimit >= total);
  const activeLevel = reached < 0 ? ladder.length - 1 : reached;
  const { referLimit } = ladder[activeLevel];
  return {
    referralBenefitsState: ladder.map((tier) => ({
      ...tier,
      unlocked: tier.referLimit <= total,
      ongoing: tier === next,
    })),
    activeLevel,
    friendsMissing: Math.max(0, referLimit - total),
    share: Math.min(1, total / referLimit),
  };
}
