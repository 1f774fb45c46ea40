/*
 * Takes the categories that `isLeft` picks out of a league's played ones and lowers its play count
 * by as many, in a copy.
 */
import type { League } from '@/core/services/records/mcq';

/** The league as if these categories had not been played. */
export function withPlaysLeft<Quiz extends Partial<League>>(
  league: Quiz,
  isLeft: (category: string) => boolean,
): Quiz {
  const { participatedCategories: counted = [], mcqParticipatedCount = 0 } = league;
  const played = counted.filter((category) => !isLeft(category));
  const left = counted.length - played.length;
  // With nothing to give back, the same object is returned.
  if (left === 0) return league;
  return {
    ...league,
    participatedCategories: played,
    mcqParticipatedCount: mcqParticipatedCount - left,
  };
}
