import type { Shelf } from '@/core/kit/createPages';
import { getAsker } from '@/core/services/asker';
import { isUserLoggedIn, type ApiResponse } from '@/core/services/http';
import { idempotentRequest } from '@/core/services/idempotentRequest';
import type { Id } from '@/core/services/records/common';
import { createSlice } from '@/core/store/createSlice';
import { createBeginning } from '@/quiz/services/createBeginning';
import type { Family } from './families';
import { isSolved, type LevelRef, type GameQuestion } from './gameService';

export type LevelQuestions = {
  questions: readonly GameQuestion[];
  /** Whether the service knows that the player has begun the level. */
  hasBegun?: boolean;
};

type OpenLevel = LevelQuestions & {
  /** Which level of which game, and who plays it. */
  name: string;
};

const solve = (question: GameQuestion): GameQuestion => ({
  ...question,
  userResponse: { ...question.userResponse, isAnswerCorrect: true },
});

const closed: OpenLevel = { name: '', questions: [] };

/** The level that is open: its grid and its quiz show the same questions. */
export const openLevelSlice = createSlice(closed, {
  /** A question that was solved while the list was loading stays solved. */
  show(level, { questions, ...next }: OpenLevel): OpenLevel {
    const earlier = level.name === next.name ? level : closed;
    const solved = earlier.questions.filter(isSolved).map(({ questionId }) => questionId);
    return {
      ...next,
      hasBegun: next.hasBegun || earlier.hasBegun,
      questions: questions.map((question) =>
        solved.includes(question.questionId) ? solve(question) : question,
      ),
    };
  },

  begin: (level, name: string): OpenLevel =>
    level.name === name ? { ...level, hasBegun: true } : level,

  markSolved: (level, questionId: Id): OpenLevel => ({
    ...level,
    questions: level.questions.map((question) =>
      question.questionId === questionId ? solve(question) : question,
    ),
  }),
});

/** What the levels on a visitor's ladder are called. The service does not know them. */
const VISITORS = 'visitor';

export const nameVisitorLevel = (quizLevel: number): Id => `${VISITORS}${quizLevel}`;

/** A level that a visitor has opened stays a visitor's until it is left, whoever is signed in meanwhile. */
export const isForVisitors = (quizId: Id) => !isUserLoggedIn() || quizId.startsWith(VISITORS);

export const nameLevel = (family: Family, quizId: Id) => `${getAsker()} ${family.id} ${quizId}`;

/**
 * Puts a level that was loaded into the store, unless the service knew none. Nothing need be cleared: each level
 * has its own name.
 */
export const shelfOfLevel = (name: () => string): Shelf<LevelQuestions> => ({
  show: (levels) => levels.forEach((level) => openLevelSlice.show({ ...level, name: name() })),
  clear: () => undefined,
});

/** How often each level was begun anew since the app started. */
const runs = new Map<Id, number>();

/** What is sent in one run is no repeat of what was sent in the last. */
export const getRun = (quizId: Id) => runs.get(quizId) ?? 0;

export const countRun = (quizId: Id) => void runs.set(quizId, getRun(quizId) + 1);

/** Comes before all that counts in a level: see `createBeginning`. Beginning it twice does no harm. */
export async function beginLevel(
  family: Family,
  level: LevelRef,
): Promise<ApiResponse<never> | undefined> {
  const name = nameLevel(family, level.quizId);
  const open = openLevelSlice.get();
  const begin = createBeginning(
    () => idempotentRequest('game', name).send(() => family.service.initiateLevel(level)),
    open.name === name && open.hasBegun,
  );
  const silence = await begin();
  if (!silence) openLevelSlice.begin(name);
  return silence;
}
