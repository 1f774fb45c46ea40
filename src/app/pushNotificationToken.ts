import { appState, type UserInfo } from '@/core/services/appState';
import { author, doPut, hasAnswered } from '@/core/services/http';
import { logger } from '@/core/services/logger';
import { deviceInfo } from '@/platform/deviceInfo';
import { environment } from '@/platform/environment';
import { pushMessages } from '@/platform/pushMessages';

const registeredToken = (player: UserInfo) =>
  deviceInfo.platformName === 'ios'
    ? player.vnIosFirebaseRegistrationToken
    : player.vnAndroidFirebaseRegistrationToken;

/** Tells the service, for the life of the app, where messages for the signed-in player go. */
export function followPushToken(): void {
  let player: UserInfo | undefined;
  let told = '';

  async function register(token: string) {
    appState.set({ pushToken: token });
    if (!player || !token || token === registeredToken(player)) return;
    const news = `${player.userId} ${token}`;
    if (news === told) return;
    told = news;
    const reply = await doPut(`${environment.SVC_URL}parent/firebase/token/update`, {
      firebaseRegistrationToken: token,
      parentId: player.userId,
      updatedBy: author(),
    });
    if (!hasAnswered(reply) && told === news) told = '';
  }

  async function followPlayer() {
    const user = appState.getUser();
    if (user === player) return;
    player = user;
    // The service forgets the device at sign-out.
    if (!user) told = '';
    else await register(await pushMessages.getToken());
  }

  const follow = () =>
    followPlayer().catch((error) => logger.error('Error fetching FCM token:', error));
  appState.subscribe(() => void follow());
  pushMessages.onTokenRefresh((token) => void register(token));
  void follow();
}
