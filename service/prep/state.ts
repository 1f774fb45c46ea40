import type { Id } from '../core/records';

export type Answer = {
  questionId: Id;
  optionIds: Id[];
  isRight: boolean;
  /** In the unit of the game. */
  timeTaken?: number;
};

/** What a player has done in one level, in the order in which it was done. */
export type Run = {
  answers: Answer[];
  /** `question lifeline`, of each that was paid. */
  lifelines: string[];
  /** Of a test that has been submitted, in milliseconds. */
  totalTimeTaken?: number;
  /** Of an open test: when the player was last seen at it, and how long they had sat there by then. */
  seat?: { seenAt: number; timeTaken: number };
};

/** How far a player has come in one game, or one paper of an exam. */
export type Progress = { quizLevel: number; runs: Record<string, Run> };

export const emptyPrep = () => ({
  /** By `player set type`. */
  progress: new Map<string, Progress>(),
  /** The ids of the sets that each player has bought. */
  boughtSets: new Map<Id, Id[]>(),
});
