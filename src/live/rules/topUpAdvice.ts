import { conditionalString } from '@/core/config/conditionalString';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { mcqConfig } from './mcqConfig';

export type TopUpFlow = 'buyLifelines' | 'buyZelks';

export type TopUpAdvice = {
  dialogTitle: TextKey;
  dialogDescription: TextKey;
  /** Nothing can be used; else too little for all. */
  isUrgent: boolean;
  btnText: TextKey;
  flow: TopUpFlow;
};

type Means = {
  /** Absent until the service has told it. */
  availableLifelineCount?: number;
  zelkAmount: number;
  /** Of one lifeline, in Zelks. */
  price?: number;
};

const all = mcqConfig.lifelines.length;

const none = { dialogDescription: textKeys.youCannotUseLifelines, isUrgent: true };
const some = { dialogDescription: textKeys.youCantUseAllThreeLifelines, isUrgent: false };

/** What a player lacks who wants to use every lifeline of a quiz; nothing when they have enough. */
export function getTopUpAdvice({
  availableLifelineCount: count,
  zelkAmount,
  price = NaN,
}: Means): TopUpAdvice | undefined {
  if (typeof count === 'number') {
    const { buyLifelines: flow } = conditionalString;
    const btnText = textKeys.buyLifelinePacks;
    if (count < 1) return { dialogTitle: textKeys.youDontHaveLifelines, ...none, btnText, flow };
    if (count < all)
      return { dialogTitle: textKeys.youDontHaveEnoughLifelines, ...some, btnText, flow };
    return undefined;
  }
  const { buyZelks: flow } = conditionalString;
  const btnText = textKeys.buyZelks;
  if (zelkAmount < price)
    return { dialogTitle: textKeys.yourZelkBalanceIsTooLow, ...none, btnText, flow };
  if (zelkAmount < price * all)
    return { dialogTitle: textKeys.yourZelkBalanceIsLow, ...some, btnText, flow };
  return undefined;
}
