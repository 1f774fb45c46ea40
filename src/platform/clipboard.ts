/*
 * Puts text on the system clipboard; what setStringAsync answers is dropped.
 */
import { setStringAsync } from 'expo-clipboard';

export const clipboard = {
  async copy(text: string): Promise<void> {
    await setStringAsync(text);
  },
};
