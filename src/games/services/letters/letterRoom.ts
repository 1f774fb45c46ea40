import type { Lifetime } from '@/core/kit/createLifetime';
import { createSignal } from '@/core/kit/createSignal';
import { analytics } from '@/core/services/analytics';
import { isUserLoggedIn } from '@/core/services/http';
import { snackbarRef } from '@/core/services/snackbarRef';
import { startBoard, type Board } from '../../rules/letterBoard';
import type { LetterFamily } from '../families';
import { isSolved, type LevelRef, type GameQuestion } from '../gameService';
import { createGameWrites } from '../gameWrites';
import { openLevelSlice } from '../openLevel';

export type LetterPlay = {
  /** The question's place in the level, from 0. */
  index: number;
  board: Board;
  /**
   * spelling: tiles and help can be taken. sending: the answer is right, and on its way to the service.
   * unsent: the service has not taken it, and the player can send it again. won: it counts, and the next
   * question is about to come. over: it was the last one.
   */
  phase: 'spelling' | 'sending' | 'unsent' | 'won' | 'over';
};

export type LetterInput = {
  family: LetterFamily;
  level: LevelRef;
  startAt: number;
  /** Ends with the screen. */
  lifetime: Lifetime;
};

/** What the parts of a letter quiz share: the question on show, and the way to the service. */
export function createLetterRoom({ family, level, startAt, lifetime }: LetterInput) {
  const getQuestions = () => openLevelSlice.get().questions;
  let showing = 0;

  const start = (index: number): LetterPlay => ({
    index,
    board: startBoard(getQuestions()[index].answer ?? '', family.board),
    phase: 'spelling',
  });
  const play = createSignal(start(startAt));
  const getQuestion = (): GameQuestion => getQuestions()[play.get().index];

  return {
    family,
    lifetime,
    writes: createGameWrites(family, level),
    play,
    getQuestions,
    getQuestion,
    change: (changes: Partial<LetterPlay>) => play.set({ ...play.get(), ...changes }),
    canSpell: () => play.get().phase === 'spelling' && !isSolved(getQuestion()),

    /** Builds the question anew, with other tiles. */
    show(index: number) {
      showing += 1;
      // A hint for the last question is none for this one.
      snackbarRef.hideSnackbar();
      play.set(start(index));
    },

    /** Taken before a wait, it tells afterwards whether the player is still at the same question. */
    sameQuestion() {
      const own = showing;
      return () => own === showing && !lifetime.isOver();
    },

    track: (event: string, more: object = { fromQuestion: play.get().index }) =>
      analytics.trackEvent(event, {
        quizType: family.id,
        quizLevel: level.quizLevel,
        isLoggedIn: isUserLoggedIn(),
        ...more,
      }),
  };
}

export type LetterRoom = ReturnType<typeof createLetterRoom>;
