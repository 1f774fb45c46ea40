import { statusString } from '@/core/config/statusString';
import type { Lifetime } from '@/core/kit/createLifetime';
import { createSignal } from '@/core/kit/createSignal';
import { askAgain } from '@/core/services/askAgain';
import type { ApiResponse } from '@/core/services/http';
import type { Id } from '@/core/services/records/common';
import { samePlayer } from '@/core/services/samePlayer';
import { tellRefusal } from '@/core/services/tellRefusal';
import { textKeys } from '@/texts/textKeys';
import { setOption, toggleMark, visit, type AnswerSheet } from '../../rules/answerSheet';
import type { ExamQuestion, ExamResult } from '../../rules/examRecords';
import { createShowClock } from '../show/showClock';
import { getExamTalk } from './examTalk';
import { openExamTimes } from './examTimes';
import { createExamWrites } from './examWrites';
import { loadResult } from './loadResult';
import type { ExamLevel } from './sscService';
import { tellEnd } from './tellEnd';

/** In seconds. */
export const EXAM_TIME = 900;

/** So often the phone notes how much has gone, in seconds: the app may be closed without a word. */
const NOTED_EVERY = 5;

/**
 * open: questions can be answered. submitting, timeUp: the test is on its way to the service, because the player
 * has handed it in or because the time is up. over: the service has it, and the result is there or on its way.
 */
type ExamPhase = 'open' | 'submitting' | 'timeUp' | 'over';

export type ExamState = {
  phase: ExamPhase;
  /** The question on show, from 0. */
  index: number;
  sheet: AnswerSheet;
  /** Options that have been tapped and are not saved yet, by question. */
  picks: Readonly<Record<Id, Id | undefined>>;
  /** Questions with an answer on its way to the service. */
  busy: readonly Id[];
  isPaletteOpen: boolean;
  isSummaryOpen: boolean;
  result?: ExamResult;
};

export type Test = {
  questions: readonly ExamQuestion[];
  /** The player has handed it in before. */
  isOver: boolean;
  /** What was answered before the player left it. */
  sheet: AnswerSheet;
  /** How much of its time has gone by then, in seconds. */
  timeTaken: number;
  /** Of a test that the player has just handed in. */
  result?: ExamResult;
};

type Input = Test & {
  level: ExamLevel;
  /** Ends with the screen. */
  lifetime: Lifetime;
};

