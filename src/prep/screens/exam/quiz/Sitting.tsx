/*
 * Runs one sitting of a loaded test: it creates the run, starts it, and hands its state to the
 * quiz page, the palette and the submit summary, which all draw from the same slice. Their presses
 * go back to the run as calls, and the changed state flows down again. When a result is in the
 * state and the screen has the focus, the score screen takes this one's place.
 */
import { useEffect, useState } from 'react';
import { routes } from '@/core/config/routes';
import { useLifetime } from '@/core/kit/useLifetime';
import { navigation } from '@/core/navigation/navigation';
import { useIsFocused } from '@/core/navigation/useRoute';
import { useSlice } from '@/core/store/useSlice';
import { createExamRun, type Test } from '../../../services/exam/examRun';
import type { Paper } from '../../../services/exam/papers';
import type { ExamLevel } from '../../../services/exam/sscService';
import { SscQuestionPalette } from './SscQuestionPalette';
import { SscQuizUI } from './SscQuizUI';
import { SscSubmitConfirmationModal } from './SscSubmitConfirmationModal';

type Props = {
  level: ExamLevel;
  paper: Paper;
  test: Test;
  onLeave: (fromQuestion: number) => void;
};

export function Sitting({ level, paper, test, onLeave }: Props) {
  const lifetime = useLifetime();
  // The initializer makes the run once per mount. A later change of test or level does not reach
  // it, so another test needs a fresh mount.
  const [run] = useState(() => createExamRun({ ...test, level, lifetime }));
  const { questions } = test;
  // What start returns is handed to React as the effect's cleanup, so it may be only a function or
  // nothing. The same goes for follow below.
  useEffect(() => run.start(), [run]);
  const exam = useSlice(run.exam, (state) => state);
  const { phase, index, sheet, isPaletteOpen, isSummaryOpen, result } = exam;
  // A result that comes while a live quiz lies over the test waits until the player is back.
  const isFocused = useIsFocused();
  useEffect(() => run.follow(isFocused), [isFocused, run]);
  // Depends on both the result and the focus, so whichever comes last triggers the move. Because
  // of replace, going back from the scores does not lead into the finished test.
  useEffect(() => {
    if (!result || !isFocused) return;
    navigation.replace(routes.sscScoreInsights, {
      data: { quizData: result, fromScreen: 'SscQuizUI' },
    });
  }, [isFocused, result]);
  // The index counts from 0: leaving on the question shown as Q 3 reports 2.
  const leave = () => onLeave(index);
  // The summary is hidden once the phase is over, even while isSummaryOpen is still true, so it
  // does not cover the page during the wait for the result.
  return (
    <>
      <SscQuizUI
        run={run}
        exam={exam}
        questions={questions}
        quizLevel={level.quizLevel}
        paper={paper}
        onBackPress={leave}
      />
      <SscQuestionPalette
        isVisible={isPaletteOpen}
        questions={questions}
        sheet={sheet}
        index={index}
        onClose={() => run.showPalette(false)}
        onQuestionPress={run.jump}
      />
      <SscSubmitConfirmationModal
        isVisible={isSummaryOpen && phase !== 'over'}
        isSending={phase === 'submitting'}
        questions={questions}
        sheet={sheet}
        onSubmit={() => void run.submit()}
        onClose={() => run.showSummary(false)}
        onLeave={leave}
      />
    </>
  );
}
