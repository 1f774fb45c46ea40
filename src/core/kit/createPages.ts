import { askAgain } from '@/core/services/askAgain';
import type { ApiResponse, findIn } from '@/core/services/http';
import { listIn } from '@/core/services/listIn';
import { logger } from '@/core/services/logger';
import { startFreshness, upToDate } from '@/core/services/upToDate';
import type { Absence } from '@/platform/createReturns';
import { createSignal } from './createSignal';
import { isShallowEqual } from './isShallowEqual';
import { putInPage, type Arrival, type Page } from './putInPage';

/** A list in the store, for screens whose records others change too. */
export type Shelf<Item> = {
  /** The items in order, and which of them came now: of the others counts what the store has. */
  show: (items: readonly Item[], came?: readonly Item[]) => void;
  clear: () => void;
};

export type Pages<Item> = {
  key: string;
  items: readonly Item[];
  total?: number;
  /**
   * starting: nothing to show yet. failed: the page did not come; `loadMore` asks for it again. A list that
   * is read again stays as it is until then.
   */
  phase: 'starting' | 'loadingMore' | 'ready' | 'complete' | 'failed';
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

/**
 * The service's reply with one page, counted from 1; its `total` counts the items of all pages. `before` of them
 * are on the pages before this one: an item's place in the list as it is shown may be another.
 */
export type LoadPage<Item> = (
  page: number,
  before: number,
) => Promise<ApiResponse<readonly Item[]>>;

export const startingPages = <Item>(key: string): Pages<Item> => ({
  key,
  items: [],
  phase: 'starting',
});

/** One list, from its first page until another takes its place. */
const begin = <Item>() => ({
  pages: [] as readonly Page<Item>[],
  total: undefined as number | undefined,
  isComplete: false,
  isLoadingMore: false,
  hasFailed: false,
  isFresh: startFreshness(),
  /** Pages whose request has a lower number are old. */
  renewedFrom: 0,
  renewal: undefined as object | undefined,
  /** The row that the player looks at. */
  place: 0,
});

type Input<Item> = {
  load: LoadPage<Item>;
  shelf?: Shelf<Item>;
  /** Whether nobody sees the list any more. */
  hasLeft: () => boolean;
};

/**
 * Reads a list page by page, and again when the player comes back to it: the first page and those around the
 * player's place at once, others when the player comes near. A page counts only when it came and is still wanted.
 */
export function createPages<Item>({ load, shelf, hasLeft }: Input<Item>) {
  const state = createSignal<Pages<Item>>(startingPages(''));
  let list = begin<Item>();
  let requests = 0;

  /** Resolves with the page, unless it did not come. */
  async function read(at: number): Promise<Arrival<Item> | undefined> {
    const own = list;
    const asked = (requests += 1);
    const before = own.pages.slice(0, at).reduce((sum, { count }) => sum + count, 0);
    try {
      const reply = await upToDate(
        () => load(at + 1, before),
        () => own === list,
      );
      const items = listIn(reply);
      return items && { at, items, total: reply.total, asked };
    } catch (error) {
      logger.logAPI('ERROR ::: found in createPages inside load', error);
      return undefined;
    }
  }

  function take(arrival: Arrival<Item>) {
    const { list: next, page, hasMoved } = putInPage(list, arrival);
    Object.assign(list, next);
    return { ...page, hasMoved };
  }

  function findPhase(): Pages<Item>['phase'] {
    if (list.isLoadingMore) return list.pages.length > 0 ? 'loadingMore' : 'starting';
    if (list.hasFailed) return 'failed';
    return list.isComplete ? 'complete' : 'ready';
  }

  function show(came?: readonly Item[]) {
    const shown = state.get();
    const all = list.pages.flatMap((page) => page.items);
    if (came) shelf?.show(all, came);
    const items = isShallowEqual(all, shown.items) ? shown.items : all;
    const next = { ...shown, items, total: list.total, phase: findPhase() };
    if (!isShallowEqual(next, shown)) state.set(next);
  }

  /** The next page, or the one that failed; and one more as long as nothing new comes. */
  async function loadMore() {
    const own = list;
    if (own.isLoadingMore || own.isComplete) return;
    own.isLoadingMore = true;
    show();
    let came: readonly Item[] | undefined;
    let page;
    let hasMoved = false;
    do {
      const arrival = await read(own.pages.length);
      if (own !== list) return;
      own.hasFailed = !arrival;
      page = arrival && take(arrival);
      if (page) came = [...(came ?? []), ...page.items];
      hasMoved ||= Boolean(page?.hasMoved);
    } while (page?.isEnd && !own.isComplete);
    own.isLoadingMore = false;
    show(came);
    if (hasMoved) pages.reload();
    // Something may have happened since it was asked for.
    else pages.see(own.place);
  }

  /** Old pages that the player sees or is about to see; the first one tells of the whole list. */
  function findOld() {
    const { pages, place, renewedFrom } = list;
    let rows = 0;
    const found = pages.findIndex(({ items }) => (rows += items.length) > place);
    const here = found < 0 ? pages.length - 1 : found;
    return pages.flatMap(({ asked }, at) =>
      asked < renewedFrom && (at === 0 || Math.abs(at - here) <= 1) ? [at] : [],
    );
  }

  /** Old pages stand until the new ones come, which are asked for as long as somebody looks at the old. */
  async function renew() {
    const own = {};
    const isWanted = () => own === list.renewal && !hasLeft();
    async function ask() {
      const came = await Promise.all(findOld().map(read));
      if (!isWanted()) return false;
      const arrivals = came.filter((arrival) => arrival !== undefined);
      if (arrivals.length > 0) show(arrivals.flatMap((arrival) => take(arrival).items));
      return came.every(Boolean);
    }
    list.renewal = own;
    while (isWanted() && findOld().length > 0) {
      await askAgain(ask, { isWanted, isAnswer: Boolean });
    }
    if (own === list.renewal) list.renewal = undefined;
  }

  const pages = {
    get: state.get,
    subscribe: state.subscribe,
    loadMore,

    start(key: string) {
      list = begin();
      state.set(startingPages(key));
      void loadMore();
    },

    /** Everything is old: as much as is seen comes anew. */
    reload() {
      list.isFresh = startFreshness();
      list.renewedFrom = requests + 1;
      void (list.pages.length > 0 ? renew() : loadMore());
    },

    /** Asks again for a page that failed, though not at once: the network may be back, or time has passed. */
    retry(absence?: Absence) {
      if (list.hasFailed && (absence || !list.isFresh())) void loadMore();
    },

    /** The player comes to the list, or comes back to it. */
    visit(absence?: Absence) {
      pages.retry(absence);
      if (list.pages.length > 0 && !list.isFresh()) pages.reload();
      else pages.see(list.place);
    },

    /** Tells which row the player looks at. */
    see(row: number) {
      list.place = row;
      if (list.renewal || findOld().length === 0) return;
      // Together with those beside it: what the player sees is of one age.
      if (list.isFresh()) void renew();
      else pages.reload();
    },

    leave() {
      list = begin();
      shelf?.clear();
    },
  };
  return pages;
}
