/*
 * Draws the foot of the detail page and turns each press into one action name for the parent.
 * Until the quiz is over there is a single button, and its action comes from QuizActionButton;
 * afterwards there are the ways to the answers and to the leaderboard. What an action leads to is
 * decided by whoever passes onPress.
 */
import type { Mcq } from '@/core/services/records/mcq';
import { useColors } from '@/core/theme/useColors';
import { QuizActionButton } from '@/quiz/parts/button/QuizActionButton';
import { LookUpButton } from '@/quiz/parts/LookUpButton';
import { useQuizMoments } from '@/quiz/parts/useQuizMoments';
import { isQuizOver } from '@/quiz/rules/isQuizOver';
import type { ButtonAction } from '@/quiz/rules/quizAction';
import { textKeys } from '@/texts/textKeys';
import { PageFoot } from '@/widgets/page/PageFoot';

/**
 * Adds the two result buttons to the actions of the quiz button, so that one handler can switch
 * over them all.
 */
export type FooterAction = ButtonAction | 'response' | 'leaderboard';

type Props = { mcqInfo: Mcq; onPress: (action: FooterAction) => void };

/** The one thing to do with the quiz now, or the ways to its results. */
export function DetailFooter({ mcqInfo, onPress }: Props) {
  const colors = useColors();
  // Stands before the early return because hooks must run in the same order on every render, also
  // on the one in which the quiz turns out to be over.
  useQuizMoments(mcqInfo);
  if (!isQuizOver(mcqInfo)) {
    return (
      <PageFoot>
        <QuizActionButton
          size="large"
          testID="quizDetail.button"
          mcqInfo={mcqInfo}
          onPressHandler={({ action }) => onPress(action)}
          customOptions={{
            defaultColor: colors.labelsPrimary,
            textColor: colors.backgroundPrimary,
          }}
        />
      </PageFoot>
    );
  }
  // Only a registered player gets the button to the answers; the leaderboard is there for
  // everybody.
  return (
    <PageFoot>
      {mcqInfo.hasUserRegistered ? (
        <LookUpButton
          testID="quizDetail.response"
          size="large"
          text={textKeys.response}
          outline={colors.labelsPrimary}
          onPress={() => onPress('response')}
        />
      ) : null}
      <LookUpButton
        testID="quizDetail.leaderboard"
        size="large"
        text={textKeys.leaderboard}
        onPress={() => onPress('leaderboard')}
      />
    </PageFoot>
  );
}
