import { arenaFields } from '../arenas/arenaFields';
import { duelFields } from '../duels/duelFields';
import { leagueFields } from '../leagues/leagueFields';
import type { Viewer } from './quizRecord';
import type { Quiz, QuizKind } from './state';

/** What the records of some kinds have besides the fields of every quiz, or in their place. */
const fields: Partial<Record<QuizKind, (viewer: Viewer, quiz: Quiz) => object>> = {
  arena: arenaFields,
  duel: duelFields,
  daily_prized_quiz_series: leagueFields,
};

export const kindFields = (viewer: Viewer, quiz: Quiz) => fields[quiz.kind]?.(viewer, quiz);
