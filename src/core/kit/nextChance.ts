import { connection } from '@/platform/connection';

/**
 * Resolves when a request that got no answer is worth another try: after `ms`, or as soon as the player
 * or the network is back, and then with true.
 */
export function nextChance(ms: number): Promise<boolean> {
  return new Promise((resolve) => {
    const go = (isBack: boolean) => {
      stop();
      clearTimeout(timer);
      resolve(isBack);
    };
    const stop = connection.onReturn(() => go(true));
    const timer = setTimeout(go, ms, false);
  });
}
