import { serverClock } from '@/core/kit/serverClock';
import { appState } from '@/core/services/appState';
import { askAgain } from '@/core/services/askAgain';
import type { ApiResponse } from '@/core/services/http';
import { getServiceTime } from './getServiceTime';
import { isNewsDue, lookUpPayment, NEWS_TAKES } from './lookUpPayment';
import { openPayments, type OpenPayment } from './openPayments';

/**
 * paid: the player has got the thing. returned: the gateway took the money, but the thing was gone by then,
 * and the money lies in the wallet. refused: the service has never heard of the money that the gateway says
 * it has. cancelled: nothing was taken.
 */
type Answer =
  | { end: 'paid' }
  | { end: 'returned'; reply?: ApiResponse }
  | { end: 'refused'; at: 'verification'; reply?: ApiResponse }
  | { end: 'cancelled' };

/**
 * silent: the checkout has gone without a word, and the service has heard of no money since. The same order
 * may be opened again, which the gateway lets nobody pay twice.
 * confirming: the player has signed out before the answer came, and hears it when back; or the payment has
 * been settled in another way.
 */
export type Confirmation = Answer | { end: 'silent' } | { end: 'confirming' };

/** As long as an order waits for its payment: after that, the gateway takes none. */
const ORDER_LIVES = 15 * 60_000;

type Since = Pick<OpenPayment, 'since'>;

export const canStillBePaid = ({ since }: Since) => serverClock.now() - since <= ORDER_LIVES;

/** Whether no money can come any more, nor news of it. The phone's own clock may be hours off, and decides nothing. */
const isOver = ({ since }: Since) =>
  serverClock.isMeasured() && serverClock.now() - since > ORDER_LIVES + NEWS_TAKES;

/** Whether its order can be paid as it was, with what the wallet has set aside for it. */
export const canBeOpened = (payment: OpenPayment | undefined): payment is OpenPayment =>
  payment !== undefined &&
  ['ordering', 'open', 'lost'].includes(payment.state) &&
  canStillBePaid(payment);

async function askOnce(payment: OpenPayment): Promise<Confirmation | undefined> {
  const { state } = payment;
  if (state === 'bought') return { end: 'paid' };
  const isLapsed = isOver(payment);
  const isDue = isNewsDue(payment);
  const finding = await lookUpPayment(payment);
  // Nobody needs to hear any more that an order was not paid which has lapsed by now.
  if (!finding) return state === 'unpaid' && isLapsed ? { end: 'cancelled' } : undefined;
  const { is, reply } = finding;
  if (is === 'paid') return { end: 'paid' };
  if (is === 'returned') return { end: 'returned', reply };
  const canGatewayHaveIt = state === 'open' || state === 'paid' || state === 'lost';
  if (!canGatewayHaveIt) return { end: 'cancelled' };
  // A "no" is not the last word: the gateway tells the service too, in its own time.
  if (!isLapsed) return state === 'lost' && isDue ? { end: 'silent' } : undefined;
  return state === 'paid' ? { end: 'refused', at: 'verification', reply } : { end: 'cancelled' };
}

/** The checkout has ended by now. When, is noted as soon as the service has told the time. */
async function noteEnd(payment: OpenPayment): Promise<OpenPayment> {
  // Just after a start only the phone's own clock is known.
  const endedAt = await getServiceTime();
  if (payment.endedAt || !serverClock.isMeasured()) return payment;
  await openPayments.change(payment, { endedAt });
  return { ...payment, endedAt };
}

async function askUntilAnswered(payment: OpenPayment): Promise<Confirmation> {
  const isHere = () => appState.getUser()?.userId === payment.userId;
  const answer = await askAgain<Confirmation | undefined>(
    async () => {
      const newestOne = await openPayments.newest(payment);
      if (!newestOne) return { end: 'confirming' };
      const kept = await noteEnd(newestOne);
      const found = await askOnce(kept);
      // What was bought beside it in the meantime may have spoken for it: then it is asked again.
      const newest = await openPayments.newest(payment);
      return JSON.stringify(newest?.proof) === JSON.stringify(kept.proof) ? found : undefined;
    },
    { isWanted: isHere, isAnswer: Boolean, longestPause: 60_000 },
  );
  // Whoever is back hears of it then.
  if (!answer || answer.end === 'confirming' || !isHere()) return { end: 'confirming' };
  // Nobody waits for that: the player hears of the end before a press on "Pay" can miss the payment.
  if (answer.end === 'silent') void openPayments.change(payment, { state: 'open' });
  else void (answer.end === 'paid' ? openPayments.keepBought(payment) : openPayments.drop(payment));
  return answer;
}

const asked = new Map<string, Promise<Confirmation>>();

/** How long a player looks at a loader before hearing that the payment is being confirmed. */
export const PATIENCE = 6_000;

/**
 * Finds out how a payment has ended, however long that takes. Whoever else asks hears the same.
 * `onLate` is called when the player has waited long enough.
 */
export async function confirmPayment(
  payment: OpenPayment,
  onLate?: () => unknown,
): Promise<Confirmation> {
  const { key } = payment;
  await openPayments.keep(payment);
  const asking = asked.get(key) ?? askUntilAnswered(payment).finally(() => void asked.delete(key));
  asked.set(key, asking);
  const timer = setTimeout(() => onLate?.(), PATIENCE);
  return asking.finally(() => clearTimeout(timer));
}
