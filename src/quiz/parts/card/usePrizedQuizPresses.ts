import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes, type RouteName } from '@/core/config/routes';
import { useNewest } from '@/core/kit/useNewest';
import { navigation } from '@/core/navigation/navigation';
import { useRoute } from '@/core/navigation/useRoute';
import { analytics } from '@/core/services/analytics';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { mixPanelHelper } from '../../services/mixPanelHelper';
import { useQuizButton } from '../button/useQuizButton';
import type { PrizedQuizPress } from './PrizedQuizCard';

const { MCQ_CARD_CLICKED, MCQ_LEADERBOARD_CLICKED, MCQ_REGISTER_CLICKED, MCQ_RESPONSE_CLICKED } =
  mixpanelEvents.prized;

const targets = {
  detail: { event: MCQ_CARD_CLICKED, screen: routes.prizedQuizDetail },
  leaderboard: { event: MCQ_LEADERBOARD_CLICKED, screen: routes.prizedQuizLeaderboard },
  response: { event: MCQ_RESPONSE_CLICKED, screen: routes.responseQuizzes },
};

/**
 * What the cards of a list do, on the card itself and on its buttons. `passFlow` is what events name
 * when a visitor is led to the pass.
 */
export function usePrizedQuizPresses(passFlow: RouteName = routes.prizedQuizLobby) {
  const route = useRoute();
  const { pressQuizButton, sheets } = useQuizButton(route.name);
  const onQuizzesItemOrButtonPress = useNewest(({ item, action, data }: PrizedQuizPress) => {
    const info = mixPanelHelper.getQuizInfo(route.name, item);
    if (action) {
      const { event, screen } = targets[action];
      analytics.trackEvent(event, info);
      const target = action === 'leaderboard' ? item : { mcqId: item._id };
      return navigateToComponent(navigation, route, screen, target);
    }
    if (data.action === 'pass_exclusive') {
      const more = { flow: passFlow, isPassMember: false };
      analytics.trackEvent(MCQ_REGISTER_CLICKED, { ...info, ...more });
    }
    pressQuizButton(item, data.action);
  });
  return { onQuizzesItemOrButtonPress, sheets };
}
