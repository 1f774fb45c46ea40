import { Linking } from 'react-native';

export const links = {
  /** The link that started the app. */
  getInitial: (): Promise<string | null> => Linking.getInitialURL(),

  /** Links that come while the app runs. */
  onLink(listener: (address: string) => void): () => void {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },

  canOpen: (address: string): Promise<boolean> => Linking.canOpenURL(address),

  /** Opens an address outside the app; rejects when nothing on the phone can. */
  async open(address: string): Promise<void> {
    await Linking.openURL(address);
  },
};
