import { createReturns } from './createReturns';

export const connection = {
  ...createReturns(({ isInFront, networkIsBack }) => {
    document.addEventListener('visibilitychange', () => isInFront(!document.hidden));
    addEventListener('online', networkIsBack);
  }),

  /** The phone itself knows of no network: nothing can be sent. */
  isOffline: () => !navigator.onLine,
};
