import { routes } from '@/core/config/routes';
import { socketEvents } from '@/core/config/socketEvents';
import { normalizeArrayData } from '@/core/kit/lists';
import { navigation } from '@/core/navigation/navigation';
import type { SocketRelayEvent } from '@/core/services/mainSocket';
import type { Duel } from '@/core/services/records/mcq';
import { quizzesSlice } from '@/core/store/quizzes';
import { isBusyRoute } from './popupState';

const matched = routes.challengeMatchedController;

/** Takes the player to a duel that has been made, and to the result of one that is over. */
export function followDuel({ event, data }: SocketRelayEvent): void {
  const { name } = navigation.getCurrentRoute();
  if (event === socketEvents.duel.duel_mcq_created && !isBusyRoute(name)) {
    openDuel(data.data as Duel | undefined);
  }
  const isPlaying = name === routes.challengeParticipationController;
  if (event === socketEvents.duel.duel_vnr_updated && isPlaying) {
    const below = navigation.getRoutes().at(-2);
    if (below?.name === routes.challengeHomeController) navigation.pop();
    navigation.replace(matched, { data: { mcqId: '', flow: 'completed', mcqInfo: data } });
  }
}

function openDuel(duel: Duel | undefined) {
  if (!duel?._id) return;
  quizzesSlice.setChallengesList(normalizeArrayData([duel]));
  const params = { data: { mcqId: duel._id, mcqInfo: duel } };
  if (navigation.getCurrentRoute().name === routes.home) navigation.push(matched, params);
  else navigation.replace(matched, params);
}
