import { routes, type RouteName } from '@/core/config/routes';
import { socketEvents } from '@/core/config/socketEvents';
import type { SocketRelayEvent } from '@/core/services/mainSocket';
import type { ChallengeRequest } from '@/core/services/records/mcq';

/** A quiz that the player has registered for is about to start. */
export type LiveQuiz = { mcqId: string; mcqTitle?: string; mcqOverallPrizePoolInInr?: number };

export type PopupState =
  | { phase: 'hidden' }
  | { phase: 'quizIsLive'; quiz: LiveQuiz }
  /** `accepted` lasts until the duel comes, or the request turns out to be over. */
  | { phase: 'requested' | 'accepted'; request: ChallengeRequest };

export type PopupAction =
  | { type: 'relayed'; relay: SocketRelayEvent; routeName: RouteName }
  | { type: 'accept' | 'hide' }
  /** What came of accepting a request; by then another one may show. */
  | { type: 'expired' | 'unanswered'; requestId: string };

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
      return isBusyRoute(action.routeName) ? state : offer(state, action.relay);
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

function offer(state: PopupState, { event, data }: SocketRelayEvent): PopupState {
  switch (event) {
    case socketEvents.prized.registered_prized_mcq_is_live:
      return { phase: 'quizIsLive', quiz: data as LiveQuiz };
    case socketEvents.duel.duel_opponent_request_received:
      // The player has registered for that quiz, and may have paid.
      if (state.phase === 'quizIsLive') return state;
      return { phase: 'requested', request: data as ChallengeRequest };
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
