import { getAuthHeader, type Headers } from '@/core/services/http';

/** Names one wish to move money: it must be unlike all others of the player, not a secret. */
export const newMoneyKey = () =>
  `${Date.now().toString(36)}-${Math.random().toString(36).slice(2)}`;

/**
 * For a request that moves money. The line may send it twice, and a player who got no answer presses
 * again: by the key the service knows the same wish, and answers what it has answered before.
 */
export const moneyHeaders = (key = newMoneyKey()): Headers => ({
  ...getAuthHeader().headers,
  'Idempotency-Key': key,
});
