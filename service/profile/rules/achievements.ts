/*
 * Holds the thresholds and amounts of the achievements and works out, from counts and facts passed
 * in, which of them a player has reached. Nothing here reads the clock or stores anything: the day
 * comes in as a number, and results are new values or the unchanged input. `achieved` lists
 * everything reached so far, and its caller leaves out what is already paid.
 */
import type { AchievementFlow, Progress } from '../state';

export type BadgeKey =
  'user_streak_milestone' | 'mcq_creator_milestone' | 'mcq_participated_milestone';

/** For each badge, the counts at which its three levels are reached. */
export const badgeSteps: Record<BadgeKey, number[]> = {
  user_streak_milestone: [7, 30, 100],
  mcq_creator_milestone: [1, 5, 20],
  mcq_participated_milestone: [10, 50, 200],
};
/**
 * By level, the same for each badge. It needs as many entries as a badge has steps, since a level
 * beyond its end would bring no achievement.
 */
export const badgeZelks = [10, 25, 50];
/**
 * The keys are days. JavaScript goes through such whole-number keys in rising order, and the
 * levels in `achieved` rest on that.
 */
export const streakZelks = { '7': 10, '30': 50, '365': 500 };
export const connectionsWanted = 5;
export const zelksFor = { email: 10, connections: 20, profile: 10 };

/**
 * A function, so that players do not share one list of credited names. The lastDay of -1 lies
 * before any real day, so the first use starts at 1.
 */
export const emptyProgress = (): Progress => ({
  signInStreak: { count: 0, best: 0, lastDay: -1 },
  practiceStreak: { count: 0, best: 0, lastDay: -1 },
  quizzesCreated: 0,
  quizzesPlayed: 0,
  credited: [],
});

/** A day counts once; a day left out starts the streak anew. */
export const streakWith = (streak: Progress['signInStreak'], today: number) => {
  if (streak.lastDay === today) return streak;
  // With lastDay 99 and a count of 9, day 100 gives 10; with lastDay 98 it gives 1.
  const count = streak.lastDay === today - 1 ? streak.count + 1 : 1;
  return { count, best: Math.max(streak.best, count), lastDay: today };
};

/** How long a streak is that today can still go on. */
export const runningCount = ({ count, lastDay }: Progress['signInStreak'], today: number) =>
  lastDay >= today - 1 ? count : 0;

/**
 * The streak counts by its best, so a level once reached stays reached.
 */
export const badgeCounts = (progress: Progress): Record<BadgeKey, number> => ({
  user_streak_milestone: progress.signInStreak.best,
  mcq_creator_milestone: progress.quizzesCreated,
  mcq_participated_milestone: progress.quizzesPlayed,
});

/**
 * Counts the steps passed: 50 quizzes played pass 10 and 50 but not 200, which is level 2. Below
 * the first step it is 0.
 */
export const levelOf = (key: BadgeKey, count: number) =>
  badgeSteps[key].filter((step) => count >= step).length;

export type Facts = {
  isEmailVerified: boolean;
  isProfileComplete: boolean;
  connectionCount: number;
};

export type Achievement = {
  /**
   * The key by which a payment is remembered in `credited`. If a name changes, players who were
   * paid under the old one are paid again.
   */
  name: string;
  /**
   * What the payment is booked as; the levels of a badge share one flow and differ only by name.
   */
  flow: AchievementFlow;
  zelks: number;
  level?: number;
  badgeKey?: BadgeKey;
};

/** Everything that a player has achieved, paid for or not. */
export const achieved = (progress: Progress, facts: Facts): Achievement[] => {
  const once = (is: boolean, flow: AchievementFlow, zelks: number): Achievement[] =>
    is ? [{ name: flow, flow, zelks }] : [];
  // Whoever passes a longer streak has passed the shorter ones, so the index after the filter is
  // still the right level. A best of 30 gives level 1 with 10 Zelks and level 2 with 50.
  const streaks = Object.entries(streakZelks)
    .filter(([days]) => progress.practiceStreak.best >= Number(days))
    .map(([days, zelks], index): Achievement => {
      const flow = 'user_practice_mcq_participation_streak_reward';
      return { name: `${flow} ${days}`, flow, zelks, level: index + 1 };
    });
  // Lower levels are listed too, so a count that jumps past two steps at once earns both amounts.
  const badges = (Object.entries(badgeCounts(progress)) as [BadgeKey, number][]).flatMap(
    ([badgeKey, count]) =>
      badgeZelks.slice(0, levelOf(badgeKey, count)).map((zelks, index): Achievement => {
        const level = index + 1;
        return {
          name: `${badgeKey} ${level}`,
          flow: 'user_badge_level_reward',
          zelks,
          level,
          badgeKey,
        };
      }),
  );
  return [
    ...once(facts.isEmailVerified, 'user_email_verified_reward', zelksFor.email),
    ...once(
      facts.connectionCount >= connectionsWanted,
      'user_connections_count_reward',
      zelksFor.connections,
    ),
    ...once(
      facts.isProfileComplete,
      'user_profile_mandatory_info_updated_reward',
      zelksFor.profile,
    ),
    ...streaks,
    ...badges,
  ];
};
