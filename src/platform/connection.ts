import { AppState } from 'react-native';

export const connection = {
  /** A good moment to try again what found no answer: the player has come back to the app. */
  onReturn(listener: () => void): () => void {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') listener();
    });
    return () => subscription.remove();
  },
};
