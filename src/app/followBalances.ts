import { routes } from '@/core/config/routes';
import { socketEvents } from '@/core/config/socketEvents';
import { statusString } from '@/core/config/statusString';
import { serverClock } from '@/core/kit/serverClock';
import { navigation } from '@/core/navigation/navigation';
import { appState } from '@/core/services/appState';
import { mainSocketService } from '@/core/services/mainSocket';
import { samePlayer } from '@/core/services/samePlayer';
import { generalSlice } from '@/core/store/general';
import { commonsService } from '@/identity/services/commonsService';
import { refreshPass } from '@/pass/services/loadPass';
import { vnrManager } from '@/quiz/services/vnrManager';
import { refreshWalletAmount } from '@/wallet/services/refreshWalletAmount';
import { refreshZelkAmounts } from '@/wallet/services/refreshZelkAmounts';

/** One prize sends several notices: within this time they are answered by one refresh. */
const MOMENT = 100;
/** The service may have cut off all players at once: those who do nothing do not all ask in the same second. */
const SPREAD = 10_000;
/** What was read at the sign-in is still true when the connection stands a moment later. */
const FRESH = 2000;

async function refreshBell() {
  const isWanted = samePlayer();
  const { status, data } = await commonsService.getNotificationCount();
  if (status !== statusString.success || !isWanted()) return;
  generalSlice.updateBellNotificationCount(data?.newNotificationsCount ?? 0);
}

/**
 * Keeps what the player owns, the pass and the rating among it, and the count at the bell as the service has
 * them: from each sign-in on, with its news, and whenever the player is back on Home or in the app. Of another rating
 * there is always news. For the life of the app.
 */
export function followBalances(): void {
  let isDue = false;
  let later: ReturnType<typeof setTimeout> | undefined;
  /** The sign-in itself brings the pass. */
  let hasSignedIn = false;
  /** There may have been news of it since it was read. */
  let isRatingOld = false;
  const refresh = () => {
    if (isDue || !appState.getUser()) return;
    isDue = true;
    clearTimeout(later);
    setTimeout(() => {
      isDue = false;
      void refreshWalletAmount();
      void refreshZelkAmounts();
      void refreshBell();
      if (!hasSignedIn) void refreshPass();
      if (isRatingOld) void vnrManager.getVNRating();
      hasSignedIn = false;
      isRatingOld = false;
    }, MOMENT);
  };

  let player: string | undefined;
  let signedInAt = -Infinity;
  const followPlayer = () => {
    const userId = appState.getUser()?.userId;
    if (userId === player) return;
    player = userId;
    hasSignedIn = true;
    isRatingOld = true;
    signedInAt = serverClock.elapsed();
    refresh();
  };
  let wasHome = true;
  const followPlace = () => {
    const isHome = navigation.getCurrentRoute().name === routes.home;
    isRatingOld ||= !mainSocketService.isConnected();
    if (isHome && !wasHome) refresh();
    wasHome = isHome;
  };
  appState.subscribe(followPlayer);
  navigation.subscribe(followPlace);
  mainSocketService.onReturn((returned) => {
    const isFresh = serverClock.elapsed() - signedInAt < FRESH;
    signedInAt = -Infinity;
    if (isFresh) return;
    isRatingOld = true;
    if (returned === 'player') return refresh();
    clearTimeout(later);
    later = setTimeout(refresh, Math.random() * SPREAD);
  });
  mainSocketService.onEvent(({ event }) => {
    if (event !== socketEvents.bellNotification.new_notifications_count) return;
    isRatingOld = true;
    refresh();
  });
  followPlayer();
}
