import { statusString } from '@/core/config/statusString';
import { createSignal } from '@/core/kit/createSignal';
import { hasAnswered, isUserLoggedIn } from '@/core/services/http';
import { navigateWithLoginCheckService } from '@/core/services/navigateWithLoginCheck';
import type { Id } from '@/core/services/records/common';
import { snackbarRef } from '@/core/services/snackbarRef';
import { tellFailure } from '@/core/services/tellFailure';
import { tellRefusal } from '@/core/services/tellRefusal';
import { translationFn } from '@/core/services/translation';
import { generalSlice } from '@/core/store/general';
import { textKeys } from '@/texts/textKeys';
import { refreshZelkAmounts } from '@/wallet/services/refreshZelkAmounts';
import type { Lifeline } from '../rules/letterBoard';
import { addZelks } from './addZelks';
import type { Family } from './families';
import type { GameQuestion, LifelineCosts } from './gameService';
import type { createGameWrites } from './gameWrites';
import { nameHelp } from './paidHelp';

export type HelpPrices = {
  /** What a player pays, once the service has told it. A visitor pays nothing. */
  costs?: LifelineCosts;
  /** Paid once, it is free whenever the player comes back to the question. */
  paid: readonly string[];
};

export function getPrice({ costs, paid }: HelpPrices, questionId: Id, lifeline: Lifeline) {
  if (paid.includes(nameHelp(questionId, lifeline))) return 0;
  return costs?.[lifeline === 'remove_letters' ? 'remove_letter' : lifeline];
}

/** A question without a hint sells none, and one without an answer no help with it. */
export const sells = ({ hint, answer }: GameQuestion, lifeline: Lifeline) =>
  Boolean(lifeline === 'hint' ? hint : answer);

type Help = {
  questionId: Id;
  lifeline: Lifeline;
  /** Asked right before paying: the player may have gone on meanwhile. */
  canTake: () => boolean;
  give: () => void;
};

/** Sells help. Players pay in Zelks; visitors get all but the answer itself for nothing. */
export function createHelpCounter(family: Family, writes: ReturnType<typeof createGameWrites>) {
  const prices = createSignal<HelpPrices>({ paid: [] });

  async function loadCosts() {
    const [reply, paid] = await Promise.all([
      family.service.getLifeLinesDetail(),
      writes.readPaidHelp(),
    ]);
    const costs = reply.data?.lifelines;
    if (costs) prices.set({ costs, paid: [...prices.get().paid, ...paid] });
    return reply;
  }

  /** Takes the Zelks off the balance at once, and tells the service in the background. */
  function pay(questionId: Id, lifelineName: Lifeline): boolean {
    const price = getPrice(prices.get(), questionId, lifelineName) ?? Infinity;
    if (price === 0) return true;
    if (generalSlice.get().zelkAmount < price) return false;
    addZelks(-price);
    const { costs, paid } = prices.get();
    prices.set({ costs, paid: [...paid, nameHelp(questionId, lifelineName)] });
    void writes.redeem({ questionId, lifelineName }).then((reply) => {
      if (reply && hasAnswered(reply) && reply.status !== statusString.success) {
        tellRefusal(reply, textKeys.somethingWentWrong);
      }
    });
    return true;
  }

  return {
    prices,
    loadCosts,

    async buy({ questionId, lifeline, canTake, give }: Help) {
      const isPlayer = !writes.isForVisitors;
      if (isPlayer && !prices.get().costs) {
        // Nobody pays what they have not seen: this press only brings the prices.
        const reply = await loadCosts();
        if (!prices.get().costs) tellFailure(reply, translationFn(textKeys.somethingWentWrong));
        return;
      }
      if (isPlayer && !generalSlice.get().isZelkAmountKnown) await refreshZelkAmounts();
      if (!canTake()) return;
      if (!isUserLoggedIn() && lifeline === 'reveal_answer') {
        navigateWithLoginCheckService.navigateWithLoginCheck(family.ladder);
      } else if (!isPlayer || pay(questionId, lifeline)) give();
      else {
        const { insufficientZelks, somethingWentWrongPleaseTryAgain } = textKeys;
        const { isZelkAmountKnown } = generalSlice.get();
        const text = isZelkAmountKnown ? insufficientZelks : somethingWentWrongPleaseTryAgain;
        snackbarRef.showSnackbar(translationFn(text), 'warning');
      }
    },
  };
}

export const showHint = ({ hint = '' }: GameQuestion) =>
  snackbarRef.showSnackbar(`${translationFn(textKeys.hint)} \n\n${hint}`);
