import { statusString } from '@/core/config/statusString';
import { author, hasAnswered, type ApiResponse } from '@/core/services/http';
import { playerIsBack } from '@/core/services/samePlayer';
import { untilAnswered } from '@/live/services/play/untilAnswered';

/** How long answers still try to reach the service when their player has gone. */
const PATIENCE = 10 * 60_000;
/** Whoever opens the quiz again waits no longer for them. */
const SHORT_PATIENCE = 5000;

/** What is still on its way, by player and quiz. */
const unsent = new Map<string, Promise<unknown>>();
const nameOf = (userId: string, mcqId: string) => `${userId} ${mcqId}`;

const wait = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** Whether all that was answered earlier is where a new visit will read it. */
export async function isSynced(mcqId: string): Promise<boolean> {
  const name = nameOf(author().userId, mcqId);
  if (!unsent.has(name)) return true;
  await Promise.race([unsent.get(name), wait(SHORT_PATIENCE)]);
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
 * One at a time, and the newest state next: whatever changes on the way is told as soon as the service has
 * answered. Silence is asked again, and answers of somebody who is signed out wait until they are back.
 */
export function createPracticeSync({ mcqId, userId, send, onReply }: Options) {
  const name = nameOf(userId, mcqId);
  let isRunning = false;
  let isWanted = false;
  let leftAt = Infinity;
  const isOfUse = () => Date.now() < leftAt + PATIENCE;

  async function sendAsPlayer() {
    if (author().userId !== userId) {
      const since = Date.now();
      await playerIsBack(userId);
      // Patience is for a silent service, not for an absent player.
      leftAt += Date.now() - since;
    }
    isWanted = false;
    return send();
  }

  async function run() {
    while (isWanted) {
      const reply = await untilAnswered(sendAsPlayer, hasAnswered, isOfUse);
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
    leave: () => void (leftAt = Date.now()),
    return: () => void (leftAt = Infinity),
  };
}
