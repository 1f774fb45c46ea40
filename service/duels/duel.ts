import type { Id } from '../core/records';
import type { Quiz } from '../quizzes/state';

type Side = { userId: Id; rating: number };

/** A quiz of two. */
export type Duel = Quiz & {
  /** The two sides, with the ratings that they met with. */
  duel: { requester: Side; opponent: Side };
};

export const isDuel = (quiz: Quiz | undefined): quiz is Duel => quiz?.kind === 'duel';
