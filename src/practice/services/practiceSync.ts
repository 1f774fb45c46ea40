import { statusString } from '@/core/config/statusString';
import { serverClock } from '@/core/kit/serverClock';
import { within } from '@/core/kit/within';
import { askAgain } from '@/core/services/askAgain';
import { author, type ApiResponse } from '@/core/services/http';
import { playerIsBack } from '@/core/services/samePlayer';

/** How long answers are still sent again after the player has left, in milliseconds. */
const PATIENCE = 10 * 60_000;
/** How long a player who opens the quiz again waits for them, in milliseconds. */
const SHORT_PATIENCE = 5000;

/** Answers that are still on their way, by player and quiz. */
const unsent = new Map<string, Promise<unknown>>();
const nameOf = (userId: string, mcqId: string) => `${userId} ${mcqId}`;

/** Whether the service has all earlier answers, so that the quiz can be loaded again. */
export async function isSynced(mcqId: string): Promise<boolean> {
  const name = nameOf(author().userId, mcqId);
  const sending = unsent.get(name);
  if (!sending) return true;
  await within(SHORT_PATIENCE, sending);
  return !unsent.has(name);
}

type Options = {
  mcqId: string;
  /** Whose answers they are: nobody else can send them. */
  userId: string;
  /** Sends how the quiz stands at that moment. */
  send: () => Promise<ApiResponse>;
  onReply: (reply: ApiResponse) => void;
};

/**
 * Sends the player's answers, one call at a time. What was answered meanwhile goes with the next call, as soon
 * as the service has replied. A call that got no reply is sent again. Answers of a player who has signed out
 * wait until that player is back.
 */
export function createPracticeSync({ mcqId, userId, send, onReply }: Options) {
  const name = nameOf(userId, mcqId);
  let isRunning = false;
  let isWanted = false;
  let leftAt = Infinity;
  const isOfUse = () => serverClock.elapsed() < leftAt + PATIENCE;

  async function sendAsPlayer() {
    if (author().userId !== userId) {
      const since = serverClock.elapsed();
      await playerIsBack(userId);
      // Patience is for a silent service, not for an absent player.
      leftAt += serverClock.elapsed() - since;
    }
    isWanted = false;
    return send();
  }

  async function run() {
    while (isWanted) {
      const reply = await askAgain(sendAsPlayer, { isWanted: isOfUse });
      if (!reply) return;
      if (reply.status === statusString.cannot_edit_mcq_response) isWanted = false;
      onReply(reply);
    }
  }

  return {
    tell() {
      isWanted = true;
      if (isRunning) return;
      isRunning = true;
      const running = run().finally(() => {
        isRunning = false;
        if (unsent.get(name) === running) unsent.delete(name);
      });
      unsent.set(name, running);
    },
    leave: () => void (leftAt = serverClock.elapsed()),
    return: () => void (leftAt = Infinity),
  };
}
