import { useEffect, useReducer } from 'react';
import { useLifetime } from '@/core/kit/useLifetime';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { askAgain } from '@/core/services/askAgain';
import { quizOf, quizzesSlice } from '@/core/store/quizzes';
import { connection } from '@/platform/connection';
import type { LiveQuiz } from '../../rules/quizRecord';
import type { McqEvent } from '../../services/mcqEvents';
import { useMcqSocketService } from '../../services/mcqSocketService';
import { changeLobby, enterLobby } from './changeLobby';
import { useLobbyReading } from './useLobbyReading';

/** How often the lobby reads how things stand: operators may move the quiz. */
const READ = 30_000;

const getStored = (mcqId: string | undefined) => quizOf<LiveQuiz>(mcqId)(quizzesSlice.get());

/**
 * The lobby as the service tells it: read at the start, followed over the socket, and read again
 * whenever something may have been missed.
 */
export function useLobby(mcqId: string) {
  const { every, on } = useLifetime();
  const [lobby, tell] = useReducer(changeLobby, mcqId, (id) => enterLobby(getStored(id)));
  // Once the player has gone on elsewhere, the connection is the other device's.
  const socket = useMcqSocketService({ mcqId: lobby.session.phase === 'ended' ? '' : mcqId });
  const { isLoading, isSilent, readQuiz, refresh, checkLine } = useLobbyReading(
    mcqId,
    lobby.quiz,
    tell,
  );

  const follow = useStableCallback((event: McqEvent) => {
    tell(event);
    if (event.event === 'disconnect') {
      void checkLine();
      // The clock may have had its answer just before.
      if (lobby.quiz) void readQuiz();
    }
    // What was said meanwhile got lost.
    if (event.event === 'connect' && lobby.isConnected === false) void refresh();
    if (event.event === 'vornelle_end_active_session') socket.disconnectSocket({ mcqId });
    if (event.event === 'arena_mcq_about_to_start')
      socket.updateArenaMcqInfo({ mcqId, mcqType: 'arena' });
  });

  useEffect(() => {
    void refresh();
    on(socket.onEvent({ mcqId }, follow));
    on(connection.onReturn(() => void refresh()));
  }, [follow, mcqId, on, refresh, socket]);

  useEffect(() => {
    if (!isSilent) return every(READ, () => void refresh());
    let isWanted = true;
    // The next answer ends this effect.
    void askAgain(refresh, { isWanted: () => isWanted, isAnswer: () => false });
    return () => void (isWanted = false);
  }, [every, isSilent, refresh]);

  const { quiz } = lobby;
  const isArenaFollowed = quiz?.mcqType === 'arena' && lobby.isConnected !== undefined;
  useEffect(() => {
    // Its host may have started it after it was read and before the first connection.
    if (isArenaFollowed) void refresh();
  }, [isArenaFollowed, refresh]);

  useEffect(() => {
    if (quiz && quiz !== getStored(quiz._id)) quizzesSlice.updateQuizInfo(quiz);
  }, [quiz]);

  return { lobby, tell, readQuiz, refresh, isLoading, isCutOff: isSilent };
}
