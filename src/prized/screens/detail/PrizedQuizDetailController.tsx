/*
 * Ties the route, the quiz and the shared quiz button to the detail page. The route gives the id,
 * useQuiz turns it into a quiz with a phase and a way to reload, and the page gets these along
 * with handlers for its buttons. The handlers record an event where there is one to record, then
 * share, navigate or pass the action on. Sharing and the footer do nothing until there is a quiz,
 * while going back needs none.
 */
import { useEffect } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { navigation } from '@/core/navigation/navigation';
import type { InputOf } from '@/core/navigation/screens';
import { useScreenData } from '@/core/navigation/useRoute';
import { analytics } from '@/core/services/analytics';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import type { Mcq } from '@/core/services/records/mcq';
import { useQuiz } from '@/core/store/useQuiz';
import { useQuizButton } from '@/quiz/parts/button/useQuizButton';
import { mixPanelHelper } from '@/quiz/services/mixPanelHelper';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import { shareService } from '@/widgets/shareService';
import type { FooterAction } from './DetailFooter';
import { PrizedQuizDetailUI } from './PrizedQuizDetailUI';

const { MCQ_DETAIL_VIEWED, MCQ_LEADERBOARD_CLICKED, MCQ_RESPONSE_CLICKED, MCQ_SHARE_CLICKED } =
  mixpanelEvents.prized;

/**
 * Gives the events of this screen the same description of the quiz, made for this route.
 */
const track = (event: string, quiz: Mcq) =>
  analytics.trackEvent(event, mixPanelHelper.getQuizInfo(routes.prizedQuizDetail, quiz));

/** Everything about one quiz with prizes, and the one thing that can be done with it now. */
export function PrizedQuizDetailController() {
  const { mcqId = '', lobbyJoiningCode } = useScreenData(routes.prizedQuizDetail);
  // Another quiz on this screen starts anew.
  return <Detail key={mcqId} mcqId={mcqId} lobbyJoiningCode={lobbyJoiningCode} />;
}

function Detail({ mcqId, lobbyJoiningCode }: InputOf<typeof routes.prizedQuizDetail>) {
  const quiz = useQuiz('prizedQuizDetail', mcqId, () => prizedQuizService.getQuizDetail(mcqId));
  const { value: mcqInfo, phase, reload } = quiz;
  const { pressQuizButton, sheets } = useQuizButton(routes.prizedQuizDetail);

  const trackView = useStableCallback(() => mcqInfo && track(MCQ_DETAIL_VIEWED, mcqInfo));
  // Runs when the phase changes, so a view is recorded once the details are ready, and once more
  // when a reload leaves 'ready' and comes back to it. The quiz itself is not a dependency: a new
  // quiz object in the same phase is no new view.
  useEffect(() => {
    if (phase === 'ready') trackView();
  }, [phase, trackView]);

  function onShare() {
    if (!mcqInfo) return;
    track(MCQ_SHARE_CLICKED, mcqInfo);
    const message = shareService.getQuizShareMessage(mcqInfo);
    // Nothing here waits for the sharing to end, so its result is dropped on purpose.
    void shareService.shareToApps({ message, url: mcqInfo.feedShareUrl });
  }

  function onQuizActionButtonPress(action: FooterAction) {
    if (!mcqInfo) return;
    // The answers are opened by the id alone, the leaderboard with the whole quiz. An action
    // without a case of its own goes on to the shared quiz button, and so would one newly added to
    // ButtonAction.
    switch (action) {
      case 'response':
        track(MCQ_RESPONSE_CLICKED, mcqInfo);
        return navigateToComponent(routes.responseQuizzes, { mcqId });
      case 'leaderboard':
        track(MCQ_LEADERBOARD_CLICKED, mcqInfo);
        return navigateToComponent(routes.prizedQuizLeaderboard, mcqInfo);
      // Quizzes of a league are played from its own page.
      case 'play':
      case 'custom':
        return navigation.pop();
      default:
        return pressQuizButton(mcqInfo, action);
    }
  }

  return (
    <PrizedQuizDetailUI
      mcqInfo={mcqInfo}
      arenaCode={lobbyJoiningCode}
      phase={phase}
      onRetry={reload}
      onBackPress={() => navigation.pop()}
      onShare={onShare}
      onQuizActionButtonPress={onQuizActionButtonPress}
      sheets={sheets}
    />
  );
}
