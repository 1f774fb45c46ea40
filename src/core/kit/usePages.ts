import { useEffect, useState, useSyncExternalStore } from 'react';
import { createPages, startingPages, type Page, type Shelf } from './createPages';
import { useNewest } from './useNewest';

type Options<Item> = {
  /** What is listed, with its filter: a new key starts anew. */
  key: string;
  /** Reads a page, counted from 1. Nothing means that it did not come. */
  load: (page: number) => Promise<Page<Item> | undefined>;
  /** Taken as it is on the first drawing. */
  shelf?: Shelf<Item>;
};

/** A paged list that loads itself and ends with the component. */
export function usePages<Item>({ key, load, shelf }: Options<Item>) {
  const loadNewest = useNewest(load);
  const [pages] = useState(() => createPages(loadNewest, shelf));
  useEffect(() => {
    void pages.start(key);
    return pages.leave;
  }, [key, pages]);
  const state = useSyncExternalStore(pages.subscribe, pages.get, pages.get);
  // On the first drawing with a new key the old list is still there.
  const shown = state.key === key ? state : startingPages<Item>(key);
  return { ...shown, loadMore: pages.loadMore, reload: pages.reload };
}
