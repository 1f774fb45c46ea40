import { statusString } from '@/core/config/statusString';
import { createSignal } from '@/core/kit/createSignal';
import { inOrder } from '@/core/kit/inOrder';
import { untilAnswered } from '@/core/services/askAgain';
import { isUserLoggedIn, type ApiResponse } from '@/core/services/http';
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

const settled: ApiResponse = { code: 200, status: statusString.success };

/** Shows what is wanted from now on, and gives what tells the service. Of several wishes the last one wins. */
function wish(wanted: boolean) {
  const own = (newest += 1);
  const isSamePlayer = samePlayer();
  const isOvertaken = () => own !== newest || !isSamePlayer();
  isOnline.set(wanted);
  return () =>
    inTurn(async () => {
      if (isOvertaken()) return settled;
      const { markUserOnline, markUserOffline } = duelService;
      const reply = await (wanted ? markUserOnline() : markUserOffline());
      // Only what the service has taken is kept.
      if (reply.status === statusString.success && isSamePlayer()) {
        taken = wanted;
        await choice().set(wanted);
      }
      return isOvertaken() ? settled : reply;
    });
}

/** Whether others may ask the player for a duel. */
export const availability = {
  get: isOnline.get,
  subscribe: isOnline.subscribe,

  /** For the player's own press: the result says whether the service has taken it. */
  async mark(wanted: boolean): Promise<boolean> {
    const { status } = await wish(wanted)();
    const isTaken = status === statusString.success;
    if (!isTaken) isOnline.set(taken);
    return isTaken;
  },

  /** For what the app does by itself. */
  async welcomeDuels(): Promise<void> {
    await untilAnswered(wish(true));
  },

  /** The first time that a player signs in here, the service is told that duels are welcome. */
  async introduce(): Promise<void> {
    if ((await choice().get()) === null) await availability.welcomeDuels();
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
    } else if (!isOnline.get()) await availability.welcomeDuels();
  },
};
