import { useEffect, useState, useSyncExternalStore } from 'react';
import { useHasLeft } from '@/core/navigation/useHasLeft';
import { useAsker } from '@/core/services/asker';
import { connection } from '@/platform/connection';
import { createPages, startingPages, type LoadPage, type Shelf } from './createPages';
import { useNewest } from './useNewest';

export type PagesOptions<Item> = {
  /** What is listed, with its filter or search: a new key starts anew. */
  key: string;
  load: LoadPage<Item>;
  /** Taken as it is on the first drawing. */
  shelf?: Shelf<Item>;
};

/**
 * A paged list that loads itself and ends with the component. For another player or language it starts
 * anew, and what has failed is tried again when the player or the network is back.
 */
export function usePages<Item>({ key, load, shelf }: PagesOptions<Item>) {
  const ask = useNewest(load);
  const hasLeft = useHasLeft();
  const [pages] = useState(() => createPages({ load: ask, shelf, hasLeft }));
  const wanted = `${useAsker()} ${key}`;
  useEffect(() => {
    void pages.start(wanted);
    return pages.leave;
  }, [pages, wanted]);
  useEffect(() => connection.onReturn(() => void pages.retry()), [pages]);
  const state = useSyncExternalStore(pages.subscribe, pages.get, pages.get);
  // On the first drawing with a new key the old list is still there.
  const { items, total, phase } = state.key === wanted ? state : startingPages<Item>(wanted);
  return { items, total, phase, loadMore: pages.loadMore, reload: pages.reload };
}
