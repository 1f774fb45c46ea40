import { within } from '@/core/kit/within';
import { cryptoService } from '@/core/services/cipher';
import type { GatewayError, PaymentOrder } from '@/core/services/records/money';
import { confirmPayment, PATIENCE, type Confirmation } from './confirmPayment';
import { openPayments, type OpenPayment, type PaymentReport } from './openPayments';
import type { Waiting } from './payFromBalance';
import { razorpayService, type PaidOrder } from './razorpayService';
import { followPayment, followUnheard } from './resumePayments';
import type { Sale } from './sale';

/** left: the player had gone before anything could be taken. */
export type CheckoutEnd = Confirmation | { end: 'refused'; at: 'checkout' } | { end: 'left' };
type Outcome = { result: PaidOrder } | { failure: GatewayError };
type Checkout = Pick<Sale, 'name' | 'isKeyPlain' | 'verification'>;

/** What the gateway is to be paid for. */
export type Ordered = Omit<OpenPayment, 'state' | 'report'> & {
  order: PaymentOrder;
  /** Its checkout was open before, and nobody knows how that ended. The gateway takes the money once. */
  isOpenedAgain?: boolean;
};

/** The gateway's own words. It says them in another place on each platform. */
function wordsOf({ errorInfo, ...failure }: GatewayError): string {
  const { metaData, ...info } = errorInfo ?? {};
  return JSON.stringify({ ...info, ...failure });
}

async function open(
  { name, isKeyPlain }: Checkout,
  { userId, order, title }: Pick<Ordered, 'userId' | 'order' | 'title'>,
): Promise<Outcome> {
  const razorpayKey = isKeyPlain
    ? order.apiKey
    : await cryptoService.getDecryptedString(order.apiKey, userId.slice(0, 16));
  return new Promise((resolve) => {
    void razorpayService.initRazorpayPaymentGateway({
      ...order,
      razorpayKey,
      // The service need not name it.
      name: name || order.name || title,
      onPaymentSuccess: (result) => resolve({ result }),
      onPaymentFailure: (failure) => resolve({ failure }),
    });
  });
}

const unpaidEnd = (words: string): CheckoutEnd =>
  /cancel/i.test(words) ? { end: 'cancelled' } : { end: 'refused', at: 'checkout' };

/** The gateway refuses an order that has been paid, and says why. */
const saysPaid = (words: string) => /already|[^a-z]paid/i.test(words);

/** Opens the gateway's checkout, and finds out what has come of it. */
export async function checkOut(
  checkout: Checkout,
  { isOpenedAgain, ...payment }: Ordered,
  { onLate, hasLeft }: Waiting,
): Promise<CheckoutEnd> {
  const { verification } = checkout;
  /** The service hears that nothing was paid, and sets free what it has kept for the order. */
  const giveUp = (failure: GatewayError) =>
    verification &&
    confirmPayment({ ...payment, state: 'unpaid', report: verification.onFailure(failure) });

  const opened = { ...payment, state: 'open' } as const;
  if (hasLeft() && isOpenedAgain) {
    // The first checkout may have been paid: the player hears of it once that is known.
    void followPayment(opened);
    return { end: 'confirming' };
  }
  if (hasLeft()) {
    const metaData = { order_id: payment.order.orderId, payment_id: 'payment_id' };
    const error = { description: 'The player left before the checkout opened', metaData };
    void (giveUp({ error, errorInfo: error }) ?? openPayments.drop(payment));
    return { end: 'left' };
  }
  // For the next start, if the app is closed before the checkout ends.
  await openPayments.keep(opened);

  const outcome = await open(checkout, payment);
  const confirmPaid = async (report?: PaymentReport): Promise<CheckoutEnd> => {
    if (report || payment.proof) {
      return confirmPayment({ ...payment, state: 'paid', report }, onLate);
    }
    await openPayments.keepBought(payment);
    return { end: 'paid' };
  };
  if ('result' in outcome) return confirmPaid(verification?.onSuccess(outcome.result));

  const { failure } = outcome;
  const words = wordsOf(failure);
  if (isOpenedAgain && saysPaid(words)) return confirmPaid();
  if (words === '{}' || failure.silence === 'lost') {
    const end = await confirmPayment({ ...payment, state: 'lost' }, onLate);
    if (end.end === 'silent') void followUnheard(opened);
    return end;
  }
  // Perhaps the first checkout was paid, or this one comes to the screen all the same: the order stays.
  if (isOpenedAgain || failure.silence === 'unopened') {
    void followPayment(opened);
    return unpaidEnd(words);
  }
  const given = giveUp(failure);
  if (!given) await openPayments.drop(payment);
  const end = given && (await within(PATIENCE, given));
  return end?.end === 'paid' || end?.end === 'returned' ? end : unpaidEnd(words);
}
