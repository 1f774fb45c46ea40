import { findAnswered } from '../../../rules/showQuestion';
import { ClockFace } from './Countdown';
import { KbcParticipationUI } from './KbcParticipationUI';
import type { QuestionInput } from './questionInput';

type Props = { input: QuestionInput; onBackPress: () => void };

/** A question that was answered earlier: what was picked, what was right, and why. */
export function AnsweredQuestion({ input, onBackPress }: Props) {
  const question = findAnswered(input.question, input.flipQuestion);
  const { userSelectedOptions = [], timeTaken = 0 } = question.userResponse ?? {};
  const picks = userSelectedOptions.map(({ optionId }) => optionId);
  return (
    <KbcParticipationUI
      input={input}
      face="answered"
      // Options that fifty-fifty had taken away can be read, too.
      board={{ question, picks, hidden: [], isAnswered: true, isRevealed: true }}
      clock={
        <ClockFace questionIndex={input.questionIndex} seconds={Math.ceil(timeTaken / 1000)} />
      }
      onBackPress={onBackPress}
    />
  );
}
