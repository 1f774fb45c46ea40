import { routes } from '@/core/config/routes';
import { statusString } from '@/core/config/statusString';
import { createSignal } from '@/core/kit/createSignal';
import { navigation } from '@/core/navigation/navigation';
import { appState } from '@/core/services/appState';
import { isNoAnswer } from '@/core/services/http';
import { mainSocketService } from '@/core/services/mainSocket';
import { snackbarRef } from '@/core/services/snackbarRef';
import { storageService } from '@/core/services/storage';
import { translationFn } from '@/core/services/translation';
import { generalSlice } from '@/core/store/general';
import { duelService } from '@/duels/services/duelService';
import { vnrManager } from '@/quiz/services/vnrManager';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { followDuel } from './duelScreens';
import { hidden, popupReducer, type PopupAction } from './popupState';

const popup = createSignal(hidden);
const dispatch = (action: PopupAction) => popup.set(popupReducer(popup.get(), action));
const complain = (text: TextKey) => snackbarRef.showSnackbar(translationFn(text), 'error');

/** What the service offers the player on whatever screen: a duel, or a quiz that begins. */
export const challengeRequests = {
  get: popup.get,
  subscribe: popup.subscribe,
  hide: () => dispatch({ type: 'hide' }),

  /** For the life of the app. */
  follow(): void {
    mainSocketService.onEvent((relay) => {
      const { name } = navigation.getCurrentRoute();
      dispatch({ type: 'relayed', relay, routeName: name });
      followDuel(relay);
    });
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
    const { requestId, requestedBy: requester } = state.request;
    dispatch({ type: 'accept' });
    await vnrManager.getVNRating();
    const acceptorVnr = generalSlice.get().vnrRating;
    const reply = await duelService.acceptChallengeRequest({ requestId, requester, acceptorVnr });
    if (reply.status === statusString.success) return;
    if (isNoAnswer(reply)) {
      dispatch({ type: 'unanswered', requestId });
      complain(textKeys.somethingWentWrongPleaseTryAgain);
    } else {
      dispatch({ type: 'expired', requestId });
      complain(textKeys.sorryChallengeRequestHasTimedOut);
    }
  },

  async reject(): Promise<void> {
    const state = popup.get();
    if (state.phase !== 'requested' && state.phase !== 'accepted') return;
    const { requestId, requestedBy: requester } = state.request;
    dispatch({ type: 'hide' });
    const { status } = await duelService.rejectChallengeRequest({ requestId, requester });
    const isDone = status === statusString.success || status === statusString.not_found;
    if (!isDone) complain(textKeys.somethingWentWrongPleaseTryAgain);
  },
};

let player: string | undefined;

function followPlayer() {
  const playerId = appState.getUser()?.userId;
  if (playerId === player) return;
  player = playerId;
  // What was offered to one player is not for the next.
  dispatch({ type: 'hide' });
  if (playerId) void markPlayerOnline();
}

/** The first time that a player signs in here, the service is told that duels are welcome. */
async function markPlayerOnline() {
  if ((await storageService.getUserActionBasedInfo())?.isUserOnline !== undefined) return;
  const { status } = await duelService.markUserOnline();
  if (status !== statusString.success) return;
  await storageService.setDataInUserActionBasedInfo('isUserOnline', true);
}
