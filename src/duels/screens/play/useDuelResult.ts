import { useEffect, useState } from 'react';
import { socketEvents } from '@/core/config/socketEvents';
import { useLifetime } from '@/core/kit/useLifetime';
import { useNewest } from '@/core/kit/useNewest';
import { useIsFocused } from '@/core/navigation/useRoute';
import { askAgain } from '@/core/services/askAgain';
import { mainSocketService } from '@/core/services/mainSocket';
import type { Duel, DuelResult } from '@/core/services/records/mcq';
import { useUser } from '@/core/services/useUser';
import { getTotals, type Play } from '@/live/services/play/play';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import { readNews, readResult, type ShownResult } from '../../rules/duelResult';
import { getSides } from '../../rules/duelSides';
import { openResult } from '../../services/duelRoads';

/** The service sends the result by itself, a moment after the end. */
const PATIENCE = 3000;
/** By then the player is told that there is none. It shows all the same, should it still come. */
const LATE = 15_000;
const LONGEST_PAUSE = 10_000;

/** Leads to the result of the duel, and looks it up when its news does not come. Tells when it is late. */
export function useDuelResult(duel: Duel, play: Play): boolean {
  const { after, on } = useLifetime();
  // A link may have led the player elsewhere: the result waits until they are back.
  const isHere = useIsFocused();
  const [result, setResult] = useState<ShownResult>();
  const [isLate, setIsLate] = useState(false);
  const userId = useUser()?.userId ?? '';
  const hasEnded = play.stage === 'ended' || play.stage === 'missed';
  const isMissing = hasEnded && isHere && !result;

  useEffect(
    () =>
      on(
        mainSocketService.onEvent(({ event, data }) => {
          if (event !== socketEvents.duel.duel_vnr_updated) return;
          setResult(readNews(data as DuelResult, duel, userId));
        }),
      ),
    [duel, on, userId],
  );

  useEffect(() => {
    if (!isMissing) return;
    let isWanted = true;
    const lookUp = async () => {
      const reply = await askAgain(() => prizedQuizService.getQuizMinimalDetail<Duel>(duel._id), {
        isWanted: () => isWanted,
        isAnswer: ({ data }) => data?.userMcqResponse?.newVnr !== undefined,
        longestPause: LONGEST_PAUSE,
      });
      if (isWanted && reply?.data) setResult(readResult({ ...duel, ...reply.data }, userId));
    };
    const stops = [after(PATIENCE, () => void lookUp()), after(LATE, () => setIsLate(true))];
    return () => {
      stops.forEach((stop) => stop());
      isWanted = false;
    };
  }, [after, duel, isMissing, userId]);

  const show = useNewest((shown: ShownResult) => {
    const { userScore, opponentScore } = getTotals(play);
    const { other } = getSides(duel, userId, play.currentLeaderboard);
    openResult({
      ...shown,
      opponentPhoto: shown.opponentPhoto ?? other.photo,
      hasScores: userScore + opponentScore > 0,
    });
  });
  useEffect(() => {
    if (isHere && result) show(result);
  }, [isHere, result, show]);
  return isLate;
}
