import type { World } from '../areas';
import { addressed } from '../core/addresses';
import type { Language } from '../core/records';
import { lifelineFilms, questionFilms } from './lobbyFilms';
import { preparePromotions } from './promotions';

type Reader = { world: World; language: Language; origin: string };

/** The values that operators change without a new app. All are texts, as the real service has them. */
export const remoteConfiguration = ({ world, language, origin }: Reader) => ({
  timePercentageForScorePerHundred: JSON.stringify({ data: Array.from({ length: 10 }, () => 0.1) }),
  isNewScoringEnabledInPrizedQuizV2: 'false',
  aesDecryptionSecretKey: world.app.questionKey.key,
  aesDecryptionIV: world.app.questionKey.iv,
  // Without the socket an arena plays from times that were set before its host moved the start.
  isSocketAllowedForAllMcqType: 'true',
  prepareSegmentBanners: JSON.stringify({ data: addressed(preparePromotions(language), origin) }),
  festivalShowcaseInfo: '',
  isGoogleAdsEnabled: 'true',
  lobbyAnalytics: JSON.stringify(addressed(lifelineFilms(language), origin)),
  lobbyQuestionTypes: JSON.stringify(addressed(questionFilms(language), origin)),
  waCommunityInviteLink: `${origin}/dev/community/pass`,
  waCommunityKBCInviteLink: `${origin}/dev/community/show`,
  waCommunitySSCInviteLink: `${origin}/dev/community/exam`,
  youTubeHintOfTheDayId: world.app.hintVideoId,
  instaVideoUrl: '',
});
