/*
 * Loads the test named by the screen data and shows the absent state until there is one to sit.
 * Then Sitting takes over. Both ways out go through leave, which tracks the exit before it pops
 * the screen.
 */
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { useLoaded } from '@/core/kit/useLoaded';
import { navigation } from '@/core/navigation/navigation';
import { useScreenData } from '@/core/navigation/useRoute';
import { analytics } from '@/core/services/analytics';
import { isUserLoggedIn } from '@/core/services/http';
import { AbsentState } from '@/widgets/AbsentState';
import { loadTest } from '../../../services/exam/loadTest';
import { getPaper } from '../../../services/exam/papers';
import { Sitting } from './Sitting';

/** A test of one paper, as in the exam. The clock starts when its questions are there. */
export function SscQuizController() {
  // The default lets the code below read quiz without a check when the screen data has none.
  const { quiz = { _id: '', quizLevel: 1 }, flow } = useScreenData(routes.sscQuiz);
  const paper = getPaper(flow);
  // Used for the load and passed on to Sitting, so the run works on the same level that was
  // loaded.
  const level = { quizId: quiz._id, quizLevel: quiz.quizLevel, quizType: paper.type };
  const { phase, value, reload } = useLoaded({
    key: quiz._id,
    load: () => loadTest(level),
    readOnce: true,
  });

  // fromQuestion counts from 0. Leaving before the questions are there also reports 0, the same as
  // leaving on the first question.
  function leave(fromQuestion: number) {
    analytics.trackEvent(mixpanelEvents.minigames.PG_QUIZ_CLOSE, {
      quizType: 'ssc',
      quizLevel: quiz.quizLevel,
      fromQuestion,
      isLoggedIn: isUserLoggedIn(),
    });
    navigation.pop();
  }

  return value ? (
    <Sitting test={value} level={level} paper={paper} onLeave={leave} />
  ) : (
    <AbsentState phase={phase} onRetry={reload} onLeave={() => leave(0)} style={{ flex: 1 }} />
  );
}
