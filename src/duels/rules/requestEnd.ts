import type { ChallengeRequest } from '@/core/services/records/mcq';

/** A request holds for a minute. */
export const REQUEST = 60_000;

/** For one that does not say when it ends, `now` is when it was heard of. */
export const getRequestEnd = ({ endDate }: ChallengeRequest, now: number) =>
  Date.parse(endDate ?? '') || now + REQUEST;
