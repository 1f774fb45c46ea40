/*
 * Turns one achievement into the list of levels that can be drawn for it. An achievement with its
 * own thresholds gets a level for each of them, the streak of practice quizzes gets three fixed
 * lengths, and the others get a single level. The three ways share the helpers that look up the
 * Zelks and cap the progress, and nothing is kept between calls.
 */
import { findLevelImageUrl } from '@/core/config/achievementLevelImageUrls';
import { textKeys, type TextKey } from '@/texts/textKeys';
import type { Achievement } from './achievements';
import { createRewardDisplayText, createRewardDisplayTextForLevels } from './rewardDisplayText';

export type AchievementLevel = {
  /** The first is 1. */
  level: number;
  description: string;
  imageUrl: string | undefined;
  zelksCount: number;
  collected: boolean;
  /** Not the next level to reach, but one after it: drawn pale. */
  isFar: boolean;
  /** What the player has done towards the level, of what it asks. */
  progress?: { count: number; goal: number };
};

/**
 * Kept as strings because they are also the keys under which the service lists the Zelks; Number()
 * makes the goal of them.
 */
const STREAK_DAYS = ['7', '30', '365'];

/**
 * A plain number holds whatever the key is; a record is read by day count or level. A missing
 * count or key gives 0.
 */
const zelksOf = (zelks: Achievement['zelksCount'], key: string) =>
  (typeof zelks === 'object' ? zelks[key] : zelks) ?? 0;

/**
 * Without a goal above 0 there is no progress to show. A collected level is full, and a count
 * beyond the goal is cut: 12 of 7 becomes 7 of 7.
 */
const getProgress = (collected: boolean, count = 0, goal = 0) =>
  goal > 0 ? { count: collected ? goal : Math.min(count, goal), goal } : undefined;

function getBadgeLevels(achievement: Achievement): AchievementLevel[] {
  const { flowType, levelInfo = [], userAllottedBadgeInfo, zelksCount } = achievement;
  const { currentLevel = 0, continuousCount } = userAllottedBadgeInfo ?? {};
  // With thresholds 5, 30 and 100, currentLevel 1 and continuousCount 12, level 1 is collected at
  // 5 of 5, level 2 shows 12 of 30, and level 3 is far and has no progress.
  return levelInfo.map(({ startThreshold }, index) => {
    const level = index + 1;
    const collected = currentLevel >= level;
    // Before the first level is reached none is far, and none shows progress either.
    const isFar = currentLevel > 0 && level > currentLevel + 1;
    return {
      level,
      description: createRewardDisplayTextForLevels(
        flowType,
        achievement,
        { levelInfo },
        '0',
        index,
      ),
      imageUrl: findLevelImageUrl(flowType, level),
      zelksCount: zelksOf(zelksCount, String(level)),
      collected,
      isFar,
      progress:
        currentLevel > 0 && !isFar
          ? getProgress(collected, continuousCount, startThreshold)
          : undefined,
    };
  });
}

/** The levels of an achievement, each with what it asks and what it gives. */
export function getAchievementLevels(achievement: Achievement): AchievementLevel[] {
  const { flowType, zelksCount, collected, rewardThresholdCount } = achievement;
  // Goes before the checks of the kind: the mere presence of levelInfo marks a badge, and an empty
  // list gives no levels.
  if (achievement.levelInfo) return getBadgeLevels(achievement);
  if (flowType === 'dailyQuizDynamo') {
    // The same streak is measured against all three lengths: 40 days give 7 of 7, 30 of 30 and 40
    // of 365.
    return STREAK_DAYS.map((days, index) => ({
      level: index + 1,
      description: createRewardDisplayText(flowType, achievement, {}, days),
      imageUrl: findLevelImageUrl(flowType, index + 1),
      zelksCount: zelksOf(zelksCount, days),
      collected: false,
      isFar: false,
      progress: getProgress(false, achievement.continuousStreakCount, Number(days)),
    }));
  }
  // For a kind that counts neither connections nor posts the choice does not matter as long as it
  // has no threshold, since getProgress then gives undefined.
  const count =
    flowType === 'connectionExpert'
      ? achievement.currentConnectionCount
      : achievement.currentPostCreatedCount;
  return [
    {
      level: 1,
      description: createRewardDisplayText(flowType, achievement),
      // Its one level wears the picture of the highest.
      imageUrl: findLevelImageUrl(flowType, flowType === 'profilePerfectionist' ? 3 : 1),
      zelksCount: zelksOf(zelksCount, '1'),
      collected,
      isFar: false,
      progress: getProgress(collected, count, rewardThresholdCount),
    },
  ];
}

/** An achievement names the text of its title. */
export const getAchievementTitle = ({ title }: Pick<Achievement, 'title'>): TextKey =>
  textKeys[title];
