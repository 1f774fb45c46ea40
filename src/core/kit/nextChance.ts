import { connection } from '@/platform/connection';

/**
 * Resolves when a request that got no answer is worth another try: after `ms`, or as soon as the player
 * or the network is back.
 */
export function nextChance(ms: number): Promise<void> {
  return new Promise((resolve) => {
    const go = () => {
      stop();
      clearTimeout(timer);
      resolve();
    };
    const stop = connection.onReturn(go);
    const timer = setTimeout(go, ms);
  });
}
