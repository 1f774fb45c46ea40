import { serverClock } from '@/core/kit/serverClock';
import { appState } from '@/core/services/appState';
import type { ApiResponse } from '@/core/services/http';
import { idempotentRequest } from '../idempotentRequest';
import { confirmPayment } from './confirmPayment';
import { joinPayments, type PaymentScreen } from './joinPayments';
import { openPayments, type HistoryRow } from './openPayments';
import { payFromBalance, type Waiting } from './payFromBalance';
import { hasJustBeenPaid } from './resumePayments';
import { tellPaymentEnd } from './tellPaymentEnd';

/** A balance moved by one request: Zelks to a friend, rupees to the bank. */
export type Transfer<Data> = {
  /** All of it: what, how much, to whom. */
  id: string;
  /** The same for the player to read. */
  title: string;
  /** What the history shows once it has moved. */
  row: Omit<HistoryRow, 'after'>;
  send: (key: string) => Promise<ApiResponse<Data>>;
  hasMoved: (reply: ApiResponse<Data>) => boolean;
};

export type TransferEnd = 'done' | 'failed' | 'confirming';

/** Without a reply it has not reached the service, and the player has heard so. */
type Moved<Data> =
  | { end: 'failed'; reply?: ApiResponse<Data> }
  | { end: 'done' | 'confirming'; reply?: ApiResponse<Data> };

const join = joinPayments<Moved<unknown>>();

/** Moves it once, however often the player has to press until there is an answer. */
export const moveBalance = <Data>(transfer: Transfer<Data>, screen: PaymentScreen) =>
  join(`${appState.getUser()?.userId}/${transfer.id}`, screen, async (payer) => {
    const moved = await move(transfer, { ...payer, onLate: () => payer.onStep('confirming') });
    // What has been sent by now waits for its player, who hears of it when they are back.
    if (!payer.isHere()) return { end: 'confirming' };
    const { id, title } = transfer;
    // The player has gone on, and wants to know what has been sent.
    if (moved.end === 'done' && payer.hasLeft()) tellPaymentEnd({ end: 'paid', title });
    if (moved.end === 'failed' && !moved.reply) tellPaymentEnd({ end: 'cancelled', title });
    if (moved.end === 'done') void openPayments.forgetBought(id);
    return moved;
  }) as Promise<Moved<Data>>;

async function move<Data>(
  { id, title, row, send, hasMoved }: Transfer<Data>,
  waiting: Waiting,
): Promise<Moved<Data>> {
  // The app may have been closed on the same transfer, which nobody has answered yet.
  const pressedAt = serverClock.elapsed();
  const earlier = await openPayments.find(id);
  if (!earlier && hasJustBeenPaid(id, pressedAt)) return { end: 'done' };
  if (earlier) {
    const { end } = await confirmPayment(earlier, waiting.onLate);
    if (end === 'paid') return { end: 'done' };
    if (end === 'confirming') return { end };
    // That may have taken minutes.
    if (waiting.hasLeft()) return { end: 'failed' };
  }
  const request = idempotentRequest(id);
  const userId = appState.getUser()?.userId ?? '';
  const payment = { key: request.key, id, title, userId };
  const sent = await payFromBalance({ request, payment, row, send }, waiting);
  if ('reply' in sent) {
    const { reply } = sent;
    const isDone = hasMoved(reply);
    await (isDone ? openPayments.keepBought(payment) : openPayments.drop(payment));
    return { end: isDone ? 'done' : 'failed', reply };
  }
  if (sent.end === 'cancelled') return { end: 'failed' };
  return { end: sent.end === 'paid' ? 'done' : 'confirming' };
}
