import { statusString } from '@/core/config/statusString';
import type { Mcq } from '@/core/services/records/mcq';
import type { Discount } from '@/core/services/records/money';
import type { PassOffer } from '@/pass/rules/purchasedPlan';
import { isSponsored, type RegisterOtherInfo } from './registrationAmounts';

/**
 * gone: the service does not know the quiz. failed: it has not answered. overlapping: the player is
 * asked whether two quizzes at one time are meant. closed: nobody gets in any more.
 */
export type RegisteringPhase =
  'loading' | 'gone' | 'failed' | 'choosing' | 'overlapping' | 'closed' | 'registered';

export type Registering = {
  phase: RegisteringPhase;
  registerOtherInfo?: RegisterOtherInfo;
  offer?: Discount;
  /** The plan that the player may buy along, and the same once it is added. */
  passOffer?: PassOffer;
  added?: PassOffer;
  /** The player's word on overlapping quizzes. It goes with every later try. */
  registrationToken?: string;
  overlappingMcq?: Mcq;
  /** What costs nothing registers without a press, but only once. */
  hasTried?: boolean;
};

type Refusal = { status: string; data?: { token?: string; overlappingMcqs?: Mcq[] } };

const {
  userAlreadyRegistered,
  userAlreadyRegisteredForOverlappingQuizzes,
  mcqRegistrationNotAllowed,
  invalidPrizedMcqDiscount,
} = statusString;

/** How the registration stands once the service has refused it. */
export function afterRefusal(now: Registering, { status, data }: Refusal): Registering {
  switch (status) {
    case userAlreadyRegistered:
      // A pass that was to be bought along was not.
      return { ...now, phase: 'registered', added: undefined };
    case mcqRegistrationNotAllowed:
      return { ...now, phase: 'closed' };
    case userAlreadyRegisteredForOverlappingQuizzes: {
      const [overlappingMcq] = data?.overlappingMcqs ?? [];
      if (!data?.token || !overlappingMcq) return now;
      return { ...now, phase: 'overlapping', overlappingMcq, registrationToken: data.token };
    }
    case invalidPrizedMcqDiscount:
      // With the whole fee covered, nothing else has been looked for yet.
      return isSponsored(now.registerOtherInfo)
        ? { ...now, phase: 'loading', registerOtherInfo: undefined }
        : { ...now, offer: undefined };
    default:
      return now;
  }
}
