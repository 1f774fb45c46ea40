import { Platform } from 'react-native';

/** Only iOS lets an app change its icon without putting it back to the end of the home screen. */
const supported = Platform.OS === 'ios';

export const appIcon = {
  supported,
  async set(name: 'AppIcon' | 'AppIconPro'): Promise<void> {
    if (!supported) return;
    const { setAlternateAppIcon } = await import('expo-alternate-app-icons');
    await setAlternateAppIcon(name === 'AppIcon' ? null : name);
  },
};
