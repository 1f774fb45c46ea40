/*
 * Turns a press on a quiz button into an analytics event and a change of screen. A table gives
 * both for each action, and the sign-in check comes before either.
 */
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { useRoute } from '@/core/navigation/useRoute';
import { analytics } from '@/core/services/analytics';
import { askForLoginBottomSheetWithRef } from '@/core/services/askForLoginBottomSheetWithRef';
import { isUserLoggedIn } from '@/core/services/http';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import type { PracticeAction } from '../rules/practiceQuiz';
import type { PracticeQuizRequest } from '../services/practiceQuizService';

const { PG_PRACTICE_QUIZ_CLICK, PG_PRACTICE_QUIZ_LEADERBOARD, PG_PRACTICE_QUIZ_RESPONSE } =
  mixpanelEvents.minigames;

const ways = {
  play: [PG_PRACTICE_QUIZ_CLICK, routes.practiceQuizParticipation],
  resume: [PG_PRACTICE_QUIZ_CLICK, routes.practiceQuizParticipation],
  response: [PG_PRACTICE_QUIZ_RESPONSE, routes.responseQuizzes],
  leaderboard: [PG_PRACTICE_QUIZ_LEADERBOARD, routes.practiceQuizLeaderboard],
} as const;

/** Where the buttons of a practice quiz lead. Who has to sign in first comes back to the same screen. */
export function usePracticePresses() {
  // Read while drawing, since a hook cannot be called inside the press handler.
  const route = useRoute();
  return (action: PracticeAction, quiz: PracticeQuizRequest) => {
    if (!isUserLoggedIn()) {
      // `screenName` stands last, so a field of that name in the route's data cannot replace it.
      const navigationParams = { ...route.params.data, screenName: route.name };
      return askForLoginBottomSheetWithRef.showBottomSheet({ navigationParams });
    }
    const [event, screen] = ways[action];
    const { mcqId, lobbyJoiningCode, channelId } = quiz;
    // `isLoggedIn` can be fixed here, because guests have already returned above.
    analytics.trackEvent(event, { mcqId, isLoggedIn: true });
    // `play` and `resume` share this screen, which also gets the joining code and channel; the
    // other two get `mcqId` alone.
    const isPlayed = screen === routes.practiceQuizParticipation;
    const data = isPlayed ? { mcqId, lobbyJoiningCode, channelId } : { mcqId };
    navigateToComponent(screen, data);
  };
}
