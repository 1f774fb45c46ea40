import { appState } from '@/core/services/appState';
import { hasAnswered, type ApiResponse } from '@/core/services/http';
import { askAgain } from './askAgain';
import { newMoneyKey } from './moneyHeaders';

/** Keys of wishes that nobody has answered. */
const unanswered = new Map<string, string>();

/**
 * Something that the service must do once, however often it is asked. Who asks again on the same terms,
 * before an answer has come, means the same: it may have reached the service.
 */
export function openWish(...terms: unknown[]) {
  const name = JSON.stringify([appState.getUser()?.userId, ...terms]);
  const key = unanswered.get(name) ?? newMoneyKey();
  unanswered.set(name, key);
  const end = () => void unanswered.delete(name);
  return {
    key,
    /** From now on the same terms are a new wish. An answer does it too. */
    end,
    /** Asks for so many milliseconds, until the service has answered; at least once. */
    async ask<Reply extends ApiResponse>(send: (key: string) => Promise<Reply>, ms?: number) {
      const reply = await askAgain(() => send(key), ms);
      if (hasAnswered(reply)) end();
      return reply;
    },
  };
}
