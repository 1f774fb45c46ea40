/*
 * Checks that one card, reused for several questions, shows the text of the last one alone.
 */
import { render, screen } from '@testing-library/react-native';
import type { Question } from '@/core/services/records/question';
import { getTimesFrom } from '../../rules/questionTimes';
import { QuestionCard } from './QuestionCard';

const times = getTimesFrom({ allottedTimeInSeconds: 30 } as Question, 0);

const cardOf = (questionId: string, type?: 'text_reveal') => {
  const questionTypes = type && [type];
  const question = { questionId, questionString: `Text of ${questionId}`, questionTypes };
  return <QuestionCard question={question as Question} times={times} />;
};

test('a question leaves nothing behind on the card for the next one', () => {
  const { rerender } = render(cardOf('q1', 'text_reveal'));
  // Switches between plain and revealed text in both directions, since either kind could leave its
  // text behind.
  for (const next of [cardOf('q2'), cardOf('q3', 'text_reveal'), cardOf('q4')]) rerender(next);
  expect(JSON.stringify(screen.toJSON()).match(/Text of \w+/g)).toEqual(['Text of q4']);
});
