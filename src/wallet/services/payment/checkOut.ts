import { within } from '@/core/kit/within';
import { cryptoService } from '@/core/services/cipher';
import type { GatewayError } from '@/core/services/records/money';
import type { PaymentInfo } from '../../rules/paymentInfo';
import { checksByOwnedNumber, checksByVerification, type CheckoutChecks } from './checkoutChecks';
import { confirmPayment, PATIENCE, type Confirmation } from './confirmPayment';
import { openPayments, type PaymentCheck } from './openPayments';
import type { Waiting } from './payFromBalance';
import type { Ordered } from './placeOrder';
import { razorpayService, type PaidOrder } from './razorpayService';
import type { Sale } from './sale';

/** left: the player had gone before the checkout could open, and nothing was taken. */
export type CheckoutEnd = Confirmation | { end: 'refused'; at: 'checkout' } | { end: 'left' };
type Outcome = { result: PaidOrder } | { failure: GatewayError };
type Checkout = Pick<Sale, 'name' | 'isKeyPlain' | 'verification'>;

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

function findChecks(
  { verification }: Checkout,
  { order, before, payment }: Ordered,
  { totalPayableAmount: amount }: PaymentInfo,
): CheckoutChecks | undefined {
  if (verification) return checksByVerification(verification, order);
  if (before === undefined) return undefined;
  // What can no longer be had comes back as money, as much as the gateway took.
  const refund = { history: 'wallet', type: 'credit', flow: 'refund', amount } as const;
  return checksByOwnedNumber(before, { ...refund, after: payment.since });
}

/** Opens the gateway's checkout, and finds out what has come of it. */
export async function checkOut(
  checkout: Checkout,
  ordered: Ordered,
  info: PaymentInfo,
  { onLate, hasLeft }: Waiting,
): Promise<CheckoutEnd> {
  const { payment } = ordered;
  const checks = findChecks(checkout, ordered, info);
  const confirm = (check: PaymentCheck, late?: () => unknown) =>
    confirmPayment({ ...payment, check, isBeingConfirmed: late !== undefined }, late);
  if (hasLeft()) {
    // The share of the wallet that was set aside for the order is free again.
    if (checks && checkout.verification) void confirm(checks.left);
    return { end: 'left' };
  }
  // For the next start, if the app is closed before the checkout ends.
  if (checks) await openPayments.keep({ ...payment, check: checks.left, isBeingConfirmed: false });

  const outcome = await open(checkout, ordered);
  if ('result' in outcome) {
    if (checks) return confirm(checks.paid(outcome.result), onLate);
    await openPayments.dropPaid(payment);
    return { end: 'paid' };
  }

  const { failure } = outcome;
  const words = wordsOf(failure);
  if (words === '{}' || failure.silence === 'lost') {
    return checks ? confirm(checks.lost(failure), onLate) : { end: 'confirming' };
  }
  const check = checks?.unpaid(failure);
  if (!check) {
    await openPayments.drop(payment);
    return unpaidEnd(words);
  }
  const end = await within(PATIENCE, confirm(check));
  return end?.end === 'paid' || end?.end === 'returned' ? end : unpaidEnd(words);
}
