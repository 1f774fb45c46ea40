import { appState } from '@/core/services/appState';
import type { ApiResponse } from '@/core/services/http';
import type { Id } from '@/core/services/records/common';
import { snackbarRef } from '@/core/services/snackbarRef';
import { tellFailure } from '@/core/services/tellFailure';
import { translationFn } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { loadLevels } from '../levels';
import { findPaper, nameTest } from './papers';
import type { ExamLevel } from './sscService';

const underWay = new Map<string, Promise<unknown>>();

/** What is one player's is nobody else's. */
const nameOf = (quizId: Id) => `${appState.getUser()?.userId} ${quizId}`;

/** Tests that are on their way to the service, also for players who have left them. */
export const handIns = {
  /** Who opens the same test waits for it: an answer after its end would begin the level anew. */
  find: (quizId: Id) => underWay.get(nameOf(quizId)),

  async follow({ quizId }: ExamLevel, handIn: Promise<unknown>): Promise<void> {
    const name = nameOf(quizId);
    underWay.set(name, handIn);
    await handIn.finally(() => underWay.delete(name));
  },

  /** For a player who has left. `refusal` is that of a service that has not taken the test. */
  tellEnd(level: ExamLevel, refusal?: ApiResponse): void {
    const { title } = nameTest(level, translationFn);
    if (refusal) {
      const reason = refusal.message || translationFn(textKeys.somethingWentWrong);
      return tellFailure(refusal, `${title}: ${reason}`);
    }
    snackbarRef.showSnackbar(`${title}: ${translationFn(textKeys.completed)}`, 'success');
    // The ladder may be what they look at.
    const paper = findPaper(level.quizType);
    if (paper) void loadLevels(paper.type);
  },
};
