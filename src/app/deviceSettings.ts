import { Appearance } from 'react-native';
import { appState, type Language } from '@/core/services/appState';
import { remoteConfig } from '@/core/services/remoteConfig';
import { storageService } from '@/core/services/storage';
import { changeLanguage } from '@/core/services/translation';
import { deviceInfo } from '@/platform/deviceInfo';

const languages: readonly unknown[] = ['en', 'hi'] satisfies Language[];

/**
 * Theme and language as the player left them, the operators' last values, and what the service knows
 * this device by.
 */
export async function restoreDevice(): Promise<void> {
  await Promise.all([restoreSettings(), remoteConfig.restore(), readIdentity()]);
}

async function restoreSettings() {
  const stored = await storageService.getUserDeviceMetaInfo();
  if (typeof stored !== 'object' || !stored) return;
  const { darkMode, language } = stored;
  appState.set({
    userDeviceMetaInfo: stored,
    ...(typeof darkMode === 'boolean' && { darkMode }),
    ...(languages.includes(language) && { language }),
  });
  await changeLanguage(appState.get().language);
}

/** What cannot be read keeps the value that it had at the start. */
async function readIdentity() {
  const [deviceId, userAgent] = await Promise.all([
    deviceInfo.readDeviceId().catch(() => deviceInfo.modelId),
    deviceInfo.readUserAgent().catch(() => null),
  ]);
  appState.set({ deviceId, userAgent });
}

/** Until the player has chosen a theme, the app has the phone's. */
export function followSystemTheme(): void {
  Appearance.addChangeListener(({ colorScheme }) => {
    if (appState.get().userDeviceMetaInfo?.darkMode !== undefined) return;
    appState.set({ darkMode: colorScheme === 'dark' });
  });
}
