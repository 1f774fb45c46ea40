/*
 * Turns presses on quiz and league cards into analytics events, navigation or a button action. A
 * quiz press takes one of three ways: view all, the card itself, or its button. Button presses of
 * quizzes and leagues both go through the same pressQuizButton, and the sheets that come with it
 * are returned for the page to render.
 */
import { conditionalString } from '@/core/config/conditionalString';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { analytics } from '@/core/services/analytics';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import type { Mcq } from '@/core/services/records/mcq';
import { useLeaguePresses } from '@/quiz/parts/button/useLeaguePresses';
import { useQuizButton } from '@/quiz/parts/button/useQuizButton';
import type { QuizzesPress } from '@/quiz/parts/PrizedQuizzes';
import { mixPanelHelper } from '@/quiz/services/mixPanelHelper';

const { MCQ_CARD_CLICKED, MCQ_REGISTER_CLICKED, MCQ_VIEW_ALL_CLICKED } = mixpanelEvents.prized;
const { activePrizedQuizzes, active } = conditionalString;

/**
 * Fields in more are spread last, so they win over details of the quiz with the same name.
 */
const track = (event: string, quiz: Mcq, more: object = {}) =>
  analytics.trackEvent(event, { ...mixPanelHelper.getQuizInfo(routes.home, quiz), ...more });

/** What the cards of quizzes and leagues do, on the card itself and on its button. */
export function useQuizPresses() {
  const { pressQuizButton, sheets } = useQuizButton(routes.home);

  const onQuizzesItemOrButtonPress = useStableCallback((press: QuizzesPress) => {
    if (press.action === 'viewAll') {
      const { flow } = press;
      analytics.trackEvent(MCQ_VIEW_ALL_CLICKED, { flow: routes.home, flowType: flow });
      // The event is recorded for each flow, but only the active prized quizzes have a list to go
      // to from here; a press in another flow ends at this line.
      if (flow !== activePrizedQuizzes) return;
      return navigateToComponent(routes.prizedQuizzesList, { flow: active });
    }
    const { quiz } = press;
    if (press.action === 'detail') {
      track(MCQ_CARD_CLICKED, quiz);
      return navigateToComponent(routes.prizedQuizDetail, { mcqId: quiz._id });
    }
    const { action } = press.data;
    // Only this action is recorded here, with the note that the player is no pass member. The
    // press then goes on to the button logic like the others.
    if (action === 'pass_exclusive') track(MCQ_REGISTER_CLICKED, quiz, { isPassMember: false });
    pressQuizButton(quiz, action);
  });

  const onLeagueItemOrButtonPress = useLeaguePresses(routes.home, pressQuizButton);

  return { presses: { onQuizzesItemOrButtonPress, onLeagueItemOrButtonPress }, sheets };
}
