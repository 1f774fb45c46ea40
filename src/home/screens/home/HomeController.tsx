import { useNewest } from '@/core/kit/useNewest';
import { useKept } from '@/core/store/useSlice';
import { LatePart } from '@/widgets/LatePart';
import { NextFrame } from '@/widgets/NextFrame';
import { useLanding } from '../../parts/landing';
import { AppIconChangeSheet } from './AppIconChangeSheet';
import { HomeUI } from './HomeUI';
import { useHomeFeed } from './useHomeFeed';
import { useHomePresses } from './useHomePresses';
import { usePassRenewal } from './usePassRenewal';
import { useWhatsNew } from './useWhatsNew';

/** The first page of the landing. */
export function HomeController() {
  const landing = useLanding();
  const { promotions, isSilent, refresh, initialLaunchDone } = landing;
  const { feed, load, isLoading } = useHomeFeed();
  const retry = useNewest(() => {
    refresh();
    void load();
  });
  const whatsNew = useWhatsNew();
  const presses = useHomePresses();
  // Kept while nothing in it changes, so that the feed is not drawn anew with the page.
  const shownFeed = useKept({
    ...feed,
    isLoading,
    load: retry,
    onQuizathonPress: presses.onQuizathonPress,
    navigateToComponentLearnMore: presses.navigateToComponentLearnMore,
  });
  return (
    <>
      <HomeUI
        promotions={promotions}
        isSilent={isSilent}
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

const loadHint = () =>
  import('../../parts/video/YouTubeShortsIFramePlayer').then(
    (part) => part.YouTubeShortsIFramePlayer,
  );
