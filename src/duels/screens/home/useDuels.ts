/*
 * Loads the played duels, the ongoing ones and the open requests, and keeps them current. The
 * loaders are wrapped so that visitors get empty lists without a call. Events from the main socket
 * trigger reloads, and played duels and requests are filtered by their phase on the server's clock
 * at each render.
 */
import { useEffect } from 'react';
import { socketEvents } from '@/core/config/socketEvents';
import { serverClock } from '@/core/kit/serverClock';
import { useLifetime } from '@/core/kit/useLifetime';
import { useLoaded } from '@/core/kit/useLoaded';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { useOnVisit } from '@/core/navigation/useOnVisit';
import { isUserLoggedIn, withData, yesWithData, type ApiResponse } from '@/core/services/http';
import { mainSocketService } from '@/core/services/mainSocket';
import type { ChallengeRequest, Duel } from '@/core/services/records/mcq';
import { useQuizList } from '@/core/store/useQuizList';
import { useSlice } from '@/core/store/useSlice';
import { useQuizMoments } from '@/quiz/parts/useQuizMoments';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import { vnrManager } from '@/quiz/services/vnrManager';
import { getDuelPhase } from '../../rules/duelCard';
import { getRequestEnd } from '../../rules/requestEnd';
import { availability } from '../../services/availability';
import { duelRequests } from '../../services/duelRequests';
import { duelService } from '../../services/duelService';
import { quietSenders } from '../../services/quietSenders';

/** For visitors there is nothing to ask for. What comes counts, whatever its status says. */
const forPlayers =
  <Item>(load: () => Promise<ApiResponse<Item[]>>) =>
  async (): Promise<ApiResponse<Item[]>> =>
    isUserLoggedIn()
      ? load().then(yesWithData)
      : { code: 200, status: 'success', data: [], total: 0 };

/**
 * The end is worked out when the answer arrives and kept as a fixed moment for filtering, sorting
 * and the card's countdown. Standing after the spread, it replaces any endDate the request came
 * with.
 */
const withEnd = (request: ChallengeRequest) => ({
  ...request,
  endDate: new Date(getRequestEnd(request, serverClock.now())).toISOString(),
});

/** What the player can still answer. */
function useOpenRequests(requests: readonly ReturnType<typeof withEnd>[] = []) {
  // Ids in this slice are dropped from the list at once, without waiting for a reload.
  const settled = useSlice(duelRequests.settled, (ids) => ids);
  const open = requests.filter(
    (one) =>
      getDuelPhase(one, serverClock.now()) !== 'finished' && !settled.includes(one.requestId),
  );
  // Sorts a copy so that the returned list keeps its order. With ends at 12:05 and 12:02 the
  // second is `next`; with no open request it is undefined.
  const [next] = [...open].sort(
    (one, other) => Date.parse(one.endDate) - Date.parse(other.endDate),
  );
  useQuizMoments(next);
  return open;
}

/** The player's duels and what others ask of them, as they stand at each visit. */
export function useDuels() {
  const { on } = useLifetime();
  const played = useQuizList('challengeList', {
    key: 'duel',
    load: (page) =>
      forPlayers(() =>
        prizedQuizService.getAllParticipatedQuizzes<Duel>({ page, mcqType: 'duel' }),
      )(),
  });
  const ongoing = useLoaded({
    key: 'ongoing',
    load: forPlayers(async () =>
      withData(await duelService.getUserAllChallenges(), ({ duels }) => duels),
    ),
  });
  const requests = useLoaded({
    key: 'requests',
    load: forPlayers(async () =>
      withData(await duelService.getUserChallengeActiveRequests(), ({ requests }) =>
        requests?.map(withEnd),
      ),
    ),
  });

  // Leaves out the played duels; reloadAll below adds them.
  const reload = useStableCallback(() => {
    ongoing.reload();
    requests.reload();
  });
  const reloadAll = useStableCallback(() => {
    reload();
    played.reload();
  });
  useOnVisit(() => {
    void availability.refresh();
    if (isUserLoggedIn()) void vnrManager.getVNRating();
  });
  // The effect returns no cleanup and hands its subscriptions to `on`. A dependency that changed
  // at each render would subscribe again each time, hence the stable callbacks.
  useEffect(() => {
    // What others have asked for meanwhile.
    on(mainSocketService.onReturn(reload));
    const { duel_opponent_request_received: asked, duel_vnr_updated: decided } = socketEvents.duel;
    on(
      mainSocketService.onEvent(({ event, data }) => {
        // A request from a sender in quietSenders just spares the reload here; it does not take
        // anything off the list.
        if (event === asked && !quietSenders.has(data as ChallengeRequest)) reload();
        // Of a duel that the player has left.
        if (event === decided) {
          reloadAll();
          void vnrManager.getVNRating();
        }
      }),
    );
  }, [on, reload, reloadAll]);

  // The filter runs on pages already loaded, so fewer items can show than were fetched. The spread
  // keeps the rest of the paging state for the endless list.
  return {
    // Duels that still run are listed as ongoing.
    played: {
      ...played,
      items: played.items.filter((duel) => getDuelPhase(duel, serverClock.now()) === 'finished'),
    },
    ongoing: ongoing.value ?? [],
    requests: useOpenRequests(requests.value),
    reload,
  };
}
