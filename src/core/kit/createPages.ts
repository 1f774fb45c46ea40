import { createSignal } from './createSignal';

/** One page as it came; `total` counts the items of all pages. */
export type Page<Item> = { items: Item[]; total?: number };

/** A list in the store, for screens whose records others change too. */
export type Shelf<Item> = { add: (items: Item[]) => void; clear: () => void };

export type Pages<Item> = {
  key: string;
  items: Item[];
  total?: number;
  /**
   * starting: nothing to show yet. reloading: the old list stands until the new one comes.
   * failed: the page did not come; `loadMore` asks for it again.
   */
  phase: 'starting' | 'reloading' | 'loadingMore' | 'ready' | 'complete' | 'failed';
};

type Load<Item> = (page: number) => Promise<Page<Item> | undefined>;

export const startingPages = <Item>(key: string): Pages<Item> => ({
  key,
  items: [],
  phase: 'starting',
});

/** Reads a list page by page. A page counts only when it came and is still wanted. */
export function createPages<Item>(load: Load<Item>, shelf?: Shelf<Item>) {
  const state = createSignal<Pages<Item>>(startingPages(''));
  let next = 1;
  let newest = 0;

  function take(page: Page<Item>) {
    const { key, items: earlier } = state.get();
    if (next === 1) shelf?.clear();
    shelf?.add(page.items);
    const items = next === 1 ? page.items : [...earlier, ...page.items];
    const isComplete = page.items.length === 0 || items.length >= (page.total ?? Infinity);
    next += 1;
    state.set({ key, items, total: page.total, phase: isComplete ? 'complete' : 'ready' });
  }

  async function read(phase: Pages<Item>['phase']) {
    const own = (newest += 1);
    state.set({ ...state.get(), phase });
    const page = await load(next).catch(() => undefined);
    if (own !== newest) return;
    if (page) take(page);
    else state.set({ ...state.get(), phase: 'failed' });
  }

  function reload() {
    next = 1;
    return read(state.get().items.length > 0 ? 'reloading' : 'starting');
  }

  return {
    get: state.get,
    subscribe: state.subscribe,

    start(key: string) {
      state.set(startingPages(key));
      return reload();
    },

    /** The next page, or the one that failed. Does nothing while a page is under way. */
    async loadMore() {
      const { phase, items } = state.get();
      if (phase !== 'ready' && phase !== 'failed') return;
      await read(next > 1 ? 'loadingMore' : items.length > 0 ? 'reloading' : 'starting');
    },

    reload,

    leave() {
      newest += 1;
      shelf?.clear();
    },
  };
}
