import { statusString } from '@/core/config/statusString';
import { askAgain } from '@/core/services/askAgain';
import { findIn, type ApiResponse } from '@/core/services/http';

type Reading<Reply> = {
  ask: () => Promise<Reply>;
  isWanted: () => boolean;
  keep: (reply: Reply) => void;
};

/**
 * Whether the service has said what the player owns. No record is an answer, too: they have nothing yet. The reply
 * for a visitor is empty, as nobody was asked.
 */
export const tellsWhatIsOwned = (reply: Partial<ApiResponse>) =>
  reply.status === statusString.success ||
  (reply.status !== undefined && findIn(reply as ApiResponse).phase === 'gone');

/**
 * Resolves with the first reply. A balance that it does not tell is asked for until somebody does, or another
 * question follows.
 */
export const readBalance = <Reply extends Partial<ApiResponse>>({
  ask,
  isWanted,
  keep,
}: Reading<Reply>) =>
  new Promise<void>((resolve) => {
    async function read() {
      const reply = await ask();
      if (isWanted() && tellsWhatIsOwned(reply)) keep(reply);
      resolve();
      return reply;
    }
    void askAgain(read, { isWanted, pause: 2_000, longestPause: 60_000 }).then(() => resolve());
  });
