import { nextChance } from '@/core/kit/nextChance';
import { hasAnswered, type ApiResponse } from '@/core/services/http';
import { PERSISTENCE } from '../askAgain';
import type { openWish } from '../openWish';
import { confirmPayment } from './confirmPayment';
import { openPayments, type Booking, type OpenPayment } from './openPayments';

type FromBalance<Reply> = {
  wish: ReturnType<typeof openWish>;
  /** Bears the wish's key. */
  payment: Omit<OpenPayment, 'question'>;
  booking: Booking;
  send: (key: string) => Promise<Reply>;
};

/**
 * A payment that one request makes, out of a balance alone. Without an answer the history tells whether
 * it has come through; `onLate` is called when the player has waited long enough for that.
 */
export async function payFromBalance<Reply extends ApiResponse>(
  { wish, payment, booking, send }: FromBalance<Reply>,
  onLate: () => void,
): Promise<{ reply: Reply } | { end: 'paid' | 'confirming' }> {
  for (;;) {
    // On a slow line the first request alone may take longer than that.
    const isLast = Date.now() - payment.since >= PERSISTENCE;
    // For the next start, if the app is closed before the answer.
    await openPayments.keep({ ...payment, question: { ...booking, else: 'cancelled' } });
    const reply = await wish.ask(send, 0);
    if (hasAnswered(reply)) {
      await openPayments.drop(payment);
      return { reply };
    }
    const question = { ...booking, else: 'refused' } as const;
    const { end } = await confirmPayment({ ...payment, question }, onLate);
    if (end === 'paid') wish.end();
    if (end === 'paid' || end === 'confirming') return { end };
    // It has not arrived, so it may be sent again.
    if (isLast) return { reply };
    await nextChance(1_000);
  }
}
