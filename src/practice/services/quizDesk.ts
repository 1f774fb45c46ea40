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

const blank: OnDesk = { draft: blankDraft };

function createDesk(userId: Id) {
  const shelf = playerShelf<OnDesk>('practiceQuizDraft', userId);
  const desk = createSignal<OnDesk>({});
  void shelf.get().then((found) => desk.set(found ?? blank));

  function change(part: OnDesk) {
    const all = { ...desk.get(), ...part };
    desk.set(all);
    return shelf.set(all);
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

    clear() {
      desk.set(blank);
      return shelf.remove();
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
