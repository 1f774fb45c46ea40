import { nextChance } from '@/core/kit/nextChance';
import { hasAnswered } from '@/core/services/http';
import { samePlayer } from '@/core/services/samePlayer';
import { arenaService } from './arenaService';

/** By then the service has forgotten it by itself. */
const LIVES = 10 * 60_000;

/** Gives up an arena that was never paid for, until the service has heard it. */
export async function dropDraft(arenaId: string): Promise<void> {
  const isSamePlayer = samePlayer();
  const since = Date.now();
  while (isSamePlayer() && Date.now() - since < LIVES) {
    if (hasAnswered(await arenaService.deleteQuizArena(arenaId))) return;
    await nextChance(5_000);
  }
}
