import { useEffect } from 'react';
import { routes } from '@/core/config/routes';
import { normalizeArrayData } from '@/core/kit/lists';
import { useLifetime } from '@/core/kit/useLifetime';
import { useLoaded } from '@/core/kit/useLoaded';
import { navigation } from '@/core/navigation/navigation';
import { findIn } from '@/core/services/http';
import { measureServerClock } from '@/core/services/measureServerClock';
import type { Duel } from '@/core/services/records/mcq';
import { useUser } from '@/core/services/useUser';
import { quizzesSlice } from '@/core/store/quizzes';
import { preparePlay } from '@/live/parts/play/preparePlay';
import { useStart } from '@/live/parts/useStart';
import { loadLiveQuiz } from '@/live/services/loadLiveQuiz';
import { untilAnswered } from '@/live/services/play/untilAnswered';
import { getSides } from '../../rules/duelSides';
import { leaveToDuelHome } from '../../services/duelRoads';
import { DuelAheadUI } from './DuelAheadUI';

/** Makes the duel ready while the players look at each other, and opens it on the second. */
export function DuelAhead({ duel }: { duel: Duel }) {
  const mcqId = duel._id;
  const { isOver } = useLifetime();
  const userId = useUser()?.userId ?? '';
  // Without it there is no duel: it is asked for until it comes.
  const { value: quiz, ...state } = useLoaded({
    key: mcqId,
    load: () =>
      untilAnswered(
        () => loadLiveQuiz(mcqId),
        (reply) => findIn(reply).phase !== 'failed',
        () => !isOver(),
      ),
  });
  useEffect(() => {
    void measureServerClock();
    preparePlay();
  }, []);
  useStart(quiz?.startDate, () => {
    if (!quiz) return;
    // Only now: the duel home below may have emptied the list meanwhile.
    quizzesSlice.setChallengesList(normalizeArrayData([{ ...duel, ...quiz }]));
    const input = { data: { mcqId, deviceAndServerTimeDiff: 0 } };
    navigation.replace(routes.challengeParticipationController, input);
  });
  return (
    <DuelAheadUI
      {...getSides(duel, userId)}
      {...state}
      category={duel.questionCategory}
      startDate={quiz?.startDate}
      onClose={leaveToDuelHome}
    />
  );
}
