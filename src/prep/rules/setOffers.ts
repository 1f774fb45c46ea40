import type { Language } from '@/core/services/appState';
import type { Id } from '@/core/services/records/common';

/** Levels that are sold together. */
export type QuizSet = {
  _id: Id;
  title: string;
  description: string;
  /** Rupees. */
  price: number;
  currency: string;
  /** The first and the last level that it opens. */
  startSet: number;
  endSet: number;
  /** How many sets of questions come with it. */
  kbcCount: number;
};

export type OfferedSet = QuizSet & {
  /** For the eye only: the service decides what is charged. */
  discountAmount: number;
  actualPrice: number;
};

/** The service tells a jumbo set by its title alone, which comes in the player's language. */
const jumbo: Record<Language, string> = { en: 'Jumbo', hi: 'जंबो' };
const isJumbo = ({ title }: QuizSet) => Object.values(jumbo).some((name) => title.includes(name));

const addDiscount = (set: QuizSet): OfferedSet => {
  const discountAmount = isJumbo(set) ? 150 : 50;
  return { ...set, discountAmount, actualPrice: set.price + discountAmount };
};

/**
 * What a player may buy whose levels are open up to `lastOpen`: first the sets that begin among the
 * first levels; with those all open, the later ones. Never what is open already.
 */
export const getOfferedSets = (
  sets: readonly QuizSet[],
  lastOpen: number,
  firstCount: number,
): OfferedSet[] =>
  sets
    .filter(({ startSet, endSet }) => {
      if (endSet <= lastOpen) return false;
      return startSet <= firstCount ? lastOpen < firstCount : lastOpen === firstCount;
    })
    .map(addDiscount);
