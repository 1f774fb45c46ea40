import { firstAnswer } from '@/core/kit/firstAnswer';
import { serverClock } from '@/core/kit/serverClock';
import { startPauses } from '@/core/kit/startPauses';
import { within } from '@/core/kit/within';
import { hasAnswered, type ApiResponse } from './http';
import { samePlayer } from './samePlayer';

type Asking<Reply> = {
  /** Asked right before each try, the first included: nothing is sent for somebody who has left. */
  isWanted: () => boolean;
  /** What ends it. Any answer of the service does; whoever asks for something else says here what it is. */
  isAnswer?: (reply: Reply) => boolean;
  /** In milliseconds, where a minute is too long, or too short for what may never come. */
  longestPause?: number;
  /**
   * After so many milliseconds of silence the same is asked once more beside: the line may have lost the first
   * request, or only be slow. The first answer counts, however late. The next time it takes twice as long.
   */
  patience?: number;
  /** Told when a pause begins, with what ends it at once: for a player who presses "Try again". */
  onPause?: (askNow: () => void) => void;
};

const isServicesAnswer = (reply: unknown) => hasAnswered(reply as ApiResponse);

/** Nobody waits longer than that for one of several requests. */
const LONGEST_PATIENCE = 16_000;

/**
 * A service that is silent, or fails, has not refused: the same is asked again for as long as somebody wants
 * the answer. Resolves with the last reply, which may be silence; with nothing when nobody wanted the first.
 */
export async function askAgain<Reply>(
  ask: () => Promise<Reply>,
  {
    isWanted,
    isAnswer = isServicesAnswer,
    longestPause,
    patience,
    onPause,
  }: Asking<NoInfer<Reply>>,
): Promise<Reply | undefined> {
  const first = firstAnswer(isAnswer);
  let request: Promise<Reply> | undefined;
  let pauses = startPauses(longestPause);
  let silence = patience;
  while (isWanted()) {
    request = first.to(ask());
    const reply = await (silence ? within(silence, request) : request);
    if (reply !== undefined && isAnswer(reply)) return reply;
    if (silence) silence = Math.min(2 * silence, LONGEST_PATIENCE);
    if (!isWanted()) break;
    const pressed = new Promise<'pressed'>((end) => onPause?.(() => end('pressed')));
    const answered = first.answer.then(() => 'answered' as const);
    const end = await Promise.race([pauses.next(), pressed, answered]);
    if (end === 'answered') return first.answer;
    if (end === 'pressed') pauses = startPauses(longestPause);
  }
  // Nothing more is sent, but what is under way may still bring the answer.
  return request;
}

/** How long a request that gets lost is sent again, before the player has to press again. */
export const PERSISTENCE = 3_000;

/** For `isWanted`: so many milliseconds from now, and for nobody but the player who is signed in now. */
export function forAWhile(ms = PERSISTENCE): () => boolean {
  const isSamePlayer = samePlayer();
  const since = serverClock.elapsed();
  return () => isSamePlayer() && serverClock.elapsed() - since < ms;
}

/**
 * For what the app tells or asks by itself, and nobody could press a second time: it goes on until the service has
 * answered, for as long as the same player is signed in.
 */
export const untilAnswered = <Reply>(
  ask: () => Promise<Reply>,
  isAnswer: (reply: Reply) => boolean = isServicesAnswer,
) => askAgain(ask, { isWanted: samePlayer(), isAnswer });
