/*
 * Checks how a prize pool and a table of percentages become whole-rupee prizes, and how each prize
 * is split into Zelks and cash. One function gives a list with a place for each rank, the other
 * keeps the table's keys and sets the full pool beside the current one. The tests begin with whole
 * tables and go on to single prizes, where rounding and thresholds show.
 */
import { prizedQuizManager } from './prizedQuizManager';

/**
 * Taken off their object, both functions are called without `this`, so they must not rely on it.
 */
const { getRangedPrizeDistribution, getRankBasedPrizeDistribution } = prizedQuizManager;
type Quiz = Parameters<typeof getRankBasedPrizeDistribution>[0];

const openQuiz: Quiz = {
  overallPrizePoolInInr: 1000,
  prizePoolDistributionInfo: { '1': 40, '2': 25, '3': 15, '4-10': 2 },
  isWinnersPrizeInZelksEnabled: true,
  winnerPrizeInZelksPercent: 10,
  minWinnerPrizeThresholdInInrForZelks: 100,
};
/**
 * With 37 of 100 places taken, the current pool is 5000 * 37 / 100 = 1850 rupees.
 */
const limitedQuiz: Quiz = {
  overallPrizePoolInInr: 5000,
  prizePoolDistributionInfo: { '1': 50, '2': 30, '3-5': 5 },
  isRegistrationLimited: true,
  maxAllowedRegistrations: 100,
  registrationCount: 37,
  isWinnersPrizeInZelksEnabled: true,
  winnerPrizeInZelksPercent: 20,
  minWinnerPrizeThresholdInInrForZelks: 500,
};

/** Each position as [prize, Zelks, cash]. */
const getPositions = (quiz: Quiz) =>
  getRankBasedPrizeDistribution(quiz).map(({ totalPrize, zelks, cash }) => [
    totalPrize,
    zelks,
    cash,
  ]);
/**
 * Gives the first position alone. `more` is spread last, so it can also replace the pool or the
 * table.
 */
const getWinner = (percent: number, overallPrizePoolInInr: number, more: Quiz = {}) =>
  getPositions({ overallPrizePoolInInr, prizePoolDistributionInfo: { '1': percent }, ...more })[0];

describe('prizes by rank', () => {
  test('every rank of a range wins the whole percentage', () => {
    // Ranks 4 to 10 get 20 rupees each, not a seventh of it. That is below the threshold of 100,
    // so it is all cash, while 150 still gives 15 in Zelks.
    expect(getPositions(openQuiz)).toEqual([
      [400, 40, 360],
      [250, 25, 225],
      [150, 15, 135],
      ...Array(7).fill([20, 0, 20]),
    ]);
  });

  test('a quiz with limited places pays from the pool of the places taken', () => {
    // 5 % of 1850 is 92.5, which becomes 92. The threshold is held against the reduced prize: 555
    // passes 500 and gives 20 %, 111, in Zelks.
    expect(getPositions(limitedQuiz)).toEqual([
      [925, 185, 740],
      [555, 111, 444],
      ...Array(3).fill([92, 0, 92]),
    ]);
  });

  // The pool is 100, so a percentage is also the prize. JavaScript lists whole-number keys first,
  // which puts "10" before "3-9": the order of keys cannot serve as the order of ranks. A rank
  // left out holds its place with 0, so that later ranks do not move up, and in "1-2" only rank 2
  // is still free to take the 20.
  test.each<[string, Record<string, number>, number[]]>([
    [
      'a single rank after a range',
      { '1': 50, '2': 20, '10': 9, '3-9': 3 },
      [50, 20, 3, 3, 3, 3, 3, 3, 3, 9],
    ],
    ['ranges in falling order', { '4-5': 5, '2-3': 10, '1': 40 }, [40, 10, 10, 5, 5]],
    ['a rank left out', { '1': 60, '3': 40 }, [60, 0, 40]],
    ['a rank named twice', { '1': 60, '1-2': 20 }, [60, 20]],
    ['a range of one', { '1': 60, '2-2': 40 }, [60, 40]],
    ['a range backwards', { '1': 60, '10-4': 5 }, [60]],
    ['keys without a rank', { '1': 60, '-': 5, '2-': 5, all: 5, '0': 5 }, [60]],
    ['no keys', {}, []],
  ])('%s', (_, prizePoolDistributionInfo, prizes) => {
    const quiz = { overallPrizePoolInInr: 100, prizePoolDistributionInfo };
    expect(getPositions(quiz).map(([prize]) => prize)).toEqual(prizes);
  });
});

// No share in Zelks is switched on here; the kind of quiz and its payment platform are enough to
// leave no cash.
test('the pool of an arena that is paid in Zelks is won in Zelks', () => {
  const arena: Quiz = {
    mcqType: 'arena',
    allowedPaymentPlatforms: ['jx_zelk'],
    overallPrizePoolInInr: 80,
    prizePoolDistributionInfo: { '1': 100 },
  };
  expect(getPositions(arena)).toEqual([[80, 80, 0]]);
});

