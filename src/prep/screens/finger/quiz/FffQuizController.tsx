/*
 * Walks through the questions of a level by keeping one index into the list that the route
 * brought. A solved question is shown with its answer, an open one is played, and the end of play
 * leads to goOn, which moves the index or leaves the screen. Closing and moving on are both
 * tracked before they happen.
 */
import { useEffect, useState } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { useLifetime } from '@/core/kit/useLifetime';
import { navigation } from '@/core/navigation/navigation';
import { useScreenData } from '@/core/navigation/useRoute';
import { analytics } from '@/core/services/analytics';
import { isUserLoggedIn } from '@/core/services/http';
import { screenCapture } from '@/platform/screenCapture';
import { AbsentState } from '@/widgets/AbsentState';
import { findNextUnsolved, isSolved, type FffQuestion } from '../../../rules/fingerQuestion';
import { markSolved } from '../../../services/finger/fingerLevel';
import { OpenQuestion } from './OpenQuestion';
import { SolvedQuestion } from './SolvedQuestion';

const { PG_NEXT_QUES, PG_QUIZ_CLOSE } = mixpanelEvents.minigames;

/** The questions of a level, one after the other. */
export function FffQuizController() {
  const input = useScreenData(routes.fastestFingersFirstQuiz);
  const { questions = [], questionIndex = 0, qlevel = 1, qid = '' } = input;
  // The route gives only the starting place. Later moves change this state and leave the route's
  // input as it was.
  const [index, setIndex] = useState(questionIndex);
  const { on } = useLifetime();
  useEffect(() => {
    screenCapture.forbid();
    on(screenCapture.allow);
  }, [on]);

  const track = (event: string, quizType: string, fromQuestion: number) =>
    analytics.trackEvent(event, {
      quizType,
      quizLevel: qlevel,
      fromQuestion,
      isLoggedIn: isUserLoggedIn(),
    });

  function close() {
    track(PG_QUIZ_CLOSE, 'fff', questionIndex);
    navigation.pop();
  }

  function goOn() {
    // markSolved is applied here, at the moment of moving on, so the search takes in what it knows
    // by then. A negative result means that nothing is left to solve.
    const next = findNextUnsolved(questions.map(markSolved), index);
    if (next < 0) return navigation.pop();
    track(PG_NEXT_QUES, 'fastest_finger_first', index);
    setIndex(next);
  }

  const question = questions[index] as FffQuestion | undefined;
  // The list can be empty or the index outside it. There is nothing to load again here, so
  // retrying closes the screen too.
  if (!question) {
    return <AbsentState phase="gone" onRetry={close} onLeave={close} style={{ flex: 1 }} />;
  }
  // The key makes React mount a new OpenQuestion for each question. Without it the next question
  // would keep the play that was created for the one before.
  return isSolved(question) ? (
    <SolvedQuestion question={question} quizLevel={qlevel} onClose={close} />
  ) : (
    <OpenQuestion
      key={question.questionId}
      question={question}
      level={{ quizId: qid, quizLevel: qlevel }}
      onClose={close}
      onOver={goOn}
    />
  );
}
