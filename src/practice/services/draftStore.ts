import { playerShelf } from '@/core/services/playerShelf';
import type { QuizDraft } from '../rules/quizDraft';

/** How far the publishing of a draft has come. */
export type Publishing = {
  /** The quiz as it was sent. If the author changes it, the next try makes another quiz. */
  content: string;
  key: string;
  /** Once the service has made it. */
  mcqId?: string;
};

export type Kept = { draft: QuizDraft; publishing?: Publishing };

/** The quiz that this player is writing: it outlives a wrong press, the app itself, and other players. */
export const openDraftStore = () => playerShelf<Kept>('practiceQuizDraft');
