import { useEffect, useState, useSyncExternalStore } from 'react';
import { useHasLeft } from '@/core/navigation/useHasLeft';
import { useOnVisit } from '@/core/navigation/useOnVisit';
import { useAsker } from '@/core/services/asker';
import { createPages, startingPages, type LoadPage, type Shelf } from './createPages';
import { useStableCallback } from './useStableCallback';

export type PagesOptions<Item> = {
  /** What is listed, with its filter or search: a new key starts anew. */
  key: string;
  load: LoadPage<Item>;
  /** Taken as it is on the first drawing. */
  shelf?: Shelf<Item>;
  /** For what must not change under the player: a play, an exam, a payment. Only what has failed is read again. */
  readOnce?: boolean;
};

/**
 * A paged list that loads itself, is read again whenever the player comes back to it, and ends with the
 * component. For another player or language it starts anew.
 */
export function usePages<Item>({ key, load, shelf, readOnce = false }: PagesOptions<Item>) {
  const ask = useStableCallback(load);
  const hasLeft = useHasLeft();
  const [pages] = useState(() => createPages({ load: ask, shelf, hasLeft }));
  const wanted = `${useAsker()} ${key}`;
  useEffect(() => {
    pages.start(wanted);
    return pages.leave;
  }, [pages, wanted]);
  useOnVisit(readOnce ? pages.retry : pages.visit);
  const state = useSyncExternalStore(pages.subscribe, pages.get, pages.get);
  // On the first drawing with a new key the old list is still there.
  const { items, total, phase } = state.key === wanted ? state : startingPages<Item>(wanted);
  return { items, total, phase, loadMore: pages.loadMore, reload: pages.reload, see: pages.see };
}
