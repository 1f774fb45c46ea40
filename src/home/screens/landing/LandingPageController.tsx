import { useEffect, useMemo, useState, useSyncExternalStore } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { useNewest } from '@/core/kit/useNewest';
import { navigation } from '@/core/navigation/navigation';
import { useIsFocused, useRoute } from '@/core/navigation/useRoute';
import { analytics } from '@/core/services/analytics';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { useUser } from '@/core/services/useUser';
import { quizzesSlice } from '@/core/store/quizzes';
import { LandingContext, type Landing } from '../../parts/landing';
import type { Festival } from '../../rules/festival';
import { festivalShowcase } from '../../services/festivalShowcase';
import { FestivalShowcase } from './FestivalShowcase';
import { LandingPageUI } from './LandingPageUI';
import { getTabs } from './tabs';
import { useHintOfTheDay } from './useHintOfTheDay';
import { useLandingLaunch } from './useLandingLaunch';
import { useRatingCheck } from './useRatingCheck';
import { useTopBarPress } from './useTopBarPress';

/**
 * The screen that every way into the app leads to. It begins anew for a player who is signed in late,
 * when the network is back: tabs, bars and lists are theirs.
 */
export function LandingPageController() {
  const player = useUser()?.userId;
  const [owner, setOwner] = useState(player);
  // Under the login it can wait: that ends with a new one.
  if (useIsFocused() && owner !== player) setOwner(player);
  return <LandingPage key={owner} />;
}

function LandingPage() {
  const route = useRoute();
  const { subscribe, get } = festivalShowcase;
  const festival = useSyncExternalStore(subscribe, get, get);
  const isReady = festival === null;
  const [tabs] = useState(getTabs);
  const [navigationIndex, setNavigationIndex] = useState(0);
  const { checkForHintOfTheDay, ...hint } = useHintOfTheDay();
  const { promotions, isSilent, refresh } = useLandingLaunch(isReady);
  useRatingCheck(isReady, checkForHintOfTheDay);
  const onTopBarActionPress = useTopBarPress(hint.openHintOfTheDayModal);

  const tab = tabs[navigationIndex].label.key;
  useEffect(() => {
    if (isReady) analytics.trackEvent(mixpanelEvents.home.HOME_TAB_CHANGE, { tab });
  }, [isReady, tab]);

  const onBottomNavSelection = useNewest((index: number) => {
    // The lists of the next page begin anew.
    if (index !== navigationIndex) quizzesSlice.clearAllQuizzesData();
    setNavigationIndex(index);
  });
  const onFestivalShowcasePress = ({ id }: Festival) => {
    festivalShowcase.close();
    navigateToComponent(navigation, route, routes.quizathonDetail, { quizathonId: id });
  };

  const playerAnimationEnded = useNewest(hint.playerAnimationEnded);
  const hintOfTheDayYouTubeVideoId = hint.hasUserSeenHintOfTheDay
    ? ''
    : hint.hintOfTheDayYouTubeVideoId;
  const landing = useMemo(
    (): Landing => ({
      promotions,
      isSilent,
      refresh,
      initialLaunchDone: isReady,
      hintOfTheDayYouTubeVideoId,
      playerAnimationEnded,
    }),
    [promotions, isSilent, refresh, isReady, hintOfTheDayYouTubeVideoId, playerAnimationEnded],
  );
  if (festival) {
    return <FestivalShowcase festival={festival} onPress={onFestivalShowcasePress} />;
  }
  return (
    <LandingContext value={landing}>
      <LandingPageUI
        tabs={tabs}
        navigationIndex={navigationIndex}
        onBottomNavSelection={onBottomNavSelection}
        onTopBarActionPress={onTopBarActionPress}
        hint={hint}
      />
    </LandingContext>
  );
}
