import { navigation } from './navigation';

/** Resolves once the player has come to where it holds; at once when they are there. */
export const whenNavigated = (isThere: () => boolean) =>
  new Promise<void>((resolve) => {
    const look = () => {
      if (!isThere()) return;
      stop();
      resolve();
    };
    const stop = navigation.subscribe(look);
    look();
  });
