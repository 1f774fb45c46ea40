import { AppState } from 'react-native';

/** Now, or as soon as the player looks at the app. */
export const inFront = (): Promise<void> =>
  new Promise((resolve) => {
    if (AppState.currentState === 'active') return resolve();
    const changes = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      changes.remove();
      resolve();
    });
  });
