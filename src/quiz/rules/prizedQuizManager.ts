import { fractionOf, roundHalfDown, roundUp, takePart, type Fraction } from '@/core/kit/fraction';
import type { Mcq } from '@/core/services/records/mcq';
import { isWonInZelks } from './isPaidInZelks';

type PrizedQuiz = Partial<
  Pick<
    Mcq,
    | 'mcqType'
    | 'allowedPaymentPlatforms'
    | 'overallPrizePoolInInr'
    | 'prizePoolDistributionInfo'
    | 'isRegistrationLimited'
    | 'maxAllowedRegistrations'
    | 'registrationCount'
    | 'isWinnersPrizeInZelksEnabled'
    | 'winnerPrizeInZelksPercent'
  >
> & { minWinnerPrizeThresholdInInrForZelks?: number | null };

/** Rupees and their part in Zelks for each key of the quiz's table: "1", "4-10". */
export type RangedPrizeDistribution = {
  /** `currentPrize` is that of the places taken so far: 0 where places are not limited. */
  totalPrizeDistributionInfo: Record<string, { totalPrize: number; currentPrize: number }>;
  zelksDistributionInfo: Record<string, { totalZelks: number; currentZelks: number }>;
};

/** `totalPrize` is the sum of `zelks` and `cash`. */
export type RankPrize = { totalPrize: number; zelks: number; cash: number };

/** For the prize table of a quiz. */
function getRangedPrizeDistribution(mcq: PrizedQuiz): RangedPrizeDistribution {
  const fullPool = fractionOf(mcq.overallPrizePoolInInr);
  const currentPool = getCurrentPool(mcq);
  const prizes = getTable(mcq).map(([key, percent]) => {
    const totalPrize = calculatePrizePoolDistribution(percent, fullPool);
    const currentPrize = currentPool ? calculatePrizePoolDistribution(percent, currentPool) : 0;
    return [key, { totalPrize, currentPrize }] as const;
  });
  const zelks = prizes.map(([key, { totalPrize, currentPrize }]) => {
    const totalZelks = getPrizeInZelks(mcq, totalPrize);
    return [key, { totalZelks, currentZelks: getPrizeInZelks(mcq, currentPrize) }] as const;
  });
  return {
    totalPrizeDistributionInfo: Object.fromEntries(prizes),
    zelksDistributionInfo: Object.fromEntries(zelks),
  };
}

/** For the leaderboard: the first entry is the winner's. A rank that wins nothing has zeros. */
function getRankBasedPrizeDistribution(mcq: PrizedQuiz): RankPrize[] {
  const pool = getCurrentPool(mcq) ?? fractionOf(mcq.overallPrizePoolInInr);
  const prizes: (RankPrize | undefined)[] = [];
  for (const [key, percent] of getTable(mcq)) {
    const totalPrize = calculatePrizePoolDistribution(percent, pool);
    const zelks = getPrizeInZelks(mcq, totalPrize);
    const [first, last] = getRanks(key);
    for (let rank = first; rank <= last; rank += 1)
      prizes[rank - 1] ??= { totalPrize, zelks, cash: totalPrize - zelks };
  }
  return Array.from(prizes, (prize) => prize ?? { totalPrize: 0, zelks: 0, cash: 0 });
}

export const prizedQuizManager = { getRangedPrizeDistribution, getRankBasedPrizeDistribution };
function getTable({ prizePoolDistributionInfo: table }: PrizedQuiz) {
  return typeof table === 'object' && !Array.isArray(table) ? Object.entries(table ?? {}) : [];
}

/** "4-10" covers the ranks 4 to 10, "3" the third alone; what names no rank covers none. */
function getRanks(key: string) {
  const [first, last = first] = key.split('-').map((rank) => Number.parseInt(rank, 10));
  return [Math.max(first, 1), last];
}

/** The pool grows with each place taken; nothing where places are not limited. */
function getCurrentPool(mcq: PrizedQuiz) {
  const { isRegistrationLimited, maxAllowedRegistrations, registrationCount } = mcq;
  if (!isRegistrationLimited || !maxAllowedRegistrations) return undefined;
  const fullPool = fractionOf(mcq.overallPrizePoolInInr);
  return takePart(fullPool, registrationCount, maxAllowedRegistrations);
}

const calculatePrizePoolDistribution = (percent: number, pool: Fraction) =>
  roundHalfDown(takePart(pool, percent, 100));

/** Prizes below the threshold are cash alone, as all are without one; null is a threshold of 0. */
function getPrizeInZelks(mcq: PrizedQuiz, prize: number) {
  if (isWonInZelks(mcq)) return prize;
  const { isWinnersPrizeInZelksEnabled, winnerPrizeInZelksPercent: percent = 0 } = mcq;
  const { minWinnerPrizeThresholdInInrForZelks: threshold = -1 } = mcq;
  const lowest = threshold ?? 0;
  if (!isWinnersPrizeInZelksEnabled || percent <= 0 || lowest < 0 || prize < lowest) return 0;
  return roundUp(takePart(fractionOf(prize), percent, 100));
}
