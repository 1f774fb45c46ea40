import type { League } from '@/core/services/records/mcq';

/**
 * Where the player can begin a play, or go on with one that is left. Once all plays are used, no other category opens
 * any more.
 */
export function getOpenCategories(
  league: Partial<League>,
  isLeft: (category: string) => boolean,
): readonly string[] {
  const {
    allowedCategories = [],
    participatedCategories: counted = [],
    mcqParticipatedCount: count = 0,
    maxParticipationPerUserCount: most = Infinity,
  } = league;
  return allowedCategories.filter((category) =>
    counted.includes(category) ? isLeft(category) : count < most,
  );
}
