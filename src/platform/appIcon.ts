import { Platform } from 'react-native';

export type AppIconName = 'AppIcon' | 'AppIconPro';

/** Only iOS lets an app change its icon without putting it back to the end of the home screen. */
const supported = Platform.OS === 'ios';

export const appIcon = {
  supported,

  async get(): Promise<AppIconName> {
    const { getAppIconName } = await import('expo-alternate-app-icons');
    return getAppIconName() === 'AppIconPro' ? 'AppIconPro' : 'AppIcon';
  },

  async set(name: AppIconName): Promise<void> {
    if (!supported) return;
    const { setAlternateAppIcon } = await import('expo-alternate-app-icons');
    await setAlternateAppIcon(name === 'AppIcon' ? null : name);
  },
};
