import { appState } from './appState';
import { askAgain, forAWhile } from './askAgain';
import { hasAnswered, lapsed, type ApiResponse } from './http';
import { newRequestKey } from './requestKey';

/** Keys of requests that the service has not answered yet. */
const unansweredKeys = new Map<string, string>();

/**
 * A request that the service must carry out once, however often it is sent. `terms` say what is asked
 * for. Whoever asks for the same again before an answer has come sends the same key, because the first
 * request may have reached the service.
 */
export function idempotentRequest(...terms: unknown[]) {
  const name = JSON.stringify([appState.getUser()?.userId, ...terms]);
  const key = unansweredKeys.get(name) ?? newRequestKey();
  unansweredKeys.set(name, key);
  /** By the time of a late answer the same terms may be those of a newer request. */
  const forgetKey = () => {
    if (unansweredKeys.get(name) === key) unansweredKeys.delete(name);
  };
  return {
    key,
    /** From now on the same terms are a new request. An answer of the service does it too. */
    forgetKey,
    /** Sends it until the service has answered, for as long as it is wanted: usually a while. */
    async send<Reply extends ApiResponse>(
      send: (key: string) => Promise<Reply>,
      isWanted = forAWhile(),
    ): Promise<Reply> {
      const reply = await askAgain(() => send(key), { isWanted });
      if (reply && hasAnswered(reply)) forgetKey();
      return reply ?? (lapsed as ApiResponse as Reply);
    },
  };
}

export type IdempotentRequest = ReturnType<typeof idempotentRequest>;
