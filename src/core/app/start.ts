import { signInRemembered } from '@/accounts/services/signInRemembered';
import { loadFonts } from '@/assets/fonts';
import { MetaSdkLogEvents } from '@/core/config/metaSdkLogEvents';
import { afterPaint } from '@/core/kit/afterPaint';
import {
  findStartTarget,
  followOutsideOpenings,
  openFirstScreen,
} from '@/core/root/outsideOpenings';
import { advertiserEvents } from '@/core/services/advertiserEvents';
import { analytics } from '@/core/services/analytics';
import { appState } from '@/core/services/appState';
import { measureServerClock } from '@/core/services/measureServerClock';
import { followNotifications } from '@/core/services/pushNotifications';
import { remoteConfig } from '@/core/services/remoteConfig';
import { loadPass } from '@/pass/services/loadPass';
import { followSystemTheme, restoreDevice } from './deviceSettings';
import { startUp } from './startUp';
import { checkForUpdate, offerUpdate } from './update/appUpdate';

/** What no first screen needs waits until there is one, and a moment more. */
const LATER = 1000;

let isStarted = false;

/** Called when the app is first drawn: a push message may wake the process without any screen. */
export function start(): void {
  if (isStarted) return;
  isStarted = true;
  followOutsideOpenings();
  void startUp({
    restoreDevice,
    findUpdate: checkForUpdate,
    offerUpdate,
    signIn: signInRemembered,
    async loadPass() {
      const loaded = loadPass();
      // A visitor's first screen does without.
      if (appState.getUser()) await loaded;
    },
    findTarget: findStartTarget,
    openFirstScreen(target) {
      // From now on it is known that nobody is signed in.
      if (!appState.getUser()) appState.set({ userInfo: {} });
      openFirstScreen(target);
      // Home tells by it which quizzes can be joined.
      afterPaint(() => void measureServerClock());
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
  void remoteConfig.fetchAndActivateRemoteConfig();
  void loadFonts();
}
