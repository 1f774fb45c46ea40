/*
 * Builds the list of rewards for the profile from the same progress, facts and thresholds that
 * decide what is paid. It only reads: nothing is credited or stored here.
 */
import type { Player } from '../accounts/state';
import type { Moment } from '../core/area';
import { dayNumber } from '../core/times';
import { factsOf, progressOf } from './progress';
import {
  badgeCounts,
  badgeSteps,
  badgeZelks,
  connectionsWanted,
  levelOf,
  runningCount,
  streakZelks,
  zelksFor,
  type BadgeKey,
} from './rules/achievements';

/**
 * Levels start at 1 and the array at 0, so this gives 10 for level 1, 25 for level 2 and 50 for
 * level 3.
 */
const zelksByLevel = Object.fromEntries(badgeZelks.map((zelks, index) => [index + 1, zelks]));

/** The achievements as the profile shows them. Those that nobody can reach here are left out. */
export const rewardsOf = ({ world, now }: Moment, player: Player) => {
  const today = dayNumber(now);
  const progress = progressOf(world, player._id);
  const { connectionCount } = factsOf(world, player);
  // The rewards for the email, the connections and the profile are credited under exactly this
  // name, so it must match the one that `achieved` gives them.
  const reward = (rewardType: string, more: object) => ({
    rewardType,
    isRewardEnabled: true,
    isRewardCredited: progress.credited.includes(rewardType),
    ...more,
  });
  // For the streak badge the count is the best streak, so the level does not fall when a streak
  // breaks. With a best of 30 and a new start today, currentLevel is 2 while continuousCount is 1.
  const badges = (Object.entries(badgeCounts(progress)) as [BadgeKey, number][]).map(
    ([badgeKey, count]) => ({
      badgeKey,
      status: 'active',
      levels: badgeSteps[badgeKey].length,
      levelInfo: badgeSteps[badgeKey].map((startThreshold) => ({ startThreshold })),
      userAllottedBadgeInfo: {
        currentLevel: levelOf(badgeKey, count),
        continuousCount:
          badgeKey === 'user_streak_milestone' ? runningCount(progress.signInStreak, today) : count,
        maxStreakCount: progress.signInStreak.best,
      },
    }),
  );
  // The badges stay last: the streak test finds them by that position.
  return [
    reward('user_email_verified_reward', { zelkCount: zelksFor.email }),
    reward('user_connections_count_reward', {
      zelkCount: zelksFor.connections,
      rewardThresholdCount: connectionsWanted,
      currentConnectionCount: connectionCount,
    }),
    reward('user_practice_mcq_participation_streak_reward', {
      zelkCount: streakZelks,
      continuousStreakCount: runningCount(progress.practiceStreak, today),
    }),
    reward('user_profile_mandatory_info_updated_reward', { zelkCount: zelksFor.profile }),
    reward('user_badge_level_reward', {
      badges,
      badgesZelkCount: Object.fromEntries(badges.map(({ badgeKey }) => [badgeKey, zelksByLevel])),
    }),
  ];
};
