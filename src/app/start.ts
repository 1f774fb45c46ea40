import { renewSignIn } from '@/accounts/services/renewSignIn';
import { signInRemembered } from '@/accounts/services/signInRemembered';
import { signOuts } from '@/accounts/services/signOuts';
import { MetaSdkLogEvents } from '@/core/config/metaSdkLogEvents';
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { advertiserEvents } from '@/core/services/advertiserEvents';
import { analytics } from '@/core/services/analytics';
import { appState } from '@/core/services/appState';
import { logger } from '@/core/services/logger';
import { measureServerClock } from '@/core/services/measureServerClock';
import { remoteConfig } from '@/core/services/remoteConfig';
import { signInRenewal } from '@/core/services/signInRenewal';
import { passRenewal } from '@/home/services/passRenewal';
import { loadPass } from '@/pass/services/loadPass';
import { readFonts } from '@/platform/readFonts';
import { followSystemTheme, restoreDevice } from './deviceSettings';
import {
  findStartTarget,
  followOutsideOpenings,
  openFirstScreen,
} from './openings/outsideOpenings';
import { followNotifications } from './openings/pushNotifications';
import { startUp } from './startUp';
import { checkForUpdate, offerUpdate, recallUpdate } from './update/appUpdate';
import { enforceUpdate } from './update/enforceUpdate';

/** What no first screen needs waits until there is one, and a moment more. */
const LATER = 1000;

/** Called once, as soon as somebody looks at the app. */
export function start(): void {
  // First of all, so that the answers are there when their turn comes.
  const update = checkForUpdate();
  const device = restoreDevice();
  const signingIn = device.then(signInRemembered);
  // Every start leads there.
  navigation.preload(routes.home, {});
  signInRenewal.use(renewSignIn);
  passRenewal.follow();
  followOutsideOpenings();
  void startUp({
    restoreDevice: () => device,
    findUpdate: async () => {
      const found = (await recallUpdate()) ?? (await update);
      return found === 'unanswered' ? undefined : found;
    },
    offerUpdate,
    signIn: () => signingIn,
    // A visitor's first screen does without.
    loadPass: async () => (appState.getUser() ? loadPass() : undefined),
    findTarget: findStartTarget,
    openFirstScreen(target) {
      // From now on it is known that nobody is signed in.
      if (!appState.getUser()) appState.set({ userInfo: {} });
      openFirstScreen(target);
      enforceUpdate(update).catch((error) => logger.error('Error covering the app:', error));
      setTimeout(readTheRest, LATER);
    },
  });
  followSystemTheme();
  followNotifications();
  analytics.init();
  advertiserEvents.setAdvertiserTrackingEnabled();
  advertiserEvents.logEvent(MetaSdkLogEvents.AppLaunched);
}

function readTheRest() {
  // Home tells by it which quizzes can be joined.
  void measureServerClock();
  if (!appState.getUser()) void loadPass();
  void signOuts.resume();
  remoteConfig.follow();
  readFonts();
}
