import { conditionalString } from '@/core/config/conditionalString';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { mcqConfig } from './mcqConfig';

export type TopUpFlow = 'buyLifelines' | 'buyZelks';

export type TopUpAdvice = {
  dialogTitle: TextKey;
  dialogDescription: TextKey;
  /** Not even one lifeline can be used; otherwise some, but not all. */
  isUrgent: boolean;
  btnText: TextKey;
  flow: TopUpFlow;
};

/** The counts are absent until the service has told them. */
type Means = {
  availableLifelineCount?: number;
  zelkAmount?: number;
  /** Of one lifeline, in Zelks. */
  price?: number;
};

const all = mcqConfig.lifelines.length;

const none = { dialogDescription: textKeys.youCannotUseLifelines, isUrgent: true };
const some = { dialogDescription: textKeys.youCantUseAllThreeLifelines, isUrgent: false };

/** Lifelines from packs go first, then each costs its price; without a price they are free. */
function countUsable({ availableLifelineCount = 0, zelkAmount, price = 0 }: Means) {
  // While the balance is on its way nobody is warned.
  if (price <= 0 || zelkAmount === undefined) return all;
  return availableLifelineCount + Math.floor(zelkAmount / price);
}

/** What a player lacks who wants to use every lifeline of a quiz; nothing when they have enough. */
export function getTopUpAdvice(means: Means): TopUpAdvice | undefined {
  const usable = countUsable(means);
  if (usable >= all) return undefined;
  const lack = usable < 1 ? none : some;
  if (typeof means.availableLifelineCount === 'number') {
    const { youDontHaveLifelines, youDontHaveEnoughLifelines } = textKeys;
    return {
      ...lack,
      dialogTitle: usable < 1 ? youDontHaveLifelines : youDontHaveEnoughLifelines,
      btnText: textKeys.buyLifelinePacks,
      flow: conditionalString.buyLifelines,
    };
  }
  return {
    ...lack,
    dialogTitle: usable < 1 ? textKeys.yourZelkBalanceIsTooLow : textKeys.yourZelkBalanceIsLow,
    btnText: textKeys.buyZelks,
    flow: conditionalString.buyZelks,
  };
}
