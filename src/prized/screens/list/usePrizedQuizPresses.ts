/*
 * Sorts the presses on a quiz card into two ways. A press with an `action` is tracked and leads to
 * another screen; one without goes to the quiz button, whose sheets are handed back for the screen
 * to draw.
 */
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { useNewest } from '@/core/kit/useNewest';
import { navigation } from '@/core/navigation/navigation';
import { useRoute } from '@/core/navigation/useRoute';
import { analytics } from '@/core/services/analytics';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { useQuizButton } from '@/quiz/parts/button/useQuizButton';
import { mixPanelHelper } from '@/quiz/services/mixPanelHelper';
import type { PrizedQuizPress } from './PrizedQuizCard';

const { MCQ_CARD_CLICKED, MCQ_LEADERBOARD_CLICKED, MCQ_REGISTER_CLICKED, MCQ_RESPONSE_CLICKED } =
  mixpanelEvents.prized;

/**
 * The keys are the possible values of `action`; a new action needs an entry here, or the lookup
 * below finds nothing to take apart.
 */
const targets = {
  detail: { event: MCQ_CARD_CLICKED, screen: routes.prizedQuizDetail },
  leaderboard: { event: MCQ_LEADERBOARD_CLICKED, screen: routes.prizedQuizLeaderboard },
  response: { event: MCQ_RESPONSE_CLICKED, screen: routes.responseQuizzes },
};

/** What the cards of the list do, on the card itself and on its buttons. */
export function usePrizedQuizPresses() {
  const route = useRoute();
  const { pressQuizButton, sheets } = useQuizButton(route.name);
  const onQuizzesItemOrButtonPress = useNewest(({ item, action, data }: PrizedQuizPress) => {
    const info = mixPanelHelper.getQuizInfo(route.name, item);
    // This way returns early, so such a press never reaches the quiz button.
    if (action) {
      const { event, screen } = targets[action];
      analytics.trackEvent(event, info);
      // The leaderboard gets the whole quiz, the other screens only its id.
      const target = action === 'leaderboard' ? item : { mcqId: item._id };
      return navigateToComponent(navigation, route, screen, target);
    }
    // Tracked before the button acts, and only for this one action; others pass without this
    // event.
    if (data.action === 'pass_exclusive') {
      const more = { flow: routes.prizedQuizLobby, isPassMember: false };
      analytics.trackEvent(MCQ_REGISTER_CLICKED, { ...info, ...more });
    }
    pressQuizButton(item, data.action);
  });
  return { onQuizzesItemOrButtonPress, sheets };
}
