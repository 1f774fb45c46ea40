import { statusString } from '@/core/config/statusString';
import { cryptoService } from '@/core/services/cipher';
import { doPut } from '@/core/services/http';
import { razorpayService, type PaidOrder } from '@/core/services/razorpayService';
import type { GatewayError, PaymentOrder } from '@/core/services/records/money';
import { confirmPayment, type Confirmation } from './confirmPayment';
import { openPayments, type OpenPayment, type PaymentCall } from './openPayments';

/** The calls that tell the service how the checkout ended. */
export type PaymentVerification = {
  onSuccess: (result: PaidOrder) => PaymentCall;
  onFailure: (failure: GatewayError) => PaymentCall;
  /** Answers to the first by which the purchase is complete. */
  paidStatuses?: readonly string[];
};

export type Checkout = {
  /** What the checkout says is paid for. */
  name?: string;
  /** The order's key comes as it is, not enciphered. */
  isKeyPlain?: boolean;
  /** Absent where the gateway's own notice to the service is enough. */
  verification?: PaymentVerification;
};

export type CheckoutEnd = { end: 'refused'; at: 'checkout' } | { end: 'cancelled' } | Confirmation;

type OpenOrder = OpenPayment & { order: PaymentOrder };
type Outcome = { result: PaidOrder } | { failure: GatewayError };

const usualPaidStatuses = [statusString.success, statusString.transactionAlreadyCompleted];

/** The gateway says it in another place on each platform. */
const isCancelled = (failure: GatewayError) => /cancel/i.test(JSON.stringify(failure));

async function open({ name, isKeyPlain }: Checkout, payment: OpenOrder): Promise<Outcome> {
  const { order, userId } = payment;
  const razorpayKey = isKeyPlain
    ? order.apiKey
    : await cryptoService.getDecryptedString(order.apiKey, userId.slice(0, 16));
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

async function finishPaid(
  payment: OpenPayment,
  result: PaidOrder,
  verification: PaymentVerification | undefined,
): Promise<Confirmation> {
  if (!verification) {
    await openPayments.drop(payment);
    return { end: 'paid', by: 'checkout' };
  }
  const { onSuccess, paidStatuses = usualPaidStatuses } = verification;
  return confirmPayment({ ...payment, confirmation: { ...onSuccess(result), paidStatuses } });
}

/**
 * Opens the checkout for an order and sees it through. `isReopened`: the app was closed during
 * the first checkout of this order, so nobody knows how that one ended.
 */
export async function checkOut(
  checkout: Checkout,
  payment: OpenOrder,
  isReopened: boolean,
): Promise<CheckoutEnd> {
  const { verification } = checkout;
  await openPayments.keep(payment);
  const outcome = await open(checkout, payment);
  if ('result' in outcome) return finishPaid(payment, outcome.result, verification);

  const { failure } = outcome;
  // Without a word of the gateway the order stays open, and the next try goes on with it.
  if (failure.silence === 'unopened') return { end: 'refused', at: 'checkout' };
  if (failure.silence === 'lost') return { end: 'confirming' };
  // The gateway may refuse the order just because it was paid the first time.
  if (isReopened && !isCancelled(failure)) return { end: 'confirming' };
  const call = verification?.onFailure(failure);
  // Frees what the service has reserved, so that the next try finds it.
  if (call) await doPut(call.url, call.body);
  await openPayments.drop(payment);
  return isCancelled(failure) ? { end: 'cancelled' } : { end: 'refused', at: 'checkout' };
}
