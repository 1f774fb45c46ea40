/*
 * Connects the list of practice categories with analytics and navigation. The UI draws the list
 * and reports presses; the handlers here record an event, where there is one, and then move to
 * another screen. Creating a quiz goes through the login check instead of straight to its route.
 */
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { analytics } from '@/core/services/analytics';
import { isUserLoggedIn } from '@/core/services/http';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { navigateWithLoginCheckService } from '@/core/services/navigateWithLoginCheck';
import { useCustomTranslation } from '@/core/services/translation';
import type { PracticeCategory } from '../../rules/practiceCategories';
import { PracticeQuizCategoryListingUI } from './PracticeQuizCategoryListingUI';

const { PG_CATEGORY_CARD_CLICK, PG_CATEGORY_LIST_CLOSE } = mixpanelEvents.minigames;

/** All categories of practice quizzes. */
export function PracticeQuizCategoryListingController() {
  const { translationFn } = useCustomTranslation();

  // Also records whether the player was logged in, as the card event does, so both can be split
  // the same way.
  function onBackPress() {
    analytics.trackEvent(PG_CATEGORY_LIST_CLOSE, { isLoggedIn: isUserLoggedIn() });
    navigation.pop();
  }

  // The event and the route get the category's value, which does not depend on the language.
  function onCategoryCardClick({ value: category, name }: PracticeCategory) {
    analytics.trackEvent(PG_CATEGORY_CARD_CLICK, {
      category,
      fromPage: 'View All',
      isLoggedIn: isUserLoggedIn(),
    });
    // Translated at the press and passed on as finished text, so the next screen receives words
    // and not a text key.
    const heading = translationFn(name);
    navigateToComponent(routes.practiceQuizListing, { category, heading });
  }

  return (
    <PracticeQuizCategoryListingUI
      onBackPress={onBackPress}
      onCategoryCardClick={onCategoryCardClick}
      onCreatePress={() =>
        navigateWithLoginCheckService.navigateWithLoginCheck(routes.createPractiseQuiz)
      }
    />
  );
}