/** One sitting of a test. The clock starts with it, so make it when the questions are there. */
export function createExamRun({ level, lifetime, ...test }: Input) {
  const { questions } = test;
  const hasAnswers = Object.keys(test.sheet).length > 0;
  const writes = createExamWrites(level, test.isOver || hasAnswers);
  const firstOpen = questions.findIndex(({ questionId }) => !test.sheet[questionId]?.optionId);
  const startAt = Math.max(0, firstOpen);
  const exam = createSignal<ExamState>({
    phase: 'open',
    index: startAt,
    sheet: visit(test.sheet, questions[startAt].questionId),
    picks: {},
    busy: [],
    isPaletteOpen: false,
    isSummaryOpen: false,
  });
  const change = (changes: Partial<ExamState>) => exam.set({ ...exam.get(), ...changes });
  let isSeen = true;
  /** Once the player sees the result, the next sitting begins anew. */
  function noteResult() {
    if (isSeen && exam.get().result) getExamTalk(level.quizId).isHandedIn = false;
  }
  function end(result?: ExamResult) {
    change({ phase: 'over', result });
    noteResult();
  }
  if (test.result) end(test.result);
  const clock = createShowClock(
    lifetime,
    (seconds) => {
      if (seconds === EXAM_TIME) endTime();
      else if (seconds % NOTED_EVERY === 0) noteTime();
    },
    EXAM_TIME,
    // Whoever has none left sees that the time is up.
    Math.min(test.timeTaken, EXAM_TIME - 1),
  );
  const times = openExamTimes();
  const noteTime = () => {
    if (exam.get().phase !== 'over') void times.note(level.quizId, clock.seconds.get());
  };

  const isSamePlayer = samePlayer();
  const currentId = () => questions[exam.get().index].questionId;
  const isOpen = () => exam.get().phase === 'open';
  const isBusy = (id: Id) => exam.get().busy.includes(id);

  const complain = (reply: ApiResponse) => tellRefusal(reply, textKeys.somethingWentWrong);

  /** Saves an answer; without an option it takes it back. The player may be at another question when it is done. */
  async function write(id: Id, optionId?: Id) {
    change({ busy: [...exam.get().busy, id] });
    const reply = await writes.write(id, optionId);
    const isDone = reply.status === statusString.success;
    const { busy, sheet, picks } = exam.get();
    change({
      busy: busy.filter((other) => other !== id),
      // An answer that the service has not taken stays picked, to be sent again.
      ...(isDone && {
        sheet: setOption(sheet, id, optionId),
        picks: { ...picks, [id]: undefined },
      }),
    });
    if (!isDone && !lifetime.isOver()) complain(reply);
    return isDone;
  }

  function show(index: number) {
    const { picks, sheet } = exam.get();
    const leaving = currentId();
    change({
      index,
      sheet: visit(sheet, questions[index].questionId),
      picks: isBusy(leaving) ? picks : { ...picks, [leaving]: undefined },
      isPaletteOpen: false,
    });
  }

  /** The one way to hand in, also for a player who leaves meanwhile. Only a refusal opens the test again. */
  async function handIn() {
    let isSilenceTold = false;
    const reply = await writes.submit({
      totalTimeTaken: clock.seconds.get() * 1000,
      getOption: (id) => exam.get().sheet[id]?.optionId,
      onSilence(silence) {
        if (!isSilenceTold && !lifetime.isOver()) complain(silence);
        isSilenceTold = true;
      },
    });
    if (!isSamePlayer()) return;
    const isTaken = reply.status === statusString.success;
    if (isTaken) void times.forget(level.quizId);
    if (lifetime.isOver()) return tellEnd(level, isTaken ? undefined : reply);
    if (!isTaken) {
      complain(reply);
      return change({ phase: 'open' });
    }
    clock.halt();
    end(reply.data);
    if (!reply.data) void awaitResult();
  }

  async function awaitResult() {
    const reply = await askAgain(() => loadResult(level), {
      isWanted: () => !lifetime.isOver(),
      isAnswer: ({ data }) => data !== undefined,
    });
    if (!lifetime.isOver()) end(reply?.data);
    else if (isSamePlayer()) tellEnd(level);
  }

  /** Nothing can be answered any more. If the player is just handing the test in, that goes on. */
  function endTime() {
    const wasOpen = isOpen();
    change({ phase: 'timeUp', isPaletteOpen: false, isSummaryOpen: false });
    if (wasOpen) void handIn();
  }

  return {
    exam,
    seconds: clock.seconds,

    async submit() {
      if (!isOpen()) return;
      change({ phase: 'submitting' });
      await handIn();
    },

    /** A live quiz or a duel may lie over the test: the time stands, and nobody sees a result. */
    follow(isOnTop: boolean) {
      isSeen = isOnTop;
      clock.follow(isOnTop);
      noteResult();
    },

    start() {
      if (!isOpen()) return;
      clock.go();
      lifetime.on(noteTime);
      void writes.begin();
    },

    pick(optionId: Id) {
      const id = currentId();
      const { picks, sheet } = exam.get();
      if (isOpen() && !isBusy(id) && !sheet[id].optionId) {
        change({ picks: { ...picks, [id]: optionId } });
      }
    },

    /** Saves what has been picked, and goes to the next question; after the last one, to the summary. */
    async goOn() {
      const { index, picks } = exam.get();
      const id = currentId();
      const pick = picks[id];
      if (!isOpen() || isBusy(id)) return;
      if (pick && !(await write(id, pick))) return;
      // Meanwhile the player may have gone to another question, or opened the palette.
      const now = exam.get();
      if (!isOpen() || now.index !== index || now.isPaletteOpen || now.isSummaryOpen) return;
      if (index + 1 < questions.length) show(index + 1);
      else change({ isSummaryOpen: true });
    },

    goBack() {
      const { index } = exam.get();
      if (isOpen() && index > 0) show(index - 1);
    },

    async clear() {
      const id = currentId();
      const { picks, sheet } = exam.get();
      if (!isOpen() || isBusy(id)) return;
      if (sheet[id].optionId || writes.isUnsure(id)) await write(id);
      else change({ picks: { ...picks, [id]: undefined } });
    },

    toggleMark() {
      if (isOpen()) change({ sheet: toggleMark(exam.get().sheet, currentId()) });
    },

    jump(index: number) {
      if (isOpen()) show(index);
    },

    showPalette: (isPaletteOpen: boolean) => change({ isPaletteOpen }),
    showSummary: (isSummaryOpen: boolean) => change({ isSummaryOpen }),
  };
}

export type ExamRun = ReturnType<typeof createExamRun>;
