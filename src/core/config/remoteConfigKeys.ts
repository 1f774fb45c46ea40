/** The values that operators change without a new build. */
export const REMOTE_CONFIG_KEYS = {
  timePercentageForScorePerHundred: 'timePercentageForScorePerHundred',
  isNewScoringEnabledInPrizedQuizV2: 'isNewScoringEnabledInPrizedQuizV2',
  aesDecryptionSecretKey: 'aesDecryptionSecretKey',
  aesDecryptionIV: 'aesDecryptionIV',
  isSocketAllowedForAllMcqType: 'isSocketAllowedForAllMcqType',
  prepareSegmentBanners: 'prepareSegmentBanners',
  festivalShowcaseInfo: 'festivalShowcaseInfo',
  isGoogleAdsEnabled: 'isGoogleAdsEnabled',
  lobbyAnalytics: 'lobbyAnalytics',
  lobbyQuestionTypes: 'lobbyQuestionTypes',
  waCommunityInviteLink: 'waCommunityInviteLink',
  waCommunityKBCInviteLink: 'waCommunityKBCInviteLink',
  waCommunitySSCInviteLink: 'waCommunitySSCInviteLink',
  youTubeHintOfTheDayId: 'youTubeHintOfTheDayId',
  instaVideoUrl: 'instaVideoUrl',
} as const;

/**
 * The union of the keys. Here each key is spelt like its value, so the type fits both; an entry
 * whose value alone is renamed would break that, and code that passes a key as the name would then
 * ask for the wrong value.
 */
export type RemoteConfigKey = keyof typeof REMOTE_CONFIG_KEYS;
