/*
 * Takes one order through the gateway's checkout and reports its end to the caller. The order is
 * checked, turned into checkout options and opened, and the result goes to one callback through
 * `tell`, which logs what that callback throws. A refusal passes through `withErrorInfo` first, so
 * that the order's number travels with it. The returned promise carries no outcome; it resolves
 * once the callback has finished.
 */
import { imageUrls } from '@/core/config/imageUrls';
import { formatString } from '@/core/kit/text';
import { appState } from '@/core/services/appState';
import { logger } from '@/core/services/logger';
import type { GatewayError, GatewayResult, PaymentOrder } from '@/core/services/records/money';
import { defaultTheme } from '@/core/theme/defaultTheme';
import {
  paymentCheckout,
  type CheckoutOptions,
  type CheckoutResult,
} from '@/platform/paymentCheckout';
import { textKeys } from '@/texts/textKeys';

/** An order that the service has made, with the gateway key already deciphered. */
export type CheckoutOrder = Partial<PaymentOrder> & {
  razorpayKey: string;
  orderId: string;
  onPaymentSuccess?: (result: PaidOrder) => unknown;
  onPaymentFailure?: (error: GatewayError) => unknown;
};

export type PaidOrder = CheckoutResult & Pick<GatewayResult, 'orderId'> & Partial<GatewayResult>;

/** Opens the checkout. Exactly one of the order's callbacks is called, once. */
async function initRazorpayPaymentGateway(order: CheckoutOrder): Promise<void> {
  const { razorpayKey, orderId, transactionId, extendedOrderId } = order;
  // An empty string counts as missing too, and the checkout stays closed.
  if (!razorpayKey || !orderId) {
    logger.error('Razorpay Key and Order ID are mandatory');
    return tell(order.onPaymentFailure, { error: 'Mandatory fields missing' });
  }
  // Declared outside the `try` so that the success callback runs after it. Inside, its error could
  // be taken for a refusal of money already paid.
  let paid: CheckoutResult;
  try {
    paid = await paymentCheckout.open(getCheckoutOptions(order));
  } catch (error) {
    return tell(order.onPaymentFailure, withErrorInfo(error, orderId));
  }
  return tell(order.onPaymentSuccess, {
    ...paid,
    transactionId,
    extendedOrderId,
    orderId: paid.razorpay_order_id || orderId,
  });
}

/** What goes wrong in the caller's own code says nothing about the payment. */
async function tell<Outcome>(listener: ((it: Outcome) => unknown) | undefined, outcome: Outcome) {
  try {
    // Awaiting catches a rejected promise as well as a direct throw.
    await listener?.(outcome);
  } catch (error) {
    logger.error('ERROR ::: found in razorpayService in a callback', error);
  }
}

function getCheckoutOptions(order: CheckoutOrder): CheckoutOptions {
  const { razorpayKey, orderId, currency = 'INR', name = '', flowType, transactionId } = order;
  const player = appState.getUser();
  return {
    key: razorpayKey,
    order_id: orderId,
    currency,
    name: textKeys.vorNelle,
    description:
      order.description || formatString(textKeys.razorpayTransactionDescription, { name }),
    prefill: player && { name: player.name, email: player.email, contact: player.mobileNumber },
    image: imageUrls.razorpayImageLogoUrl,
    theme: { color: defaultTheme.systemColorAmberDark },
    notes: { flowType, transactionId, orderId },
  };
}

/** The service wants to know which order failed. A record that has `errorInfo` stays as it is. */
export function withErrorInfo(thrown: unknown, orderId = ''): GatewayError {
  // A thrown 'x' becomes `{ error: 'x' }` and ends as `errorInfo.description` 'x'.
  const record: GatewayError & { details?: { error?: unknown } } =
    typeof thrown === 'object' && thrown !== null ? thrown : { error: thrown };
  if (record.errorInfo) return record;
  const cause = record.error ?? record.details?.error;
  // A null from `details` also counts as an object here, and spreading it adds nothing.
  const errorInfo = typeof cause === 'object' ? cause : { description: cause };
  const metaData = { order_id: orderId, payment_id: 'payment_id' };
  // `metaData` stands before the spread, so one that the cause brings along replaces it.
  return { ...record, errorInfo: { metaData, ...errorInfo } };
}

export const razorpayService = { initRazorpayPaymentGateway };
