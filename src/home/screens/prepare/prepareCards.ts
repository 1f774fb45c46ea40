/*
 * Holds the cards of the prepare page as constant data, from which the type of their ids is
 * derived.
 */
import { prepareImages as images } from '@/assets/images/prepare';
import { textKeys } from '@/texts/textKeys';

export const showCards = [
  { id: 'fastestFinger', name: textKeys.fastestFingersFirst, picture: images.imgFffCard },
  { id: 'kbc', name: textKeys.kbc, picture: images.icKbc },
  { id: 'currentAffairs', name: textKeys.currentAffairs, picture: images.imgCurrentAffairsCard },
] as const;

export const examCards = [
  { id: 'ssc', name: textKeys.ssc_cgl_tier1, picture: images.icSsc, isNew: true },
] as const;

/**
 * `as const` keeps the ids literal; without it this would be plain `string`.
 */
export type PrepareId = (typeof showCards | typeof examCards)[number]['id'];
