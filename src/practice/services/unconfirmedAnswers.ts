import { hasAnswered } from '@/core/services/http';
import { playerShelf } from '@/core/services/playerShelf';
import type { Id } from '@/core/services/records/common';
import { practiceQuizService, type PracticeParticipation } from './practiceQuizService';

type Unconfirmed = Record<Id, PracticeParticipation | undefined>;

/** The newest answers of each practice quiz that the service has not confirmed yet. They outlive the app. */
export function openUnconfirmedAnswers(userId?: string) {
  const shelf = playerShelf<Unconfirmed>('practiceAnswers', userId);
  const put = (mcqId: Id, answers?: PracticeParticipation) =>
    shelf.change((known) => ({ ...known, [mcqId]: answers }));
  return {
    keep: (answers: PracticeParticipation) => put(answers.mcqQuestionnaireId, answers),
    drop: (mcqId: Id) => put(mcqId),

    /** Sends what an earlier run of the app has left. Resolves with whether the service has all of it. */
    async deliver(mcqId: Id): Promise<boolean> {
      const answers = (await shelf.get())?.[mcqId];
      if (!answers) return true;
      const reply = await practiceQuizService.addPartialQuizParticipation(answers);
      if (!hasAnswered(reply)) return false;
      await put(mcqId);
      return true;
    },
  };
}
