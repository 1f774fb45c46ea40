import { routes, type RouteName } from '@/core/config/routes';
import { createSignal } from '@/core/kit/createSignal';
import { newestOnly } from '@/core/kit/newestOnly';
import { navigation } from '@/core/navigation/navigation';
import { forAWhile } from '@/core/services/askAgain';
import type { Duel } from '@/core/services/records/mcq';
import { openDuel } from './duelRoads';
import { duelRequests } from './duelRequests';
import { duelWish } from './duelWish';
import { DUEL, findNewDuel } from './findNewDuel';

const waitingRooms: readonly RouteName[] = [
  routes.challengeHomeController,
  routes.challengeCategorySelectionController,
  routes.challengeSearchController,
];

const isAwaited = () =>
  duelRequests.isAccepting() || waitingRooms.includes(navigation.getCurrentRoute().name);

const offered = createSignal<Duel | undefined>(undefined);

const begin = newestOnly();

/** Duels that the service has made for the player. */
export const newDuels = {
  /** The newest that the player has not been led to. They are asked as soon as they have a hand free. */
  offered,

  /** Whoever waits for it goes there at once; of an earlier wish the player may think no more. */
  async take(duel: Duel): Promise<void> {
    if (!(await duelWish.fulfil(duel))) return;
    if (isAwaited()) openDuel(duel);
    else offered.set(duel);
  },

  /** The news of a duel gets lost while the phone sleeps, the line is dead or the app is closed. */
  async catchUp(): Promise<void> {
    const isNewest = begin();
    if (!(await duelWish.isOpen())) return;
    const isInTime = forAWhile(DUEL);
    const duel = await findNewDuel(0, () => isNewest() && isInTime());
    if (duel) await newDuels.take(duel);
    else if (isNewest()) await duelWish.clear();
  },
};
