import type { Mcq } from '@/core/services/records/mcq';
import { getScore, getShownPrize, type LeaderboardRow } from './leaderboardRow';

const now = Date.parse('2026-01-10T10:00:00.000Z');
const prize = { totalPrize: 50, zelks: 10, cash: 40 };
const out = { isUserKnockedOut: true };
const league = { mcqType: 'daily_prized_quiz_series' } as const;

test.each<[string, LeaderboardRow, typeof prize | undefined, Partial<Mcq>, unknown]>([
  ['a place that wins', {}, prize, { mcqType: 'general' }, prize],
  ['a place beyond the prizes', {}, undefined, { mcqType: 'general' }, undefined],
  ['the last one standing', {}, prize, { mcqType: 'knockout' }, prize],
  ['knocked out', out, prize, { mcqType: 'knockout' }, 'knockout'],
  [
    'knocked out by their response',
    { userMcqResponse: out },
    prize,
    { mcqType: 'knockout' },
    'knockout',
  ],
  ['a knockout beyond the prizes', {}, undefined, { mcqType: 'knockout' }, 'knockout'],
  ['a league that runs', {}, prize, { ...league, endDate: '2026-01-10T10:00:01.000Z' }, undefined],
  ['a league that is over', {}, prize, { ...league, endDate: '2026-01-10T09:59:59.000Z' }, prize],
  ['a league without an end', {}, prize, league, prize],
])('%s', (_, row, placePrize, quiz, shown) => {
  expect(getShownPrize(row, placePrize, quiz, now)).toEqual(shown);
});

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
