import { inOrder } from '@/core/kit/inOrder';
import { author } from '@/core/services/http';
import { storage } from '@/core/services/storage';
import type { QuizDraft } from '../rules/quizDraft';

/** How far the publishing of a draft has come. */
export type Publishing = {
  /** The quiz as it was sent. If the author changes it, the next try makes another quiz. */
  content: string;
  key: string;
  /** Once the service has made it. */
  mcqId?: string;
};

type Kept = { userId: string; draft: QuizDraft; publishing?: Publishing };

const KEY = 'practiceQuizDraft';
const next = inOrder();

/** The quiz that the player is writing, on the device: it outlives a wrong press and the app itself. */
export const draftStore = {
  async read(): Promise<Omit<Kept, 'userId'> | undefined> {
    const kept = await next(() => storage.getItem<Kept>(KEY));
    return kept && kept.userId === author().userId ? kept : undefined;
  },
  write: (kept: Omit<Kept, 'userId'>) =>
    void next(() => storage.setItem(KEY, { userId: author().userId, ...kept })),
  clear: () => void next(() => storage.removeItem(KEY)),
};
