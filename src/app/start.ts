import { signInRemembered } from '@/accounts/services/signInRemembered';
import { MetaSdkLogEvents } from '@/core/config/metaSdkLogEvents';
import { advertiserEvents } from '@/core/services/advertiserEvents';
import { analytics } from '@/core/services/analytics';
import { appState } from '@/core/services/appState';
import { measureServerClock } from '@/core/services/measureServerClock';
import { remoteConfig } from '@/core/services/remoteConfig';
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
import { checkForUpdate, offerUpdate } from './update/appUpdate';

/** What no first screen needs waits until there is one, and a moment more. */
const LATER = 1000;

/** Called once, as soon as somebody looks at the app. */
export function start(): void {
  // First of all, so that the answer is there when its turn comes.
  const update = checkForUpdate();
  followOutsideOpenings();
  void startUp({
    restoreDevice,
    findUpdate: () => update,
    offerUpdate,
    signIn: signInRemembered,
    // A visitor's first screen does without.
    loadPass: async () => (appState.getUser() ? loadPass() : undefined),
    findTarget: findStartTarget,
    openFirstScreen(target) {
      // From now on it is known that nobody is signed in.
      if (!appState.getUser()) appState.set({ userInfo: {} });
      openFirstScreen(target);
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
  void remoteConfig.fetchAndActivateRemoteConfig();
  readFonts();
}
