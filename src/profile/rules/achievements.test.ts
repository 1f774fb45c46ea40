/*
 * Checks how the service's rewards become achievements, and the two lookups these lean on:
 * pictures by kind and level, and the texts that say what is asked. Small builders make rewards
 * and badges with plain defaults, so a test spells out just the fields it is about. Titles and
 * descriptions are compared as the words a player reads.
 */
import {
  achievementLevelImageUrls,
  findLevelImageUrl,
} from '@/core/config/achievementLevelImageUrls';
import { translationFn } from '@/core/services/translation';
import { findTextKey } from '@/texts/textKeys';
import { setAchievementsData, type HubReward, type RewardBadge } from './achievements';
import { createRewardDisplayText, createRewardDisplayTextForLevels } from './rewardDisplayText';

/**
 * The overrides are spread last, so they win over the defaults.
 */
const reward = (rewardType: string, more: Partial<HubReward> = {}): HubReward => ({
  rewardType,
  isRewardEnabled: true,
  isRewardCredited: false,
  ...more,
});
/**
 * Serves the badges and the descriptions alike; the position gives the level, so 5 belongs to
 * level 1 and 100 to level 3.
 */
const levelInfo = [{ startThreshold: 5 }, { startThreshold: 30 }, { startThreshold: 100 }];
/**
 * Without a level the badge has no userAllottedBadgeInfo at all, which is a different input from a
 * currentLevel of 0.
 */
const badge = (badgeKey: string, currentLevel?: number, status = 'active'): RewardBadge => ({
  badgeKey,
  status,
  levels: 3,
  levelInfo,
  userAllottedBadgeInfo: currentLevel === undefined ? undefined : { currentLevel },
});
const build = (rewards: HubReward[], emailVerified = false) =>
  setAchievementsData(rewards, { emailVerified }).achievements;

// Four things are dropped here: a reward type without a kind, a badge reward without badges, an
// inactive badge and a badge with an unknown key. The remaining badges stand where their reward
// stood in the list.
test('known rewards become achievements in order, with titles that the app has', () => {
  const achievements = build([
    reward('user_profile_mandatory_info_updated_reward'),
    reward('user_quiz_of_the_day_participation_reward'),
    reward('user_email_verified_reward'),
    reward('user_badge_level_reward'),
    reward('user_badge_level_reward', {
      badges: [
        badge('mcq_participated_milestone'),
        badge('notes_published_milestone', 1, 'inactive'),
        badge('notes_compiled_milestone'),
        badge('user_streak_milestone'),
      ],
    }),
  ]);
  // Going through findTextKey shows that a title is the key of an existing text, not merely a
  // string.
  expect(achievements.map(({ title }) => translationFn(findTextKey(title)))).toEqual([
    'Profile Perfectionist',
    'Verified Email',
    'Quiz Champ',
    'Daily Streak',
  ]);
  expect(build([])).toEqual([]);
});

test('the verified address counts, not whether its reward was paid', () => {
  const paid = [reward('user_email_verified_reward', { isRewardCredited: true })];
  expect(build(paid)[0].collected).toBe(false);
  expect(build(paid, true)[0].collected).toBe(true);
  // A missing user counts as one whose address is not verified.
  expect(setAchievementsData(paid, null).achievements[0].collected).toBe(false);
});

test('other rewards are collected once they are paid, and keep the way towards them', () => {
  const zelkCount = { '7': 10, '30': 50, '365': 500 };
  // One count for each streak length; the record is passed on whole, not reduced to a number.
  const [streak, posts] = build([
    reward('user_practice_mcq_participation_streak_reward', { zelkCount, rewardThresholdCount: 7 }),
    reward('user_posts_count_reward', { isRewardCredited: true, currentPostCreatedCount: 4 }),
  ]);
  // The reward carried no streak count, so 0 stands in for it.
  expect(streak).toMatchObject({
    collected: false,
    zelksCount: zelkCount,
    rewardThresholdCount: 7,
    continuousStreakCount: 0,
  });
  expect(posts).toMatchObject({ collected: true, currentPostCreatedCount: 4 });
});

// The columns are the level held, the picture expected and whether the badge counts as credited.
// No level and level 0 both fall back to picture 1, and level 3 is credited because the badge has
// 3 levels.
test.each([
  [undefined, 1, false],
  [0, 1, false],
  [2, 2, false],
  [3, 3, true],
])('a badge at level %p shows picture %d', (currentLevel, picture, isRewardCredited) => {
  const badges = [badge('mcq_creator_milestone', currentLevel)];
  // Listed by badge first; the achievement receives the inner record alone.
  const badgesZelkCount = { mcq_creator_milestone: { '1': 5 } };
  const [achievement] = build([reward('user_badge_level_reward', { badges, badgesZelkCount })]);
  expect(achievement).toMatchObject({
    collected: false,
    isRewardCredited,
    zelksCount: { '1': 5 },
    imageUrl: achievementLevelImageUrls.quizMaster.imageUrlLevel1,
    imageUrlActiveBadgeLevel: findLevelImageUrl('quizMaster', picture),
  });
});

test('pictures are found by kind and level', () => {
  expect(findLevelImageUrl('quizChamp', 2)).toMatch(
    /\/app\/badges\/ic_quiz_champ_level_two\.webp$/,
  );
  expect(findLevelImageUrl('quizChamp', 4)).toBeUndefined();
  expect(findLevelImageUrl('emailVerification', 2)).toBeUndefined();
  // A name that plain objects inherit must not pass for a kind.
  expect(findLevelImageUrl('toString')).toBeUndefined();
});

test('descriptions name what a kind and a level ask for', () => {
  const asked = { rewardThresholdCount: 10 };
  expect(createRewardDisplayText('connectionExpert', asked)).toBe(
    'Create 10 connection with people',
  );
  // The threshold of the first level, 5, wins over the general count of 10 when no level is named.
  expect(createRewardDisplayText('quizChamp', asked, { levelInfo })).toBe(
    'Participate in 5 quizzes either practice or prized',
  );
  // Index 2 picks the third threshold, 100; the '0' for the days plays no part in this text.
  expect(createRewardDisplayTextForLevels('dailyStreak', asked, { levelInfo }, '0', 2)).toBe(
    'Login daily for 100 days',
  );
  // Here it is the days that fill the text, not the index or the threshold of 10.
  expect(createRewardDisplayTextForLevels('dailyQuizDynamo', asked, {}, '365', 2)).toBe(
    'Participate in a practice quiz daily for 365 days',
  );
  expect(createRewardDisplayText('profilePerfectionist', asked)).toMatch(/^Complete your profile/);
  expect(createRewardDisplayText('emailVerification', asked)).toBe('');
});
