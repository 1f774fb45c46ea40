/*
 * Gives the title of a test, by handing nameTest the translation function that this hook obtains.
 */
import { useCustomTranslation } from '@/core/services/translation';
import type { ExamResult } from '../../rules/examRecords';
import { nameTest } from '../../services/exam/papers';

export function useTestTitle(test: Pick<ExamResult, 'quizType' | 'quizLevel'>) {
  const { translationFn } = useCustomTranslation();
  return nameTest(test, translationFn);
}
