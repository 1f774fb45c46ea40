import { withData, type ApiResponse } from '@/core/services/http';
import { getLoadedPhase, type LoadedPhase } from './createPages';
import { usePages, type PagesOptions } from './usePages';

export type Loaded<Value> = {
  phase: LoadedPhase;
  value?: Value;
  /** Asks again; what is there stays until the answer comes. */
  reload: () => void;
};

/** The key names the thing. */
export type LoadedOptions<Value> = Omit<PagesOptions<Value>, 'load'> & {
  load: () => Promise<ApiResponse<Value>>;
};

/** One thing of the service: a list of a single item, with all that `usePages` sees to. */
export function useLoaded<Value>({ load, ...options }: LoadedOptions<Value>): Loaded<Value> {
  const { reload, ...pages } = usePages({
    ...options,
    load: async () => withData(await load(), (value) => [value]),
  });
  return { phase: getLoadedPhase(pages), value: pages.items[0], reload };
}
