/*
 * Puts room, answers and help together into the one object that a screen plays with. The answers
 * are made first because the help needs their judge. Each tile or lifeline changes the board in
 * the room's play signal, and judge then reads it from there.
 */
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { snackbarRef } from '@/core/services/snackbarRef';
import { clearBoard, placeTile } from '../../rules/letterBoard';
import { createLetterAnswers } from './letterAnswers';
import { createLetterHelp } from './letterHelp';
import { createLetterRoom, type LetterInput } from './letterRoom';

const { PG_CLEAR_BUTTON, PG_NEXT_QUES, PG_PREV_QUES, PG_QUIZ_CLOSE } = mixpanelEvents.minigames;

type Input = LetterInput & {
  /** Resolves when the game can go on. */
  showAdvert: () => Promise<void>;
};

/** The questions of a level, one at a time: each answer is spelt with tiles. */
export function createLetterQuiz({ showAdvert, ...input }: Input) {
  const room = createLetterRoom(input);
  const { play, change, track, canSpell } = room;

  function goToNextQuestion() {
    const { index } = play.get();
    if (index + 1 >= room.getQuestions().length) return;
    track(PG_NEXT_QUES);
    room.show(index + 1);
  }

  function goOn() {
    // At place 2 of 3 questions, 2 + 1 reaches 3 and the quiz is over; goToNextQuestion would do
    // nothing there.
    const isLast = play.get().index + 1 >= room.getQuestions().length;
    if (isLast) change({ phase: 'over' });
    else goToNextQuestion();
  }

  const answers = createLetterAnswers(room, { showAdvert, goOn });
  const { prices, help, start } = createLetterHelp(room, answers.judge);

  return {
    play,
    isForVisitors: room.writes.isForVisitors,
    prices,
    help,
    sendAgain: answers.sendAgain,
    goToNextQuestion,

    start() {
      room.lifetime.on(snackbarRef.hideSnackbar);
      answers.start();
      // This is the start taken from the help above, not the method itself.
      void start();
    },

    goToPreviousQuestion() {
      const { index } = play.get();
      if (index === 0) return;
      track(PG_PREV_QUES);
      room.show(index - 1);
    },

    handleCharacterSelect(at: number) {
      const { board } = play.get();
      const next = placeTile(board, at);
      // placeTile hands back the same board when a press has no effect; stopping here keeps an
      // unchanged board from being judged again.
      if (!canSpell() || next === board) return;
      change({ board: next });
      // Must follow the change, since judge reads the board from play.
      answers.judge();
    },

    handleClearAnswer() {
      track(PG_CLEAR_BUTTON);
      if (canSpell()) change({ board: clearBoard(play.get().board) });
    },

    trackClose: () => track(PG_QUIZ_CLOSE),
  };
}

export type LetterQuiz = ReturnType<typeof createLetterQuiz>;
