/** Between two tries. */
const PAUSE = 1000;

const wait = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/**
 * A service that is silent, or fails, has not refused: the same is asked again for as long as the answer
 * is of use. Goes on when the player leaves.
 */
export async function untilAnswered<Reply>(
  ask: () => Promise<Reply>,
  hasAnswered: (reply: Reply) => boolean,
  isOfUse: () => boolean,
): Promise<Reply> {
  for (;;) {
    const reply = await ask();
    if (hasAnswered(reply) || !isOfUse()) return reply;
    await wait(PAUSE);
  }
}
