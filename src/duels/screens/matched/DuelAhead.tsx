import { useEffect } from 'react';
import { routes } from '@/core/config/routes';
import { normalizeArrayData } from '@/core/kit/lists';
import { useLifetime } from '@/core/kit/useLifetime';
import { useLoaded } from '@/core/kit/useLoaded';
import { navigation } from '@/core/navigation/navigation';
import { useRoute } from '@/core/navigation/useRoute';
import { askAgain } from '@/core/services/askAgain';
import { lapsed, saysHowItStands } from '@/core/services/http';
import { measureServerClock } from '@/core/services/measureServerClock';
import type { Duel } from '@/core/services/records/mcq';
import { useUser } from '@/core/services/useUser';
import { quizzesSlice } from '@/core/store/quizzes';
import { preparePlay } from '@/live/parts/play/preparePlay';
import { useBuiltAhead } from '@/live/parts/useBuiltAhead';
import { useStart } from '@/live/parts/useStart';
import { getPlayTerms } from '@/live/rules/quizRecord';
import { fetchPictures } from '@/live/services/fetchPictures';
import { loadLiveQuiz } from '@/live/services/loadLiveQuiz';
import { getSides } from '../../rules/duelSides';
import { leaveDuel } from '../../services/duelRoads';
import { DuelAheadUI } from './DuelAheadUI';

/** Makes the duel ready while the players look at each other, and opens it on the second. */
export function DuelAhead({ duel }: { duel: Duel }) {
  const mcqId = duel._id;
  const { key } = useRoute();
  const { isOver } = useLifetime();
  const userId = useUser()?.userId ?? '';
  // Without it there is no duel: it is asked for until it comes.
  const { value: quiz, ...state } = useLoaded({
    key: mcqId,
    load: async () =>
      (await askAgain(() => loadLiveQuiz(mcqId), {
        isWanted: () => !isOver(),
        isAnswer: saysHowItStands,
      })) ?? lapsed,
    readOnce: true,
  });
  useEffect(() => {
    void measureServerClock();
    preparePlay();
  }, []);
  useEffect(() => {
    if (quiz) void fetchPictures(quiz, 0);
  }, [quiz]);
  const play = { data: { mcqId } };
  // The play finds it there. The duel home below may empty the list at any time.
  const keep = () => quizzesSlice.setChallengesList(normalizeArrayData([{ ...duel, ...quiz }]));
  useBuiltAhead(quiz && getPlayTerms(quiz), () => {
    keep();
    return navigation.preload(routes.challengeParticipationController, play);
  });
  // The detail may leave it out.
  const startDate = quiz && (quiz.startDate || duel.startDate);
  useStart(startDate, () => {
    // A link may have led the player elsewhere: the duel waits until they are back.
    if (navigation.getCurrentRoute().key !== key) return;
    keep();
    navigation.replace(routes.challengeParticipationController, play);
  });
  return (
    <DuelAheadUI
      {...getSides(duel, userId)}
      {...state}
      category={duel.questionCategory}
      startDate={startDate}
      onClose={leaveDuel}
    />
  );
}
