import { serverClock } from '@/core/kit/serverClock';
import { getAuthHeader, type Headers } from '@/core/services/http';

/** Names one request to move money. It must be unlike all others of the player, and is no secret. */
export const newMoneyKey = () =>
  `${serverClock.now().toString(36)}-${Math.random().toString(36).slice(2)}`;

/**
 * For a request that moves money. The line may send it twice, and a player who got no answer presses
 * again: by the key the service knows that it is the same request, and repeats its first answer.
 */
export const moneyHeaders = (key: string): Headers => ({
  ...getAuthHeader().headers,
  'Idempotency-Key': key,
});
