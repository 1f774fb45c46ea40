/*
 * Turns the data that came with the route into a win or a loss, and offers one way on, shared by
 * the buttons and the back key. A win replaces this screen with the prize level route for the next
 * round; anything else, missing data included, replaces it with the level selection.
 */
import { routes } from '@/core/config/routes';
import { useBackKey } from '@/core/navigation/backGuards';
import { navigation } from '@/core/navigation/navigation';
import { useScreenData } from '@/core/navigation/useRoute';
import { getLostAmount, kbcPrizeLevelInfo } from '../../../rules/prizeLadder';
import { KbcLevelResultUI } from './KbcLevelResultUI';

/** What the answer has won. From here the player climbs on, or begins the level anew. */
export function KbcLevelResultController() {
  const input = useScreenData(routes.kbcLevelResult);
  const { quizId = '', quizLevel = 1, questionCount = 0, questionIndex = 0 } = input;
  const { prizeAmount = '', isCorrectAnswered: isWon = false } = input;

  function goOn() {
    if (!isWon) return navigation.replace(routes.kbcLevelSelection);
    const attemptedQuestionCount = questionIndex + 1;
    const data = { quizId, quizLevel, questionIndex, attemptedQuestionCount, nextRound: true };
    navigation.replace(routes.kbcPrizeLevel, { data });
  }
  useBackKey(() => {
    goOn();
    return true;
  });

  // With 10 questions, index 9 gives 10 < 10: no next amount, and that win counts as a milestone
  // whatever the ladder says.
  const hasNext = isWon && questionIndex + 1 < questionCount;
  return (
    <KbcLevelResultUI
      isWon={isWon}
      amount={isWon ? prizeAmount : getLostAmount(questionIndex)}
      nextAmount={hasNext ? kbcPrizeLevelInfo[questionIndex + 1]?.amount : undefined}
      isMilestone={isWon && (!hasNext || kbcPrizeLevelInfo[questionIndex]?.isMilestone === true)}
      onGoOn={goOn}
    />
  );
}
