import { statusString } from '@/core/config/statusString';
import { within } from '@/core/kit/within';
import { cryptoService } from '@/core/services/cipher';
import type { GatewayError, PaymentOrder } from '@/core/services/records/money';
import { confirmPayment, PATIENCE, type Confirmation } from './confirmPayment';
import { openPayments, type Question } from './openPayments';
import type { Ordered } from './placeOrder';
import { razorpayService, type PaidOrder } from './razorpayService';
import type { PaymentVerification, Sale } from './sale';

export type CheckoutEnd = Confirmation | { end: 'refused'; at: 'checkout' };
type Outcome = { result: PaidOrder } | { failure: GatewayError };
type Checkout = Pick<Sale, 'name' | 'isKeyPlain' | 'verification'>;

const { success, transactionAlreadyCompleted } = statusString;

const hasArrived = (verification: PaymentVerification, result: PaidOrder): Question => ({
  ...verification.onSuccess(result),
  paidStatuses: verification.paidStatuses ?? [success, transactionAlreadyCompleted],
  else: 'refused',
});

/** Frees what the service has reserved for the order, unless it was paid after all. */
const giveUp = (verification: PaymentVerification, failure: GatewayError): Question => ({
  ...verification.onFailure(failure),
  paidStatuses: [transactionAlreadyCompleted],
  else: 'cancelled',
});

function appClosed({ orderId }: PaymentOrder): GatewayError {
  const metaData = { order_id: orderId, payment_id: 'payment_id' };
  const error = { description: 'The app was closed during the checkout', metaData };
  return { error, errorInfo: error };
}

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

/** Opens the gateway's checkout, and asks the service what has come of it. */
export async function checkOut(
  checkout: Checkout,
  ordered: Ordered,
  onLate: () => unknown,
): Promise<CheckoutEnd> {
  const { verification } = checkout;
  const { payment, order } = ordered;
  if (verification) {
    // For the next start, if the app is closed before the checkout ends.
    await openPayments.keep({ ...payment, question: giveUp(verification, appClosed(order)) });
  }
  const outcome = await open(checkout, ordered);
  if ('result' in outcome) {
    if (!verification) return { end: 'paid' };
    const question = hasArrived(verification, outcome.result);
    return confirmPayment({ ...payment, question }, onLate);
  }

  const words = wordsOf(outcome.failure);
  if (!verification) return unpaidEnd(words);
  const unpaid = { ...payment, question: giveUp(verification, outcome.failure) };
  // The gateway's answer got lost: the money may have moved.
  if (words === '{}' || outcome.failure.silence === 'lost') return confirmPayment(unpaid, onLate);
  const end = await within(PATIENCE, confirmPayment(unpaid));
  return end?.end === 'paid' ? end : unpaidEnd(words);
}
