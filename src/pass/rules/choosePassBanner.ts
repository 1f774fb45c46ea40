import type { PassInfo } from '@/core/services/records/pass';

export type PassBannerKind = 'plan' | 'refer' | 'sell';

/** Records are empty until they have been read. */
const isThere = (record: object | undefined) => Object.keys(record ?? {}).length > 0;

export function choosePassBanner(
  flow: string,
  { passBannerInfo, passPurchasedInfo }: PassInfo,
  isMember: boolean,
): PassBannerKind | undefined {
  if (flow === 'profile' && isMember && isThere(passPurchasedInfo)) return 'plan';
  if (!isThere(passBannerInfo)) return undefined;
  return isMember ? 'refer' : 'sell';
}
