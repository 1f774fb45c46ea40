import { statusString } from '@/core/config/statusString';
import { serverClock } from '@/core/kit/serverClock';
import { hasAnswered, type ApiResponse } from '@/core/services/http';
import { untilAnswered } from '@/live/services/play/untilAnswered';

/** How long answers are still sent again after the player has left, in milliseconds. */
const PATIENCE = 10 * 60_000;
/** How long a player who opens the quiz again waits for them, in milliseconds. */
const SHORT_PATIENCE = 5000;

/** Answers that are still on their way, by quiz. */
const unsent = new Map<string, Promise<unknown>>();

const wait = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** Whether the service has all earlier answers, so that the quiz can be loaded again. */
export async function isSynced(mcqId: string): Promise<boolean> {
  if (!unsent.has(mcqId)) return true;
  await Promise.race([unsent.get(mcqId), wait(SHORT_PATIENCE)]);
  return !unsent.has(mcqId);
}

type Options = {
  mcqId: string;
  /** Sends how the quiz stands at that moment. */
  send: () => Promise<ApiResponse>;
  onReply: (reply: ApiResponse) => void;
};

/**
 * Sends the player's answers, one call at a time. What was answered meanwhile goes with the next call, as soon
 * as the service has replied. A call that got no reply is sent again.
 */
export function createPracticeSync({ mcqId, send, onReply }: Options) {
  let isRunning = false;
  let isWanted = false;
  let leftAt = Infinity;
  const isOfUse = () => serverClock.elapsed() < leftAt + PATIENCE;

  async function run() {
    while (isWanted) {
      const reply = await untilAnswered(
        () => {
          isWanted = false;
          return send();
        },
        hasAnswered,
        isOfUse,
      );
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
        if (unsent.get(mcqId) === running) unsent.delete(mcqId);
      });
      unsent.set(mcqId, running);
    },
    leave: () => void (leftAt = serverClock.elapsed()),
    return: () => void (leftAt = Infinity),
  };
}
