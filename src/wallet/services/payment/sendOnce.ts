import { appState } from '@/core/services/appState';
import { hasAnswered, type ApiResponse } from '@/core/services/http';
import { newMoneyKey } from '../moneyHeaders';
import { confirmPayment } from './confirmPayment';

/** A balance moved by one request: Zelks to a friend, rupees to the bank. */
export type Transfer<Data> = {
  /** All of it: what, how much, to whom. */
  terms: string;
  send: (key: string) => Promise<ApiResponse<Data>>;
  hasMoved: (reply: ApiResponse<Data>) => boolean;
  /** Where it shows as well. */
  history: 'walletHistory' | 'zelkHistory';
};

export type TransferEnd = 'done' | 'failed' | 'confirming';

/** Keys of requests that nobody has answered: who presses again on the same terms means the same. */
const unanswered = new Map<string, string>();

/**
 * Sends the request, once. When no answer comes, the history tells whether it has come through;
 * `onLate` is called when the player has waited long enough for that.
 */
export async function sendOnce<Data>(
  { terms, send, hasMoved, history }: Transfer<Data>,
  onLate: () => void,
): Promise<{ end: TransferEnd; reply?: ApiResponse<Data> }> {
  const userId = appState.getUser()?.userId ?? '';
  const name = `${userId}/${terms}`;
  const key = unanswered.get(name) ?? newMoneyKey();
  unanswered.set(name, key);
  const since = Date.now();
  const reply = await send(key);
  if (hasAnswered(reply)) {
    unanswered.delete(name);
    return { end: hasMoved(reply) ? 'done' : 'failed', reply };
  }
  const payment = { key, id: terms, userId, since, question: history };
  const { end } = await confirmPayment(payment, onLate);
  if (end === 'confirming') return { end };
  if (end !== 'paid') return { end: 'failed' };
  unanswered.delete(name);
  return { end: 'done' };
}
