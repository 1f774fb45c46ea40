import { BackHandler } from 'react-native';

export const backKey = {
  /** The newest listener is asked first; the first that returns true has used the press up. */
  on(listener: () => boolean): () => void {
    const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
    return () => subscription.remove();
  },
};
