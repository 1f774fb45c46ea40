import { serverClock } from '@/core/kit/serverClock';
import { askAgain, forAWhile } from '@/core/services/askAgain';
import { getServiceTime } from '@/core/services/getServiceTime';
import { hasAnswered, type ApiResponse } from '@/core/services/http';
import { confirmPayment } from './confirmPayment';
import type { Payer } from './createPaymentQueues';
import { openPayments, type HistoryRow, type OpenPayment, type Proof } from './openPayments';

type FromBalance<Reply> = {
  /** What is paid, and by whom. */
  payment: Omit<OpenPayment, 'state' | 'proof'>;
  /** What the history would show; without it, what the player owns says whether they have paid. */
  row?: Omit<HistoryRow, 'after'>;
  /** The same request each time. */
  send: () => Promise<Reply>;
};

/** A reply is for the caller to read: it leaves the payment open until then. */
type Paying<Reply> = { reply: Reply } | { end: 'paid' | 'cancelled' | 'confirming' };

/** The clocks of the service's machines may differ by so much. */
const LEEWAY = 2_000;

/** When each payment was last answered. The next one like it has a row of its own, and a later one. */
const answeredAt = new Map<string, number>();

/**
 * A payment that one request makes, out of a balance alone. Without an answer the service's records tell
 * whether it has come through; if not, the same request is sent again, with its key. A player who has
 * left by then is spared the second time.
 */
export async function payFromBalance<Reply extends ApiResponse>(
  { payment, row, send }: FromBalance<Reply>,
  { onLate, hasLeft, isHere }: Payer,
): Promise<Paying<Reply>> {
  const name = JSON.stringify([payment.userId, row]);
  let isFirst = true;
  let isLast = false;
  const start = serverClock.elapsed();

  /** On a slow line the service may tell the time only after the payment has begun. */
  function prove(): Proof {
    const since = serverClock.now() - (serverClock.elapsed() - start);
    const after = Math.max(since - LEEWAY, answeredAt.get(name) ?? 0);
    return row ? { by: 'history', ...row, after } : { by: 'ownedNumber', before: 0 };
  }
  const isEarly = forAWhile();

  async function pay(): Promise<Paying<Reply>> {
    isFirst = false;
    // On a slow line the first request alone may take longer than that.
    isLast = !isEarly();
    // For the next start, if the app is closed before the answer.
    await openPayments.begin({ ...payment, state: 'paying', proof: prove() });
    const reply = await send();
    if (hasAnswered(reply)) {
      answeredAt.set(name, serverClock.now());
      return { reply };
    }
    await getServiceTime();
    const unanswered = { ...payment, state: 'unanswered', proof: prove() } as const;
    await openPayments.change(payment, unanswered);
    const { end } = await confirmPayment(unanswered, onLate);
    if (end === 'paid') answeredAt.set(name, serverClock.now());
    return end === 'paid' || end === 'confirming' ? { end } : { reply };
  }

  const isOpen = (paying: Paying<Reply>) => 'reply' in paying && !hasAnswered(paying.reply);
  const paid = await askAgain(pay, {
    isWanted: () => (isFirst ? isHere() : !hasLeft() && !isLast),
    isAnswer: (answer) => !isOpen(answer),
  });
  // What has not been taken by now is not taken later.
  return !paid || (isOpen(paid) && hasLeft()) ? { end: 'cancelled' } : paid;
}
