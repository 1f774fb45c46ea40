import { seededRandom } from '../../core/ids';
import type { Text } from '../../core/records';
import { day, hour, minute } from '../../core/times';
import type { Level } from '../../questions/item';
import type { QuizPlan } from '../newQuiz';
import type { Prizes } from '../state';

export type Series = {
  name: string;
  /** A quiz starts every so often, counted from midnight UTC plus `offset`. */
  every: number;
  offset: number;
  /** How long before its start it appears in the lists. */
  announced: number;
  /** How long before its start players can register; without a number as soon as it is announced. */
  opens?: number;
  /** How long its board stays, when no player took part. */
  kept: number;
  /** Where each player chooses when to play, the quiz is open this long. */
  lasts?: number;
  questions: number;
  /** Titles and pictures of its own, by turns. Its questions come from all categories. */
  own?: { titles: Text[]; pictures: string[] };
  plan: (turn: number) => Partial<QuizPlan> & { level: Level };
};

const levels: Level[] = ['beginner', 'intermediate', 'beginner', 'advance'];
const levelAt = (turn: number) => levels[turn % levels.length];

export const topThree = (pool: number): Prizes => ({ pool, byRank: { '1': 50, '2': 30, '3': 20 } });
export const topTen = (pool: number): Prizes => ({
  pool,
  byRank: { '1': 30, '2': 18, '3': 10, '4-10': 6 },
});
const withZelks = (prizes: Prizes): Prizes => ({ ...prizes, zelks: { percent: 20, from: 100 } });

/** What the paid quizzes cost and pay, one after the other. */
const paidPlans: Partial<QuizPlan>[] = [
  { fee: 10, prizes: topThree(250), rivals: 28 },
  { fee: 25, prizes: withZelks(topTen(600)), rivals: 30, places: 40 },
  { fee: 10, prizes: topThree(200), rivals: 26, places: 26 },
  { fee: 49, prizes: withZelks(topTen(1500)), rivals: 33, places: 40 },
];

const letters = 'ABCDEFGHJKLMNPQRSTUVWXYZ';
const codeAt = (turn: number) => {
  const random = seededRandom(`code ${turn}`);
  return Array.from({ length: 6 }, () => letters[Math.floor(random() * letters.length)]).join('');
};

export const prizedSeries: Series[] = [
  {
    // One ends half a minute before the next begins, so that nobody has to choose or to wait.
    name: 'free',
    every: 3 * minute,
    offset: 0,
    announced: 36 * minute,
    kept: hour,
    questions: 5,
    plan: (turn) => ({
      level: levelAt(turn),
      prizes: topThree(turn % 2 ? 100 : 60),
      rivals: turn % 2 ? 32 : 24,
    }),
  },
  {
    name: 'paid',
    every: 9 * minute,
    offset: minute,
    announced: 90 * minute,
    kept: 2 * hour,
    questions: 7,
    plan: (turn) => ({ level: levelAt(turn + 1), ...paidPlans[turn % paidPlans.length] }),
  },
  {
    name: 'knockout',
    every: 30 * minute,
    offset: 10 * minute,
    announced: 2 * hour,
    kept: 3 * hour,
    questions: 10,
    own: {
      titles: [{ en: 'Last One Standing', hi: 'आखिर तक टिको' }],
      pictures: ['trivia_3', 'sports_4', 'trivia_1'],
    },
    plan: (turn) => ({
      kind: 'knockout',
      level: 'intermediate',
      fee: turn % 2 ? 20 : 0,
      prizes: topThree(turn % 2 ? 600 : 200),
      rivals: 48,
    }),
  },
  {
    name: 'closed',
    every: hour,
    offset: 25 * minute,
    announced: 3 * hour,
    kept: 2 * hour,
    questions: 6,
    own: {
      titles: [
        { en: 'The Secret Circle', hi: 'गुप्त मंडली' },
        { en: 'Friends Only', hi: 'सिर्फ दोस्तों के लिए' },
      ],
      pictures: ['entertainment_1', 'travel_2', 'trivia_2'],
    },
    plan: (turn) => ({
      kind: 'closed',
      level: levelAt(turn),
      code: codeAt(turn),
      prizes: topThree(300),
      rivals: 14,
      places: 20,
    }),
  },
  {
    name: 'members',
    every: 2 * hour,
    offset: 40 * minute,
    announced: 6 * hour,
    kept: 6 * hour,
    questions: 8,
    own: {
      titles: [
        { en: "The Members' Table", hi: 'सदस्यों की महफिल' },
        { en: 'Pro Hour', hi: 'प्रो आवर' },
      ],
      pictures: ['tech_2', 'moviesseries_1', 'culture_2'],
    },
    plan: () => ({
      kind: 'pass_exclusive',
      level: 'intermediate',
      fee: 10,
      prizes: withZelks(topTen(1000)),
      rivals: 36,
    }),
  },
  {
    // By turns for those below the second tier and for those in it or above.
    name: 'tiers',
    every: hour,
    offset: 55 * minute,
    announced: 2 * hour,
    kept: 2 * hour,
    questions: 6,
    own: {
      titles: [
        { en: 'First Steps Cup', hi: 'पहला कदम कप' },
        { en: 'Champions Only', hi: 'सिर्फ चैंपियन' },
      ],
      pictures: ['sports_3', 'sports_4'],
    },
    plan: (turn) => ({
      level: turn % 2 ? 'advance' : 'beginner',
      ratings: turn % 2 ? { from: 1300, to: 4000 } : { from: 1, to: 999 },
      prizes: topThree(turn % 2 ? 500 : 150),
      rivals: 18,
    }),
  },
  {
    // Half past eight in the evening in India; registration opens a day after the announcement.
    name: 'grand',
    every: day,
    offset: 15 * hour,
    announced: 3 * day,
    opens: 2 * day,
    kept: 2 * day,
    questions: 10,
    own: {
      titles: [{ en: 'The Grand Evening Quiz', hi: 'शाम का महा-क्विज़' }],
      pictures: ['trivia_4', 'culture_3', 'travel_3'],
    },
    plan: () => ({
      level: 'intermediate',
      fee: 49,
      prizes: withZelks(topTen(5000)),
      rivals: 54,
      places: 100,
    }),
  },
];
