import { hasAnswered, type ApiResponse } from '@/core/services/http';

/**
 * In a level that has not begun nothing counts. The result begins it, once, and comes before all that is sent:
 * it resolves with nothing as soon as the level has begun, or with the silence of the service. If the service
 * refuses to begin a level, it refuses the answers too, and the player hears of it then.
 */
export function createBeginning(begin: () => Promise<ApiResponse>, isBegun = false) {
  let hasBegun = isBegun;
  return async (): Promise<ApiResponse<never> | undefined> => {
    if (hasBegun) return undefined;
    const reply = await begin();
    hasBegun = hasAnswered(reply);
    return hasBegun ? undefined : (reply as ApiResponse<never>);
  };
}
