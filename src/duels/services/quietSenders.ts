import { serverClock } from '@/core/kit/serverClock';
import type { Id } from '@/core/services/records/common';
import type { ChallengeRequest } from '@/core/services/records/mcq';

const QUIET = 5 * 60_000;

const rejectedAt = new Map<Id, number>();

/** Whoever was rejected is not heard again for a while: else they could keep a player from the app. */
export const quietSenders = {
  add: ({ requestedBy }: ChallengeRequest) =>
    void rejectedAt.set(requestedBy.userId, serverClock.elapsed()),

  has: ({ requestedBy }: Pick<ChallengeRequest, 'requestedBy'>) =>
    serverClock.elapsed() - (rejectedAt.get(requestedBy?.userId) ?? -Infinity) < QUIET,

  /** Another player is in. */
  clear: () => rejectedAt.clear(),
};
