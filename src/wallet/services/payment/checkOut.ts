import { within } from '@/core/kit/within';
import { cryptoService } from '@/core/services/cipher';
import type { GatewayError } from '@/core/services/records/money';
import { confirmPayment, PATIENCE, type Confirmation } from './confirmPayment';
import { endingsByTrace, endingsOf, type Endings } from './endings';
import { openPayments, type Question } from './openPayments';
import type { Ordered } from './placeOrder';
import { razorpayService, type PaidOrder } from './razorpayService';
import type { Sale } from './sale';

export type CheckoutEnd = Confirmation | { end: 'refused'; at: 'checkout' };
type Outcome = { result: PaidOrder } | { failure: GatewayError };
type Checkout = Pick<Sale, 'name' | 'isKeyPlain' | 'verification' | 'trace'>;

/** The gateway's own words. It says them in another place on each platform. */
function wordsOf({ errorInfo, ...failure }: GatewayError): string {
  const { metaData, ...info } = errorInfo ?? {};
  return JSON.stringify({ ...info, ...failure });
}

async function open({ name, isKeyPlain }: Checkout, { payment, order }: Ordered): Promise<Outcome> {
  const razorpayKey = isKeyPlain
    ? order.apiKey
    : await cryptoService.getDecryptedString(order.apiKey, payment.userId.slice(0, 16));
  return new Promise((resolve) => {
    void razorpayService.initRazorpayPaymentGateway({
      ...order,
      razorpayKey,
      name: name ?? order.name,
      onPaymentSuccess: (result) => resolve({ result }),
      onPaymentFailure: (failure) => resolve({ failure }),
    });
  });
}

const unpaidEnd = (words: string): CheckoutEnd =>
  /cancel/i.test(words) ? { end: 'cancelled' } : { end: 'refused', at: 'checkout' };

function findEndings({ verification, trace }: Checkout, ordered: Ordered): Endings | undefined {
  if (verification) return endingsOf(verification, ordered.order);
  return trace && ordered.before !== undefined ? endingsByTrace(trace, ordered.before) : undefined;
}

/** Opens the gateway's checkout, and finds out what has come of it. */
export async function checkOut(
  checkout: Checkout,
  ordered: Ordered,
  onLate: () => unknown,
): Promise<CheckoutEnd> {
  const { payment } = ordered;
  const endings = findEndings(checkout, ordered);
  const confirm = (question: Question, late?: () => unknown) =>
    confirmPayment({ ...payment, question }, late);
  // For the next start, if the app is closed before the checkout ends.
  if (endings) await openPayments.keep({ ...payment, question: endings.closed });

  const outcome = await open(checkout, ordered);
  if ('result' in outcome) {
    const question = endings?.paid(outcome.result);
    if (question) return confirm(question, onLate);
    await openPayments.drop(payment);
    return { end: 'paid' };
  }

  const { failure } = outcome;
  const words = wordsOf(failure);
  if (words === '{}' || failure.silence === 'lost') {
    return endings ? confirm(endings.lost(failure), onLate) : { end: 'confirming' };
  }
  const question = endings?.unpaid(failure);
  if (!question) {
    await openPayments.drop(payment);
    return unpaidEnd(words);
  }
  const end = await within(PATIENCE, confirm(question));
  return end?.end === 'paid' ? end : unpaidEnd(words);
}
