import { isSigningIn } from '@/accounts/services/signInRemembered';
import { routes, type RouteName } from '@/core/config/routes';
import { until } from '@/core/kit/until';
import { navigation } from '@/core/navigation/navigation';
import { appState } from '@/core/services/appState';
import { logger } from '@/core/services/logger';
import { links } from '@/platform/links';
import { localNotifications } from '@/platform/localNotifications';
import { pushMessages } from '@/platform/pushMessages';
import { whenFree } from '@/wallet/services/payment/whenFree';
import { getTopLayer } from '@/widgets/layers/topLayer';
import { handleDeepLink } from './deepLinks';
import type { DeepLinkTarget } from './deepLinkTarget';
import { initialDataSlice } from './initialData';
import { isOpen, openTarget } from './openTarget';
import { screensForPushNotificationFlows, type PushPayload } from './pushNotificationFlows';
import { pressedNotification } from './pushNotifications';

const beforeHome: readonly RouteName[] = [routes.splash, routes.chooseLanguage];

/** What the player opened the app for waits while the splash shows, and while a newcomer chooses a language. */
const isStarting = () => beforeHome.includes(navigation.getCurrentRoute().name);

/** Holds on Home and on the screen that shows now, unless something has opened over them since. */
function stayHere() {
  const here = navigation.getCurrentRoute().key;
  const layer = getTopLayer();
  return () => {
    const { key, name } = navigation.getCurrentRoute();
    const isCovered = getTopLayer() !== undefined && getTopLayer() !== layer;
    return !isCovered && (key === here || name === routes.home);
  };
}

async function openLink(link: string): Promise<void> {
  initialDataSlice.updateDeepLinkData(link);
  if (isStarting()) return;
  const isThere = stayHere();
  const target = await handleDeepLink(link);
  // Whoever has gone on to something else is not called away from it.
  await whenFree(() => isThere() || isOpen(target));
  // The player has opened another link meanwhile: the newer one counts.
  if (initialDataSlice.get().deepLinkData !== link) return;
  initialDataSlice.updateDeepLinkData('');
  openTarget(target);
}

function openPressed(): void {
  const pressed = pressedNotification.get();
  if (!pressed || isStarting()) return;
  pressedNotification.set(null);
  openTarget(screensForPushNotificationFlows(pressed));
}

/** Opens the screens of links and of pressed notifications, for the life of the app. */
export function followOutsideOpenings(): void {
  pressedNotification.subscribe(openPressed);
  links.onLink((link) => void openLink(link));
  links
    .getInitial()
    .then((link) => (link ? openLink(link) : undefined))
    .catch((error) => logger.error('Error reading the launch link:', error));
}

/** The notification whose press started the app: drawn by us, or by the phone itself. */
async function findStartPress(): Promise<PushPayload | undefined> {
  const [own, phones] = await Promise.allSettled([
    localNotifications.getInitial(),
    pushMessages.getInitial(),
  ]);
  const found = own.status === 'fulfilled' ? own.value : null;
  return found ?? (phones.status === 'fulfilled' ? phones.value?.data : undefined);
}

/** What the player opened the app for: a link goes before a notification. */
export async function findStartTarget(): Promise<DeepLinkTarget | undefined> {
  const link = initialDataSlice.get().deepLinkData;
  if (!link) {
    const pressed = pressedNotification.get() ?? (await findStartPress());
    return pressed ? screensForPushNotificationFlows(pressed) : undefined;
  }
  const target = await handleDeepLink(link);
  return initialDataSlice.get().deepLinkData === link ? target : findStartTarget();
}

/** Ends the splash. What the app was opened for lies on top of Home. */
export function openFirstScreen(target: DeepLinkTarget | undefined): void {
  if (target) {
    initialDataSlice.updateDeepLinkData('');
    pressedNotification.set(null);
  }
  const { userDeviceMetaInfo } = appState.get();
  const hasLanguage = userDeviceMetaInfo?.isUserChooseLanguageOnStartup;
  const isKnown = appState.getUser() || isSigningIn.get() || hasLanguage;
  // Whoever had to be asked to log in during the start is past the splash.
  if (isStarting()) navigation.replace(isKnown ? routes.home : routes.chooseLanguage);
  if (isKnown) openWhatWaits(target);
  else void until(() => !isStarting(), navigation).then(() => openWhatWaits(target));
}

/** A link or a press may have come too late for the start, or taken it too long: the newest counts. */
function openWhatWaits(target: DeepLinkTarget | undefined) {
  const { deepLinkData } = initialDataSlice.get();
  const isOvertaken = deepLinkData || pressedNotification.get();
  if (deepLinkData) void openLink(deepLinkData);
  openPressed();
  if (target && !isOvertaken) openTarget(target);
}
