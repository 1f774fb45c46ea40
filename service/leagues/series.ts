/*
 * Describes the leagues that the timetable sets up by itself. Each lasts three days, as long as
 * the step to the next, so there is no gap between them. Titles and pictures are fixed lists,
 * while `plan` makes the rest for each turn.
 */
import { day, hour } from '../core/times';
import { categoryNames } from '../questions/bank';
import type { Level } from '../questions/item';
import { topTen, type Series } from '../quizzes/timetable/series';
import { leagueName, type League } from './league';
import { leagueTexts } from './texts';

/** One league follows the other: at six in the morning in India. */
export const leagueSeries: Series = {
  name: 'league',
  every: 3 * day,
  offset: hour / 2,
  lasts: 3 * day,
  announced: day,
  kept: 13 * day,
  questions: 0,
  own: {
    titles: [
      { en: 'All-Rounder League', hi: 'ऑलराउंडर लीग' },
      { en: 'Rising Stars League', hi: 'उभरते सितारों की लीग' },
      { en: 'Seven Seas League', hi: 'सात समंदर लीग' },
    ],
    pictures: ['league_1', 'league_2', 'league_3'],
  },
  // Paid and free leagues alternate: turn 3 costs 20 and has prizes of 5000, turn 4 is free and
  // has 2000.
  plan: (turn): Partial<League> & { level: Level } => ({
    kind: leagueName,
    level: 'intermediate',
    description: leagueTexts.description,
    fee: turn % 2 ? 20 : 0,
    prizes: topTen(turn % 2 ? 5000 : 2000),
    league: { categories: categoryNames, playsAllowed: 5, questions: 5 },
    rivals: 54,
  }),
};
