import { useEffect, useMemo, useState } from 'react';
import { routes } from '@/core/config/routes';
import { useLifetime } from '@/core/kit/useLifetime';
import { useLoaded } from '@/core/kit/useLoaded';
import { navigation } from '@/core/navigation/navigation';
import { useRoute, useScreenData } from '@/core/navigation/useRoute';
import { remoteConfig } from '@/core/services/remoteConfig';
import { useUser } from '@/core/services/useUser';
import { quizOf, quizzesSlice } from '@/core/store/quizzes';
import { AbsentState } from '@/widgets/AbsentState';
import { useBottomSheetRef } from '@/widgets/useBottomSheetRef';
import { prepareFaces } from '../../parts/play/prepareFaces';
import { useLivePlay } from '../../parts/play/useLivePlay';
import type { LiveQuiz } from '../../rules/quizRecord';
import { loadLiveQuiz } from '../../services/loadLiveQuiz';
import type { Play } from '../../services/play/play';
import { PrizedQuizParticipationUI } from './PrizedQuizParticipationUI';

type Input = {
  mcqId: string;
  /** Of a league: the play, its token and the category that the player has chosen. */
  dailySeriesMcqId?: string;
  participationToken?: string;
  questionCategory?: string;
  isMute?: boolean;
};

/** Where a live quiz is played. */
export function PrizedQuizParticipationController() {
  const { mcqId = '' } = useScreenData<Input>();
  // The same screen may be asked for another quiz.
  return <Entrance key={mcqId} mcqId={mcqId} />;
}

/** The lobby has left it in the store. Whoever comes another way may find nothing, or too little. */
function findStored(mcqId: string): LiveQuiz | undefined {
  const quiz = quizOf<LiveQuiz>(mcqId)(quizzesSlice.get());
  const needsQuestions = !remoteConfig.getBoolean('isSocketAllowedForAllMcqType');
  return quiz?.questionCount && (quiz.questions || !needsQuestions) ? quiz : undefined;
}

/** The quiz stays as it is when the play begins. */
function Entrance({ mcqId }: { mcqId: string }) {
  const [stored] = useState(() => findStored(mcqId));
  return stored ? <Participation quiz={stored} /> : <LateEntrance mcqId={mcqId} />;
}

function LateEntrance({ mcqId }: { mcqId: string }) {
  const { key } = useRoute();
  const { value, ...state } = useLoaded({ key: mcqId, load: () => loadLiveQuiz(mcqId) });
  if (value) return <Participation quiz={value} />;
  const leave = () => navigation.dismiss(key);
  return <AbsentState {...state} onRetry={state.reload} onLeave={leave} style={{ flex: 1 }} />;
}

/** How long the player looks at the end before being asked for an opinion. */
function getReviewDelay({ knockoutWinnersIds }: Play, isKnockout: boolean, userId: string) {
  if (!isKnockout) return 2000;
  return knockoutWinnersIds?.includes(userId) ? 6000 : 3000;
}

function Participation({ quiz }: { quiz: LiveQuiz }) {
  const { isMute: startsMute, ...input } = useScreenData<Input>();
  const route = useRoute();
  const { key } = route;
  const { after } = useLifetime();
  const userId = useUser()?.userId ?? '';
  const { live, ...state } = useLivePlay({ quiz, ...input }, startsMute);
  const bottomSheetModalRef = useBottomSheetRef();

  // Whoever comes late has not been in the lobby. The first question goes onto the screen before.
  useEffect(() => after(3000, prepareFaces), [after]);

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
      onReviewRatingBSClose() {
        const data = quizOf<LiveQuiz>(quiz._id)(quizzesSlice.get()) ?? quiz;
        navigation.replace(routes.prizedQuizLeaderboard, { data });
      },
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
