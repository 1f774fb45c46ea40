import type { Id } from '../core/records';

type Streak = { count: number; best: number; lastDay: number };

/** What a player has done so far, for the achievements. */
export type Progress = {
  signInStreak: Streak;
  practiceStreak: Streak;
  quizzesCreated: number;
  quizzesPlayed: number;
  /** Achievements that have been paid for, such as "mcq_creator_milestone 2". */
  credited: string[];
};

export type Stats = {
  totalParticipationCount: number;
  totalWonCount: number;
  totalLifelineUsedCount: number;
  totalCashWon: number;
  totalZelkWon: number;
};

/** `all` counts every quiz; the other two count their own kind. */
export type StatsGroup = 'all' | 'prized' | 'leagues';

export const emptyProfile = () => ({
  progress: new Map<Id, Progress>(),
  stats: new Map<Id, Partial<Record<StatsGroup, Stats>>>(),
});
