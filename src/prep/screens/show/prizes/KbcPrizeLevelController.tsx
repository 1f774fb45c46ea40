/*
 * Shows the prize ladder of one level and opens the question behind a rung. The number of answers
 * is settled first, from the store or from the navigation, and on the current level the loaded
 * questions are then fitted to it by `keepThisRun`. The ladder and the opened question both draw
 * on that fitted level, so they agree on the run.
 */
import { routes } from '@/core/config/routes';
import { useLoaded } from '@/core/kit/useLoaded';
import { useOnVisit } from '@/core/navigation/useOnVisit';
import { useScreenData } from '@/core/navigation/useRoute';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { kbcPrizeLevelInfo, type PrizeLadderRung } from '../../../rules/prizeLadder';
import { useLevelInfo } from '../../../services/levelInfo';
import { loadLevels } from '../../../services/levels';
import { loadShowLevel, keepThisRun } from '../../../services/show/showLevels';
import { KbcPrizeLevelUI } from './KbcPrizeLevelUI';

/** The money ladder of one level: what has been won, and the question that comes next. */
export function KbcPrizeLevelController() {
  // An absent `quizId` becomes an empty string and an absent level becomes 1, so the lines below
  // need no checks for them.
  const { quizId = '', quizLevel = 1, ...input } = useScreenData(routes.kbcPrizeLevel);
  const { currentQuizLevel, userCurrentLevelInfo } = useLevelInfo('kaun_banega_crorepati');
  // Keyed by the quiz, so that another quiz counts as another load.
  const { phase, value, reload } = useLoaded({
    key: quizId,
    load: () => loadShowLevel({ quizId, quizLevel }),
  });
  // How far the player has come, perhaps on another phone.
  useOnVisit(() => void loadLevels('kaun_banega_crorepati'));

  const isCurrentLevel = quizLevel === currentQuizLevel;
  const { attemptedQuestionCount = 0 } = input;
  // On the current level the stored count wins, even when it is 0, as `??` passes over only null
  // and undefined. With 4 stored and 2 from the navigation, 4 counts; with nothing stored, 2 does.
  // On other levels the store says nothing, and the navigation's count holds.
  const attempted = isCurrentLevel
    ? (userCurrentLevelInfo.responseLength ?? attemptedQuestionCount)
    : attemptedQuestionCount;
  // Other levels are shown just as they were loaded. This has to come after `attempted`, which it
  // takes as the measure of the run.
  const level = value && isCurrentLevel ? keepThisRun(value, attempted) : value;
  // Empty until the level is there. The rungs are cut to this length, so no rung can be pressed
  // before its question exists.
  const questions = level?.questions ?? [];

  // A rung's `id` counts from 1, a question's index from 0: rung 1 opens `questions[0]`. The
  // amount is taken from the rung, as the question is not asked for it.
  const open = ({ id, amount }: PrizeLadderRung) =>
    navigateToComponent(routes.kbcParticipation, {
      quizId,
      quizLevel,
      question: questions[id - 1],
      flipQuestion: level?.flipQuestion,
      userParticipationInfo: level?.userParticipationInfo,
      prizeAmount: amount,
      questionCount: questions.length,
      questionIndex: id - 1,
    });

  return (
    <KbcPrizeLevelUI
      phase={phase}
      rungs={kbcPrizeLevelInfo.slice(0, questions.length)}
      climb={{
        attempted,
        questionCount: questions.length,
        isCurrentLevel,
        isPassed: quizLevel < currentQuizLevel,
      }}
      usedLifelines={level?.userParticipationInfo?.lifelines ?? []}
      nextRound={input.nextRound ?? false}
      onRetry={reload}
      onRungPress={open}
    />
  );
}
