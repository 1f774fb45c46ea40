import { routes, type RouteName } from '@/core/config/routes';
import type { Route } from '@/core/navigation/stack';
import { readInput } from '@/core/navigation/useRoute';
import type { Id } from '@/core/services/records/common';
import type {
  ChallengeRequest,
  Duel,
  DuelResult,
  PaymentPlatform,
} from '@/core/services/records/mcq';
import { getRequestEnd } from '@/duels/rules/requestEnd';

/** A quiz that the player has registered for is about to start. */
export type LiveQuiz = {
  mcqId: Id;
  mcqTitle?: string;
  mcqOverallPrizePoolInInr?: number;
  /** Of an arena. */
  allowedPaymentPlatforms?: PaymentPlatform[];
};

/** What the player must not miss. */
type Call = { endsAt: number } & (
  | { phase: 'quizIsLive'; quiz: LiveQuiz }
  /** Asked for earlier, and made while the player did something else; with its result once it is over. */
  | { phase: 'duelIsMade'; duel: Duel; result?: DuelResult }
);

/** `accepted` lasts until the duel comes, or the request turns out to be over. */
type Request = { phase: 'requested' | 'accepted'; request: ChallengeRequest; endsAt: number };

export type Offer = Call | Request;

/** busy: plays or is about to, pays, or has to take an update. */
export type Place = 'free' | 'result' | 'lobby' | 'busy';

export type PopupState = {
  place: Place;
  /** The quiz or duel that the player has open. */
  openId?: Id;
  /** In the order in which they came. They wait for a free moment. */
  calls: readonly Call[];
  /**
   * Quizzes that the player was called to, with the moment until which each could be joined: `Infinity` before
   * it is known. The word of each comes by more than one way.
   */
  heard: Readonly<Record<Id, number>>;
  request?: Request;
};

export type PopupAction =
  | { type: 'moved'; place: Place; openId?: Id }
  | { type: 'quizStarts'; quiz: LiveQuiz }
  /** How long the player can still join. */
  | { type: 'quizRead'; quiz: LiveQuiz; endsAt: number }
  | { type: 'duelMade'; duel: Duel }
  | { type: 'duelDecided'; result: DuelResult }
  | { type: 'duelRequested'; request: ChallengeRequest; now: number }
  | { type: 'timePassed'; now: number }
  | { type: 'accept' | 'hide' | 'playerChanged' }
  /** What came of accepting a request; by then another one may show. */
  | { type: 'expired' | 'unanswered'; requestId: Id };

/** What may be offered where. Nothing lies over a play, and a lobby is left for nothing but a duel. */
const offers: Record<Place, readonly Offer['phase'][]> = {
  free: ['quizIsLive', 'duelIsMade', 'requested', 'accepted'],
  result: ['quizIsLive', 'duelIsMade'],
  lobby: ['duelIsMade'],
  busy: [],
};

/** The result of a duel comes a moment after its end. */
const DECISION = 10_000;

export const nothingOffered: PopupState = { place: 'free', calls: [], heard: {} };

/** Where the player plays or is about to, or must take an update. */
export const isBusyRoute = (name: RouteName) =>
  name === routes.splash ||
  name === routes.challengeParticipationController ||
  name === routes.challengeMatchedController ||
  name === routes.prizedQuizParticipation ||
  name === routes.prizedQuizLobby;

/** `endedPlay` is the key of the screen on which a live quiz is over. */
export function getPlace(
  route: Route,
  endedPlay: string | undefined,
): Pick<PopupState, 'place' | 'openId'> {
  if (!isBusyRoute(route.name)) return { place: 'free' };
  const { mcqId: openId } = readInput(route, routes.prizedQuizLobby);
  const { flow } = readInput(route, routes.challengeMatchedController);
  if (route.name === routes.prizedQuizLobby) return { place: 'lobby', openId };
  const isOver = flow === 'completed' || route.key === endedPlay;
  return { place: isOver ? 'result' : 'busy', openId };
}

/** What shows now: first that which the player must not miss. */
export const getOffer = ({ place, calls, request }: PopupState): Offer | undefined =>
  [...calls, ...(request ? [request] : [])].find(({ phase }) => offers[place].includes(phase));

