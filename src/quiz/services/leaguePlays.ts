import { createSignal } from '@/core/kit/createSignal';
import { appState } from '@/core/services/appState';
import { playerShelf } from '@/core/services/playerShelf';
import type { Id } from '@/core/services/records/common';
import type { League } from '@/core/services/records/mcq';
import { newRequestKey } from '@/core/services/requestKey';
import { samePlayer } from '@/core/services/samePlayer';
import { useSlice } from '@/core/store/useSlice';
import { getOpenCategories } from '../rules/getOpenCategories';
import { withPlaysLeft } from '../rules/withPlaysLeft';

/** The keys of the requests, by league and category. */
type Keys = Readonly<Record<string, string>>;

const nameOf = (mcqId: Id | undefined, category: string) => `${mcqId} ${category}`;
const shelf = () => playerShelf<Keys>('leaguePlays');
const unfinished = createSignal<Keys>({});

async function read() {
  const isSamePlayer = samePlayer();
  const keys = await shelf().get();
  if (isSamePlayer()) unfinished.set(keys ?? {});
}

/**
 * Plays of leagues from the request for them until they are over or the player leaves them. The service counts them
 * from their opening on, and gives the very same play to whoever asks with the same key: so one whose answer got
 * lost is still to be had, and one in which the app was closed goes on.
 */
export const leaguePlays = {
  /** Keeps them as those of whoever is signed in. */
  follow() {
    appState.subscribe(() => void read());
    void read();
  },

  /** The key to ask with for a play in this category: that of an earlier try, if there was one. */
  async getKey(mcqId: Id, category: string): Promise<string> {
    const name = nameOf(mcqId, category);
    const fresh = newRequestKey();
    await shelf().change((keys) => ({ [name]: fresh, ...keys }));
    await read();
    return unfinished.get()[name] ?? fresh;
  },

  /** It is over, the player has left it, or the service has refused it. */
  async settle(mcqId: Id, category: string): Promise<void> {
    // Whoever was signed out in the middle of it comes back to it.
    if (!appState.getUser()) return;
    await shelf().change((keys) => {
      const { [nameOf(mcqId, category)]: _settled, ...others } = keys ?? {};
      return others;
    });
    await read();
  },
};

function useIsLeft(league: Partial<League> | undefined) {
  const keys = useSlice(unfinished, (all) => all);
  return (category: string) => nameOf(league?._id, category) in keys;
}

/** The league with those plays still to come, whatever the service counts. */
export function usePlaysLeft<Quiz extends Partial<League> | undefined>(league: Quiz): Quiz {
  const isLeft = useIsLeft(league);
  return league && withPlaysLeft(league, isLeft);
}

/** The categories in which the service gives the player a play now; `league` is as the service counts. */
export function useOpenCategories(league: Partial<League> | undefined): readonly string[] {
  const isLeft = useIsLeft(league);
  return league ? getOpenCategories(league, isLeft) : [];
}
