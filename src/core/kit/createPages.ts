import { findIn, type ApiResponse } from '@/core/services/http';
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

/** Reads a list page by page. A page counts only when it came and is still wanted. */
export function createPages<Item>(load: LoadPage<Item>, shelf?: Shelf<Item>) {
  const state = createSignal<Pages<Item>>(startingPages(''));
  let next = 1;
  let newest = 0;

  function take(page: readonly Item[], total?: number) {
    const { key, items: earlier } = state.get();
    if (next === 1) shelf?.clear();
    shelf?.add(page);
    const items = next === 1 ? page : [...earlier, ...page];
    const isComplete = page.length === 0 || items.length >= (total ?? Infinity);
    next += 1;
    state.set({ key, items, total, phase: isComplete ? 'complete' : 'ready' });
  }

  async function read(phase: Pages<Item>['phase']) {
    const own = (newest += 1);
    state.set({ ...state.get(), phase });
    const reply = await load(next).catch((error) => {
      logger.logAPI('ERROR ::: found in createPages inside load', error);
    });
    if (own !== newest) return;
    const found = reply && findIn(reply);
    if (!found || found.phase === 'failed') state.set({ ...state.get(), phase: 'failed' });
    else take(found.data ?? [], reply.total);
  }

  function reload() {
    next = 1;
    return read(state.get().items.length > 0 ? 'reloading' : 'starting');
  }

  /** The next page, or the one that failed. Does nothing while a page is under way. */
  async function loadMore() {
    const { phase, items } = state.get();
    if (phase !== 'ready' && phase !== 'failed') return;
    await read(next > 1 ? 'loadingMore' : items.length > 0 ? 'reloading' : 'starting');
  }

  return {
    get: state.get,
    subscribe: state.subscribe,

    start(key: string) {
      state.set(startingPages(key));
      return reload();
    },

    reload,
    loadMore,

    /** Asks again for a page that failed: the network or the player is back. */
    async retry() {
      if (state.get().phase === 'failed') await loadMore();
    },

    leave() {
      newest += 1;
      shelf?.clear();
    },
  };
}
