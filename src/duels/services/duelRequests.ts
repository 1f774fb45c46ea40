import { routes } from '@/core/config/routes';
import { statusString } from '@/core/config/statusString';
import { createSignal } from '@/core/kit/createSignal';
import { serverClock } from '@/core/kit/serverClock';
import { within } from '@/core/kit/within';
import { navigation } from '@/core/navigation/navigation';
import { until } from '@/core/kit/until';
import { forAWhile } from '@/core/services/askAgain';
import { hasAnswered } from '@/core/services/http';
import type { ChallengeRequest } from '@/core/services/records/mcq';
import { snackbarRef } from '@/core/services/snackbarRef';
import { translationFn } from '@/core/services/translation';
import { generalSlice } from '@/core/store/general';
import { vnrManager } from '@/quiz/services/vnrManager';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { REQUEST } from '../rules/requestEnd';
import { openDuel } from './duelRoads';
import { duelService } from './duelService';
import { duelWish } from './duelWish';
import { findNewDuel } from './findNewDuel';
import { quietSenders } from './quietSenders';

const complain = (text: TextKey) => snackbarRef.showSnackbar(translationFn(text), 'error');

/** How long an accepted duel waits for the player's newest rating. */
const RATING = 2000;

/** How long the news of the duel may take. */
const NEWS = 4000;

const isInDuel = () =>
  [routes.challengeMatchedController, routes.challengeParticipationController].some(
    (name) => name === navigation.getCurrentRoute().name,
  );

/** The duel comes over the main socket; should that fail, it is looked for. */
async function reachDuel(since: number) {
  await within(NEWS, until(isInDuel, navigation));
  const duel = isInDuel() ? undefined : await findNewDuel(since);
  if (duel && !isInDuel()) openDuel(duel);
}

/** The ids of requests that the player has answered: every screen leaves them out from then on. */
const settled = createSignal<readonly string[]>([]);
const settle = (requestId: string) => settled.set([...settled.get(), requestId]);

type Outcome = 'accepted' | 'expired' | 'unanswered';

/** Acceptances that are on their way. */
let accepting = 0;

/** Requests to which the player has said yes, and not no since. */
const wanted = new Set<string>();

/** What a player does about another one's request; what goes wrong is told here. */
export const duelRequests = {
  settled,

  /** Whether the player has just said yes, and waits for the duel. */
  isAccepting: () => accepting > 0,

  /** accepted: by then the player is in the duel, unless there is none after all. */
  async accept(request: ChallengeRequest): Promise<Outcome> {
    accepting += 1;
    wanted.add(request.requestId);
    const outcome = await accept(request).finally(() => (accepting -= 1));
    if (outcome !== 'unanswered') settle(request.requestId);
    return outcome;
  },

  /** A request that is over is off the table, too. */
  async reject(request: ChallengeRequest): Promise<void> {
    quietSenders.add(request);
    const { requestId, requestedBy: requester } = request;
    wanted.delete(requestId);
    const { status } = await duelService.rejectChallengeRequest({ requestId, requester });
    const isDone = status === statusString.success || status === statusString.not_found;
    if (isDone) settle(requestId);
    else complain(textKeys.somethingWentWrongPleaseTryAgain);
  },
};

async function accept(request: ChallengeRequest): Promise<Outcome> {
  const { requestId, requestedBy: requester } = request;
  await within(RATING, vnrManager.getVNRating());
  if (!wanted.has(requestId)) return 'expired';
  await duelWish.note(requester.userId);
  const since = serverClock.now();
  const acceptorVnr = generalSlice.get().vnrRating;
  const reply = await duelService.acceptChallengeRequest({ requestId, requester, acceptorVnr });
  if (reply.status === statusString.success) {
    await reachDuel(since);
    return 'accepted';
  }
  if (!hasAnswered(reply)) {
    // The duel itself may have come all the same.
    if (isInDuel()) return 'accepted';
    complain(textKeys.somethingWentWrongPleaseTryAgain);
    return 'unanswered';
  }
  // The answer to an earlier press may have got lost, and the news with it; or both have asked, and the other
  // was quicker to accept. Then there is a duel of the two, no older than a request can be.
  const duel = await findNewDuel(since - REQUEST, forAWhile(REQUEST));
  if (duel && [duel.createdBy, duel.opponentUser].some((by) => by?.userId === requester.userId)) {
    if (!isInDuel()) openDuel(duel);
    return 'accepted';
  }
  // Whoever has said yes to a newer one plays that, or may still come to it.
  if (accepting === 1 && !isInDuel()) complain(textKeys.sorryChallengeRequestHasTimedOut);
  return 'expired';
}
