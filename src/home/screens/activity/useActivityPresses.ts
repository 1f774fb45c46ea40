/*
 * Turns presses on the activity cards into an analytics event and a screen to open. Quizzes go
 * through a table from action to target, while leagues have a short handler of their own. In both,
 * the event is tracked before the screen opens, and an action without a target does neither. The
 * handlers go down to memoised cards, which is why they are made with useStableCallback.
 */
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { useStableCallback } from '@/core/kit/useStableCallback';
import type { Opening } from '@/core/navigation/screens';
import { analytics } from '@/core/services/analytics';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { openScreen } from '@/core/services/openScreen';
import type { Mcq } from '@/core/services/records/mcq';
import type { QuizButtonPress } from '@/quiz/parts/button/QuizActionButton';
import { isLeague } from '@/quiz/rules/isLeague';
import { mixPanelHelper } from '@/quiz/services/mixPanelHelper';

/** From the card itself or a button of its own; else `data` is what the quiz's button asks for. */
export type ActivityPress =
  | { item: Mcq; action: 'detail' | 'leaderboard' | 'response'; data?: undefined }
  | { item: Mcq; action?: undefined; data: QuizButtonPress };

/**
 * Exactly one of `action` and `data` is present, so testing `action` is enough for the compiler to
 * know that `data` is there in the other case.
 */
export type ActivityLeaguePress =
  | { league: Mcq; action: 'leaderboard'; data?: undefined }
  | { league: Mcq; action?: undefined; data: QuizButtonPress };

const {
  ACTIVITY_MCQ_CARD_CLICKED,
  ACTIVITY_MCQ_JOIN_LOBBY_OR_RESUME_CLICKED,
  ACTIVITY_MCQ_LEADERBOARD_CLICKED,
  ACTIVITY_MCQ_RESPONSE_CLICKED,
} = mixpanelEvents.activity;

/**
 * `find` works out the screen from the quiz at the time of the press, so the table itself can be
 * built once.
 */
type Target = { event: string; find: (quiz: Mcq) => Opening };

const lobby: Target = {
  event: ACTIVITY_MCQ_JOIN_LOBBY_OR_RESUME_CLICKED,
  find: ({ _id: mcqId }) => ({ screen: routes.prizedQuizLobby, data: { mcqId } }),
};

/** What each press opens; other actions open nothing. */
const targets: Partial<Record<string, Target>> = {
  detail: {
    event: ACTIVITY_MCQ_CARD_CLICKED,
    // The press on a card comes here for leagues too, so the screen is chosen by the kind of quiz.
    find: (quiz) => ({
      screen: isLeague(quiz) ? routes.leagueDetail : routes.prizedQuizDetail,
      data: { mcqId: quiz._id },
    }),
  },
  leaderboard: {
    event: ACTIVITY_MCQ_LEADERBOARD_CLICKED,
    // This screen is given the whole quiz, unlike the others in the table, which get its id.
    find: (quiz) => ({ screen: routes.prizedQuizLeaderboard, data: quiz }),
  },
  response: {
    event: ACTIVITY_MCQ_RESPONSE_CLICKED,
    find: ({ _id: mcqId }) => ({ screen: routes.responseQuizzes, data: { mcqId } }),
  },
  joinLobby: lobby,
  resume: lobby,
};

/**
 * `more` is spread last, so its fields win over those of the quiz info with the same name.
 */
const track = (event: string, flow: string, quiz: Mcq, more?: object) =>
  analytics.trackEvent(event, { ...mixPanelHelper.getQuizInfo(flow, quiz), ...more });

export function useActivityPresses() {
  const onQuizzesItemOrButtonPress = useStableCallback(({ item, action, data }: ActivityPress) => {
    // A card names its action itself; otherwise the quiz's button does. 'resume' finds the lobby,
    // while 'play' has no entry and ends at the next line.
    const target = targets[action ?? data.action];
    if (!target) return;
    track(target.event, routes.prizedQuizzesList, item);
    openScreen(target.find(item));
  });

  const onLeagueItemOrButtonPress = useStableCallback(
    ({ league, action, data }: ActivityLeaguePress) => {
      // A named action can only be 'leaderboard' here. It is tracked as a click on the card, with
      // flowType telling it apart.
      if (action) {
        track(ACTIVITY_MCQ_CARD_CLICKED, routes.leagueList, league, { flowType: action });
        navigateToComponent(routes.prizedQuizLeaderboard, league);
      } else if (data.action === 'play') {
        track(ACTIVITY_MCQ_JOIN_LOBBY_OR_RESUME_CLICKED, routes.leagueList, league);
        const mcqId = league._id;
        navigateToComponent(routes.leaguesCategorySelection, { mcqId });
      }
    },
  );

  return { onQuizzesItemOrButtonPress, onLeagueItemOrButtonPress };
}
