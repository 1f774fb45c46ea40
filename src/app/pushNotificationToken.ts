import { appState, type UserInfo } from '@/core/services/appState';
import { askAgain, untilAnswered } from '@/core/services/askAgain';
import { author, doPut } from '@/core/services/http';
import { logger } from '@/core/services/logger';
import { samePlayer } from '@/core/services/samePlayer';
import { deviceInfo } from '@/platform/deviceInfo';
import { environment } from '@/platform/environment';
import { pushMessages } from '@/platform/pushMessages';

const HOUR = 3_600_000;

const registeredToken = (player: UserInfo) =>
  deviceInfo.platformName === 'ios'
    ? player.vnIosFirebaseRegistrationToken
    : player.vnAndroidFirebaseRegistrationToken;

async function readToken(): Promise<string> {
  try {
    return await pushMessages.getToken();
  } catch (error) {
    logger.error('Error fetching FCM token:', error);
    return '';
  }
}

/** A phone that has just started may have none yet, one without a network gets none, and some never get one. */
const bringToken = () =>
  askAgain(readToken, { isWanted: samePlayer(), isAnswer: Boolean, longestPause: HOUR });

/** Tells the service, for the life of the app, where messages for the signed-in player go. */
export function followPushToken(): void {
  let player: UserInfo | undefined;
  let told = '';

  async function register(token: string) {
    appState.set({ pushToken: token });
    if (!player || !token || token === registeredToken(player)) return;
    const { userId: parentId } = player;
    const news = `${parentId} ${token}`;
    if (news === told) return;
    told = news;
    await untilAnswered(() =>
      doPut(`${environment.SVC_URL}parent/firebase/token/update`, {
        // The phone may have got another one since.
        firebaseRegistrationToken: appState.get().pushToken,
        parentId,
        updatedBy: author(),
      }),
    );
  }

  async function followPlayer() {
    const user = appState.getUser();
    if (user === player) return;
    player = user;
    // The service forgets the device at sign-out.
    if (!user) told = '';
    const token = user && (await bringToken());
    if (token) await register(token);
  }

  appState.subscribe(() => void followPlayer());
  pushMessages.onTokenRefresh((token) => void register(token));
  void followPlayer();
}
