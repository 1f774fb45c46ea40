import { withData, type ApiResponse } from '@/core/services/http';
import { getLoadedPhase, type LoadedPhase, type Shelf } from './createPages';
import { usePages } from './usePages';

export type Loaded<Value> = {
  phase: LoadedPhase;
  value?: Value;
  /** Asks again; what is there stays until the answer comes. */
  reload: () => Promise<void>;
};

export type LoadedOptions<Value> = {
  /** Names the thing: a new key starts anew. */
  key: string;
  load: () => Promise<ApiResponse<Value>>;
  shelf?: Shelf<Value>;
};

/** One thing of the service: a list of a single item, with all that `usePages` sees to. */
export function useLoaded<Value>({ key, load, shelf }: LoadedOptions<Value>): Loaded<Value> {
  const { reload, ...pages } = usePages({
    key,
    load: async () => withData(await load(), (value) => [value]),
    shelf,
  });
  return { phase: getLoadedPhase(pages), value: pages.items[0], reload };
}
