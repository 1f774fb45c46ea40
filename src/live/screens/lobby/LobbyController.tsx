/*
 * Runs the waiting lobby of one live quiz and hands its state and callbacks to LobbyUI. The state
 * comes from useLobby, and what happens here goes back to it through tell, as events. When the
 * start date comes, the player moves on to the quiz, unless it is an arena not known to have
 * started: then the service is asked first.
 */
import { useEffect, useMemo } from 'react';
import { routes } from '@/core/config/routes';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { dismissWhenOnTop } from '@/core/navigation/dismissWhenOnTop';
import { navigation } from '@/core/navigation/navigation';
import { useRoute, useScreenData } from '@/core/navigation/useRoute';
import { hasAnswered } from '@/core/services/http';
import { quizzesSlice } from '@/core/store/quizzes';
import { useBalances } from '@/wallet/parts/useBalances';
import { useLifelineCount } from '@/wallet/parts/useLifelineCount';
import { preparePlay } from '../../parts/play/preparePlay';
import { loadLiveQuiz } from '../../services/loadLiveQuiz';
import { mcqSocketService } from '../../services/mcqSocketService';
import { useArenaHost } from './arena/useArenaHost';
import { isLobbyOpen, type ArenaQuestion } from './changeLobby';
import { LobbyUI } from './LobbyUI';
import { shareLobby } from './shareLobby';
import { useStickers } from './stickers/useStickers';
import { useHandOver } from './useHandOver';
import { useLobby } from './useLobby';
import { useStart } from '../../parts/useStart';
import { useTopUp } from './useTopUp';
import { readLobbyVideos } from './videos/readLobbyVideos';

/** Where registered players wait for a live quiz. */
export function LobbyController() {
  // Another mcqId means another key, so React unmounts the old Lobby and mounts a new one, with
  // none of the component state of the quiz before.
  const { mcqId = '' } = useScreenData(routes.prizedQuizLobby);
  // The same screen may be asked for another quiz.
  return <Lobby key={mcqId} mcqId={mcqId} />;
}

function Lobby({ mcqId }: { mcqId: string }) {
  const { key } = useRoute();
  const leave = () => navigation.dismiss(key);
  const { lobby, tell, readQuiz, refresh, isLoading, isCutOff } = useLobby(mcqId);
  const { quiz, session } = lobby;
  // Also narrows quiz for the next line. Once this is false there is no startDate, so useStart
  // gets no date, useTopUp no quiz, and the videos are empty.
  const isWaiting = !isLoading && isLobbyOpen(quiz) && session.phase !== 'ended';
  const startDate = isWaiting ? quiz.startDate : undefined;

  useEffect(preparePlay, []);
  const navigateToParticipation = useHandOver(mcqId, quiz, isWaiting);
  // Called without an argument, as closeDialog does, it sends an undefined question.
  const askPlayer = (arenaQuestion?: ArenaQuestion) => tell({ event: 'arenaAsked', arenaQuestion });
  /** The arena's time is up. Ask the service whether the host has started it: the news may have got lost. */
  const [findOutcome] = useOneAtATime(async () => {
    // A reply that does not pass hasAnswered ends the check with no event, so a failed request is
    // not taken for a host who did not start.
    const reply = await loadLiveQuiz(mcqId);
    if (!hasAnswered(reply)) return;
    if (reply.data?.hasArenaQuizStarted) tell({ event: 'quizLoaded', quiz: reply.data });
    else askPlayer('autoCanceller');
  });
  // Nothing starts before the player has chosen a device.
  useStart(session.phase === 'alone' ? startDate : undefined, () => {
    // An arena whose autoCanceller question is already open is not looked up again.
    if (quiz?.mcqType !== 'arena' || quiz.hasArenaQuizStarted) navigateToParticipation();
    else if (lobby.arenaQuestion !== 'autoCanceller') void findOutcome();
  });

  const onCancelled = () => {
    // A copy, so the lobby's own record is not changed. Without a quiz the store is left alone,
    // but the screen still goes.
    const cancelled = quiz && { ...quiz, status: 'cancelled' };
    if (cancelled) quizzesSlice.updateQuizInfo(cancelled);
    void dismissWhenOnTop(key);
  };
  const arenaHost = useArenaHost({ arena: quiz, readQuiz, askPlayer, onCancelled });
  const topUp = useTopUp(isWaiting ? quiz : undefined);
  const stickers = useStickers(tell);
  const videos = useMemo(() => (startDate ? readLobbyVideos(startDate) : {}), [startDate]);
  return (
    <LobbyUI
      lobby={lobby}
      isLoading={isLoading}
      isCutOff={isCutOff}
      retry={() => void refresh()}
      navigateToPreviousScreen={leave}
      onShare={() => void shareLobby(quiz)}
      continueParticipationOnNewDevice={() => {
        // Only a contested session has a socket to end here; deviceChosen is told in either case.
        if (session.phase === 'contested')
          mcqSocketService.endActiveSession({ socketId: session.socketId });
        tell({ event: 'deviceChosen' });
      }}
      discontinueParticipationOnDevice={leave}
      closeDialog={() => askPlayer()}
      {...arenaHost}
      lifelineCount={useLifelineCount()}
      zelkBalance={useBalances().zelk}
      {...topUp}
      {...stickers}
      {...videos}
    />
  );
}
