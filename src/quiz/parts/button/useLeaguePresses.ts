/*
 * Handles presses on a league card and on its buttons, tracks them, and either navigates directly
 * or passes them on to pressQuizButton, which knows about pauses, logins and invite codes. The
 * screen the card stands on decides which events are sent.
 */
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes, type RouteName } from '@/core/config/routes';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { analytics } from '@/core/services/analytics';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { navigateWithLoginCheckService } from '@/core/services/navigateWithLoginCheck';
import { mixPanelHelper } from '../../services/mixPanelHelper';
import type { LeaguePress } from '../card/RenderLeagueCardItem';
import type { useQuizButton } from './useQuizButton';

const { MCQ_CARD_CLICKED, MCQ_JOIN_LOBBY_OR_RESUME_CLICKED, MCQ_REGISTER_CLICKED } =
  mixpanelEvents.prized;
const { QUIZ_LEAGUES_DETAIL_PLAY_CLICK } = mixpanelEvents.quizLeagues;
const { navigateWithLoginCheck } = navigateWithLoginCheckService;

/** What the card of a league does, on the card itself and on its buttons; `flow` is the screen, also its own. */
export function useLeaguePresses(
  flow: RouteName,
  pressQuizButton: ReturnType<typeof useQuizButton>['pressQuizButton'],
) {
  // On the league's own page there is no card press to count, and "play" is tracked under a
  // different event.
  const isOnCard = flow !== routes.leagueDetail;
  return useStableCallback(({ league, action, data }: LeaguePress) => {
    const mcqId = league._id;
    const track = (event: string, more: object = {}) =>
      analytics.trackEvent(event, { ...mixPanelHelper.getQuizInfo(flow, league), ...more });
    if (action && isOnCard) track(MCQ_CARD_CLICKED, { flowType: action });
    // A press on the card itself brings its own action, which goes first; otherwise the action in
    // the data decides. An action without a case here does nothing.
    switch (action ?? data.action) {
      case 'detail':
        return navigateToComponent(routes.leagueDetail, {
          mcqId,
          calledFor: 'detail',
        });
      case 'leaderboard':
        return navigateToComponent(routes.prizedQuizLeaderboard, league);
      case 'play':
        track(isOnCard ? MCQ_JOIN_LOBBY_OR_RESUME_CLICKED : QUIZ_LEAGUES_DETAIL_PLAY_CLICK);
        return navigateWithLoginCheck(routes.leaguesCategorySelection, { mcqId });
      // Tracked here because pressQuizButton sends no event for this action. It does send one for
      // "register", so tracking that below as well would count the press twice.
      case 'pass_exclusive':
        track(MCQ_REGISTER_CLICKED, { isPassMember: false });
        return pressQuizButton(league, 'pass_exclusive');
      case 'register':
        return pressQuizButton(league, 'register');
    }
  });
}
