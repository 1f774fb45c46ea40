/*
 * Loads one level's questions and feeds them to the grid. A press opens the quiz with the whole
 * list and the place pressed, so the quiz can go on to other questions without loading the level
 * again. Screenshots are forbidden at each visit and allowed again through the lifetime.
 */
import { useEffect } from 'react';
import { routes } from '@/core/config/routes';
import { useLifetime } from '@/core/kit/useLifetime';
import { useLoaded } from '@/core/kit/useLoaded';
import { useOnVisit } from '@/core/navigation/useOnVisit';
import { useScreenData } from '@/core/navigation/useRoute';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { screenCapture } from '@/platform/screenCapture';
import { loadFffLevel, markSolved } from '../../../services/finger/fingerLevel';
import { FffQuestionGridUI } from './FffQuestionGridUI';

/** The questions of a level: which are solved, and which are still to be put in order. */
export function FffQuestionGridController() {
  // The defaults keep the hooks below supplied with a key and a level when the route brings no
  // quiz.
  const { quiz = { _id: '', quizLevel: 1 } } = useScreenData(
    routes.fastestFingersFirstQuestionGrid,
  );
  const { _id: quizId, quizLevel } = quiz;
  const { phase, value, reload } = useLoaded({
    key: quizId,
    load: () => loadFffLevel({ quizId, quizLevel }),
  });
  // Again at each visit: leaving a question has allowed screenshots.
  useOnVisit(screenCapture.forbid);
  const { on } = useLifetime();
  useEffect(() => on(screenCapture.allow), [on]);
  // Stays undefined until the level has loaded, and a press does nothing while it is.
  const questions = value?.questions.map(markSolved);
  return (
    <FffQuestionGridUI
      quizLevel={quizLevel}
      questions={questions}
      phase={phase}
      onRetry={reload}
      onQuestionPress={(questionIndex) =>
        questions &&
        navigateToComponent(routes.fastestFingersFirstQuiz, {
          questions,
          questionIndex,
          qlevel: quizLevel,
          qid: quizId,
        })
      }
    />
  );
}
