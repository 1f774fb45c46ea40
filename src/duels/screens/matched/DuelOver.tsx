import { useEffect } from 'react';
import { routes } from '@/core/config/routes';
import { useBackKey } from '@/core/navigation/backGuards';
import { navigation } from '@/core/navigation/navigation';
import { useUser } from '@/core/services/useUser';
import { announceTier } from '@/quiz/services/announceTier';
import { vnrManager } from '@/quiz/services/vnrManager';
import type { ShownResult } from '../../rules/duelResult';
import { leaveDuel } from '../../services/duelRoads';
import { DuelOverUI } from './DuelOverUI';

/** How the duel has ended. */
export function DuelOver({ result }: { result: ShownResult }) {
  const user = useUser();
  const { newVnr } = result;
  useEffect(() => vnrManager.hearRating(newVnr), [newVnr]);
  function leave() {
    leaveDuel();
    // Elsewhere the player goes on with something else, and hears of it at the next start.
    if (navigation.getCurrentRoute().name === routes.challengeHomeController) void announceTier();
    return true;
  }
  useBackKey(leave);
  return (
    <DuelOverUI
      result={result}
      name={user?.name ?? ''}
      photo={user?.profilePhoto?.imageUrl}
      onClose={leave}
    />
  );
}
