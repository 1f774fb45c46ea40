import { routes } from '@/core/config/routes';
import { socketEvents } from '@/core/config/socketEvents';
import { serverClock } from '@/core/kit/serverClock';
import { navigation } from '@/core/navigation/navigation';
import type { SocketRelayEvent } from '@/core/services/mainSocket';
import type { Duel, DuelResult } from '@/core/services/records/mcq';
import { generalSlice } from '@/core/store/general';
import { joinDuel, openDuel, openResult } from '@/duels/services/duelRoads';
import { duelWish } from '@/duels/services/duelWish';
import { paymentsUnderWay } from '@/wallet/services/payment/paymentsUnderWay';
import { isBusyRoute } from './popupState';

/** A payment that the player is making goes first. Its screen stays below the duel. */
async function joinAfterPaying(duel: Duel) {
  await paymentsUnderWay.whenOver();
  const isOver = Date.parse(duel.endDate) <= serverClock.now();
  if (!isOver && !isBusyRoute(navigation.getCurrentRoute().name)) joinDuel(duel);
}

/**
 * Takes the player to a duel that has been made, on the phone on which they have asked for one, and to the
 * result of one that is over.
 */
export function followDuel({ event, data }: SocketRelayEvent): void {
  const { name } = navigation.getCurrentRoute();
  const isMade = event === socketEvents.duel.duel_mcq_created && duelWish.isFresh();
  const duel = isMade ? (data.data as Duel | undefined) : undefined;
  if (duel?._id && paymentsUnderWay.areThere()) void joinAfterPaying(duel);
  else if (duel?._id && !isBusyRoute(name)) openDuel(duel);
  if (event === socketEvents.duel.duel_vnr_updated) {
    const result = data as DuelResult;
    // Lists and locks go by it, wherever the player is.
    generalSlice.updateVNRRating(result.newVnr);
    if (name === routes.challengeParticipationController) openResult(result);
  }
}
