import { routes } from '@/core/config/routes';
import { socketEvents } from '@/core/config/socketEvents';
import { createSignal } from '@/core/kit/createSignal';
import { serverClock } from '@/core/kit/serverClock';
import { within } from '@/core/kit/within';
import { navigation } from '@/core/navigation/navigation';
import { appState } from '@/core/services/appState';
import { mainSocketService, type SocketRelayEvent } from '@/core/services/mainSocket';
import { measureServerClock } from '@/core/services/measureServerClock';
import type { ChallengeRequest, Duel, DuelResult } from '@/core/services/records/mcq';
import { samePlayer } from '@/core/services/samePlayer';
import { readNews } from '@/duels/rules/duelResult';
import { availability } from '@/duels/services/availability';
import { duelRequests } from '@/duels/services/duelRequests';
import { openDuel, openResult } from '@/duels/services/duelRoads';
import { newDuels } from '@/duels/services/newDuels';
import { quietSenders } from '@/duels/services/quietSenders';
import { endedPlay } from '@/live/services/endedPlay';
import { connection } from '@/platform/connection';
import { pushMessages } from '@/platform/pushMessages';
import { vnrManager } from '@/quiz/services/vnrManager';
import { paymentsUnderWay } from '@/wallet/services/payment/paymentsUnderWay';
import { quizIsLive, type PushPayload } from '../openings/pushNotificationFlows';
import { callsPlayer, showNotification } from '../openings/pushNotifications';
import { findLastEntry } from './findLastEntry';
import {
  getOffer,
  getPlace,
  isHeldBack,
  nothingOffered,
  popupReducer,
  type LiveQuiz,
  type PopupAction,
} from './popupState';

const popup = createSignal(nothingOffered);

function dispatch(action: PopupAction) {
  const next = popupReducer(popup.get(), action);
  if (next !== popup.get()) popup.set(next);
}

const checkTime = () => dispatch({ type: 'timePassed', now: serverClock.now() });

let timer: ReturnType<typeof setTimeout> | undefined;

/** Nothing is offered for longer than it can be taken. */
function followTime() {
  clearTimeout(timer);
  const { calls, request } = popup.get();
  const asked = request?.phase === 'requested' ? [request] : [];
  const next = Math.min(...[...calls, ...asked].map(({ endsAt }) => endsAt));
  if (next !== Infinity) timer = setTimeout(checkTime, Math.max(0, next - serverClock.now()) + 1);
}

/** While the player pays, nothing calls them. */
function followPlace() {
  const where = getPlace(navigation.getCurrentRoute(), endedPlay.get());
  const place = paymentsUnderWay.areThere() ? 'busy' : where.place;
  dispatch({ type: 'moved', ...where, place });
}

/** The service says it over the socket and by a push message, one of which may not come. */
async function callToQuiz(quiz: LiveQuiz) {
  const { mcqId } = quiz;
  dispatch({ type: 'quizStarts', quiz });
  // The clock of a phone that has just woken up may be late.
  void measureServerClock();
  const endsAt = await findLastEntry(mcqId, samePlayer());
  if (endsAt !== undefined) dispatch({ type: 'quizRead', quiz, endsAt });
  checkTime();
}

/** How long a message waits for whether its quiz can still be joined. */
const CHECK = 2000;

/** The popup calls the player. Where it may not show, the phone draws the message instead. */
async function takeMessage(message: PushPayload, mcqId: string) {
  await within(CHECK, callToQuiz({ mcqId, mcqTitle: message.body }));
  if (isHeldBack(popup.get(), mcqId)) void showNotification(message);
}

type News = Record<string, (data: SocketRelayEvent['data']) => void>;

const { duel, prized } = socketEvents;

