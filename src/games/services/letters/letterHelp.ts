import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { statusString } from '@/core/config/statusString';
import { createSignal } from '@/core/kit/createSignal';
import { hasAnswered, isUserLoggedIn } from '@/core/services/http';
import { navigateWithLoginCheckService } from '@/core/services/navigateWithLoginCheck';
import { snackbarRef } from '@/core/services/snackbarRef';
import { tellFailure } from '@/core/services/tellFailure';
import { translationFn } from '@/core/services/translation';
import { generalSlice } from '@/core/store/general';
import { textKeys } from '@/texts/textKeys';
import { isOfHelp, takeHelp, type Lifeline } from '../../rules/letterBoard';
import type { LifelineCosts } from '../gameService';
import { addZelks } from './addZelks';
import type { LetterRoom } from './letterRoom';

const { PG_LEVEL_ATTEMPT, PG_LIFELINE_USED } = mixpanelEvents.minigames;

export type HelpPrices = {
  /** Of a player, once they are there. */
  costs?: LifelineCosts;
  /** `question lifeline`: paid once, it is free whenever the player comes back to the question. */
  paid: readonly string[];
};

export function getPrice({ costs, paid }: HelpPrices, questionId: string, lifeline: Lifeline) {
  if (paid.includes(`${questionId} ${lifeline}`)) return 0;
  return costs?.[lifeline === 'remove_letters' ? 'remove_letter' : lifeline];
}

/** The four lifelines. Players pay in Zelks; visitors get all but the answer itself for nothing. */
export function createLetterHelp(room: LetterRoom, judge: () => void) {
  const { family, play, change, writes, track, getQuestion } = room;
  const prices = createSignal<HelpPrices>({ paid: [] });

  async function loadCosts() {
    const reply = await family.service.getLifeLinesDetail();
    const costs = reply.data?.lifelines;
    if (costs) prices.set({ ...prices.get(), costs });
    return reply;
  }

  /** The Zelks are gone at once; the service hears of it meanwhile. */
  function pay(lifelineName: Lifeline): boolean {
    const { questionId } = getQuestion();
    const price = getPrice(prices.get(), questionId, lifelineName) ?? Infinity;
    if (price === 0) return true;
    if (generalSlice.get().zelkAmount < price) return false;
    addZelks(-price);
    const { costs, paid } = prices.get();
    prices.set({ costs, paid: [...paid, `${questionId} ${lifelineName}`] });
    void writes.redeem({ questionId, lifelineName }).then((reply) => {
      if (reply && hasAnswered(reply) && reply.status !== statusString.success) {
        tellFailure(reply, translationFn(textKeys.somethingWentWrong));
      }
    });
    return true;
  }

  function give(lifeline: Lifeline) {
    change({ board: takeHelp(play.get().board, lifeline) });
    if (lifeline === 'hint') {
      const title = translationFn(textKeys.hint);
      snackbarRef.showSnackbar(`${title} \n\n${getQuestion().hint}`);
    } else if (lifeline !== 'remove_letters') judge();
  }

  return {
    prices,

    async start() {
      if (!isUserLoggedIn()) return;
      await loadCosts();
      track(PG_LEVEL_ATTEMPT, {});
    },

    async help(lifeline: Lifeline) {
      track(PG_LIFELINE_USED, { lifelineName: lifeline });
      const isHere = room.sameQuestion();
      const isPlayer = isUserLoggedIn();
      if (isPlayer && !prices.get().costs) {
        const reply = await loadCosts();
        if (!prices.get().costs)
          return tellFailure(reply, translationFn(textKeys.somethingWentWrong));
      }
      if (!isHere() || !room.canSpell() || !isOfHelp(play.get().board, lifeline)) return;
      if (!isPlayer && lifeline === 'reveal_answer') {
        navigateWithLoginCheckService.navigateWithLoginCheck(family.ladder);
      } else if (!isPlayer || pay(lifeline)) give(lifeline);
      else snackbarRef.showSnackbar(translationFn(textKeys.insufficientZelks), 'warning');
    },
  };
}
