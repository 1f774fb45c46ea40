import { nextChance } from '@/core/kit/nextChance';
import { serverClock } from '@/core/kit/serverClock';
import { hasAnswered, type ApiResponse } from './http';
import { samePlayer } from './samePlayer';

type Asking<Reply> = {
  /** Asked right before each try, the first included: nothing is sent for somebody who has left. */
  isWanted: () => boolean;
  /** What ends it. Any answer of the service does; whoever asks for something else says here what it is. */
  isAnswer?: (reply: Reply) => boolean;
  /** Milliseconds between two tries. Each pause is twice as long as the one before, up to the longest. */
  pause?: number;
  longestPause?: number;
  /** Told when a pause begins, with what ends it at once: for a player who presses "Try again". */
  onPause?: (askNow: () => void) => void;
};

const isServicesAnswer = (reply: unknown) => hasAnswered(reply as ApiResponse);

/**
 * A service that is silent, or fails, has not refused: the same is asked again for as long as somebody wants
 * the answer. Resolves with the last reply, which may be silence; with nothing when nobody wanted the first.
 */
export async function askAgain<Reply>(
  ask: () => Promise<Reply>,
  {
    isWanted,
    isAnswer = isServicesAnswer,
    pause = 1_000,
    longestPause = pause,
    onPause,
  }: Asking<NoInfer<Reply>>,
): Promise<Reply | undefined> {
  let reply: Reply | undefined;
  let wait = pause;
  while (isWanted()) {
    reply = await ask();
    if (isAnswer(reply) || !isWanted()) break;
    const pressed = new Promise<boolean>((end) => onPause?.(() => end(true)));
    const isBack = await Promise.race([nextChance(wait), pressed]);
    // A phone that wakes up is connected only a moment later.
    wait = isBack ? pause : Math.min(2 * wait, longestPause);
  }
  return reply;
}

/** How long a request that gets lost is sent again, before the player has to press again. */
export const PERSISTENCE = 3_000;

/** For `isWanted`: so many milliseconds from now, and for nobody but the player who is signed in now. */
export function forAWhile(ms = PERSISTENCE): () => boolean {
  const isSamePlayer = samePlayer();
  const since = serverClock.elapsed();
  return () => isSamePlayer() && serverClock.elapsed() - since < ms;
}
