import { navigation } from './navigation';

/**
 * What a screen does after a wait belongs to itself, not to what lies over it by then: resolves with true as
 * soon as it is on top, and with false once it is gone.
 */
export const whenOnTop = (key: string): Promise<boolean> =>
  new Promise((resolve) => {
    let stop = () => {};
    function check() {
      const isOnTop = navigation.getCurrentRoute().key === key;
      if (!isOnTop && navigation.getRoutes().some((route) => route.key === key)) return;
      stop();
      resolve(isOnTop);
    }
    stop = navigation.subscribe(check);
    check();
  });
