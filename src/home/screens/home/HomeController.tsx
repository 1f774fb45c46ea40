/*
 * Brings together what the home page needs, from the landing, the feed, the quizzes in the store
 * and the press handlers, and hands it to HomeUI. It decides when the page counts as empty, which
 * in turn decides whether trouble is shown and when failed banners are asked for again. The hint
 * of the day and the sheet about the app's icon are placed beside the page, inside NextFrame.
 */
import { useEffect } from 'react';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { quizzesSlice } from '@/core/store/quizzes';
import { useKept, useSlice } from '@/core/store/useSlice';
import { LatePart } from '@/widgets/LatePart';
import { NextFrame } from '@/widgets/NextFrame';
import { useLanding } from '../../parts/landing';
import { AppIconChangeSheet } from './AppIconChangeSheet';
import { HomeUI } from './HomeUI';
import { useHomeFeed } from './useHomeFeed';
import { useHomePresses } from './useHomePresses';
import { usePassRenewal } from './usePassRenewal';
import { useWhatsNew } from './useWhatsNew';

/**
 * True as soon as one of the three lists holds an id.
 */
const hasHomeQuizzes = ({ quizIds }: ReturnType<typeof quizzesSlice.get>) =>
  quizIds.homeSuggested.length + quizIds.homeLeague.length + quizIds.homePrized.length > 0;

/** The first page of the landing. */
export function HomeController() {
  const landing = useLanding();
  const { promotions, initialLaunchDone } = landing;
  const { feed, load, isLoading } = useHomeFeed();
  const hasQuizzes = useSlice(quizzesSlice, hasHomeQuizzes);
  // A list that has not come counts like an empty one. Trouble with the feed is passed on only
  // while this is true, so a failed reload does not hide what is already there.
  const isEmpty = !hasQuizzes && !feed.winners?.length && !feed.quizathons?.length;
  // Asks for banners and feed alike, whichever of them failed.
  const retry = useStableCallback(() => {
    promotions.reload();
    void load();
  });
  const bringBanners = useStableCallback(() => {
    if (promotions.phase === 'failed') promotions.reload();
  });
  // Quizzes have come, so the service answers again: banners that failed are asked for too.
  useEffect(() => {
    // The phase of the banners is read inside the callback and is not a dependency. If it were,
    // banners that keep failing would be asked for again and again while the feed has content.
    if (!isEmpty) bringBanners();
  }, [bringBanners, isEmpty]);
  const whatsNew = useWhatsNew();
  const presses = useHomePresses();
  // Kept while nothing in it changes, so that the feed is not drawn anew with the page.
  const shownFeed = useKept({
    winners: feed.winners,
    quizathons: feed.quizathons,
    isComing: feed.isComing,
    onQuizathonPress: presses.onQuizathonPress,
    navigateToComponentLearnMore: presses.navigateToComponentLearnMore,
  });
  // The hint is drawn only when the landing names a video, and its code is imported through
  // loadHint.
  return (
    <>
      <HomeUI
        promotions={promotions}
        trouble={isEmpty ? feed.trouble : undefined}
        isRetrying={isLoading}
        onRetry={retry}
        renewal={usePassRenewal()}
        newFeature={whatsNew.feature}
        feed={shownFeed}
        onRenewPassBannerPress={presses.onRenewPassBannerPress}
        onFeaturesCardPress={presses.onFeaturesCardPress}
        onWhatsNewFeatureButtonPress={presses.onWhatsNewFeatureButtonPress}
        onWhatsNewFeatureCancelPress={whatsNew.close}
        navigateToReferralLifelineController={presses.navigateToReferralLifelineController}
      />
      <NextFrame>
        {landing.hintOfTheDayYouTubeVideoId ? (
          <LatePart name="hint of the day" load={loadHint} isNeeded given={landing} />
        ) : null}
        <AppIconChangeSheet
          initialLaunchDone={initialLaunchDone}
          purchaseProPass={presses.purchaseProPass}
        />
      </NextFrame>
    </>
  );
}

/**
 * Kept outside the component, so each draw passes the same function.
 */
const loadHint = () =>
  import('../../parts/video/YouTubeShortsIFramePlayer').then(
    (part) => part.YouTubeShortsIFramePlayer,
  );
