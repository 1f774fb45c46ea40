import { Linking, Platform } from 'react-native';
import type { Social } from 'react-native-share';

export interface Shared {
  message?: string;
  /** A link, or the address of a picture together with its `type`. */
  url?: string;
  type?: string;
}

export type ShareApp = 'whatsapp' | 'telegram' | 'instagram';

const packages: Record<ShareApp, string> = {
  whatsapp: 'com.whatsapp',
  telegram: 'org.telegram.messenger',
  instagram: 'com.instagram.android',
};

const schemes: Record<ShareApp, string> = {
  whatsapp: 'whatsapp://',
  telegram: 'tg://',
  instagram: 'instagram://',
};

const library = async () => (await import('react-native-share')).default;

export const shareSheet = {
  /** Rejects when the player closes the sheet without sharing. */
  async open(shared: Shared & { title: string }): Promise<void> {
    await (await library()).open(shared);
  },

  async isInstalled(app: ShareApp): Promise<boolean> {
    if (Platform.OS === 'ios') return Linking.canOpenURL(schemes[app]);
    return (await (await library()).isPackageInstalled(packages[app])).isInstalled;
  },

  async toApp(app: ShareApp, shared: Shared): Promise<void> {
    // On iPhones it stands as it is in an address that opens Telegram, and would end at its first `&`.
    const isPartOfAddress = app === 'telegram' && Platform.OS === 'ios';
    const url = shared.url && isPartOfAddress ? encodeURIComponent(shared.url) : shared.url;
    await (await library()).shareSingle({ ...shared, url, social: app as Social.Whatsapp });
  },
};
