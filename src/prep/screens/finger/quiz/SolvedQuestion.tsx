/*
 * Shows a solved question on the same screen as an open one, but with nothing to play. The right
 * order is passed as the picks, so the slots and options appear as if just pressed. No handler but
 * onClose is given, which leaves the options and both keys disabled.
 */
import { formatString } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { getRightPicks, type FffQuestion } from '../../../rules/fingerQuestion';
import { CardNews, CardQuestion } from './CardTexts';
import { FffQuizUI } from './FffQuizUI';

type Props = { question: FffQuestion; quizLevel: number; onClose: () => void };

/** A question that the player has solved: the right order, and how long they took. */
export function SolvedQuestion({ question, quizLevel, onClose }: Props) {
  const { translationFn } = useCustomTranslation();
  // A question without a stored response, or without a time in it, shows 0 seconds.
  const { timeTaken = 0 } = question.userResponse ?? {};
  return (
    <FffQuizUI
      quizLevel={quizLevel}
      question={question}
      picks={getRightPicks(question)}
      card={
        <>
          <CardQuestion text={question.questionString} />
          <CardNews look="good" text={translationFn(textKeys.tfCorrectAnswer)} />
          <CardNews
            text={`${translationFn(textKeys.time)}: ${formatString(translationFn(textKeys.seconds), { count: timeTaken })}`}
          />
        </>
      }
      onClose={onClose}
    />
  );
}
