import { askAgain } from '@/core/services/askAgain';
import type { ApiResponse, findIn } from '@/core/services/http';
import { listIn } from '@/core/services/listIn';
import { logger } from '@/core/services/logger';
import { createSignal } from './createSignal';

/** A list in the store, for screens whose records others change too. */
export type Shelf<Item> = { add: (items: readonly Item[]) => void; clear: () => void };

export type Pages<Item> = {
  key: string;
  items: readonly Item[];
  total?: number;
  /**
   * starting: nothing to show yet. reloading: the old list stands until the new one comes.
   * failed: the page did not come; `loadMore` asks for it again.
   */
  phase: 'starting' | 'reloading' | 'loadingMore' | 'ready' | 'complete' | 'failed';
};

export type LoadedPhase = 'loading' | ReturnType<typeof findIn>['phase'];

/** What a screen shows for the whole list: a loader, the items, nothing found, or an error. */
export function getLoadedPhase({
  items,
  phase,
}: Pick<Pages<unknown>, 'items' | 'phase'>): LoadedPhase {
  if (items.length > 0) return 'ready';
  if (phase === 'failed') return 'failed';
  return phase === 'complete' ? 'gone' : 'loading';
}

/** The service's reply with one page, counted from 1; its `total` counts the items of all pages. */
export type LoadPage<Item> = (page: number) => Promise<ApiResponse<readonly Item[]>>;

export const startingPages = <Item>(key: string): Pages<Item> => ({
  key,
  items: [],
  phase: 'starting',
});

const idOf = (item: unknown) => (item as { _id?: string } | undefined)?._id ?? item;

/** What a page brings anew: rows that have arrived above push others from the page before onto it. */
function findNew<Item>(earlier: readonly Item[], page: readonly Item[]): Item[] {
  const known = new Set(earlier.map(idOf));
  return page.filter((item) => !known.has(idOf(item)));
}

type Input<Item> = {
  load: LoadPage<Item>;
  shelf?: Shelf<Item>;
  /** Whether nobody sees the list any more. */
  hasLeft: () => boolean;
};

/** Reads a list page by page. A page counts only when it came and is still wanted. */
export function createPages<Item>({ load, shelf, hasLeft }: Input<Item>) {
  const state = createSignal<Pages<Item>>(startingPages(''));
  /** How far the list has been read: its next page, and the rows before that one, repeated ones too. */
  let place = { next: 1, count: 0 };
  /** How many pages are shown. */
  let depth = 1;
  /** The last page that is wanted: players also come to the end while the list is read anew. */
  let last = 1;
  let newest = 0;

  /** Goes on behind the items, up to the last page and something new, and shows all that came at once. */
  async function read(phase: Pages<Item>['phase'], earlier: readonly Item[]) {
    const own = (newest += 1);
    const { key } = state.get();
    state.set({ ...state.get(), phase });
    let { next, count } = place;
    let items = earlier;
    const came: Item[] = [];
    for (;;) {
      const reply = await load(next).catch((error) => {
        logger.logAPI('ERROR ::: found in createPages inside load', error);
      });
      if (own !== newest) return;
      const page = reply && listIn(reply);
      if (!page) {
        // The pages that are shown do not wait for one more.
        if (next > depth) last = depth;
        return state.set({ ...state.get(), phase: 'failed' });
      }
      const fresh = findNew(items, page);
      next += 1;
      count += page.length;
      came.push(...page);
      items = [...items, ...fresh];
      const { total } = reply;
      const isComplete = total === undefined ? fresh.length === 0 : !page.length || count >= total;
      if (!isComplete && (next <= last || items.length === earlier.length)) continue;
      if (place.next === 1) shelf?.clear();
      shelf?.add(came);
      place = { next, count };
      depth = next - 1;
      last = depth;
      return state.set({ key, items, total, phase: isComplete ? 'complete' : 'ready' });
    }
  }

  /** As much as is shown comes anew, so that nobody loses their place in a long list. */
  function reload() {
    place = { next: 1, count: 0 };
    return goOn();
  }

  /** Reads the next page, or the list from its beginning. */
  function goOn() {
    const { items } = state.get();
    if (place.next > 1) return read('loadingMore', items);
    return items.length > 0 ? replace() : read('starting', []);
  }

  /**
   * Old items hide that the new ones did not come, so these are asked for until they do, as long as somebody
   * looks. Resolves after the first try.
   */
  const replace = () =>
    new Promise<void>((resolve) => {
      let phase: Pages<Item>['phase'] = 'reloading';
      let own = newest;
      async function ask() {
        if (phase === 'failed' && hasLeft()) return;
        const reading = read(phase, []);
        // Further tries leave the list as it looks: nothing flickers.
        phase = 'failed';
        own = newest;
        await reading.finally(resolve);
      }
      void askAgain(ask, {
        isWanted: () => own === newest,
        isAnswer: () => state.get().phase !== 'failed',
        pause: 3_000,
        longestPause: 30_000,
      });
    });

  /** The next page, or the one that failed. A list that is being read anew comes with one page more. */
  async function loadMore() {
    const { phase, items } = state.get();
    if (items.length > 0) last = depth + 1;
    if (phase === 'ready' || phase === 'failed') await goOn();
  }

  return {
    get: state.get,
    subscribe: state.subscribe,

    start(key: string) {
      state.set(startingPages(key));
      depth = 1;
      last = 1;
      return reload();
    },

    reload,
    loadMore,

    /** Asks again for a page that failed: the network or the player is back. */
    async retry() {
      if (state.get().phase === 'failed') await goOn();
    },

    leave() {
      newest += 1;
      shelf?.clear();
    },
  };
}