describe('prizes by key', () => {
  test('full and current pool, each with its part in Zelks', () => {
    const { totalPrizeDistributionInfo, zelksDistributionInfo } =
      getRangedPrizeDistribution(limitedQuiz);
    expect(totalPrizeDistributionInfo).toEqual({
      '1': { totalPrize: 2500, currentPrize: 925 },
      '2': { totalPrize: 1500, currentPrize: 555 },
      '3-5': { totalPrize: 250, currentPrize: 92 },
    });
    expect(zelksDistributionInfo).toEqual({
      '1': { totalZelks: 500, currentZelks: 185 },
      '2': { totalZelks: 300, currentZelks: 111 },
      '3-5': { totalZelks: 0, currentZelks: 0 },
    });
  });

  // Without a usable limit the current prize by key is 0, yet the list by rank pays from the full
  // pool. With a limit and nobody registered both are 0, so the two cases must be kept apart.
  test.each([
    ['unlimited places', { isRegistrationLimited: false }, 0, 2500],
    ['a limit of 0', { maxAllowedRegistrations: 0 }, 0, 2500],
    ['no limit given', { maxAllowedRegistrations: undefined }, 0, 2500],
    ['nobody registered', { registrationCount: 0 }, 0, 0],
    ['all places taken', { registrationCount: 100 }, 2500, 2500],
  ])('%s', (_, change, currentPrize, paid) => {
    const quiz = { ...limitedQuiz, ...change };
    const { totalPrizeDistributionInfo } = getRangedPrizeDistribution(quiz);
    expect(totalPrizeDistributionInfo['1']).toEqual({ totalPrize: 2500, currentPrize });
    expect(getPositions(quiz)[0][0]).toBe(paid);
  });

  // The cast is needed because the type does not allow such tables. The array matters most: its
  // indexes 0 and 1 would otherwise pass for keys.
  test.each([undefined, null, [40, 60], 'none'])('a table of %j has no prizes', (table) => {
    const quiz = { overallPrizePoolInInr: 1000, prizePoolDistributionInfo: table } as Quiz;
    expect(getPositions(quiz)).toEqual([]);
    expect(getRangedPrizeDistribution(quiz)).toEqual({
      totalPrizeDistributionInfo: {},
      zelksDistributionInfo: {},
    });
  });
});

// Only an exact half goes down: 2.5 gives 2, while 0.5005 gives 1 and 3.5007 gives 4. Comparing
// raw floating-point products would push 7 % of 50 up to 4.
test.each([
  [12.5, 999, 125],
  [10, 15, 1],
  [2.5, 100, 2],
  [7, 250, 17],
  [7, 100, 7],
  // 3.5000000000000004 in floating point.
  [7, 50, 3],
  [0.07, 715, 1],
  [7, 50.01, 4],
  [7, 49.99, 3],
  [33.3333, 3000, 1000],
  [100, 1, 1],
  [0, 1000, 0],
  [50, 0, 0],
])('%d %% of %d rupees is %d: one half goes down', (percent, pool, prize) => {
  expect(getWinner(percent, pool)).toEqual([prize, 0, prize]);
});

// One place of three leaves a pool of 3 out of 9, and half of it, 1.5, goes down to 1. 5 / 3 is
// rounded to 2 and 4 / 3 to 1.
test('a third of the places does not slip', () => {
  const places = { isRegistrationLimited: true, maxAllowedRegistrations: 3 };
  expect(getWinner(50, 9, { ...places, registrationCount: 1 })[0]).toBe(1);
  expect(getWinner(100, 5, { ...places, registrationCount: 1 })[0]).toBe(2);
  expect(getWinner(100, 4, { ...places, registrationCount: 1 })[0]).toBe(1);
});

describe('the part in Zelks', () => {
  test.each([
    [10, 30, 3],
    [10, 31, 4],
    [10, 1, 1],
    // 33.00000000000001 in floating point.
    [1.1, 3000, 33],
    [100, 250, 250],
    [0, 250, 0],
    [undefined, 250, 0],
  ])('%d %% of a prize of %d is %d, rounded up', (percent, prize, zelks) => {
    const share = { isWinnersPrizeInZelksEnabled: true, winnerPrizeInZelksPercent: percent };
    // A threshold of 0 lets even a prize of 1 rupee have its part. Rounding up turns 3.1 into 4,
    // so a stray floating-point digit above 33 would cost a whole rupee of cash.
    const quiz = { ...share, minWinnerPrizeThresholdInInrForZelks: 0 };
    expect(getWinner(100, prize, quiz)).toEqual([prize, zelks, prize - zelks]);
  });

  // The prize is 100 throughout, and reaching the threshold exactly is enough. `null` acts as no
  // lower bound, but `undefined` and a negative number turn the part in Zelks off, so the two
  // empty values must not be merged.
  test.each([
    ['at the threshold', 100, true, 10],
    ['one rupee below it', 101, true, 0],
    ['a threshold of null', null, true, 10],
    ['no threshold', undefined, true, 0],
    ['a threshold below 0', -1, true, 0],
    ['switched off', 0, false, 0],
  ])('%s', (_, threshold, isWinnersPrizeInZelksEnabled, zelks) => {
    const quiz = { isWinnersPrizeInZelksEnabled, winnerPrizeInZelksPercent: 10 };
    const prize = getWinner(100, 100, { ...quiz, minWinnerPrizeThresholdInInrForZelks: threshold });
    expect(prize).toEqual([100, zelks, 100 - zelks]);
  });
});
