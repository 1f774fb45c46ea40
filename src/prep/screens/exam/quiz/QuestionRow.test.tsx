/*
 * Renders the question row with little more than the data it reads and checks the text of both
 * marks chips.
 */
import { render, screen } from '@testing-library/react-native';
import type { ExamRun, ExamState } from '../../../services/exam/examRun';
import { QuestionRow } from './QuestionRow';

test('a question that costs nothing when it is answered wrongly says so', () => {
  const question = { questionId: 'q', questionString: '?', marks: 2, options: [] };
  // An empty sheet is enough, since the row only looks up the status of question q in it.
  const exam = { index: 0, sheet: {} } as unknown as ExamState;
  render(<QuestionRow run={{} as ExamRun} exam={exam} question={question} />);
  expect(screen.getByText('+2')).toBeVisible();
  expect(screen.getByText('-0')).toBeVisible();
});
