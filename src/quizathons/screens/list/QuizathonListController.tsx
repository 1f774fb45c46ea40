/*
 * Loads the events page by page and says what a press on one of them does. The pages and the press
 * handler go to the list's UI, which passes the handler on to the cards.
 */
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { usePages } from '@/core/kit/usePages';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { navigation } from '@/core/navigation/navigation';
import { analytics } from '@/core/services/analytics';
import { withData } from '@/core/services/http';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import type { Quizathon } from '@/core/services/records/quizathon';
import { mixPanelHelper } from '@/quiz/services/mixPanelHelper';
import { quizathonService } from '../../services/quizathonService';
import { QuizathonListUI } from './QuizathonListUI';

/** All events: the one that runs, those ahead and those that are over. */
export function QuizathonListController() {
  const quizathons = usePages({
    key: routes.quizathonsList,
    load: async (page) =>
      withData(await quizathonService.getQuizathons(page), (data) => data.quizathonDetails),
  });
  // The cards are memoised, so this callback has to keep its identity; a new function on each
  // render would draw all visible cards anew. It serves the card and its button alike, and the
  // press is tracked before the screen changes.
  const onQuizathonItemOrButtonPress = useStableCallback((quizathon: Quizathon) => {
    analytics.trackEvent(
      mixpanelEvents.quizathon.QUIZATHON_CARD_CLICKED,
      mixPanelHelper.getQuizathonInfo(routes.quizathonsList, quizathon),
    );
    // Just the id goes along, not the event that the list has at hand.
    const data = { quizathonId: quizathon._id };
    navigateToComponent(routes.quizathonDetail, data);
  });
  return (
    <QuizathonListUI
      quizathons={quizathons}
      onQuizathonItemOrButtonPress={onQuizathonItemOrButtonPress}
      onBackPress={() => navigation.pop()}
    />
  );
}
