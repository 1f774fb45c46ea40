/*
 * Turns the rewards that the service lists into achievements the app can draw. A reward passes
 * through one of two tables that translate the service's names into the app's kinds; a badge
 * reward fans out into one achievement for each active, known badge, while another known reward
 * gives exactly one. The service's order is kept, and whatever is in neither table disappears
 * without an error.
 */
import { findLevelImageUrl, type AchievementKind } from '@/core/config/achievementLevelImageUrls';
import type { UserInfo } from '@/core/services/appState';

/** What the service rewards with Zelks, and how far the player is towards it. */
export type HubReward = {
  rewardType: string;
  isRewardEnabled: boolean;
  /**
   * Decides whether a plain reward is collected; the verified address goes by the user's own data
   * instead.
   */
  isRewardCredited: boolean;
  /** For the streak of practice quizzes one count for each length in days: "7", "30", "365". */
  zelkCount?: number | Record<string, number>;
  rewardThresholdCount?: number;
  currentConnectionCount?: number;
  currentPostCreatedCount?: number;
  continuousStreakCount?: number;
  badges?: RewardBadge[];
  /** By badge, then by level. */
  badgesZelkCount?: Record<string, Record<string, number>>;
};

export type RewardBadge = {
  /**
   * Picks the kind of the badge and also its entry in badgesZelkCount.
   */
  badgeKey: string;
  /**
   * Badges with a status other than 'active' are left out.
   */
  status: string;
  /** How many levels there are. */
  levels: number;
  /**
   * In order of level: the entry at index 0 belongs to level 1.
   */
  levelInfo: { startThreshold: number }[];
  /** Absent until the player has earned something. */
  userAllottedBadgeInfo?: {
    currentLevel?: number;
    /**
     * What is measured against a level's startThreshold.
     */
    continuousCount?: number;
    maxStreakCount?: number;
  };
};

/**
 * Carries the fields of both sources. A badge brings levelInfo and a plain reward does not, and
 * getAchievementLevels tells them apart by that.
 */
export type Achievement = Pick<
  HubReward,
  | 'rewardType'
  | 'isRewardEnabled'
  | 'rewardThresholdCount'
  | 'currentConnectionCount'
  | 'currentPostCreatedCount'
  | 'continuousStreakCount'
> &
  Partial<Pick<RewardBadge, 'levelInfo' | 'userAllottedBadgeInfo'>> & {
    flowType: AchievementKind;
    /** The key of the text that is its title. */
    title: Exclude<AchievementKind, 'emailVerification'> | 'verifiedEmail';
    /**
     * Absent for the verified address; for a badge it is true when the level held equals the
     * number of levels.
     */
    isRewardCredited?: boolean;
    /**
     * Stays false for a badge, whose levels are judged one by one in getAchievementLevels.
     */
    collected: boolean;
    zelksCount: HubReward['zelkCount'];
    imageUrl: string | undefined;
    /** The picture of the level that the player holds, if that level has one. */
    imageUrlActiveBadgeLevel: string | undefined;
  };

/**
 * A Map finds just the names put into it, whereas a plain object would also answer to inherited
 * ones such as 'constructor'.
 */
const rewardKinds = new Map<string, AchievementKind>([
  ['user_email_verified_reward', 'emailVerification'],
  ['user_connections_count_reward', 'connectionExpert'],
  ['user_posts_count_reward', 'contentCreator'],
  ['user_practice_mcq_participation_streak_reward', 'dailyQuizDynamo'],
  ['user_profile_mandatory_info_updated_reward', 'profilePerfectionist'],
]);

const badgeKinds = new Map<string, AchievementKind>([
  ['user_streak_milestone', 'dailyStreak'],
  ['notes_published_milestone', 'notePublisher'],
  ['mcq_creator_milestone', 'quizMaster'],
  ['mcq_participated_milestone', 'quizChamp'],
]);

/** The player's achievements in the service's order; kinds that the app does not know are left out. */
export const setAchievementsData = (
  rewards: HubReward[],
  user: Pick<UserInfo, 'emailVerified'> | null | undefined,
): { achievements: Achievement[] } => ({
  achievements: rewards.flatMap((reward) => {
    // Must come before the lookup: this type is not in rewardKinds and would be dropped there.
    if (reward.rewardType === 'user_badge_level_reward') return getBadgeAchievements(reward);
    const kind = rewardKinds.get(reward.rewardType);
    // The empty array makes flatMap leave the reward out, so the list has no gaps.
    return kind ? [getAchievement(kind, reward, Boolean(user?.emailVerified))] : [];
  }),
});

function getAchievement(
  kind: AchievementKind,
  reward: HubReward,
  isEmailVerified: boolean,
): Achievement {
  const imageUrl = findLevelImageUrl(kind);
  const { rewardType, isRewardEnabled, isRewardCredited, zelkCount } = reward;
  const common = {
    flowType: kind,
    title: titleOf(kind),
    rewardType,
    isRewardEnabled,
    zelksCount: zelkCount,
    imageUrl,
    imageUrlActiveBadgeLevel: imageUrl,
  };
  // The verified address has no counts to follow, so they are not set at all.
  if (kind === 'emailVerification') return { ...common, collected: isEmailVerified };
  return {
    ...common,
    isRewardCredited,
    collected: isRewardCredited,
    rewardThresholdCount: reward.rewardThresholdCount,
    currentConnectionCount: reward.currentConnectionCount,
    currentPostCreatedCount: reward.currentPostCreatedCount ?? 0,
    continuousStreakCount: reward.continuousStreakCount ?? 0,
  };
}

function getBadgeAchievements(reward: HubReward): Achievement[] {
  const { rewardType, isRewardEnabled, badges = [], badgesZelkCount } = reward;
  return badges.flatMap(({ badgeKey, status, levels, levelInfo, userAllottedBadgeInfo }) => {
    const kind = badgeKinds.get(badgeKey);
    if (!kind || status !== 'active') return [];
    // With || a level of 0 becomes 1 just as a missing one does, so a badge not yet won shows its
    // first picture.
    const level = userAllottedBadgeInfo?.currentLevel || 1;
    return {
      flowType: kind,
      title: titleOf(kind),
      rewardType,
      isRewardEnabled,
      isRewardCredited: userAllottedBadgeInfo?.currentLevel === levels,
      collected: false,
      zelksCount: badgesZelkCount?.[badgeKey],
      levelInfo,
      userAllottedBadgeInfo,
      imageUrl: findLevelImageUrl(kind),
      imageUrlActiveBadgeLevel: findLevelImageUrl(kind, level),
    };
  });
}

/**
 * A kind doubles as the key of its title, except for the verified address.
 */
const titleOf = (kind: AchievementKind): Achievement['title'] =>
  kind === 'emailVerification' ? 'verifiedEmail' : kind;
