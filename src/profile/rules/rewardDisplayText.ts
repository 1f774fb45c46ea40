/*
 * Builds the translated sentence that says what an achievement asks of the player, with the
 * fitting number put in. `createRewardDisplayText` answers the profile task itself, which needs no
 * number, and passes the other kinds on with level index 0. Depending on the kind, the number is
 * the reward's count, the days given by the caller or the start threshold of the level.
 */
import type { AchievementKind } from '@/core/config/achievementLevelImageUrls';
import { formatString } from '@/core/kit/text';
import { translationFn } from '@/core/services/translation';
import { textKeys, type TextKey } from '@/texts/textKeys';

type Reward = { rewardThresholdCount?: number };
type Badge = { levelInfo?: { startThreshold: number }[] };

const ask = (task: TextKey, count?: number | string) =>
  formatString(translationFn(task), { count });

/** What an achievement asks of the player. */
export const createRewardDisplayText = (
  flowType: AchievementKind,
  reward: Reward,
  badge: Badge = {},
  days = '0',
) =>
  flowType === 'profilePerfectionist'
    ? ask(textKeys.completeProfileTask)
    : createRewardDisplayTextForLevels(flowType, reward, badge, days, 0);

/** What one level of an achievement asks; level 1 has the index 0. */
export function createRewardDisplayTextForLevels(
  flowType: AchievementKind,
  { rewardThresholdCount = 0 }: Reward,
  { levelInfo = [] }: Badge,
  days: string,
  levelIndex: number,
): string {
  // A level that does not exist gives 0 instead of an error: with start thresholds 5 and 20, index
  // 1 gives 20 and index 2 gives 0.
  const threshold = levelInfo[levelIndex]?.startThreshold ?? 0;
  switch (flowType) {
    case 'connectionExpert':
      return ask(textKeys.connectionTask, rewardThresholdCount);
    case 'contentCreator':
      return ask(textKeys.postTask, rewardThresholdCount);
    case 'dailyQuizDynamo':
      return ask(textKeys.practiceStreakTask, days);
    case 'notePublisher':
      return ask(textKeys.noteTask, threshold);
    case 'dailyStreak':
      return ask(textKeys.loginStreakTask, threshold);
    case 'quizMaster':
      return ask(textKeys.createQuizzesTask, threshold);
    case 'quizChamp':
      return ask(textKeys.playQuizzesTask, threshold);
    default:
      return '';
  }
}
