import type { UserActions } from '@/core/services/storage';

/** Features that a card introduces until the player closes it, in the order in which they come. */
export const newFeatures = {
  arena: 'hasUserSeenWhatsNewArenaFeature',
  challenge: 'hasUserSeenWhatsNewChallengeFeature',
  kaun_banega_crorepati: 'hasUserSeenWhatsNewKBCFeature',
  fastest_finger_first: 'hasUserSeenWhatsNewFFFFeature',
  knockout: 'hasUserSeenWhatsNewKnockoutFeature',
  quizLeague: 'hasUserSeenWhatsNewLeagueFeature',
  lifeline: 'hasUserSeenWhatsNewLifelineFeature',
} as const satisfies Record<string, keyof UserActions>;

export type NewFeature = keyof typeof newFeatures;

/** The first that the player has not closed yet. */
export const findNewFeature = (seen: Partial<UserActions>) =>
  (Object.keys(newFeatures) as NewFeature[]).find((feature) => !seen[newFeatures[feature]]);
