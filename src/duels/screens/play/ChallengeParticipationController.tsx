/*
 * Joins the live quiz play to the duel screen. The route names the quiz, LiveQuizEntrance hands it
 * over, and Participation runs it with useLivePlay, works out the two sides and watches for the
 * result. All of it goes down as props to ChallengeQuizParticipationUI, painted in duelColors.
 */
import { useMemo } from 'react';
import { routes } from '@/core/config/routes';
import { useScreenData } from '@/core/navigation/useRoute';
import type { Duel } from '@/core/services/records/mcq';
import { useUser } from '@/core/services/useUser';
import { ColorStage, OnDark } from '@/core/theme/useColors';
import { LiveQuizEntrance } from '@/live/parts/play/LiveQuizEntrance';
import { useLivePlay } from '@/live/parts/play/useLivePlay';
import type { LiveQuiz } from '@/live/rules/quizRecord';
import { getSides } from '../../rules/duelSides';
import { leaveDuel } from '../../services/duelRoads';
import { ChallengeQuizParticipationUI } from './ChallengeQuizParticipationUI';
import { duelColors } from './duelColors';
import { useDuelResult } from './useDuelResult';

/** Where two players answer the same questions and see each other's answers. */
export function ChallengeParticipationController() {
  // The id is also the key of the entrance, so another duel mounts afresh and keeps no state of
  // the one before.
  const { mcqId = '' } = useScreenData(routes.challengeParticipationController);
  return (
    <LiveQuizEntrance key={mcqId} mcqId={mcqId}>
      {(quiz) => <Participation duel={quiz as LiveQuiz & Duel} />}
    </LiveQuizEntrance>
  );
}

function Participation({ duel }: { duel: LiveQuiz & Duel }) {
  const userId = useUser()?.userId ?? '';
  const { live, ...state } = useLivePlay({ quiz: duel });
  const { currentLeaderboard } = state.play;
  // The same object is kept until the leaderboard, duel or user changes; otherwise the memo around
  // Scoreboard would be of no use.
  const sides = useMemo(
    () => getSides(duel, userId, currentLeaderboard),
    [currentLeaderboard, duel, userId],
  );
  // Besides giving the flag, this hook opens the result screen.
  const isResultMissing = useDuelResult(duel, state.play);
  // Here leave comes after the spread, so leaveDuel wins over a leave in live.
  const actions = useMemo(
    () => ({
      ...live,
      muteUnmuteBackgroundSound: live.sounds.muteUnmuteBackgroundSound,
      leave: leaveDuel,
    }),
    [live],
  );
  return (
    <OnDark>
      <ColorStage paint={duelColors}>
        <ChallengeQuizParticipationUI
          {...state}
          userId={userId}
          sides={sides}
          actions={actions}
          getScore={live.getScore}
          isResultMissing={isResultMissing}
        />
      </ColorStage>
    </OnDark>
  );
}