const news: News = {
  [prized.registered_prized_mcq_is_live]: (data) => void callToQuiz(data as LiveQuiz),

  [duel.duel_opponent_request_received](data) {
    const request = data as ChallengeRequest;
    // Nobody is asked for a duel by somebody they have just rejected.
    if (quietSenders.has(request)) return;
    dispatch({ type: 'duelRequested', request, now: serverClock.now() });
  },

  [duel.duel_mcq_created]({ data }) {
    if ((data as Duel | undefined)?._id) void newDuels.take(data as Duel);
  },

  [duel.duel_vnr_updated](data) {
    const result = data as DuelResult;
    // Lists and locks go by it, wherever the player is.
    vnrManager.hearRating(result.newVnr);
    dispatch({ type: 'duelDecided', result });
  },
};

/** What the service offers the player on whatever screen: a duel, or a quiz that begins. */
export const challengeRequests = {
  get: () => getOffer(popup.get()),
  subscribe: popup.subscribe,

  /** Whoever closes a request wants no more of them. */
  hide(): void {
    const offer = challengeRequests.get();
    if (offer?.phase === 'requested') quietSenders.add(offer.request);
    dispatch({ type: 'hide' });
  },

  /** For the life of the app. */
  follow(): void {
    mainSocketService.onEvent(({ event, data }) => news[event]?.(data));
    pushMessages.onMessage(({ data: message = {} }) => {
      const { flow, postId: mcqId }: PushPayload = message;
      if (player && mcqId && flow === quizIsLive) void takeMessage(message, mcqId);
    });
    popup.subscribe(followTime);
    // A phone that sleeps runs no timers, and learns the time later.
    connection.onReturn(checkTime);
    mainSocketService.onReturn(() => void newDuels.catchUp());
    serverClock.subscribe(checkTime);
    navigation.subscribe(followPlace);
    endedPlay.subscribe(followPlace);
    paymentsUnderWay.subscribe(followPlace);
    followPlace();
    newDuels.offered.subscribe(() => {
      const made = newDuels.offered.get();
      if (made) dispatch({ type: 'duelMade', duel: made });
    });
    appState.subscribe(followPlayer);
    followPlayer();
  },

  joinQuiz(): void {
    const offer = challengeRequests.get();
    if (offer?.phase !== 'quizIsLive') return;
    dispatch({ type: 'hide' });
    navigation.navigate(routes.prizedQuizLobby, { data: { mcqId: offer.quiz.mcqId } });
  },

  /** Leads to a duel that was made meanwhile, or to what has come of it. */
  joinDuel(): void {
    const offer = challengeRequests.get();
    if (offer?.phase !== 'duelIsMade') return;
    dispatch({ type: 'hide' });
    const userId = appState.getUser()?.userId ?? '';
    if (offer.result) openResult(readNews(offer.result, offer.duel, userId));
    else openDuel(offer.duel);
  },

  /** The duel itself comes over the main socket; until then the popup waits for it. */
  async accept(): Promise<void> {
    const offer = challengeRequests.get();
    if (offer?.phase !== 'requested') return;
    const { request } = offer;
    const { requestId } = request;
    dispatch({ type: 'accept' });
    // Once this resolves the player is in the duel, or there is none: either way the request is over.
    const outcome = await duelRequests.accept(request);
    dispatch({ type: outcome === 'unanswered' ? outcome : 'expired', requestId });
  },

  async reject(): Promise<void> {
    const offer = challengeRequests.get();
    if (offer?.phase !== 'requested' && offer?.phase !== 'accepted') return;
    dispatch({ type: 'hide' });
    await duelRequests.reject(offer.request);
  },
};

let player: string | undefined;

function followPlayer() {
  const playerId = appState.getUser()?.userId;
  if (playerId === player) return;
  player = playerId;
  callsPlayer.set(playerId !== undefined);
  // What was offered to one player is not for the next.
  dispatch({ type: 'playerChanged' });
  quietSenders.clear();
  if (!playerId) return;
  void availability.introduce();
  void newDuels.catchUp();
}
