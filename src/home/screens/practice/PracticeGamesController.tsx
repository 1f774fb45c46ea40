/*
 * Connects the practice page with its data and with navigation. The levels are loaded by one hook
 * but read from a slice, so the cards follow the slice when it changes. Except for a category,
 * each press tracks an event before it opens a screen.
 */
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { useLoaded } from '@/core/kit/useLoaded';
import { navigation } from '@/core/navigation/navigation';
import { analytics } from '@/core/services/analytics';
import { isUserLoggedIn } from '@/core/services/http';
import { logger } from '@/core/services/logger';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { useGoogleAdsMobRewardedAdsService } from '@/core/services/rewardedAdsService';
import { useCustomTranslation } from '@/core/services/translation';
import { useUser } from '@/core/services/useUser';
import { useSlice } from '@/core/store/useSlice';
import { useLanding } from '../../parts/landing';
import {
  getResumeLevels,
  loadResumeLevels,
  resumeLevelsShelf,
  resumeLevelsSlice,
} from '../../services/resumeLevels';
import { findStart, getResumeCards, type GameId, type ResumeCard } from './gameCards';
import { PracticeGamesUI } from './PracticeGamesUI';

const { PG_CARD_CLICK, PG_CATEGORY_VIEW_ALL, PG_RESUME_CARD_CLICK } = mixpanelEvents.minigames;

/** The second page of the landing. */
export function PracticeGamesController() {
  const { translationFn } = useCustomTranslation();
  const { promotions } = useLanding();
  const { phase } = useLoaded({
    key: 'resumeLevels',
    load: loadResumeLevels,
    shelf: resumeLevelsShelf,
  });
  useGoogleAdsMobRewardedAdsService((reward) => logger.log('rewardEarned', reward));
  const levels = useSlice(resumeLevelsSlice, getResumeLevels);
  // For a visitor there is nothing to wait for.
  const isPlayer = useUser() !== undefined;
  // Undefined means still waiting, an empty object means no levels. Levels in the slice win even
  // while a load is running. A player without them waits only in the loading phase; any other
  // phase ends the wait, so the loader cannot stay for good after a load that brought nothing.
  const known = levels ?? (isPlayer && phase === 'loading' ? undefined : {});

  function openGame(id: GameId) {
    analytics.trackEvent(PG_CARD_CLICK, { quizType: id, isLoggedIn: isUserLoggedIn() });
    navigateToComponent(findStart(id));
  }

  /** The way back leads over the game's other levels. */
  function resume({ id, family, _id, quizLevel }: ResumeCard) {
    analytics.trackEvent(PG_RESUME_CARD_CLICK, { quizType: id });
    navigation.navigate(family.ladder);
    // Both ways carry the same level and id, but in different shapes: a grid takes them inside
    // quiz as _id, a quiz screen takes them flat as quizId.
    if (family.grid) navigateToComponent(family.grid, { quiz: { quizLevel, _id } });
    else navigateToComponent(family.quiz, { quizLevel, quizId: _id });
  }

  // An empty object is truthy, so getResumeCards turns it into an empty list; only undefined goes
  // through as absent cards.
  return (
    <PracticeGamesUI
      promotions={promotions}
      resumeCards={known && getResumeCards(known)}
      onGamesCardPress={openGame}
      onResumeGamesCardPress={resume}
      onCategoryPress={({ _id, name }) =>
        navigateToComponent(routes.practiceQuizListing, {
          category: _id,
          heading: translationFn(name),
        })
      }
      onViewAllCategoryClick={() => {
        analytics.trackEvent(PG_CATEGORY_VIEW_ALL, { isLoggedIn: isUserLoggedIn() });
        navigateToComponent(routes.practiceQuizCategoryListing);
      }}
    />
  );
}
