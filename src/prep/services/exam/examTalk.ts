import { appState } from '@/core/services/appState';
import { playersQueue } from '@/core/services/playersQueue';
import type { Id } from '@/core/services/records/common';

type Talk = {
  /** All that the player tells the service about the test, in order. */
  queue: ReturnType<typeof playersQueue>;
  /** They have handed it in, and not seen the result: whoever has may sit it again. */
  isHandedIn: boolean;
};

const talks = new Map<string, Talk>();

/** Outlives each sitting of a test: whoever comes back to it waits for what they did before they left. */
export function getExamTalk(quizId: Id): Talk {
  const name = `${appState.getUser()?.userId} ${quizId}`;
  const talk = talks.get(name) ?? { queue: playersQueue(), isHandedIn: false };
  talks.set(name, talk);
  return talk;
}
