import { routes } from '@/core/config/routes';
import { socketEvents } from '@/core/config/socketEvents';
import { createSignal } from '@/core/kit/createSignal';
import { serverClock } from '@/core/kit/serverClock';
import { navigation } from '@/core/navigation/navigation';
import { appState } from '@/core/services/appState';
import { mainSocketService } from '@/core/services/mainSocket';
import { measureServerClock } from '@/core/services/measureServerClock';
import { availability } from '@/duels/services/availability';
import { duelRequests } from '@/duels/services/duelRequests';
import { connection } from '@/platform/connection';
import { followDuel } from './duelScreens';
import { hidden, isOpen, popupReducer, type PopupAction } from './popupState';

const popup = createSignal(hidden);
const dispatch = (action: PopupAction) => popup.set(popupReducer(popup.get(), action));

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
  hide: () => dispatch({ type: 'hide' }),

  /** For the life of the app. */
  follow(): void {
    mainSocketService.onEvent((relay) => {
      const { name } = navigation.getCurrentRoute();
      dispatch({ type: 'relayed', relay, routeName: name, now: serverClock.now() });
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
  if (playerId) void availability.introduce();
}
