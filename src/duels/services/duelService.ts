import { author, doPut } from '@/core/services/http';
import type { By, Id } from '@/core/services/records/common';
import { environment } from '@/platform/environment';

const duel = `${environment.SOCIAL_URL}user/mcq/duel/`;

/** An answer to another player's request; `requester` is who sent it. */
type Answer = { requestId: Id; requester: By };

/** Always resolves; the reply's status says what came of it. */
export const duelService = {
  markUserOnline: () => doPut(`${duel}online/mark`, {}),

  /** The duel itself comes over the main socket. */
  acceptChallengeRequest: (answer: Answer & { acceptorVnr: number }) =>
    doPut(`${duel}opponent/request/accept`, { ...answer, acceptedBy: author() }),

  rejectChallengeRequest: (answer: Answer) =>
    doPut(`${duel}opponent/request/reject`, { ...answer, rejectedBy: author() }),
};
