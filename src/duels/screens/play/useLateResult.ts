import { useEffect, useState } from 'react';
import { serverClock } from '@/core/kit/serverClock';
import { useLifetime } from '@/core/kit/useLifetime';
import { useIsFocused } from '@/core/navigation/useRoute';
import { askAgain } from '@/core/services/askAgain';
import { appState } from '@/core/services/appState';
import type { Duel } from '@/core/services/records/mcq';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import { readResult } from '../../rules/duelResult';
import { openResult } from '../../services/duelRoads';

/** The service sends the result by itself, a moment after the end. */
const PATIENCE = 3000;
const LAST_TRY = 12_000;

/** Looks the result up when its news does not come. Tells once there is none to be had. */
export function useLateResult(mcqId: string, hasEnded: boolean): boolean {
  const { after } = useLifetime();
  // A link may have led the player elsewhere: the result waits until they are back.
  const isHere = useIsFocused();
  const [isMissing, setIsMissing] = useState(false);
  useEffect(() => {
    if (!hasEnded || !isHere) return;
    let isWanted = true;
    const end = serverClock.now() + LAST_TRY;
    const lookUp = async () => {
      const reply = await askAgain(() => prizedQuizService.getQuizMinimalDetail<Duel>(mcqId), {
        isWanted: () => isWanted && serverClock.now() < end,
        isAnswer: ({ data }) => data?.userMcqResponse?.newVnr !== undefined,
      });
      if (!isWanted) return;
      const result = reply?.data && readResult(reply.data, appState.getUser()?.userId ?? '');
      if (result) openResult(result);
      else setIsMissing(true);
    };
    const stop = after(PATIENCE, () => void lookUp());
    return () => {
      stop();
      isWanted = false;
    };
  }, [after, hasEnded, isHere, mcqId]);
  return isMissing;
}
