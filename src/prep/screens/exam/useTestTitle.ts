import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import type { ExamResult } from '../../rules/examRecords';
import { findPaper } from '../../services/exam/papers';

/** Names a test: its paper and its level. */
export function useTestTitle({ quizType, quizLevel }: Pick<ExamResult, 'quizType' | 'quizLevel'>) {
  const { translationFn } = useCustomTranslation();
  const name = findPaper(quizType)?.name;
  const paper = name ? translationFn(name) : '';
  return { paper, title: `${paper}: ${translationFn(textKeys.level)} ${quizLevel}` };
}
