import { statusString } from '@/core/config/statusString';
import { hasAnswered, type ApiResponse } from '@/core/services/http';
import { untilAnswered } from '@/live/services/play/untilAnswered';

/** How long answers still try to reach the service when their player has gone. */
const PATIENCE = 10 * 60_000;
/** Whoever opens the quiz again waits no longer for them. */
const SHORT_PATIENCE = 5000;

/** What is still on its way, by quiz. */
const unsent = new Map<string, Promise<unknown>>();

const wait = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** Whether all that was answered earlier is where a new visit will read it. */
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
 * One at a time, and the newest state next: whatever changes on the way is told as soon as the service has
 * answered. Silence is asked again.
 */
export function createPracticeSync({ mcqId, send, onReply }: Options) {
  let isRunning = false;
  let isWanted = false;
  let leftAt = Infinity;
  const isOfUse = () => Date.now() < leftAt + PATIENCE;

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
    leave: () => void (leftAt = Date.now()),
    return: () => void (leftAt = Infinity),
  };
}
