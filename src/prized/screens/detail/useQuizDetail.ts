import { useEffect, useState } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { statusString } from '@/core/config/statusString';
import { normalizeArrayData } from '@/core/kit/lists';
import { useLatest } from '@/core/kit/useLatest';
import { analytics } from '@/core/services/analytics';
import { hasAnswered } from '@/core/services/http';
import type { Mcq } from '@/core/services/records/mcq';
import { quizOf, quizzesSlice } from '@/core/store/quizzes';
import { useSlice } from '@/core/store/useSlice';
import { mixPanelHelper } from '@/quiz/services/mixPanelHelper';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';

/** gone: the service does not know the quiz. failed: it has not answered. */
export type DetailPhase = 'loading' | 'ready' | 'gone' | 'failed';

/** What the reply means for the screen. A quiz that came goes into the store. */
function take(
  reply: Awaited<ReturnType<typeof prizedQuizService.getQuizDetail<Mcq>>>,
): DetailPhase {
  const { status, data } = reply;
  if (status !== statusString.success || !data) return hasAnswered(reply) ? 'gone' : 'failed';
  quizzesSlice.setPrizedQuizDetail(normalizeArrayData([data]));
  const info = mixPanelHelper.getQuizInfo(routes.prizedQuizDetail, data);
  analytics.trackEvent(mixpanelEvents.prized.MCQ_DETAIL_VIEWED, info);
  return 'ready';
}

/** A quiz in the store: at first as other screens have left it there, then with all its details. */
export function useQuizDetail(mcqId: string) {
  const mcqInfo = useSlice(quizzesSlice, quizOf<Mcq>(mcqId));
  const [phase, setPhase] = useState<DetailPhase>('loading');
  const [attempt, setAttempt] = useState(1);
  const getMcqDetail = useLatest(prizedQuizService.getQuizDetail<Mcq>);
  useEffect(() => {
    void getMcqDetail(mcqId).then((reply) => reply && setPhase(take(reply)));
  }, [attempt, getMcqDetail, mcqId]);
  useEffect(() => quizzesSlice.clearPrizedQuizDetail, []);
  const retry = () => {
    setPhase('loading');
    setAttempt(attempt + 1);
  };
  return { mcqInfo, phase, retry };
}
