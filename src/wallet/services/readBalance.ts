import { askAgain } from '@/core/services/askAgain';
import type { ApiResponse } from '@/core/services/http';

type Reading<Reply> = {
  ask: () => Promise<Reply>;
  isWanted: () => boolean;
  keep: (reply: Reply) => void;
};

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
      if (isWanted()) keep(reply);
      resolve();
      return reply;
    }
    void askAgain(read, { isWanted, pause: 2_000, longestPause: 60_000 }).then(() => resolve());
  });
