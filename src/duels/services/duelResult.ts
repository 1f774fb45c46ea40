import { socketEvents } from '@/core/config/socketEvents';
import { createLifetime } from '@/core/kit/createLifetime';
import { createSignal } from '@/core/kit/createSignal';
import { appState } from '@/core/services/appState';
import { askAgain } from '@/core/services/askAgain';
import { mainSocketService } from '@/core/services/mainSocket';
import type { Duel, DuelResult } from '@/core/services/records/mcq';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import { readNews, readResult, type ShownResult } from '../rules/duelResult';

/** The service sends the result by itself, a moment after the end. */
const PATIENCE = 3000;
/** By then the player is told that there is none. It shows all the same, should it still come. */
const LATE = 15_000;

/** The result of a duel that is played: its news brings it, or it is looked up when that does not come. */
export function createDuelResult(duel: Duel) {
  const state = createSignal<{ result?: ShownResult; isLate: boolean }>({ isLate: false });
  const userId = appState.getUser()?.userId ?? '';

  return {
    get: state.get,
    subscribe: state.subscribe,

    listen: () =>
      mainSocketService.onEvent(({ event, data }) => {
        if (event !== socketEvents.duel.duel_vnr_updated) return;
        state.set({ result: readNews(data as DuelResult, duel, userId), isLate: false });
      }),

    /** Begins when the duel is over. The function that it returns ends it. */
    lookUp() {
      const { after, isOver, end } = createLifetime();
      after(LATE, () => state.set({ ...state.get(), isLate: true }));
      after(PATIENCE, async () => {
        const reply = await askAgain(() => prizedQuizService.getQuizMinimalDetail<Duel>(duel._id), {
          isWanted: () => !isOver(),
          isAnswer: ({ data }) => data?.userMcqResponse?.newVnr !== undefined,
        });
        if (isOver() || !reply?.data) return;
        state.set({ result: readResult({ ...duel, ...reply.data }, userId), isLate: false });
      });
      return end;
    },
  };
}
