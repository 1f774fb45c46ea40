import { createSignal } from '@/core/kit/createSignal';
import { author } from '@/core/services/http';
import { playerShelf } from '@/core/services/playerShelf';
import type { Id } from '@/core/services/records/common';
import {
  check,
  isSound,
  questionInitialObject,
  type AuthoredQuestion,
} from '../rules/authoredQuestion';
import { blankDraft, type QuizDraft } from '../rules/quizDraft';

/** How far the publishing of a draft has come. */
type Publishing = {
  /** The quiz as it was sent. If the author changes it, the next try makes another quiz. */
  content: string;
  key: string;
  /** Once the service has made it. */
  mcqId?: Id;
};

type OnDesk = {
  /** Nothing until it has been read from the phone. */
  draft?: QuizDraft;
  /** The question that is being written. It becomes part of the quiz when it is saved. */
  writing?: { index: number; question: AuthoredQuestion };
  publishing?: Publishing;
};

const blank = { draft: blankDraft };

/** What has been typed since the questions were stored; it belongs to that edition of them. */
type Strokes = { edition: number; draft: QuizDraft; writing?: OnDesk['writing'] };

function createDesk(userId: Id) {
  const shelf = playerShelf<OnDesk & { edition?: number }>('practiceQuizDraft', userId);
  const strokes = playerShelf<Strokes>('practiceQuizStrokes', userId);
  const desk = createSignal<OnDesk>({});
  let edition = 0;
  void Promise.all([shelf.get(), strokes.get()]).then(([found, typed]) => {
    const { edition: last = 0, ...stored } = { ...blank, ...found };
    edition = last;
    if (typed?.edition !== last) return desk.set(stored);
    const { questions } = stored.draft;
    desk.set({ ...stored, draft: { ...typed.draft, questions }, writing: typed.writing });
  });

  /** Many questions take a slow phone long to store: that waits until one of them has changed. */
  function change(part: OnDesk) {
    const before = desk.get();
    const all = { ...before, ...part };
    desk.set(all);
    const { draft = blankDraft, writing, publishing } = all;
    if (draft.questions === before.draft?.questions && publishing === before.publishing) {
      return strokes.set({ edition, draft: { ...draft, questions: [] }, writing });
    }
    edition += 1;
    return shelf.set({ ...all, edition });
  }

  return {
    get: desk.get,
    subscribe: desk.subscribe,

    changeQuiz: (part: Partial<QuizDraft>) =>
      change({ draft: { ...blankDraft, ...desk.get().draft, ...part } }),

    /** Resolves once the phone has it. */
    keepPublishing: (publishing: Publishing | undefined) => change({ publishing }),

    /** Opens a question; the place after the last one is that of a new one. */
    openQuestion(index: number) {
      const question = desk.get().draft?.questions[index] ?? questionInitialObject;
      return change({ writing: { index, question } });
    },

    changeQuestion(step: (question: AuthoredQuestion) => AuthoredQuestion) {
      const { writing } = desk.get();
      if (writing) void change({ writing: { ...writing, question: step(writing.question) } });
    },

    closeQuestion: () => change({ writing: undefined }),

    /** Takes the question into the quiz, unless something is wrong with it: then it says what. */
    saveQuestion(): boolean {
      const { writing, draft = blankDraft } = desk.get();
      if (!writing) return false;
      const question = check(writing.question);
      if (!isSound(question)) {
        void change({ writing: { ...writing, question } });
        return false;
      }
      const questions = [...draft.questions];
      questions[writing.index] = { ...question, saved: true };
      void change({ draft: { ...draft, questions }, writing: undefined });
      return true;
    },

    async clear() {
      desk.set(blank);
      edition = 0;
      await Promise.all([strokes.remove(), shelf.remove()]);
    },
  };
}

export type QuizDesk = ReturnType<typeof createDesk>;

const desks = new Map<Id, QuizDesk>();

/**
 * Where the player who is signed in writes a quiz. What lies there outlives a wrong press, the app itself, and other
 * players.
 */
export function quizDesk(): QuizDesk {
  const { userId } = author();
  const desk = desks.get(userId) ?? createDesk(userId);
  desks.set(userId, desk);
  return desk;
}