const idOf = (call: Call) => (call.phase === 'quizIsLive' ? call.quiz.mcqId : call.duel._id);

/** Whether the call to a quiz waits, because the popup may not show it where the player is. */
export const isHeldBack = ({ place, calls }: PopupState, mcqId: Id) =>
  !offers[place].includes('quizIsLive') && calls.some((call) => idOf(call) === mcqId);

export function popupReducer(state: PopupState, action: PopupAction): PopupState {
  const { place, openId, calls, heard, request } = state;
  switch (action.type) {
    case 'moved': {
      const { type: _, ...where } = action;
      return {
        ...state,
        openId: undefined,
        ...where,
        // The matter has opened, by whatever way.
        calls: calls.filter((call) => idOf(call) !== action.openId),
        request: offers[action.place].includes('requested') ? request : undefined,
      };
    }
    case 'quizStarts': {
      const { quiz } = action;
      if (quiz.mcqId === openId) return state;
      // Each of the ways may leave out something.
      if (quiz.mcqId in heard)
        return withCalls(state, (call) =>
          call.phase === 'quizIsLive' && idOf(call) === quiz.mcqId
            ? { ...call, quiz: { ...quiz, ...call.quiz } }
            : call,
        );
      return withQuiz(state, quiz, Infinity);
    }
    case 'quizRead': {
      const { quiz, endsAt } = action;
      const { mcqId } = quiz;
      if (!(mcqId in heard)) return state;
      const isCalled = calls.some((call) => idOf(call) === mcqId);
      // It was postponed after the last call.
      if (!isCalled && mcqId !== openId && endsAt > heard[mcqId])
        return withQuiz(state, quiz, endsAt);
      return withCalls({ ...state, heard: { ...heard, [mcqId]: endsAt } }, (call) =>
        idOf(call) === mcqId ? { ...call, endsAt } : call,
      );
    }
    case 'duelMade': {
      const { duel } = action;
      if (duel._id === openId || calls.some((call) => idOf(call) === duel._id)) return state;
      const endsAt = (Date.parse(duel.endDate) || Infinity) + DECISION;
      return { ...state, calls: [...calls, { phase: 'duelIsMade', duel, endsAt }] };
    }
    case 'duelDecided':
      // There is never more than one.
      return withCalls(state, (call) =>
        call.phase === 'duelIsMade' ? { ...call, result: action.result, endsAt: Infinity } : call,
      );
    case 'duelRequested': {
      if (!offers[place].includes('requested')) return state;
      const endsAt = getRequestEnd(action.request, action.now);
      return { ...state, request: { phase: 'requested', request: action.request, endsAt } };
    }
    case 'timePassed':
      return {
        ...state,
        calls: calls.filter(({ endsAt }) => action.now < endsAt),
        // An accepted one waits for its duel.
        request:
          request?.phase === 'requested' && action.now >= request.endsAt ? undefined : request,
      };
    case 'accept':
      return request ? { ...state, request: { ...request, phase: 'accepted' } } : state;
    case 'hide': {
      const offer = getOffer(state);
      return offer === request
        ? { ...state, request: undefined }
        : { ...state, calls: calls.filter((call) => call !== offer) };
    }
    case 'playerChanged':
      return { ...nothingOffered, place, openId };
    case 'expired':
      return isAccepted(request, action.requestId) ? { ...state, request: undefined } : state;
    case 'unanswered':
      return isAccepted(request, action.requestId)
        ? { ...state, request: { ...request, phase: 'requested' } }
        : state;
  }
}

const withQuiz = (state: PopupState, quiz: LiveQuiz, endsAt: number): PopupState => ({
  ...state,
  heard: { ...state.heard, [quiz.mcqId]: endsAt },
  calls: [...state.calls, { phase: 'quizIsLive', quiz, endsAt }],
});

const withCalls = (state: PopupState, change: (call: Call) => Call): PopupState => ({
  ...state,
  calls: state.calls.map(change),
});

const isAccepted = (request: Request | undefined, requestId: Id): request is Request =>
  request?.phase === 'accepted' && request.request.requestId === requestId;
