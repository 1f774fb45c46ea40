import { serverClock } from '@/core/kit/serverClock';
import { askAgain, forAWhile } from '@/core/services/askAgain';
import { hasAnswered, type ApiResponse } from '@/core/services/http';
import { startStopwatch } from '@/platform/stopwatch';
import type { IdempotentRequest } from '../idempotentRequest';
import { confirmPayment } from './confirmPayment';
import { getServiceTime, LEEWAY } from './getServiceTime';
import { openPayments, type HistoryRow, type OpenPayment, type Proof } from './openPayments';

type FromBalance<Reply> = {
  request: IdempotentRequest;
  /** What is paid, and by whom; it bears the request's key. */
  payment: Pick<OpenPayment, 'key' | 'id' | 'title' | 'userId' | 'owned'>;
  /** What the history would show; without it, what the player owns says whether they have paid. */
  row?: Omit<HistoryRow, 'after'>;
  send: (key: string) => Promise<Reply>;
};

/** Who waits for the end of a payment. */
export type Waiting = {
  /** The player has waited long enough to hear that it is being confirmed. */
  onLate: () => void;
  /** Nobody looks at the payment any more: no checkout opens, and nothing is sent a second time. */
  hasLeft: () => boolean;
  /** Whoever has pressed is still signed in: else nothing is sent at all. */
  isHere: () => boolean;
};

/** A reply is for the caller to read: it leaves the payment open until then. */
type Paying<Reply> = { reply: Reply } | { end: 'paid' | 'cancelled' | 'confirming' };

/** When each payment was last answered. The next one like it has a row of its own, and a later one. */
const answeredAt = new Map<string, number>();

/**
 * A payment that one request makes, out of a balance alone. Without an answer the service's records tell
 * whether it has come through; if not, the same request is sent again, with its key. A player who has
 * left by then is spared the second time.
 */
export async function payFromBalance<Reply extends ApiResponse>(
  { request, payment, row, send }: FromBalance<Reply>,
  { onLate, hasLeft, isHere }: Waiting,
): Promise<Paying<Reply>> {
  const getAge = startStopwatch();
  const name = JSON.stringify([payment.userId, row]);
  let isFirst = true;
  let isLast = false;

  /** On a slow line the service may tell the time only after the payment has begun. */
  async function describe() {
    const since = (await getServiceTime()) - getAge();
    const after = Math.max(since - LEEWAY, answeredAt.get(name) ?? 0);
    const proof: Proof = row ? { by: 'history', ...row, after } : { by: 'ownedNumber', before: 0 };
    return { ...payment, since, proof };
  }
  let open = await describe();
  const isEarly = forAWhile();

  async function pay(): Promise<Paying<Reply>> {
    isFirst = false;
    // On a slow line the first request alone may take longer than that.
    isLast = !isEarly();
    // For the next start, if the app is closed before the answer.
    await openPayments.keep({ ...open, state: 'paying' });
    const reply = await send(request.key);
    if (hasAnswered(reply)) {
      answeredAt.set(name, serverClock.now());
      request.forgetKey();
      return { reply };
    }
    open = await describe();
    const { end } = await confirmPayment({ ...open, state: 'unanswered' }, onLate);
    if (end === 'paid') {
      answeredAt.set(name, serverClock.now());
      request.forgetKey();
    }
    return end === 'paid' || end === 'confirming' ? { end } : { reply };
  }

  const isOpen = (paying: Paying<Reply>) => 'reply' in paying && !hasAnswered(paying.reply);
  const paying = await askAgain(pay, {
    isWanted: () => (isFirst ? isHere() : !hasLeft() && !isLast),
    isAnswer: (answer) => !isOpen(answer),
  });
  // What has not been taken by now is not taken later.
  return !paying || (isOpen(paying) && hasLeft()) ? { end: 'cancelled' } : paying;
}
