import { signInRemembered } from '@/accounts/services/signInRemembered';
import { MetaSdkLogEvents } from '@/core/config/metaSdkLogEvents';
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
      afterPaint(goOn);
    },
  });
}

const afterPaint = (run: () => void) => setTimeout(run, 1000);

function goOn() {
  followSystemTheme();
  followNotifications();
  // Home tells by it which quizzes can be joined.
  void measureServerClock();
  void remoteConfig.fetchAndActivateRemoteConfig();
  analytics.init();
  advertiserEvents.setAdvertiserTrackingEnabled();
  advertiserEvents.logEvent(MetaSdkLogEvents.AppLaunched);
}
