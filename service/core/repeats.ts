import type { Answer } from './answers';
import type { AreaWith } from './area';
import type { Incoming } from './calls';
import { later } from './schedule';
import { day } from './times';

const emptyRepeats = () => ({
  /** What requests with a key of their own were answered, as JSON. */
  answers: new Map<string, string>(),
});

/** Who was cut off, or whose app was closed, may press again much later. */
const remembered = day;

export const repeatsArea: AreaWith<typeof emptyRepeats> = {
  state: emptyRepeats,
  jobs: { forgetAnswer: ({ world }, name) => void world.repeats.answers.delete(name) },
};

/**
 * The line may bring a request twice, and its sender may try again when no answer came. With the same
 * `Idempotency-Key` it is done once, and gets the first answer again.
 */
export const answerOnce = (
  incoming: Incoming,
  run: () => Answer | Promise<Answer>,
): Answer | Promise<Answer> => {
  const { world, now, user, requestKey } = incoming;
  if (!user || !requestKey) return run();
  const name = `${user._id} ${requestKey}`;
  const known = world.repeats.answers.get(name);
  if (known) return JSON.parse(known);
  const answer = run();
  // What takes its time is an upload, and moves no money.
  if (answer instanceof Promise) return answer;
  world.repeats.answers.set(name, JSON.stringify(answer));
  later(incoming, now + remembered, 'forgetAnswer', name);
  return answer;
};
