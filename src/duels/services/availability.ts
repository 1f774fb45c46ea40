import { statusString } from '@/core/config/statusString';
import { createSignal } from '@/core/kit/createSignal';
import { inOrder } from '@/core/kit/inOrder';
import { isUserLoggedIn } from '@/core/services/http';
import { playerShelf } from '@/core/services/playerShelf';
import { samePlayer } from '@/core/services/samePlayer';
import { duelService } from './duelService';

const isOnline = createSignal(false);
const inTurn = inOrder();
let newest = 0;
/** What the service knows. */
let taken = false;

function show(value: boolean) {
  taken = value;
  isOnline.set(value);
}

/** It outlives a sign-out: whoever wants to be left alone says so once. */
const choice = () => playerShelf<boolean>('isUserOnline');

/**
 * Tells the service. Of several wishes the last one wins, and only what the service has taken is kept;
 * the result says whether it was.
 */
async function mark(wanted: boolean): Promise<boolean> {
  const own = (newest += 1);
  const isSamePlayer = samePlayer();
  const isOvertaken = () => own !== newest || !isSamePlayer();
  isOnline.set(wanted);
  return inTurn(async () => {
    if (isOvertaken()) return true;
    const { markUserOnline, markUserOffline } = duelService;
    const { status } = await (wanted ? markUserOnline() : markUserOffline());
    const isTaken = status === statusString.success;
    if (isTaken && isSamePlayer()) {
      taken = wanted;
      await choice().set(wanted);
    }
    if (!isTaken && !isOvertaken()) isOnline.set(taken);
    return isTaken || isOvertaken();
  });
}

/** Whether others may ask the player for a duel. */
export const availability = {
  get: isOnline.get,
  subscribe: isOnline.subscribe,
  mark,

  /** The first time that a player signs in here, the service is told that duels are welcome. */
  async introduce(): Promise<void> {
    if ((await choice().get()) === null) await mark(true);
  },

  /** As the player has left it; who has never chosen is available. */
  async refresh(): Promise<void> {
    const own = newest;
    const isSamePlayer = samePlayer();
    if (!isUserLoggedIn()) return show(false);
    const stored = await choice().get();
    const { data } = stored === null ? await duelService.getChallengeOnlineStatus() : {};
    if (own !== newest || !isSamePlayer()) return;
    if (stored === false) return show(false);
    if (data?.isUserOnline) {
      show(true);
      await choice().set(true);
      // The service may forget whoever closes the app: what was chosen is told anew.
    } else if (!isOnline.get()) await mark(true);
  },
};
