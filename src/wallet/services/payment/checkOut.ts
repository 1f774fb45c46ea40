import { cryptoService } from '@/core/services/cipher';
import type { GatewayError, PaymentOrder } from '@/core/services/records/money';
import { confirmPayment, type Confirmation } from './confirmPayment';
import { giveUpOrder } from './giveUpOrder';
import { openPayments, type OpenPayment } from './openPayments';
import { razorpayService, type PaidOrder } from './razorpayService';
import type { Sale } from './sale';
import { unansweredOrders } from './unansweredOrders';

export type CheckoutEnd = Confirmation | { end: 'refused'; at: 'checkout' };
type Outcome = { result: PaidOrder } | { failure: GatewayError };
type Checkout = Pick<Sale, 'name' | 'isKeyPlain' | 'verification'>;

/** What the gateway is to be paid for. */
export type Ordered = Omit<OpenPayment, 'state' | 'report'> & {
  order: PaymentOrder;
  /**
   * Its checkout was open before, and nobody knows how that ended. The gateway takes the money once. What would prove
   * that it did so then has to be as old.
   */
  openedBefore?: Pick<OpenPayment, 'proof'>;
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
  { openedBefore, ...payment }: Ordered,
  onLate: () => void,
): Promise<CheckoutEnd> {
  // For the next start, if the app is closed before the checkout ends.
  await openPayments.begin({ ...payment, state: 'open' });
  await unansweredOrders.end(payment);
  const outcome = await open(checkout, payment);

  async function confirm(change: Pick<OpenPayment, 'state' | 'report' | 'proof'>) {
    await openPayments.change(payment, change);
    return confirmPayment({ ...payment, ...change }, onLate);
  }
  if ('result' in outcome) {
    return confirm({ state: 'paid', report: checkout.verification?.onSuccess(outcome.result) });
  }
  const { failure } = outcome;
  const words = wordsOf(failure);
  if (openedBefore && saysPaid(words)) return confirm({ state: 'paid', ...openedBefore });
  if (words === '{}' || failure.silence === 'lost') return confirm({ state: 'lost' });
  // Perhaps the first checkout was paid, or this one comes to the screen all the same: the order stays.
  if (openedBefore || failure.silence === 'unopened') return unpaidEnd(words);
  const end = await giveUpOrder(checkout, payment, failure);
  return end && end.end !== 'silent' ? end : unpaidEnd(words);
}
