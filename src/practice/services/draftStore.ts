import { playerShelf } from '@/core/services/playerShelf';
import type { QuizDraft } from '../rules/quizDraft';

/** How far the publishing of a draft has come. */
export type Publishing = {
  /** What was sent: a change makes it another quiz. */
  content: string;
  key: string;
  /** Once the service has made it. */
  mcqId?: string;
};

export type Kept = { draft: QuizDraft; publishing?: Publishing };

/** The quiz that this player is writing: it outlives a wrong press, the app itself, and other players. */
export const openDraftStore = () => playerShelf<Kept>('practiceQuizDraft');
