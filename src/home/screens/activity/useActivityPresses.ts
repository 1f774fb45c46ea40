import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes, type RouteName } from '@/core/config/routes';
import { useNewest } from '@/core/kit/useNewest';
import { navigation } from '@/core/navigation/navigation';
import { useRoute } from '@/core/navigation/useRoute';
import { analytics } from '@/core/services/analytics';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import type { Mcq } from '@/core/services/records/mcq';
import type { QuizButtonPress } from '@/quiz/parts/button/QuizActionButton';
import { isLeague } from '@/quiz/rules/isLeague';
import { mixPanelHelper } from '@/quiz/services/mixPanelHelper';

/** From the card itself or a button of its own; else `data` is what the quiz's button asks for. */
export type ActivityPress =
  | { item: Mcq; action: 'detail' | 'leaderboard' | 'response'; data?: undefined }
  | { item: Mcq; action?: undefined; data: QuizButtonPress };

export type ActivityLeaguePress =
  | { league: Mcq; action: 'leaderboard'; data?: undefined }
  | { league: Mcq; action?: undefined; data: QuizButtonPress };

const {
  ACTIVITY_MCQ_CARD_CLICKED,
  ACTIVITY_MCQ_JOIN_LOBBY_OR_RESUME_CLICKED,
  ACTIVITY_MCQ_LEADERBOARD_CLICKED,
  ACTIVITY_MCQ_RESPONSE_CLICKED,
} = mixpanelEvents.activity;

const lobby = { event: ACTIVITY_MCQ_JOIN_LOBBY_OR_RESUME_CLICKED, screen: routes.prizedQuizLobby };

/** What a press opens. What is not here opens nothing. */
const targets: Record<string, { event: string; screen: RouteName }> = {
  detail: { event: ACTIVITY_MCQ_CARD_CLICKED, screen: routes.prizedQuizDetail },
  leaderboard: { event: ACTIVITY_MCQ_LEADERBOARD_CLICKED, screen: routes.prizedQuizLeaderboard },
  response: { event: ACTIVITY_MCQ_RESPONSE_CLICKED, screen: routes.responseQuizzes },
  joinLobby: lobby,
  resume: lobby,
};

const track = (event: string, flow: string, quiz: Mcq, more?: object) =>
  analytics.trackEvent(event, { ...mixPanelHelper.getQuizInfo(flow, quiz), ...more });

export function useActivityPresses() {
  const route = useRoute();
  const open = (screen: RouteName, data: object) =>
    navigateToComponent(navigation, route, screen, data);

  const onQuizzesItemOrButtonPress = useNewest(({ item, action, data }: ActivityPress) => {
    const target = targets[action ?? data.action];
    if (!target) return;
    track(target.event, routes.prizedQuizzesList, item);
    const screen = action === 'detail' && isLeague(item) ? routes.leagueDetail : target.screen;
    open(screen, action === 'leaderboard' ? item : { mcqId: item._id });
  });

  const onLeagueItemOrButtonPress = useNewest(({ league, action, data }: ActivityLeaguePress) => {
    if (action) {
      track(ACTIVITY_MCQ_CARD_CLICKED, routes.leagueList, league, { flowType: action });
      open(routes.prizedQuizLeaderboard, league);
    } else if (data.action === 'play') {
      track(ACTIVITY_MCQ_JOIN_LOBBY_OR_RESUME_CLICKED, routes.leagueList, league);
      open(routes.leaguesCategorySelection, { mcqId: league._id });
    }
  });

  return { onQuizzesItemOrButtonPress, onLeagueItemOrButtonPress };
}
