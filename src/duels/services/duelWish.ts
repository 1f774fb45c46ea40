import { serverClock } from '@/core/kit/serverClock';

/** A search takes a minute, and so long does a request hold; then somebody may still be found. */
const HOLDS = 90_000;

let askedAt = -Infinity;

/** Whether the player wants a duel on this phone. The news of one reaches all their phones. */
export const duelWish = {
  isFresh: () => serverClock.elapsed() - askedAt < HOLDS,
  note: () => void (askedAt = serverClock.elapsed()),
};
