import { routes } from '@/core/config/routes';
import { statusString } from '@/core/config/statusString';
import type { Lifetime } from '@/core/kit/createLifetime';
import { createSignal } from '@/core/kit/createSignal';
import { inOrder } from '@/core/kit/inOrder';
import { serverClock } from '@/core/kit/serverClock';
import { within } from '@/core/kit/within';
import { navigation } from '@/core/navigation/navigation';
import { askAgain, forAWhile } from '@/core/services/askAgain';
import { hasAnswered } from '@/core/services/http';
import { createTimeQuestion } from '@/core/services/measureServerClock';
import { connection } from '@/platform/connection';
import { openDuel } from './duelRoads';
import { duelService } from './duelService';
import { duelWish } from './duelWish';
import { DUEL, findNewDuel } from './findNewDuel';
import { newDuels } from './newDuels';

export const SEARCH_TIME = 60_000;
/** How long the player waits for somebody of the house. */
const ASSIGNMENT = 8000;

/** The news of a match may get lost. It begins soon, so it is looked for this often. */
const LOST_NEWS = 4000;

export type Search = {
  /** unmatched: not even somebody of the house could be had. */
  phase: 'searching' | 'assigning' | 'unmatched';
  /** By the service's clock; absent until its time is known. */
  startedAt?: number;
};

/** In order: a search that overtook its cancellation would find an opponent for a player who has left. */
const inTurn = inOrder();

const begin = (): Search => ({
  phase: 'searching',
  ...(serverClock.isMeasured() && { startedAt: serverClock.now() }),
});

/**
 * Looks for an opponent for as long as the player waits for one. A player who is found comes over the main
 * socket, and the app goes to the duel by itself; whoever finds nobody in time plays against the house.
 */
export function createOpponentSearch(
  questionCategory: string | undefined,
  lifetime: Lifetime,
  /** The service lets the player search no more, and says why. */
  onRefused: (message?: string) => void,
) {
  const state = createSignal(begin());
  const whenTimeIsKnown = createTimeQuestion(() => !lifetime.isOver());
  /** Answers to an earlier search change nothing. */
  const isCurrent = (search: Search) => state.get() === search;
  let assigning: Promise<unknown> | undefined;

  async function goToNewDuel(search: Search, isWanted?: () => boolean) {
    const { startedAt } = search;
    const duel = startedAt === undefined ? undefined : await findNewDuel(startedAt, isWanted);
    if (!duel || !isCurrent(search)) return false;
    openDuel(duel);
    return true;
  }

  /** A minute by a clock that is about to be corrected could be ten, or none. */
  async function withTime(search: Search) {
    if (search.startedAt !== undefined) return search;
    await whenTimeIsKnown();
    const timed = begin();
    if (isCurrent(search)) state.set(timed);
    return timed;
  }

  async function look() {
    const wanted = state.get();
    if (questionCategory) await duelWish.note(questionCategory);
    const search = await withTime(wanted);
    if (!isCurrent(search) || search.startedAt === undefined) return;
    const reply = await inTurn(() =>
      askAgain(() => duelService.searchOpponent({ questionCategory }), {
        isWanted: () => isCurrent(search),
      }),
    );
    if (!isCurrent(search) || reply?.status !== statusString.duel_participation_not_allowed) return;
    // The player may be in a duel already: this search has found one, and its answer got lost.
    if (!(await goToNewDuel(search)) && isCurrent(search)) onRefused(reply.message);
  }

  async function assign() {
    const search: Search = { ...state.get(), phase: 'assigning' };
    const unmatched: Search = { ...search, phase: 'unmatched' };
    state.set(search);
    const isInTime = forAWhile(ASSIGNMENT);
    const assigned = askAgain(() => duelService.assignBotOpponent({ questionCategory }), {
      isWanted: () => isCurrent(search) && isInTime(),
    });
    assigning = assigned;
    const inTime = await within(ASSIGNMENT, assigned);
    if (!inTime?.data && isCurrent(search)) state.set(unmatched);
    // Somebody may be there later than that.
    const duel = (await assigned)?.data;
    if (duel?._id && (isCurrent(search) || isCurrent(unmatched))) openDuel(duel);
  }

  /** Ends the search once, when its time is over. */
  function check() {
    const search = state.get();
    const { phase, startedAt = Infinity } = search;
    if (phase !== 'searching' || serverClock.now() < startedAt + SEARCH_TIME) return;
    // The phone may have slept, and nobody has told it the time yet.
    void (serverClock.hasJumped() ? whenTimeIsKnown() : assign());
  }

  /** What the service has made by then is there all the same, and nobody loses a duel that they never saw. */
  async function giveUp({ startedAt }: Search) {
    const cancellation = await inTurn(() =>
      askAgain(duelService.cancelSearchOpponent, { isWanted: forAWhile() }),
    );
    await assigning;
    const duel = startedAt && (await findNewDuel(startedAt, forAWhile(DUEL)));
    if (duel) {
      void duelWish.begin(duel);
      newDuels.offered.set(duel);
    }
    const isSearching = navigation
      .getRoutes()
      .some(({ name }) => name === routes.challengeSearchController);
    // A service that has not heard of it may still find somebody.
    const isOver = cancellation && hasAnswered(cancellation) && !isSearching;
    if (questionCategory && isOver) await duelWish.forget(questionCategory);
  }

  return {
    get: state.get,
    subscribe: state.subscribe,

    /** Begins a new search; the function that it returns ends it. */
    start() {
      state.set(begin());
      let isOver = false;
      let looking: Promise<unknown> | undefined;
      const findLostNews = () => {
        looking ??= goToNewDuel(state.get(), () => !isOver).finally(() => (looking = undefined));
      };
      const stops = [
        lifetime.every(500, check),
        lifetime.on(connection.onReturn(check)),
        lifetime.every(LOST_NEWS, findLostNews),
      ];
      void look();
      return () => {
        isOver = true;
        stops.forEach((stop) => stop());
        const left = state.get();
        state.set(begin());
        // Every way out but the one to the duel gives the search up.
        const isMatched = navigation.getCurrentRoute().name === routes.challengeMatchedController;
        if (!isMatched) void giveUp(left);
      };
    },

    tryAgain() {
      state.set(begin());
      void look();
    },
  };
}
