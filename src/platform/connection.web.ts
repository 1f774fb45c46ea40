import { createReturns } from './createReturns';

export const connection = createReturns(({ isInFront, networkIsBack }) => {
  document.addEventListener('visibilitychange', () => isInFront(!document.hidden));
  addEventListener('online', networkIsBack);
});
