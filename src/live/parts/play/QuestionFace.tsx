/*
 * Lays out the running question as a card with the count of answered players below it, and puts
 * the answer slots of a jumble inside that card.
 */
import { View } from 'react-native';
import { useColors } from '@/core/theme/useColors';
import type { QuestionInPlay } from '../../rules/questionInPlay';
import { AnsweredCount } from './AnsweredCount';
import { cardStyles } from './cardStyles';
import { JumbleAnswerSlots } from './JumbleWords';
import { QuestionCard } from './QuestionCard';
import { TurnIn } from './TurnIn';

type Props = {
  question: QuestionInPlay;
  /** Players who have answered. */
  answeredCount: number;
  resetSelectedJumbleWordSequence: () => void;
};

/** The card while the time for answers runs. */
export function QuestionFace({ question, answeredCount, ...actions }: Props) {
  const styles = cardStyles(useColors());
  // A flipped question gets the turning frame. React mounts everything below anew when the frame's
  // type changes, so state kept further down does not outlive the change.
  const Frame = question.flippedWithQuestionId ? TurnIn : View;
  return (
    <Frame style={styles.face}>
      <QuestionCard question={question.question} times={question.times}>
        {question.task.kind === 'jumble' ? (
          <JumbleAnswerSlots question={question} task={question.task} {...actions} />
        ) : null}
      </QuestionCard>
      <AnsweredCount count={answeredCount} />
    </Frame>
  );
}
