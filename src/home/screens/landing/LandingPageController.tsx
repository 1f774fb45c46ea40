import { useEffect, useState, useSyncExternalStore } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { useLifetime } from '@/core/kit/useLifetime';
import { navigation } from '@/core/navigation/navigation';
import { useRoute } from '@/core/navigation/useRoute';
import { analytics } from '@/core/services/analytics';
import { navigateToComponent } from '@/core/services/navigateToComponent';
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

/** The screen that every way into the app leads to. */
export function LandingPageController() {
  const route = useRoute();
  const festival = useFestival();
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

  const onBottomNavSelection = (index: number) => {
    // The lists of the next page begin anew.
    if (index !== navigationIndex) quizzesSlice.clearAllQuizzesData();
    setNavigationIndex(index);
  };
  const onFestivalShowcasePress = ({ id }: Festival) => {
    festivalShowcase.close();
    navigateToComponent(navigation, route, routes.quizathonDetail, { quizathonId: id });
  };

  const { hintOfTheDayYouTubeVideoId, hasUserSeenHintOfTheDay, playerAnimationEnded } = hint;
  const landing: Landing = {
    promotions,
    isSilent,
    refresh,
    initialLaunchDone: isReady,
    hintOfTheDayYouTubeVideoId: hasUserSeenHintOfTheDay ? '' : hintOfTheDayYouTubeVideoId,
    playerAnimationEnded,
  };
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

/** What covers the landing; nothing is known until it has been looked for. */
function useFestival() {
  const { isOver } = useLifetime();
  const [isDecided, setDecided] = useState(false);
  const festival = useSyncExternalStore(festivalShowcase.subscribe, festivalShowcase.get);
  useEffect(() => {
    void festivalShowcase.decide().then(() => isOver() || setDecided(true));
  }, [isOver]);
  return isDecided ? festival : undefined;
}
