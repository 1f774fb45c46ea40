/*
 * Waits for a duel's result while its play is on screen and opens the result once there is one.
 * The outcome store, made from the duel, is listened to from mount on and is also told to look the
 * result up when the play has ended without one. What the store then holds is handed on while the
 * screen has focus, completed with facts from the play.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { useLifetime } from '@/core/kit/useLifetime';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { useIsFocused } from '@/core/navigation/useRoute';
import type { Duel } from '@/core/services/records/mcq';
import { useUser } from '@/core/services/useUser';
import { getTotals, type Play } from '@/live/services/play/play';
import type { ShownResult } from '../../rules/duelResult';
import { getSides } from '../../rules/duelSides';
import { createDuelResult } from '../../services/duelResult';
import { openResult } from '../../services/duelRoads';

/** Leads to the result of the duel. Tells when it is late. */
export function useDuelResult(duel: Duel, play: Play): boolean {
  const userId = useUser()?.userId ?? '';
  const { on } = useLifetime();
  const [outcome] = useState(() => createDuelResult(duel));
  const { result, isLate } = useSyncExternalStore(outcome.subscribe, outcome.get, outcome.get);
  // A link may have led the player elsewhere: the result waits until they are back.
  const isHere = useIsFocused();
  const hasEnded = play.stage === 'ended' || play.stage === 'missed';
  // Turns false once a result comes or focus is lost, which ends the effect that asked for the
  // look-up.
  const isMissing = hasEnded && isHere && !result;

  useEffect(() => on(outcome.listen()), [on, outcome]);
  useEffect(() => (isMissing ? outcome.lookUp() : undefined), [isMissing, outcome]);

  // The effect below depends on this function: an identity that changed with the render would open
  // the result again.
  const show = useStableCallback((shown: ShownResult) => {
    const { userScore, opponentScore } = getTotals(play);
    const { other } = getSides(duel, userId, play.currentLeaderboard);
    // Totals of 0 and 0 give hasScores false, 3 and 0 give true.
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
