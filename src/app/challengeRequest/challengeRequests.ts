import { routes } from '@/core/config/routes';
import { socketEvents } from '@/core/config/socketEvents';
import { createSignal } from '@/core/kit/createSignal';
import { serverClock } from '@/core/kit/serverClock';
import { navigation } from '@/core/navigation/navigation';
import { appState } from '@/core/services/appState';
import { mainSocketService, type SocketRelayEvent } from '@/core/services/mainSocket';
import { measureServerClock } from '@/core/services/measureServerClock';
import type { ChallengeRequest } from '@/core/services/records/mcq';
import { availability } from '@/duels/services/availability';
import { duelRequests } from '@/duels/services/duelRequests';
import { duelWish } from '@/duels/services/duelWish';
import { quietSenders } from '@/duels/services/quietSenders';
import { connection } from '@/platform/connection';
import { paymentsUnderWay } from '@/wallet/services/payment/paymentsUnderWay';
import { followDuel } from './duelScreens';
import { hidden, isOpen, popupReducer, type PopupAction } from './popupState';

const popup = createSignal(hidden);
const dispatch = (action: PopupAction) => popup.set(popupReducer(popup.get(), action));

/** Nobody is asked for a duel by somebody they have just rejected, nor while they pay. */
const isUnwelcome = ({ event, data }: SocketRelayEvent) =>
  event === socketEvents.duel.duel_opponent_request_received &&
  (paymentsUnderWay.areThere() || quietSenders.has(data as ChallengeRequest));

const checkTime = () => dispatch({ type: 'timePassed', now: serverClock.now() });

let timer: ReturnType<typeof setTimeout> | undefined;

/** Nothing is offered for longer than it can be taken. */
function followTime() {
  clearTimeout(timer);
  const state = popup.get();
  if (!isOpen(state) || state.endsAt === Infinity) return;
  timer = setTimeout(checkTime, Math.max(0, state.endsAt - serverClock.now()));
}

/** What the service offers the player on whatever screen: a duel, or a quiz that begins. */
export const challengeRequests = {
  get: popup.get,
  subscribe: popup.subscribe,

  /** Whoever closes a request wants no more of them. */
  hide(): void {
    const state = popup.get();
    if (state.phase === 'requested') quietSenders.add(state.request);
    dispatch({ type: 'hide' });
  },

  /** For the life of the app. */
  follow(): void {
    // The player may have asked for a duel before the app was closed.
    duelWish.note();
    mainSocketService.onEvent((relay) => {
      const { name } = navigation.getCurrentRoute();
      const now = serverClock.now();
      if (!isUnwelcome(relay)) dispatch({ type: 'relayed', relay, routeName: name, now });
      followDuel(relay);
      if (relay.event === socketEvents.prized.registered_prized_mcq_is_live) {
        void measureServerClock().then(() =>
          dispatch({ type: 'clockSet', now: serverClock.now() }),
        );
      }
    });
    popup.subscribe(followTime);
    // A phone that sleeps runs no timers, and learns the time later.
    connection.onReturn(checkTime);
    serverClock.subscribe(checkTime);
    appState.subscribe(followPlayer);
    followPlayer();
  },

  joinQuiz(): void {
    const state = popup.get();
    if (state.phase !== 'quizIsLive') return;
    dispatch({ type: 'hide' });
    navigation.navigate(routes.prizedQuizLobby, { data: { mcqId: state.quiz.mcqId } });
  },

  /** The duel itself comes over the main socket; until then the popup waits for it. */
  async accept(): Promise<void> {
    const state = popup.get();
    if (state.phase !== 'requested') return;
    const { request } = state;
    const { requestId } = request;
    dispatch({ type: 'accept' });
    // Once this resolves the player is in the duel, or there is none: either way the request is over.
    const outcome = await duelRequests.accept(request);
    dispatch({ type: outcome === 'unanswered' ? outcome : 'expired', requestId });
  },

  async reject(): Promise<void> {
    const state = popup.get();
    if (state.phase !== 'requested' && state.phase !== 'accepted') return;
    dispatch({ type: 'hide' });
    await duelRequests.reject(state.request);
  },
};

let player: string | undefined;

function followPlayer() {
  const playerId = appState.getUser()?.userId;
  if (playerId === player) return;
  player = playerId;
  // What was offered to one player is not for the next.
  dispatch({ type: 'hide' });
  quietSenders.clear();
  if (playerId) void availability.introduce();
}
