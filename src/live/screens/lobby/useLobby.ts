import { useEffect, useReducer, useState } from 'react';
import { statusString } from '@/core/config/statusString';
import { useLatest } from '@/core/kit/useLatest';
import { useLifetime } from '@/core/kit/useLifetime';
import { useNewest } from '@/core/kit/useNewest';
import { hasAnswered } from '@/core/services/http';
import { measureServerClock } from '@/core/services/measureServerClock';
import { prizedQuizService } from '@/core/services/prizedQuizService';
import { quizOf, quizzesSlice } from '@/core/store/quizzes';
import { connection } from '@/platform/connection';
import type { LiveQuiz } from '../../rules/quizRecord';
import { loadLiveQuiz } from '../../services/loadLiveQuiz';
import type { McqEvent } from '../../services/mcqEvents';
import { useMcqSocketService } from '../../services/mcqSocketService';
import { changeLobby, enterLobby } from './changeLobby';

const CLOCK_CHECK = 30_000;

const getStored = (mcqId: string) => quizOf<LiveQuiz>(mcqId)(quizzesSlice.get());

async function loadRegistrants(mcqId: string) {
  const wanted = { mcqId, page: 1, limit: 25 };
  const { data } = await prizedQuizService.getArenaRegisteredUsers(wanted);
  return data?.registrations.map(({ userInfo }) => userInfo);
}

/**
 * The lobby as the service tells it: read at the start, followed over the socket, and read again
 * whenever something may have been missed.
 */
export function useLobby(mcqId: string) {
  const socket = useMcqSocketService({ mcqId });
  const { every, on } = useLifetime();
  const [lobby, tell] = useReducer(changeLobby, mcqId, (id) => enterLobby(getStored(id)));
  const [isSilent, setIsSilent] = useState(false);
  const [isLoading, setIsLoading] = useState(true);

  const loadQuiz = useLatest(loadLiveQuiz);
  const readQuiz = useNewest(async (): Promise<LiveQuiz | undefined> => {
    const loaded = await loadQuiz(mcqId);
    if (!loaded) return undefined;
    const { quiz, reply } = loaded;
    const isGone = hasAnswered(reply) && reply.status === statusString.not_found;
    if (quiz) tell({ event: 'quizLoaded', quiz });
    else if (isGone) tell({ event: 'quizGone' });
    setIsSilent(!hasAnswered(reply));
    return quiz;
  });
  const readRegistrants = useLatest(loadRegistrants);
  const refresh = useNewest(async () => {
    const people = readRegistrants(mcqId).then(
      (registeredUser) => registeredUser && tell({ event: 'registrantsLoaded', registeredUser }),
    );
    await Promise.all([readQuiz(), people, measureServerClock()]);
    setIsLoading(false);
  });

  const follow = useNewest((event: McqEvent) => {
    tell(event);
    const mayHaveMissed = lobby.isConnected === false || isSilent;
    if (event.event === 'connect' && mayHaveMissed) void refresh();
    if (event.event === 'vornelle_end_active_session') socket.disconnectSocket({ mcqId });
    if (event.event === 'arena_mcq_about_to_start')
      socket.updateArenaMcqInfo({ mcqId, mcqType: 'arena' });
  });

  useEffect(() => {
    void refresh();
    on(socket.onEvent(follow));
    on(connection.onReturn(() => void refresh()));
    every(CLOCK_CHECK, () => void measureServerClock());
  }, [every, follow, on, refresh, socket]);

  const { quiz } = lobby;
  useEffect(() => {
    if (quiz && quiz !== getStored(quiz._id)) quizzesSlice.updateQuizInfo(quiz);
  }, [quiz]);

  return {
    lobby,
    tell,
    readQuiz,
    refresh,
    isLoading,
    isCutOff: isSilent || lobby.isConnected === false,
  };
}
