import type { World } from '../areas';
import type { Id } from '../core/records';
import { second } from '../core/times';
import type { Category } from '../questions/bank';
import type { Entry, Play, QuestionSheet, Quiz } from '../quizzes/state';

export const leagueName = 'daily_prized_quiz_series';

/** A quiz that is played one category at a time, whenever the player likes. */
export type League = Quiz & {
  league: {
    categories: Category[];
    /** For each player, every one in another category. */
    playsAllowed: number;
    /** Of one play. */
    questions: number;
  };
};

/** From the choice of a category to its first question. */
export const playLead = 3 * second;

export type LeaguePlay = Play &
  QuestionSheet & {
    _id: Id;
    category: Category;
    startsAt: number;
    askedIndex: number;
    /** The `Idempotency-Key` of the request that has opened it. */
    requestKey?: string;
  };

export type LeagueEntry = Entry & { leaguePlays?: LeaguePlay[] };

export const isLeague = (quiz: Quiz | undefined): quiz is League => quiz?.kind === leagueName;

/** The last moment at which a play can begin that ends before the league does. */
export const lastStart = ({ endsAt, league, secondsPerQuestion }: League) =>
  endsAt - playLead - league.questions * secondsPerQuestion * second;

export const leagueWithId = ({ quizzes }: World, id: Id): League | undefined => {
  const quiz = quizzes.byId.get(id);
  return isLeague(quiz) ? quiz : undefined;
};

export const playsIn = ({ leaguePlays = [] }: LeagueEntry): LeaguePlay[] => leaguePlays;
