import { statusString } from '@/core/config/statusString';
import { newestOnly } from '@/core/kit/newestOnly';
import { askAgain } from '@/core/services/askAgain';
import { findIn, type ApiResponse } from '@/core/services/http';
import { samePlayer } from '@/core/services/samePlayer';

/**
 * Whether the service has said what the player owns. No record is an answer, too: they have nothing yet. The reply
 * for a visitor is empty, as nobody was asked.
 */
export const tellsWhatIsOwned = (reply: Partial<ApiResponse>) =>
  reply.status === statusString.success ||
  (reply.status !== undefined && findIn(reply as ApiResponse).phase === 'gone');

/**
 * Makes what reads a balance into the store. It resolves with the first reply; a balance that this one does not
 * tell is asked for until somebody does. An answer for somebody else, or from before the last change, is not kept.
 */
export function balanceReader<Reply extends Partial<ApiResponse>>(
  ask: () => Promise<Reply>,
  keep: (reply: Reply) => void,
) {
  const begin = newestOnly();
  return () =>
    new Promise<void>((resolve) => {
      const isSamePlayer = samePlayer();
      const isNewest = begin();
      const isWanted = () => isSamePlayer() && isNewest();
      async function read() {
        const reply = await ask();
        if (isWanted() && tellsWhatIsOwned(reply)) keep(reply);
        resolve();
        return reply;
      }
      void askAgain(read, { isWanted, pause: 2_000, longestPause: 60_000 }).then(() => resolve());
    });
}
