/*
 * Joins the stored progress with the loaded level to show how far a run has come, and opens the
 * question behind a rung. On the player's current level a lost or finished run is put aside first,
 * so that the ladder starts afresh. The order matters: loss is judged on the raw loaded value,
 * then the count is settled, then the level is cleared, and only then are its answers counted.
 */
import { useEffect } from 'react';
import { routes } from '@/core/config/routes';
import { useLoaded } from '@/core/kit/useLoaded';
import { navigation } from '@/core/navigation/navigation';
import { useOnVisit } from '@/core/navigation/useOnVisit';
import { useRoute, useScreenData } from '@/core/navigation/useRoute';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { kbcPrizeLevelInfo, type PrizeLadderRung } from '../../rules/prizeLadder';
import { isAnswered, isLostRun } from '../../rules/showQuestion';
import { useLevelInfo } from '../../services/levelInfo';
import { forgetLastRun, getLevelInfo, restartCount } from '../../services/show/showLevels';
import { KbcPrizeLevelUI } from './KbcPrizeLevelUI';

/** The money ladder of one level: what has been won, and the question that comes next. */
export function KbcPrizeLevelController() {
  const route = useRoute();
  // The defaults let the screen render when it is opened without data: an empty `quizId` and level
  // 1.
  const { quizId = '', quizLevel = 1, ...input } = useScreenData(routes.kbcPrizeLevel);
  const { currentQuizLevel, userCurrentLevelInfo } = useLevelInfo('kaun_banega_crorepati');
  const { phase, value, reload } = useLoaded({
    key: quizId,
    load: () => getLevelInfo({ quizId, quizLevel }),
  });
  // Coming back from a question loads the level again. During a load this is skipped, or a visit
  // would start a second one beside it.
  useOnVisit(() => {
    if (phase !== 'loading') void reload();
  });

  const isCurrentLevel = quizLevel === currentQuizLevel;
  // Passed levels are never lost here. Before the level has loaded, the empty list is judged
  // instead.
  const isLost = isCurrentLevel && isLostRun(value?.questions ?? [], value?.flipQuestion);
  // Runs after the render and only when `isLost` changes, so the stored count is not restarted on
  // each render. This render does not wait for it: `counted` below is 0 already.
  useEffect(() => {
    if (isLost) restartCount();
  }, [isLost]);
  // The stored count belongs to the current level alone; for another level the count comes with
  // the navigation.
  const stored = isCurrentLevel
    ? (userCurrentLevelInfo.responseLength ?? 0)
    : (input.attemptedQuestionCount ?? 0);
  const counted = isLost ? 0 : stored;
  // A count of 0 beside a level with every question answered also means that the run has ended. If
  // value is undefined, this is undefined and nothing is cleared.
  const isOver = isLost || (counted === 0 && value?.questions.every(isAnswered));
  const level = value && isCurrentLevel && isOver ? forgetLastRun(value) : value;
  const questions = level?.questions ?? [];
  // Store and service may each lag behind: the one that has counted more answers is right.
  const attempted = Math.max(counted, questions.filter(isAnswered).length);

  // Rungs count from 1 and questions from 0: rung 3 opens `questions[2]` with `questionIndex` 2.
  const open = ({ id, amount }: PrizeLadderRung) =>
    navigateToComponent(navigation, route, routes.kbcParticipation, {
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
      onRetry={() => void reload()}
      onRungPress={open}
    />
  );
}
