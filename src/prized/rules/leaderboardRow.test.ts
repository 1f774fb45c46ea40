/*
 * Checks three rules for a leaderboard row: which prize it shows, whether its place may still
 * change, and which score counts. Each table runs one function over small rows that hold just the
 * fields the case depends on. Time is passed in as a fixed moment, so the results do not hang on
 * the clock.
 */
import type { Mcq } from '@/core/services/records/mcq';
import { getScore, getShownPrize, isPreliminary, type LeaderboardRow } from './leaderboardRow';

const now = Date.parse('2026-01-10T10:00:00.000Z');
const prize = { totalPrize: 50, zelks: 10, cash: 40 };
const out = { isUserKnockedOut: true };
/**
 * Without an annotation the constant keeps its literal type, which lets it stand as an mcqType.
 */
const league = 'daily_prized_quiz_series';

// The third column is the prize of the place, the last what the row shows: that prize, the word
// 'knockout' or nothing.
test.each<[string, LeaderboardRow, typeof prize | undefined, Mcq['mcqType'], unknown]>([
  ['a place that wins', {}, prize, 'general', prize],
  ['a place beyond the prizes', {}, undefined, 'general', undefined],
  ['the last one standing', {}, prize, 'knockout', prize],
  ['knocked out', out, prize, 'knockout', 'knockout'],
  ['knocked out by their response', { userMcqResponse: out }, prize, 'knockout', 'knockout'],
  ['a knockout beyond the prizes', {}, undefined, 'knockout', 'knockout'],
  ['a place that may still change', { isPreliminary: true }, prize, league, undefined],
  ['a place in a league that is over', { isPreliminary: false }, prize, league, prize],
])('%s', (_, row, placePrize, mcqType, shown) => {
  expect(getShownPrize(row, placePrize, mcqType)).toEqual(shown);
});

// The ends lie one second after and one second before now, close to the turning point.
test.each<[string, Partial<Mcq>, boolean]>([
  ['a league that runs', { mcqType: league, endDate: '2026-01-10T10:00:01.000Z' }, true],
  ['a league that is over', { mcqType: league, endDate: '2026-01-10T09:59:59.000Z' }, false],
  ['a league without an end', { mcqType: league }, false],
  ['a quiz', { mcqType: 'general', endDate: '2026-01-10T10:00:01.000Z' }, false],
])('whether the places of %s may still change', (_, quiz, isOpen) => {
  expect(isPreliminary(quiz, now)).toBe(isOpen);
});

// A league takes overallScore 900 before score 90 and never the 700 marks. A quiz takes its marks,
// or 0 without them.
test.each<[string, LeaderboardRow, Mcq['mcqType'], number]>([
  ['of a quiz', { marksScored: 700, overallScore: 90 }, 'general', 700],
  ['of a quiz without marks', { overallScore: 90 }, 'general', 0],
  [
    'of a league',
    { marksScored: 700, overallScore: 900, score: 90 },
    'daily_prized_quiz_series',
    900,
  ],
  ['of a league that runs', { marksScored: 700, score: 90 }, 'daily_prized_quiz_series', 90],
])('the score %s', (_, row, mcqType, score) => expect(getScore(row, mcqType)).toBe(score));
