import { appState } from '@/core/services/appState';
import { hasAnswered, type ApiResponse } from '@/core/services/http';
import { openWish } from '../openWish';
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

/**
 * Sends the request, once. When no answer comes, the history tells whether it has come through;
 * `onLate` is called when the player has waited long enough for that.
 */
export async function sendOnce<Data>(
  { terms, send, hasMoved, history }: Transfer<Data>,
  onLate: () => void,
): Promise<{ end: TransferEnd; reply?: ApiResponse<Data> }> {
  const userId = appState.getUser()?.userId ?? '';
  const wish = openWish(terms);
  const since = Date.now();
  const reply = await wish.ask(send, 0);
  if (hasAnswered(reply)) return { end: hasMoved(reply) ? 'done' : 'failed', reply };
  const payment = { key: wish.key, id: terms, userId, since, question: history };
  const { end } = await confirmPayment(payment, onLate);
  if (end === 'confirming') return { end };
  if (end !== 'paid') return { end: 'failed' };
  wish.end();
  return { end: 'done' };
}
