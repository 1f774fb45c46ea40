import { routes, type RouteName } from '@/core/config/routes';
import { socketEvents } from '@/core/config/socketEvents';
import type { SocketRelayEvent } from '@/core/services/mainSocket';
import type { ChallengeRequest, PaymentPlatform } from '@/core/services/records/mcq';

/** A quiz that the player has registered for is about to start. */
export type LiveQuiz = {
  mcqId: string;
  mcqTitle?: string;
  mcqOverallPrizePoolInInr?: number;
  /** Of an arena. */
  allowedPaymentPlatforms?: PaymentPlatform[];
};

export type PopupState =
  | { phase: 'hidden' }
  | { phase: 'quizIsLive'; quiz: LiveQuiz; endsAt: number }
  /** `accepted` lasts until the duel comes, or the request turns out to be over. */
  | { phase: 'requested' | 'accepted'; request: ChallengeRequest; endsAt: number };

export type PopupAction =
  | { type: 'relayed'; relay: SocketRelayEvent; routeName: RouteName; now: number }
  | { type: 'timePassed' | 'clockSet'; now: number }
  | { type: 'accept' | 'hide' }
  /** What came of accepting a request; by then another one may show. */
  | { type: 'expired' | 'unanswered'; requestId: string };

/** The service calls the player half a minute before a quiz starts, and asks for a duel for a minute. */
const OFFER = 60_000;

export const hidden: PopupState = { phase: 'hidden' };

/** Nothing is offered to somebody who plays or is about to, nor over an update that must be taken. */
export const isBusyRoute = (name: RouteName) =>
  name === routes.splash ||
  name === routes.challengeParticipationController ||
  name === routes.challengeMatchedController ||
  name === routes.prizedQuizParticipation ||
  name === routes.prizedQuizLobby;

export function popupReducer(state: PopupState, action: PopupAction): PopupState {
  switch (action.type) {
    case 'relayed':
      return isBusyRoute(action.routeName) ? state : offer(state, action.relay, action.now);
    case 'timePassed':
      return isOpen(state) && action.now >= state.endsAt ? hidden : state;
    case 'clockSet':
      return state.phase === 'quizIsLive' ? { ...state, endsAt: action.now + OFFER } : state;
    case 'accept':
      return state.phase === 'requested' ? { ...state, phase: 'accepted' } : state;
    case 'hide':
      return hidden;
    case 'expired':
      return isAccepted(state, action.requestId) ? hidden : state;
    case 'unanswered':
      return isAccepted(state, action.requestId) ? { ...state, phase: 'requested' } : state;
  }
}

/** An offer that the player has not taken; once its time is over there is nothing to take. */
export const isOpen = (
  state: PopupState,
): state is Extract<PopupState, { phase: 'quizIsLive' | 'requested' }> =>
  state.phase === 'quizIsLive' || state.phase === 'requested';

function offer(state: PopupState, { event, data }: SocketRelayEvent, now: number): PopupState {
  switch (event) {
    case socketEvents.prized.registered_prized_mcq_is_live:
      // Of a phone that has just woken up the clock may be late: its minute begins when that is set.
      return { phase: 'quizIsLive', quiz: data as LiveQuiz, endsAt: Infinity };
    case socketEvents.duel.duel_opponent_request_received: {
      // The player has registered for that quiz, and may have paid.
      if (state.phase === 'quizIsLive') return state;
      const request = data as ChallengeRequest;
      return { phase: 'requested', request, endsAt: Date.parse(request.endDate) || now + OFFER };
    }
    case socketEvents.duel.duel_mcq_created:
      return hidden;
    default:
      return state;
  }
}

const isAccepted = (
  state: PopupState,
  requestId: string,
): state is Extract<PopupState, { request: ChallengeRequest }> =>
  state.phase === 'accepted' && state.request.requestId === requestId;
