import { appState } from '@/core/services/appState';
import type { ApiResponse } from '@/core/services/http';
import { openWish } from '../openWish';
import type { Booking } from './openPayments';
import { payFromBalance } from './payFromBalance';

/** A balance moved by one request: Zelks to a friend, rupees to the bank. */
export type Transfer<Data> = {
  /** All of it: what, how much, to whom. */
  id: string;
  booking: Booking;
  send: (key: string) => Promise<ApiResponse<Data>>;
  hasMoved: (reply: ApiResponse<Data>) => boolean;
};

export type TransferEnd = 'done' | 'failed' | 'confirming';

type Sent<Data> =
  | { end: 'failed'; reply: ApiResponse<Data> }
  | { end: 'done' | 'confirming'; reply?: ApiResponse<Data> };

/** Moves it once, however often the player has to press until there is an answer. */
export async function sendOnce<Data>(
  { id, booking, send, hasMoved }: Transfer<Data>,
  onLate: () => void,
): Promise<Sent<Data>> {
  const wish = openWish(id);
  const userId = appState.getUser()?.userId ?? '';
  const payment = { key: wish.key, id, userId, since: Date.now() };
  const sent = await payFromBalance({ wish, payment, booking, send }, onLate);
  if ('end' in sent) return { end: sent.end === 'paid' ? 'done' : 'confirming' };
  return { end: hasMoved(sent.reply) ? 'done' : 'failed', reply: sent.reply };
}
