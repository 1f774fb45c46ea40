import { defaultTheme } from '@/core/theme/defaultTheme';
import { environment } from '@/platform/environment';
import { textKeys, type TextKey } from '@/texts/textKeys';

/** A tier of the player rating. */
export type RatingBadge = {
  /** What the tier is called; no two have the same name. */
  name: TextKey;
  /** Both ends belong to the tier; the top one has no end. */
  minRating: number;
  maxRating?: number;
  imageUrl: string;
  imageUrlWithoutShimmer: string;
  badgeColor: string;
  /** The drawing that follows the outline of the pictures, and its size in points. */
  maskKey: Tier;
  maskSize: number;
  /** Dark shade, light shade. */
  bgGradient: [string, string];
};

type Tier = 'novice' | 'enthusiast' | 'challenger' | 'conqueror' | 'master' | 'grandMaster';

function badge(tier: Tier, file: string, minRating: number, maxRating?: number): RatingBadge {
  const dark = defaultTheme[`${tier}BadgeDarkShade`];
  return {
    name: textKeys[tier],
    minRating,
    maxRating,
    imageUrl: `${environment.CONTENT_URL}/badges/quiz/vnr_${file}.png`,
    imageUrlWithoutShimmer: `${environment.CONTENT_URL}/vornelle/vnr/badge_${file}.png`,
    badgeColor: dark,
    maskKey: tier,
    maskSize: tier === 'novice' ? 225 : 237,
    bgGradient: [dark, defaultTheme[`${tier}BadgeLightShade`]],
  };
}

export const vnrBadges: readonly RatingBadge[] = [
  badge('novice', 'novice', 0, 999),
  badge('enthusiast', 'enthusiast', 1000, 1299),
  badge('challenger', 'challenger', 1300, 1599),
  badge('conqueror', 'conqueror', 1600, 1999),
  badge('master', 'master', 2000, 2399),
  badge('grandMaster', 'grand_master', 2400),
];

export const getBadgeForRating = (rating: number): RatingBadge | null =>
  vnrBadges.find(
    ({ minRating, maxRating = Infinity }) => rating >= minRating && rating <= maxRating,
  ) ?? null;
