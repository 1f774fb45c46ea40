import type { AchievementKind } from '@/core/config/achievementLevelImageUrls';

type Reward = { rewardThresholdCount?: number };
type Badge = { levelInfo?: { startThreshold: number }[] };

/** What an achievement asks of the player, in English whatever the language of the app. */
export const createRewardDisplayText = (
  flowType: AchievementKind,
  reward: Reward,
  badge: Badge = {},
  days = '0',
) =>
  flowType === 'profilePerfectionist'
    ? 'Complete your profile with all the information required'
    : createRewardDisplayTextForLevels(flowType, reward, badge, days, 0);

/** What one level of an achievement asks; level 1 has the index 0. */
export function createRewardDisplayTextForLevels(
  flowType: AchievementKind,
  { rewardThresholdCount = 0 }: Reward,
  { levelInfo = [] }: Badge,
  days: string,
  levelIndex: number,
): string {
  const threshold = levelInfo[levelIndex]?.startThreshold ?? 0;
  switch (flowType) {
    case 'connectionExpert':
      return `Create ${rewardThresholdCount} connection with people`;
    case 'contentCreator':
      return `Create ${rewardThresholdCount} generic post in clubs`;
    case 'dailyQuizDynamo':
      return `Participate in a practice quiz daily for ${days} days`;
    case 'notePublisher':
      return `Publish ${threshold} notes in the Jorvaxen notes market place`;
    case 'dailyStreak':
      return `Login daily for ${threshold} days`;
    case 'quizMaster':
      return `Create ${threshold} quizzes`;
    case 'quizChamp':
      return `Participate in ${threshold} quizzes either practice or prized`;
    default:
      return '';
  }
}
