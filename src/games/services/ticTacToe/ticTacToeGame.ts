/*
 * Runs a game for two players as a signal that the screen can draw from. A pressed cell goes
 * through the rules, then waits for a question; the answer goes through the rules again, and after
 * a pause the turn passes. The rules return the very same object when a move changes nothing, and
 * both handlers stop at that. Questions come from a supply that belongs to this one game and
 * outlives a reset.
 */
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import type { Lifetime } from '@/core/kit/createLifetime';
import { createSignal } from '@/core/kit/createSignal';
import { analytics } from '@/core/services/analytics';
import { tellFailure } from '@/core/services/tellFailure';
import { translationFn } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { answer, chooseCell, newGame, passTurn, type Game } from '../../rules/ticTacToe';
import type { TicTacToeOption, TicTacToeQuestion } from '../practiceGamesService';
import { createQuestionSupply } from './questionSupply';

const {
  PG_PRACTICE_TTT_CELL_PRESSED,
  PG_PRACTICE_TTT_QUESTION_ANSWERED,
  PG_PRACTICE_TTT_START_GAME,
} = mixpanelEvents.minigames;

/** How long the players see what came of an answer. */
const VERDICT = 2_000;

export type Turn = { question: TicTacToeQuestion; currentQuestionIndex: number };

/** Two players on one phone: whoever answers right gets the cell. Ends with the screen. */
export function createTicTacToeGame({ after, isOver }: Pick<Lifetime, 'after' | 'isOver'>) {
  const supply = createQuestionSupply();
  const play = createSignal<Game & { turn?: Turn }>(newGame);
  // Merges the game over the present state, so that the turn on show stays when the rules change
  // the rest.
  const change = (game: Game) => play.set({ ...play.get(), ...game });

  // Taking a question moves the supply on, so this may be called only once `hasNext` is true;
  // otherwise the turn would hold no question.
  function ask(details: object) {
    const turn = supply.take();
    play.set({ ...play.get(), phase: 'asked', turn });
    analytics.trackEvent(PG_PRACTICE_TTT_CELL_PRESSED, { ...turn, ...details });
  }

  return {
    play,

    start() {
      analytics.trackEvent(PG_PRACTICE_TTT_START_GAME);
      void supply.loadPage();
    },

    async handleCellPress(cell: number) {
      const game = play.get();
      const next = chooseCell(game, cell);
      if (next === game) return;
      change(next);
      if (supply.hasNext()) return ask({});
      // Joins a request that is still running, such as the one from `start`, instead of sending a
      // second.
      const reply = await supply.loadPage();
      // The screen may have closed during the wait. Then neither a question nor a failure is
      // shown.
      if (isOver()) return;
      if (supply.hasNext()) return ask({ nextPageAPIData: true });
      // No question came, so the choice is opened again and the player can press the same cell
      // once more, which repeats the request.
      change({ ...next, phase: 'choosing' });
      tellFailure(reply, translationFn(textKeys.somethingWentWrong));
    },

    handleAnswer({ optionId }: TicTacToeOption) {
      const game = play.get();
      const correct = game.turn?.question.correctOptions?.some((one) => one.optionId === optionId);
      // Without a turn `correct` is undefined, which the rules get as false.
      const next = answer(game, correct === true);
      if (next === game) return;
      change(next);
      const winner = next.result ?? null;
      const details = { ...game.turn, correct, winner };
      analytics.trackEvent(PG_PRACTICE_TTT_QUESTION_ANSWERED, details);
      // A finished game passes no turn and stays as it is, with its result on show.
      if (next.phase !== 'over') after(VERDICT, () => play.set(passTurn(next)));
    },

    /** The next game goes on with new questions. */
    resetGame: () => play.set(newGame),
  };
}
