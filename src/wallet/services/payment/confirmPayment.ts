import { serverClock } from '@/core/kit/serverClock';
import { within } from '@/core/kit/within';
import { askAgain } from '@/core/services/askAgain';
import { getServiceTime } from '@/core/services/getServiceTime';
import type { ApiResponse } from '@/core/services/http';
import type { PaymentOrder } from '@/core/services/records/money';
import { samePlayer } from '@/core/services/samePlayer';
import { isNewsDue, lookUpPayment, NEWS_TAKES } from './lookUpPayment';
import { openPayments, type OpenPayment } from './openPayments';

/**
 * paid: the player has got the thing. returned: the gateway took the money, but the thing was gone by then,
 * and the money lies in the wallet. refused: the service has never heard of the money that the gateway says
 * it has. cancelled: nothing was taken.
 */
type Answer =
  | { end: 'paid' | 'returned' | 'cancelled'; reply?: ApiResponse }
  | { end: 'refused'; at: 'verification'; reply?: ApiResponse };

/**
 * silent: the checkout has gone without a word, and the service has heard of no money since. The same order
 * may be opened again, which the gateway lets nobody pay twice.
 * confirming: nobody knows yet, and the player hears of it later; or it has been settled in another way.
 */
export type Confirmation = Answer | { end: 'silent' } | { end: 'confirming' };

/** As long as an order waits for its payment: after that, the gateway takes none. */
const ORDER_LIVES = 15 * 60_000;

type Since = Pick<OpenPayment, 'since'>;

/** By the service's clock. The phone's own may be hours off, and decides nothing. */
const isOlder = ({ since }: Since, age: number) =>
  serverClock.isMeasured() && serverClock.now() - since > age;

export const canStillBePaid = (order: Since) => !isOlder(order, ORDER_LIVES);

/** Whether its order can be paid as it was, with what the wallet has set aside for it. */
export const canBeOpened = (
  payment: OpenPayment | undefined,
): payment is OpenPayment & { order: PaymentOrder } =>
  payment?.order !== undefined &&
  (payment.state === 'open' || payment.state === 'lost') &&
  canStillBePaid(payment);

async function askOnce(payment: OpenPayment, beSilent: () => void): Promise<Answer | undefined> {
  const { state } = payment;
  if (state === 'bought') return { end: 'paid' };
  const isLapsed = isOlder(payment, ORDER_LIVES + NEWS_TAKES);
  const isDue = isNewsDue(payment);
  const found = await lookUpPayment(payment);
  // Nobody needs to hear any more that an order was not paid which has lapsed by now.
  if (!found) return state === 'unpaid' && isLapsed ? { end: 'cancelled' } : undefined;
  const { end, reply } = found;
  if (end !== 'unpaid') return { end, reply };
  const canGatewayHaveIt = state === 'open' || state === 'paid' || state === 'lost';
  if (!canGatewayHaveIt) return { end: 'cancelled' };
  // A "no" is not the last word: the gateway tells the service too, in its own time.
  if (isLapsed) {
    return state === 'paid' ? { end: 'refused', at: 'verification', reply } : { end: 'cancelled' };
  }
  if (isDue) {
    if (state === 'lost') await openPayments.change(payment, { state: 'open' });
    beSilent();
  }
  return undefined;
}

/** The checkout has ended by now. When, is noted as soon as the service has told the time. */
async function noteEnd(payment: OpenPayment): Promise<OpenPayment> {
  // Just after a start only the phone's own clock is known.
  const endedAt = await getServiceTime();
  if (payment.endedAt || !serverClock.isMeasured()) return payment;
  await openPayments.change(payment, { endedAt });
  return { ...payment, endedAt };
}

/** Nobody waits for that: the player hears of the end before a press on "Pay" can miss the payment. */
export const noteAnswer = (payment: OpenPayment, { end }: Pick<Answer, 'end'>) =>
  end === 'paid' ? openPayments.change(payment, { state: 'bought' }) : openPayments.drop(payment);

async function askUntilAnswered(
  payment: OpenPayment,
  beSilent: () => void,
  onPause: (askNow: () => void) => void,
): Promise<Answer | { end: 'confirming' }> {
  const isHere = samePlayer(payment.userId);
  const answer = await askAgain<Answer | { end: 'confirming' } | undefined>(
    async () => {
      const before = await openPayments.newest(payment);
      const found = before && (await askOnce(await noteEnd(before), beSilent));
      const after = await openPayments.newest(payment);
      // It may have been settled in another way meanwhile, or the answer speak of another purchase.
      if (!after) return { end: 'confirming' };
      return before?.proof && !after.proof ? undefined : found;
    },
    { isWanted: isHere, isAnswer: Boolean, onPause },
  );
  // Whoever is back hears of it then.
  if (!answer || answer.end === 'confirming' || !isHere()) return { end: 'confirming' };
  void noteAnswer(payment, answer);
  return answer;
}

type Asking = {
  end: ReturnType<typeof askUntilAnswered>;
  /** A minute after the checkout the service still knows of no money. */
  silence: Promise<void>;
  askNow: () => void;
};

const askings = new Map<string, Asking>();

/** Finds out how a payment has ended, however long that takes. Whoever else asks hears the same, and need not wait. */
export function askForEnd(payment: OpenPayment): Asking {
  const { key } = payment;
  const known = askings.get(key);
  known?.askNow();
  if (known) return known;
  let beSilent = () => {};
  let askNow = () => {};
  const silence = new Promise<void>((resolve) => (beSilent = resolve));
  const asked = askUntilAnswered(payment, beSilent, (end) => (askNow = end));
  const asking = { silence, askNow: () => askNow(), end: asked.finally(() => askings.delete(key)) };
  askings.set(key, asking);
  return asking;
}

/** The same for a player who waits, until a minute has brought no news: then a lost checkout may be tried again. */
export function hearEnd(payment: OpenPayment, later?: 'confirming'): Promise<Confirmation> {
  const { end, silence } = askForEnd(payment);
  const word = payment.state === 'lost' ? 'silent' : later;
  return word ? Promise.race([end, silence.then(() => ({ end: word }) as const)]) : end;
}

/** How long a player looks at a loader before hearing that the payment is being confirmed. */
export const PATIENCE = 6_000;

/**
 * The same for whoever pays now, or wants to: a minute after the checkout they need not wait any longer, whatever the
 * service says, and hear of the end later. `onLate` is called when they have waited long enough.
 */
export async function confirmPayment(
  payment: OpenPayment,
  onLate?: () => unknown,
): Promise<Confirmation> {
  const { state, endedAt = serverClock.now() } = payment;
  if (state === 'unpaid') {
    return (await within(PATIENCE, askForEnd(payment).end)) ?? { end: 'silent' };
  }
  const left = endedAt + NEWS_TAKES + PATIENCE - serverClock.now();
  const timer = setTimeout(() => onLate?.(), PATIENCE);
  const end = await within(Math.max(PATIENCE, left), hearEnd(payment, 'confirming'));
  clearTimeout(timer);
  return end ?? { end: 'confirming' };
}
