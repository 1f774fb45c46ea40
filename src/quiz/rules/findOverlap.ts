import { statusString } from '@/core/config/statusString';
import type { Mcq } from '@/core/services/records/mcq';

export type Overlap = {
  overlappingMcq: Mcq;
  /** The token by which the player confirms both quizzes. It goes with every later try. */
  registrationToken: string;
};

type Refusal = { status: string; data?: { token?: string; overlappingMcqs?: Mcq[] } };

/** The quiz that the player has at the same time, if the service has refused for that. */
export function findOverlap({ status, data }: Refusal): Overlap | undefined {
  const [overlappingMcq] = data?.overlappingMcqs ?? [];
  return status === statusString.userAlreadyRegisteredForOverlappingQuizzes &&
    data?.token &&
    overlappingMcq
    ? { overlappingMcq, registrationToken: data.token }
    : undefined;
}
