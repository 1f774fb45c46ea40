/*
 * Tells the general quiz code where a league departs from a plain quiz. `plainKind` is spread
 * first, so every hook named after it wins. `made` turns the wishes for a new league into its
 * `league` settings, which the other hooks then read.
 */
import { list, oneOf, readAll, whole, withDefault } from '../core/readers';
import { day } from '../core/times';
import { categoryNames } from '../questions/bank';
import { plainKind, type QuizKind } from '../quizzes/kinds';
import { isLeague, lastStart, playsIn, type League } from './league';
import { leagueFields } from './leagueFields';
import { joinsLeague, playsLeague } from './rivals';

const wishShape = {
  allowedCategories: withDefault(list(oneOf(...categoryNames)), categoryNames),
  maxParticipationPerUserCount: withDefault(whole(1, 10), 3),
};

export const leagueKind: QuizKind = {
  ...plainKind,
  list: 'league',
  isOpenEnded: true,
  // A league closes before its end: five questions of 30 seconds and the lead of 3 make it 153
  // seconds earlier.
  lastEntry: (quiz) => (isLeague(quiz) ? lastStart(quiz) : quiz.endsAt),
  hasPassBenefit: false,
  prizeFlow: 'daily_series_mcq_winner_prize',
  stats: 'leagues',
  prizeNews: 'daily_series_mcq_winners_prize_credited',
  fields: leagueFields,
  playsOf: playsIn,
  rivalJoins: joinsLeague,
  rivalPlays: playsLeague,
  /** It has no questions of its own: each play draws some. It runs for a day. */
  made: (_moment, { startsAt, wanted }): Partial<League> => {
    // Without wishes the league gets every category and three plays for each player.
    const wish = readAll(wishShape, wanted);
    return {
      questionIds: [],
      endsAt: startsAt + day,
      league: {
        categories: wish.allowedCategories,
        playsAllowed: wish.maxParticipationPerUserCount,
        questions: 5,
      },
    };
  },
};
