import { nextChance } from '@/core/kit/nextChance';
import { serverClock } from '@/core/kit/serverClock';
import { hasAnswered, type ApiResponse } from '@/core/services/http';
import { PERSISTENCE } from '../askAgain';
import type { IdempotentRequest } from '../idempotentRequest';
import { confirmPayment } from './confirmPayment';
import { getServiceTime } from './getServiceTime';
import { openPayments, type HistoryRow, type OpenPayment, type PaymentCheck } from './openPayments';

type FromBalance<Reply> = {
  request: IdempotentRequest;
  /** What is paid, and by whom; it bears the request's key. */
  payment: Pick<OpenPayment, 'key' | 'id' | 'userId' | 'owned'>;
  /** What the history would show; without it, what the player owns says whether they have paid. */
  row?: Omit<HistoryRow, 'after'>;
  send: (key: string) => Promise<Reply>;
};

/** Who waits for the end of a payment. */
export type Waiting = {
  /** The player has waited long enough to hear that it is being confirmed. */
  onLate: () => void;
  /** Nobody looks at the payment any more: what has not been taken by then is not taken later. */
  hasLeft: () => boolean;
};

/** The clocks of the service's machines may differ by so much. */
const LEEWAY = 2_000;

/** When each payment was last answered. The next one like it has a row of its own, and a later one. */
const answeredAt = new Map<string, number>();

/**
 * A payment that one request makes, out of a balance alone. Without an answer the service's records tell
 * whether it has come through; if not, the same request is sent again, with its key.
 */
export async function payFromBalance<Reply extends ApiResponse>(
  { request, payment, row, send }: FromBalance<Reply>,
  { onLate, hasLeft }: Waiting,
): Promise<{ reply: Reply } | { end: 'paid' | 'cancelled' | 'confirming' }> {
  const since = await getServiceTime();
  const name = JSON.stringify([payment.userId, row]);
  const after = Math.max(since - LEEWAY, answeredAt.get(name) ?? 0);
  const check: PaymentCheck = row
    ? { by: 'history', ...row, after }
    : { by: 'ownedNumber', before: 0 };
  const open = { ...payment, since, check };
  for (;;) {
    // On a slow line the first request alone may take longer than that.
    const isLast = serverClock.now() - since >= PERSISTENCE;
    // For the next start, if the app is closed before the answer.
    await openPayments.keep({ ...open, isBeingConfirmed: false });
    const reply = await request.send(send, 0);
    if (hasAnswered(reply)) {
      answeredAt.set(name, serverClock.now());
      await openPayments.drop(payment);
      return { reply };
    }
    const { end } = await confirmPayment({ ...open, isBeingConfirmed: true }, onLate);
    if (end === 'paid') {
      answeredAt.set(name, serverClock.now());
      request.forgetKey();
    }
    if (end === 'paid' || end === 'confirming') return { end };
    if (hasLeft()) return { end: 'cancelled' };
    if (isLast) return { reply };
    await nextChance(1_000);
  }
}
