import type { Id } from '../core/records';

export type Certificate = { _id: Id; address: string };

export const emptyQuizathons = () => ({
  /** By quizathon and player: everybody has one of each at most. */
  certificates: new Map<string, Certificate>(),
});
