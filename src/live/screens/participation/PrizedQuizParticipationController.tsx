import { useEffect, useMemo } from 'react';
import { routes } from '@/core/config/routes';
import { useLifetime } from '@/core/kit/useLifetime';
import { navigation } from '@/core/navigation/navigation';
import { useRoute, useScreenData } from '@/core/navigation/useRoute';
import { useUser } from '@/core/services/useUser';
import { useBottomSheetRef } from '@/widgets/useBottomSheetRef';
import { LiveQuizEntrance } from '../../parts/play/LiveQuizEntrance';
import { preparePlay } from '../../parts/play/preparePlay';
import { useLivePlay } from '../../parts/play/useLivePlay';
import type { LiveQuiz } from '../../rules/quizRecord';
import { getLatestQuiz } from '../../services/getLatestQuiz';
import type { Play } from '../../services/play/play';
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

/** How long the player looks at the end before being asked for an opinion. */
function getReviewDelay({ knockoutWinnersIds }: Play, isKnockout: boolean, userId: string) {
  if (!isKnockout) return 2000;
  return knockoutWinnersIds?.includes(userId) ? 6000 : 3000;
}

function Participation({ quiz }: { quiz: LiveQuiz }) {
  const { isMute: startsMute, ...input } = useScreenData(routes.prizedQuizParticipation);
  const route = useRoute();
  const { key } = route;
  const { after } = useLifetime();
  const userId = useUser()?.userId ?? '';
  const { live, ...state } = useLivePlay({ ...input, quiz }, startsMute);
  const bottomSheetModalRef = useBottomSheetRef();

  // Whoever comes late has not been in the lobby. The first question goes onto the screen before.
  useEffect(() => after(3000, preparePlay), [after]);

  const { stage } = state.play;
  useEffect(() => {
    if (stage === 'knockedOut') navigation.dismiss(key);
    if (stage !== 'ended') return;
    const delay = getReviewDelay(live.get(), quiz.mcqType === 'knockout', userId);
    return after(delay, bottomSheetModalRef.present);
  }, [after, bottomSheetModalRef, key, live, quiz, stage, userId]);

  const actions = useMemo(
    () => ({
      ...live,
      muteUnmuteBackgroundSound: live.sounds.muteUnmuteBackgroundSound,
      discontinueParticipationOnDevice: () => navigation.dismiss(key),
      onReviewRatingBSClose: () =>
        navigation.replace(routes.prizedQuizLeaderboard, { data: getLatestQuiz(quiz) }),
    }),
    [key, live, quiz],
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
