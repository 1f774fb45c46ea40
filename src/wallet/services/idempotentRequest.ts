import { appState } from '@/core/services/appState';
import { hasAnswered, type ApiResponse } from '@/core/services/http';
import { askAgain } from './askAgain';
import { newMoneyKey } from './moneyHeaders';

/** Keys of requests that the service has not answered yet. */
const unansweredKeys = new Map<string, string>();

/**
 * A request that the service must carry out once, however often it is sent. `terms` say what is asked
 * for. Whoever asks for the same again before an answer has come sends the same key, because the first
 * request may have reached the service.
 */
export function idempotentRequest(...terms: unknown[]) {
  const name = JSON.stringify([appState.getUser()?.userId, ...terms]);
  const key = unansweredKeys.get(name) ?? newMoneyKey();
  unansweredKeys.set(name, key);
  const forgetKey = () => void unansweredKeys.delete(name);
  return {
    key,
    /** From now on the same terms are a new request. An answer of the service does it too. */
    forgetKey,
    /** Sends it again and again for `ms` milliseconds, until the service has answered; at least once. */
    async send<Reply extends ApiResponse>(send: (key: string) => Promise<Reply>, ms?: number) {
      const reply = await askAgain(() => send(key), ms);
      if (hasAnswered(reply)) forgetKey();
      return reply;
    },
  };
}

export type IdempotentRequest = ReturnType<typeof idempotentRequest>;
