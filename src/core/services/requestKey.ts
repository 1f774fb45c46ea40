import { serverClock } from '@/core/kit/serverClock';
import { getAuthHeader, type Headers } from './http';

/** Names one request. It must be unlike all others of the player, and is no secret. */
export const newRequestKey = () =>
  `${serverClock.now().toString(36)}-${Math.random().toString(36).slice(2)}`;

/**
 * For a request that the service must carry out only once: one that moves money, or gives an answer. The line may
 * send it twice, and a player who got no answer presses again: by the key the service knows that it is the same
 * request, and repeats its first answer.
 */
export const keyHeaders = (key: string): Headers => ({
  ...getAuthHeader().headers,
  'Idempotency-Key': key,
});
