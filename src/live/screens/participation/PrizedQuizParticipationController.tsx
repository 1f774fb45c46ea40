import { useEffect, useMemo } from 'react';
import { routes } from '@/core/config/routes';
import { useLifetime } from '@/core/kit/useLifetime';
import { navigation } from '@/core/navigation/navigation';
import { useIsFocused, useRoute, useScreenData } from '@/core/navigation/useRoute';
import { useUser } from '@/core/services/useUser';
import { useTopLayer } from '@/widgets/layers/topLayer';
import { useBottomSheetRef } from '@/widgets/useBottomSheetRef';
import { LiveQuizEntrance } from '../../parts/play/LiveQuizEntrance';
import { preparePlay } from '../../parts/play/preparePlay';
import { useLivePlay } from '../../parts/play/useLivePlay';
import type { LiveQuiz } from '../../rules/quizRecord';
import { endedPlay } from '../../services/endedPlay';
import { PrizedQuizParticipationUI } from './PrizedQuizParticipationUI';

/** Where a live quiz is played. */
export function PrizedQuizParticipationController() {
  const { mcqId = '', quiz: brought } = useScreenData(routes.prizedQuizParticipation);
  // The same screen may be asked for another quiz.
  return (
    <LiveQuizEntrance key={mcqId} mcqId={mcqId} brought={brought}>
      {(quiz) => <Participation quiz={quiz} />}
    </LiveQuizEntrance>
  );
}

const { prizedQuizLobby: lobby } = routes;

/** How long the player looks at the result before the question for an opinion covers it. */
const READING = 5000;
/** The result may not come at all. That of a knockout is due six seconds after its end, and may get lost once. */
const PATIENCE = 15_000;

function Participation({ quiz }: { quiz: LiveQuiz }) {
  const { isMute: startsMute, ...input } = useScreenData(routes.prizedQuizParticipation);
  const route = useRoute();
  const { key } = route;
  const mcqId = quiz._id;
  const { after } = useLifetime();
  const userId = useUser()?.userId ?? '';
  const { live, ...state } = useLivePlay({ ...input, quiz }, startsMute);
  const bottomSheetModalRef = useBottomSheetRef();

  // The lobby does it too, but a player who comes late was not there. The first question is drawn first.
  useEffect(() => after(3000, preparePlay), [after]);

  const { stage, outcome } = state.play;
  const hasOutcome = outcome !== undefined;
  const isOnTop = useIsFocused();
  const isOver = stage === 'ended' || stage === 'missed' || stage === 'wasKnockedOut';
  useEffect(() => {
    if (!isOver || !isOnTop) return;
    endedPlay.set(key);
    return () => endedPlay.set(undefined);
  }, [isOnTop, isOver, key]);

  // The question for an opinion covers nothing: the player may be called to the next quiz.
  const isCovered = useTopLayer() !== undefined;
  useEffect(() => {
    // Whoever has opened another screen meanwhile sees how it went when they are back.
    if (!isOnTop) return;
    if (stage === 'knockedOut') navigation.dismiss(key);
    if (stage === 'calledOff') navigation.replace(lobby, { data: { mcqId } });
    if (stage === 'ended' && !isCovered)
      return after(hasOutcome ? READING : PATIENCE, bottomSheetModalRef.present);
  }, [after, bottomSheetModalRef, hasOutcome, isCovered, isOnTop, key, mcqId, stage]);

  const actions = useMemo(
    () => ({
      ...live,
      muteUnmuteBackgroundSound: live.sounds.muteUnmuteBackgroundSound,
      discontinueParticipationOnDevice: () => navigation.dismiss(key),
      onReviewRatingBSClose: () =>
        navigation.replace(routes.prizedQuizLeaderboard, { data: live.getQuiz() }),
    }),
    [key, live],
  );
  return (
    <PrizedQuizParticipationUI
      {...state}
      quiz={quiz}
      userId={userId}
      route={route}
      actions={actions}
      getScore={live.getScore}
      bottomSheetModalRef={bottomSheetModalRef}
    />
  );
}
