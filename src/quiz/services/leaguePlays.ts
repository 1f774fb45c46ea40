import { createSignal } from '@/core/kit/createSignal';
import { appState } from '@/core/services/appState';
import { playerShelf } from '@/core/services/playerShelf';
import type { Id } from '@/core/services/records/common';
import type { League } from '@/core/services/records/mcq';
import { samePlayer } from '@/core/services/samePlayer';
import { useSlice } from '@/core/store/useSlice';
import { newMoneyKey } from '@/wallet/services/moneyHeaders';
import { withPlaysLeft } from '../rules/withPlaysLeft';

/** The keys of the requests, by league and category. */
type Keys = Readonly<Record<string, string>>;

const nameOf = (mcqId: Id | undefined, category: string) => `${mcqId} ${category}`;
const shelf = () => playerShelf<Keys>('leaguePlays');
const unbegun = createSignal<Keys>({});

async function read() {
  const isSamePlayer = samePlayer();
  const keys = await shelf().get();
  if (isSamePlayer()) unbegun.set(keys ?? {});
}

/**
 * Plays of leagues that were asked for and have not begun: their answer got lost, or the app was closed. The
 * service may count them already, and gives the very same play to whoever asks with the same key.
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
    const fresh = newMoneyKey();
    await shelf().change((keys) => ({ [name]: fresh, ...keys }));
    await read();
    return unbegun.get()[name] ?? fresh;
  },

  /** It has begun, or the service has refused it. */
  async settle(mcqId: Id, category: string): Promise<void> {
    await shelf().change((keys) => {
      const { [nameOf(mcqId, category)]: _settled, ...others } = keys ?? {};
      return others;
    });
    await read();
  },
};

/** The league with those plays still to come, whatever the service counts. */
export function usePlaysLeft<Quiz extends Partial<League> | undefined>(league: Quiz): Quiz {
  const keys = useSlice(unbegun, (all) => all);
  return league && withPlaysLeft(league, (category) => nameOf(league._id, category) in keys);
}
