/*
 * Connects the route data, the stored quiz and the share service to the detail view. The quiz is
 * looked up by the id from the route, and its phase and reload go to the view, so a failed load
 * can be tried again from there. Both events are sent through one helper that adds the quiz's own
 * data. Presses on the action buttons take the remaining route data along to the next step.
 */
import { useEffect } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { navigation } from '@/core/navigation/navigation';
import { useScreenData } from '@/core/navigation/useRoute';
import { analytics } from '@/core/services/analytics';
import type { PracticeQuiz } from '@/core/services/records/practiceQuiz';
import { useQuiz } from '@/core/store/useQuiz';
import { mixPanelHelper } from '@/quiz/services/mixPanelHelper';
import { shareService } from '@/widgets/shareService';
import { usePracticePresses } from '../../parts/usePracticePresses';
import { practiceQuizService } from '../../services/practiceQuizService';
import { PracticeQuizDetailUI } from './PracticeQuizDetailUI';

const { PRACTICE_MCQ_DETAIL_VIEWED, PRACTICE_MCQ_SHARE_CLICKED } = mixpanelEvents.practice;

const track = (event: string, quiz: PracticeQuiz) =>
  analytics.trackEvent(event, mixPanelHelper.getQuizInfo(routes.practiceQuizDetail, quiz));

/** What a practice quiz is about, and the way into it. */
export function PracticeQuizDetailController() {
  const { mcqId = '', ...more } = useScreenData(routes.practiceQuizDetail);
  const quiz = useQuiz('practiceQuizDetail', mcqId, () =>
    practiceQuizService.getPracticeMcqDetail({ mcqId }),
  );
  // Undefined while there is no quiz to show, which is why both tracking and sharing test it
  // first.
  const { value: mcqInfo, phase, reload } = quiz;
  const press = usePracticePresses();

  const trackView = useStableCallback(() => mcqInfo && track(PRACTICE_MCQ_DETAIL_VIEWED, mcqInfo));
  useEffect(() => {
    // The effect depends on the phase and not on the quiz, so a changed record within the same
    // phase is not by itself a second view.
    if (phase === 'ready') trackView();
  }, [phase, trackView]);

  function onShare() {
    if (!mcqInfo) return;
    track(PRACTICE_MCQ_SHARE_CLICKED, mcqInfo);
    const message = shareService.getQuizShareMessage(mcqInfo);
    void shareService.shareToApps({ message, url: mcqInfo.feedShareUrl });
  }

  return (
    <PracticeQuizDetailUI
      mcqInfo={mcqInfo}
      phase={phase}
      onRetry={reload}
      onBackPress={() => navigation.pop()}
      onShare={onShare}
      onQuizActionButtonPress={(action) => press(action, { mcqId, ...more })}
    />
  );
}
