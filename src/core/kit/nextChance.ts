import { connection } from '@/platform/connection';

/**
 * The moment to try again what found no answer: so much later, or as soon as the player or the
 * network is back.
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
