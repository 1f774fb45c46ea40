/*
 * Decides what the player sees after the start: the festival showcase while there is one,
 * otherwise the landing with its tabs. It owns the chosen tab and joins the hooks for hints,
 * promotions, permission and rating. What the pages below need is shared through the landing
 * context, while the frame around them gets its props directly. Several of these hooks are told
 * whether the showcase is out of the way, so they can hold back until then.
 */
import { useEffect, useMemo, useState, useSyncExternalStore } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { useStableCallback } from '@/core/kit/useStableCallback';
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
import { useNotificationPermission } from './useNotificationPermission';
import { usePromotions } from './usePromotions';
import { useRatingCheck } from './useRatingCheck';
import { useTopBarPress } from './useTopBarPress';

/** The first screen after the start: the tabs, and the page of the chosen one. */
export function LandingPageController() {
  const { subscribe, get } = festivalShowcase;
  const festival = useSyncExternalStore(subscribe, get, get);
  // Strictly null, not merely empty: any other value of the store keeps the landing from counting
  // as ready.
  const isReady = festival === null;
  const tabs = getTabs(useUser() !== undefined);
  // Holds the key of the tab instead of its position, because positions shift when a tab comes or
  // goes. If the key is no longer in the list, the search gives -1 and the first tab is shown.
  const [tab, setTab] = useState<string>(tabs[0].label.key);
  // Signing in or out adds or removes a tab: the chosen one stays if it is still there.
  const navigationIndex = Math.max(
    0,
    tabs.findIndex(({ label }) => label.key === tab),
  );
  // The check is taken out for the rating hook; the rest of the hint goes on to the page.
  const { checkForHintOfTheDay, ...hint } = useHintOfTheDay();
  const { phase, value, reload } = usePromotions();
  useNotificationPermission(isReady);
  useRatingCheck(isReady, checkForHintOfTheDay);
  const onTopBarActionPress = useTopBarPress(hint.openHintOfTheDayModal);

  // Runs once the landing is ready and again at each change of tab, so the first tab is recorded
  // too, but not while the showcase covers it.
  useEffect(() => {
    if (isReady) analytics.trackEvent(mixpanelEvents.home.HOME_TAB_CHANGE, { tab });
  }, [isReady, tab]);

  const onBottomNavSelection = useStableCallback((index: number) => {
    // The lists of the next page begin anew.
    if (index !== navigationIndex) quizzesSlice.clearAllQuizzesData();
    // Runs for a press on the current tab as well, but then sets the same key and leaves the lists
    // alone.
    setTab(tabs[index].label.key);
  });
  const onFestivalShowcasePress = ({ id }: Festival) => {
    // Closed before navigating, so that the landing and not the showcase is there when the player
    // comes back.
    festivalShowcase.close();
    navigateToComponent(routes.quizathonDetail, { quizathonId: id });
  };

  // Given a steady identity because it is a dependency of the memo below; a new function at each
  // render would rebuild the context value each time.
  const playerAnimationEnded = useStableCallback(hint.playerAnimationEnded);
  const hintOfTheDayYouTubeVideoId = hint.hasUserSeenHintOfTheDay
    ? ''
    : hint.hintOfTheDayYouTubeVideoId;
  // All consumers of the context render again when this object changes, so it is rebuilt only if
  // one of its parts does.
  const landing = useMemo(
    (): Landing => ({
      promotions: { phase, value, reload },
      initialLaunchDone: isReady,
      hintOfTheDayYouTubeVideoId,
      playerAnimationEnded,
    }),
    [phase, value, reload, isReady, hintOfTheDayYouTubeVideoId, playerAnimationEnded],
  );
  // Must stay below all the hooks: returning earlier would change how many hooks run once the
  // festival is closed.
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
