import type { Id } from '../core/records';

/** What a player has done in one level. Ids are those of questions. */
export type Run = {
  answered: Id[];
  right: Id[];
  /** `question lifeline`, of each that was paid. */
  lifelines: string[];
};

/** How far a player has come in one kind of game. */
export type Progress = { quizLevel: number; runs: Record<string, Run> };

export const emptyGames = () => ({
  /** By `player game`. */
  progress: new Map<string, Progress>(),
});
