/*
 * Judges a finished word on the phone and sees a right one through to the service. judge starts
 * send, which moves the phase to sending, waits for count, and ends in unsent or won; an advert
 * may come in between, and goOn is called after the celebration. count finishes its work even if
 * the player has left, while send asks isHere after each wait before it touches the phase.
 */
import { sounds, type SoundName } from '@/assets/sounds';
import { statusString } from '@/core/config/statusString';
import { samePlayer } from '@/core/services/samePlayer';
import { snackbarRef } from '@/core/services/snackbarRef';
import { createSoundSlot } from '@/core/services/soundSlot';
import { tellRefusal } from '@/core/services/tellRefusal';
import { translationFn } from '@/core/services/translation';
import { connection } from '@/platform/connection';
import { textKeys } from '@/texts/textKeys';
import { getAnswer, isFull, isRight, type Board } from '../../rules/letterBoard';
import { addZelks } from '../addZelks';
import type { Counts, GameQuestion } from '../gameService';
import { saveVisitorAnswer } from '../levels';
import { openLevelSlice } from '../openLevel';
import type { LetterRoom } from './letterRoom';

/** How long the player sees that they have won, in milliseconds. */
const CELEBRATION = 2_000;

/**
 * Zeros fail the test right > 0 in isTimeForAdvert, so a visitor's answer, or a success that
 * carries no data, brings no advert.
 */
const noCounts: Counts = { correctAnswerCount: 0, questionCount: 0 };

/** At half of a level and at its end. */
export const isTimeForAdvert = ({ correctAnswerCount: right, questionCount: all }: Counts) =>
  right > 0 && (right === Math.floor(all / 2) || right === all);

type Ways = {
  /** Resolves when the game can go on. */
  showAdvert: () => Promise<void>;
  goOn: () => void;
};

/** Sees whether the answer is right, and has it counted. */
export function createLetterAnswers(room: LetterRoom, { showAdvert, goOn }: Ways) {
  const { family, lifetime, play, change, writes } = room;
  const effect = createSoundSlot('Failed to load a sound of the game');
  const sound = (name: SoundName) => void effect.play(sounds[name]);

  /** Has the answer counted, also when the player leaves meanwhile. Resolves with nothing if that failed. */
  async function count(
    { questionId }: GameQuestion,
    board: Board,
    isHere: () => boolean,
  ): Promise<Counts | undefined> {
    if (writes.isForVisitors) {
      openLevelSlice.markSolved(questionId);
      await saveVisitorAnswer(family, questionId, { isAnswerCorrect: true });
      return noCounts;
    }
    // Taken before the wait, so that a reply arriving after a change of player neither marks a
    // question nor adds a Zelk for the new one.
    const isSamePlayer = samePlayer();
    const reply = await writes.submit(questionId, getAnswer(board));
    if (!isSamePlayer()) return undefined;
    if (reply.status !== statusString.success) {
      // The panel says it to a player who is still there.
      if (!isHere()) tellRefusal(reply, textKeys.somethingWentWrong);
      return undefined;
    }
    openLevelSlice.markSolved(questionId);
    // A word that was revealed earns nothing; with all other help the Zelk is still added.
    if (!board.used.includes('reveal_answer')) addZelks(1);
    return reply.data ?? noCounts;
  }

  async function send() {
    const isHere = room.sameQuestion();
    change({ phase: 'sending' });
    const counts = await count(room.getQuestion(), play.get().board, isHere);
    if (!isHere()) return;
    if (!counts) return change({ phase: 'unsent' });
    // With 9 questions this holds at 4 right answers, since 4.5 is rounded down, and at 9. The
    // phase stays at sending until the advert is over, which keeps the tiles locked.
    if (isTimeForAdvert(counts)) await showAdvert();
    if (!isHere()) return;
    change({ phase: 'won' });
    // The player can move on by hand during the celebration; without this check goOn would then
    // skip a question.
    lifetime.after(CELEBRATION, () => isHere() && goOn());
  }

  function sendAgain() {
    // send sets the phase to sending before its first wait, so a second press, or a returning
    // connection, cannot start a second call.
    if (play.get().phase === 'unsent') void send();
  }

  return {
    sendAgain,

    start() {
      lifetime.on(effect.stop);
      lifetime.on(connection.onReturn(sendAgain));
    },

    judge() {
      const { board } = play.get();
      if (!isFull(board)) return;
      if (isRight(board)) {
        if (!board.used.includes('reveal_answer')) sound('sdCorrectAnswer');
        void send();
      } else {
        // The phase stays at spelling, so the player can clear the board and try again.
        sound('sdWrongAnswer');
        snackbarRef.showSnackbar(translationFn(textKeys.incorrectAnswer), 'warning');
      }
    },
  };
}
