import type { Id } from '../core/records';

type Streak = { count: number; best: number; lastDay: number };

/** What is paid for, in the words of the app. */
export type AchievementFlow =
  | 'user_email_verified_reward'
  | 'user_connections_count_reward'
  | 'user_practice_mcq_participation_streak_reward'
  | 'user_profile_mandatory_info_updated_reward'
  | 'user_badge_level_reward';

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
