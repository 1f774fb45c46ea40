import type { ApiResponse } from '@/core/services/http';
import { snackbarRef } from '@/core/services/snackbarRef';
import { tellFailure } from '@/core/services/tellFailure';
import { translationFn } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { loadLevels } from '../levels';
import { findPaper, nameTest } from './papers';
import type { ExamLevel } from './sscService';

/** Of a test that was handed in, for a player who has left it. `refusal` is that of a service that has not taken it. */
export function tellEnd(level: ExamLevel, refusal?: ApiResponse): void {
  const { title } = nameTest(level, translationFn);
  if (refusal) {
    const reason = refusal.message || translationFn(textKeys.somethingWentWrong);
    return tellFailure(refusal, `${title}: ${reason}`);
  }
  snackbarRef.showSnackbar(`${title}: ${translationFn(textKeys.completed)}`, 'success');
  // The ladder may be what they look at.
  const paper = findPaper(level.quizType);
  if (paper) void loadLevels(paper.type);
}
