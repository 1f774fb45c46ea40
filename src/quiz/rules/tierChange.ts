import { getBadgeForRating, type RatingBadge } from './vnrBadges';

/** What has become of the player's rating since a change of tier was last looked for. */
export type TierChangeResult = {
  lastSeenVNR: number;
  vnr: number;
  action: 'noChange' | 'promoted' | 'demoted';
  latestBadge: RatingBadge;
  lastSeenBadge: RatingBadge;
};

/** Null when one of the ratings belongs to no tier. */
export function compareTiers(lastSeenVNR: number, vnr: number): TierChangeResult | null {
  const latestBadge = getBadgeForRating(vnr);
  const lastSeenBadge = getBadgeForRating(lastSeenVNR);
  if (!latestBadge || !lastSeenBadge) return null;
  const move = vnr > lastSeenVNR ? 'promoted' : 'demoted';
  const action = latestBadge === lastSeenBadge ? 'noChange' : move;
  return { lastSeenVNR, vnr, action, latestBadge, lastSeenBadge };
}
