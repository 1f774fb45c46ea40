import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import type { ExamResult } from '../../rules/examRecords';
import { findPaper } from '../../services/exam/papers';

/** What a test that has been sat is called. */
export function useTestTitle({ quizType, quizLevel }: Pick<ExamResult, 'quizType' | 'quizLevel'>) {
  const { translationFn } = useCustomTranslation();
  const name = findPaper(quizType)?.name;
  const paper = name ? translationFn(name) : '';
  return { paper, title: `${paper}: ${translationFn(textKeys.level)} ${quizLevel}` };
}
