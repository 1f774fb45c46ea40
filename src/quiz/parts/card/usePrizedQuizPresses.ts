/*
 * Turns presses on quiz cards into analytics events and navigation. A press with an `action` is
 * tracked and opens a screen directly; one without it comes from the quiz button and goes on to
 * `pressQuizButton`. The caller must also render the returned `sheets`, which belong to the
 * button's flow.
 */
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes, type RouteName } from '@/core/config/routes';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { useRoute } from '@/core/navigation/useRoute';
import { analytics } from '@/core/services/analytics';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { mixPanelHelper } from '../../services/mixPanelHelper';
import { useQuizButton } from '../button/useQuizButton';
import type { PrizedQuizPress } from './PrizedQuizCard';

const { MCQ_CARD_CLICKED, MCQ_LEADERBOARD_CLICKED, MCQ_REGISTER_CLICKED, MCQ_RESPONSE_CLICKED } =
  mixpanelEvents.prized;

/**
 * The keys are the values that `action` can take, so a new action needs an entry here as well as a
 * screen below.
 */
const events = {
  detail: MCQ_CARD_CLICKED,
  leaderboard: MCQ_LEADERBOARD_CLICKED,
  response: MCQ_RESPONSE_CLICKED,
};

/**
 * What the cards of a list do, on the card itself and on its buttons. `passFlow` is what events name
 * when a visitor is led to the pass.
 */
export function usePrizedQuizPresses(passFlow: RouteName = routes.prizedQuizLobby) {
  const route = useRoute();
  const { pressQuizButton, sheets } = useQuizButton(route.name);
  const onQuizzesItemOrButtonPress = useStableCallback(
    ({ item, action, data }: PrizedQuizPress) => {
      const info = mixPanelHelper.getQuizInfo(route.name, item);
      if (action) {
        analytics.trackEvent(events[action], info);
        if (action === 'leaderboard') {
          // The leaderboard is given the whole record, the other two screens only its id.
          // Returning here keeps the press from reaching the button's flow.
          return navigateToComponent(routes.prizedQuizLeaderboard, item);
        }
        const screen = action === 'detail' ? routes.prizedQuizDetail : routes.responseQuizzes;
        return navigateToComponent(screen, { mcqId: item._id });
      }
      // Only this button action is tracked here, before it is handed on. `more` is spread last, so
      // its fields win over those of `info`.
      if (data.action === 'pass_exclusive') {
        const more = { flow: passFlow, isPassMember: false };
        analytics.trackEvent(MCQ_REGISTER_CLICKED, { ...info, ...more });
      }
      pressQuizButton(item, data.action);
    },
  );
  return { onQuizzesItemOrButtonPress, sheets };
}
