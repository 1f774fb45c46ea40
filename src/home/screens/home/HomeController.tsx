import { useNewest } from '@/core/kit/useNewest';
import { quizzesOf, quizzesSlice } from '@/core/store/quizzes';
import { useSlice } from '@/core/store/useSlice';
import { LatePart } from '@/widgets/LatePart';
import { useLanding } from '../../parts/landing';
import { QuizButtonSheets } from '../../parts/QuizButtonSheets';
import { AppIconChangeSheet } from './AppIconChangeSheet';
import { HomeUI } from './HomeUI';
import { useHomeFeed } from './useHomeFeed';
import { useHomePresses } from './useHomePresses';
import { usePassRenewal } from './usePassRenewal';
import { useQuizPresses } from './useQuizPresses';
import { useWhatsNew } from './useWhatsNew';

const suggestedOf = quizzesOf('homeSuggested');
const prizedOf = quizzesOf('homePrized');
const leaguesOf = quizzesOf('homeLeague');

/** The first page of the landing. */
export function HomeController() {
  const landing = useLanding();
  const { promotions, isSilent, refresh, initialLaunchDone } = landing;
  const { load, ...feed } = useHomeFeed();
  const retry = useNewest(() => {
    refresh();
    void load();
  });
  const whatsNew = useWhatsNew();
  const presses = useHomePresses();
  const quizzes = useQuizPresses();
  return (
    <>
      <HomeUI
        promotions={promotions}
        isSilent={isSilent}
        renewal={usePassRenewal()}
        newFeature={whatsNew.feature}
        feed={{
          ...feed,
          ...quizzes.presses,
          load: retry,
          suggestedPrizedQuizzes: useSlice(quizzesSlice, suggestedOf),
          activeLeague: useSlice(quizzesSlice, leaguesOf),
          activePrizedQuizzes: useSlice(quizzesSlice, prizedOf),
          onQuizathonPress: presses.onQuizathonPress,
          navigateToComponentLearnMore: presses.navigateToComponentLearnMore,
        }}
        onRenewPassBannerPress={presses.onRenewPassBannerPress}
        onFeaturesCardPress={presses.onFeaturesCardPress}
        onWhatsNewFeatureButtonPress={presses.onWhatsNewFeatureButtonPress}
        onWhatsNewFeatureCancelPress={whatsNew.close}
        navigateToReferralLifelineController={presses.navigateToReferralLifelineController}
      />
      <QuizButtonSheets {...quizzes.sheets} />
      {landing.hintOfTheDayYouTubeVideoId ? (
        <LatePart name="hint of the day" load={loadHint} isNeeded given={landing} />
      ) : null}
      <AppIconChangeSheet
        initialLaunchDone={initialLaunchDone}
        purchaseProPass={presses.purchaseProPass}
      />
    </>
  );
}

const loadHint = () =>
  import('../../parts/video/YouTubeShortsIFramePlayer').then(
    (part) => part.YouTubeShortsIFramePlayer,
  );
