import { routes } from '@/core/config/routes';
import { socketEvents } from '@/core/config/socketEvents';
import { navigation } from '@/core/navigation/navigation';
import type { SocketRelayEvent } from '@/core/services/mainSocket';
import type { Duel, DuelResult } from '@/core/services/records/mcq';
import { generalSlice } from '@/core/store/general';
import { openDuel, openResult } from '@/duels/services/duelRoads';
import { isBusyRoute } from './popupState';

/** Takes the player to a duel that has been made, and to the result of one that is over. */
export function followDuel({ event, data }: SocketRelayEvent): void {
  const { name } = navigation.getCurrentRoute();
  if (event === socketEvents.duel.duel_mcq_created && !isBusyRoute(name)) {
    const duel = data.data as Duel | undefined;
    if (duel?._id) openDuel(duel);
  }
  if (event === socketEvents.duel.duel_vnr_updated) {
    const result = data as DuelResult;
    // Lists and locks go by it, wherever the player is.
    generalSlice.updateVNRRating(result.newVnr);
    if (name === routes.challengeParticipationController) openResult(result);
  }
}
