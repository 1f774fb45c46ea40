/*
 * Picks at most one pass banner from the flow, the membership flag and which pass records are
 * filled.
 */
import { isFilled } from '@/core/kit/isFilled';
import type { PassInfo } from '@/core/services/records/pass';

export type PassBannerKind = 'plan' | 'refer' | 'sell';

export function choosePassBanner(
  flow: string,
  { passBannerInfo, passPurchasedInfo }: PassInfo,
  isMember: boolean,
): PassBannerKind | undefined {
  // Comes before the check of `passBannerInfo`, so a member's own plan shows even while that
  // record is empty.
  if (flow === 'profile' && isMember && isFilled(passPurchasedInfo)) return 'plan';
  if (!isFilled(passBannerInfo)) return undefined;
  return isMember ? 'refer' : 'sell';
}
