/*
 * Opens the app's store page: on Android by a web address, elsewhere by the App Store's own
 * scheme, or over https when that cannot be opened.
 */
import { appConfig } from '@/core/config/appConfig';
import { openUrlInBrowser } from '@/core/kit/openUrlInBrowser';
import { deviceInfo } from '@/platform/deviceInfo';
import { environment } from '@/platform/environment';
import { links } from '@/platform/links';

/** Where the app is updated: the store itself, or its page on the web. */
export async function openStorePage(): Promise<void> {
  if (deviceInfo.platformName === 'android') {
    const page = 'https://play.google.com/store/apps/details?id=';
    return openUrlInBrowser(`${page}${environment.PACKAGE_NAME}`);
  }
  const address = `apps.apple.com/app/id${appConfig.iosAppId}`;
  const inStore = `itms-apps://${address}`;
  // A check that fails counts as a no, so the player still gets the web page.
  if (await links.canOpen(inStore).catch(() => false)) return links.open(inStore);
  return openUrlInBrowser(`https://${address}`);
}
