import type { Id } from '@/core/services/records/common';
import { snackbarRef } from '@/core/services/snackbarRef';
import { translationFn } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { loadLevels } from '../levels';
import { findPaper, nameTest } from './papers';
import type { ExamLevel } from './sscService';

const underWay = new Map<Id, Promise<unknown>>();

/** Tests that are on their way to the service, also for players who have left them. */
export const handIns = {
  /** Who opens the same test waits for it: an answer after its end would begin the level anew. */
  find: (quizId: Id) => underWay.get(quizId),

  async follow({ quizId }: ExamLevel, handIn: Promise<unknown>): Promise<void> {
    underWay.set(quizId, handIn);
    await handIn;
    underWay.delete(quizId);
  },

  /** For a player who has left: the ladder may be what they look at. */
  tellEnd(level: ExamLevel): void {
    const { title } = nameTest(level, translationFn);
    snackbarRef.showSnackbar(`${title}: ${translationFn(textKeys.completed)}`, 'success');
    const paper = findPaper(level.quizType);
    if (paper) void loadLevels(paper.type);
  },
};
