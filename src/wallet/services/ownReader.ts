import { newestOnly } from '@/core/kit/newestOnly';
import { askAgain } from '@/core/services/askAgain';
import { isUserLoggedIn, saysHowItStands, type ApiResponse } from '@/core/services/http';
import { samePlayer } from '@/core/services/samePlayer';

/**
 * Makes what reads something of the player's own, such as a balance, to be kept. It resolves with whether the first
 * reply has told it; if not, it is asked for until one does. No record is an answer, too: the player has nothing yet.
 * An answer for somebody else, or from before the last change, is not kept. For a visitor nothing is sent.
 */
export function ownReader<Reply extends ApiResponse>(
  ask: () => Promise<Reply>,
  keep: (reply: Reply) => void,
) {
  const begin = newestOnly();
  let newest: Promise<boolean> | undefined;
  return () =>
    (newest = new Promise<boolean>((resolve) => {
      if (!isUserLoggedIn()) return resolve(false);
      const isSamePlayer = samePlayer();
      const isNewest = begin();
      const isWanted = () => isSamePlayer() && isNewest();
      async function read() {
        const reply = await ask();
        const isTold = isWanted() && saysHowItStands(reply);
        if (isTold) keep(reply);
        // Somebody else may have asked since, and hears something newer.
        resolve(isNewest() ? isTold : (newest ?? isTold));
        return reply;
      }
      void askAgain(read, {
        isWanted,
        isAnswer: saysHowItStands,
      }).then(() => resolve(false));
    }));
}
