/*
 * Joins the help counter to the board: the counter settles price and payment, then calls give,
 * which applies the lifeline to the board as it is at that moment.
 */
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { isOfHelp, takeHelp, type Lifeline } from '../../rules/letterBoard';
import { createHelpCounter, sells, showHint } from '../helpCounter';
import type { LetterRoom } from './letterRoom';

const { PG_LEVEL_ATTEMPT, PG_LIFELINE_USED } = mixpanelEvents.minigames;

/** The four lifelines. */
export function createLetterHelp(room: LetterRoom, judge: () => void) {
  const { family, play, change, writes, track, getQuestion } = room;
  const { prices, loadCosts, buy } = createHelpCounter(family, writes);

  function give(lifeline: Lifeline) {
    change({ board: takeHelp(play.get().board, lifeline) });
    // Only the two revealing lifelines lead to judge, because a revealed letter can complete the
    // word.
    if (lifeline === 'hint') showHint(getQuestion());
    else if (lifeline !== 'remove_letters') judge();
  }

  return {
    prices,

    async start() {
      if (writes.isForVisitors) return;
      await loadCosts();
      track(PG_LEVEL_ATTEMPT, {});
    },

    help(lifeline: Lifeline) {
      track(PG_LIFELINE_USED, { lifelineName: lifeline });
      const isHere = room.sameQuestion();
      const question = getQuestion();
      return buy({
        questionId: question.questionId,
        lifeline,
        // The counter may wait for the balance first, so these checks read the room and board at
        // the time of paying, against the question of the press.
        canTake: () =>
          isHere() &&
          room.canSpell() &&
          sells(question, lifeline) &&
          isOfHelp(play.get().board, lifeline),
        give: () => give(lifeline),
      });
    },
  };
}
