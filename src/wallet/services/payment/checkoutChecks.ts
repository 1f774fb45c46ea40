import type { GatewayError, PaymentOrder } from '@/core/services/records/money';
import type { HistoryRow, PaymentCheck } from './openPayments';
import type { PaidOrder } from './razorpayService';
import type { PaymentVerification } from './sale';

/** How to find out what has come of a payment, by how its checkout ended. */
export type CheckoutChecks = {
  /** The gateway says that it has the money. */
  paid: (result: PaidOrder) => PaymentCheck;
  /** The gateway says that it has none; nothing where the service need not hear it. */
  unpaid: (failure: GatewayError) => PaymentCheck | undefined;
  /** The gateway's answer got lost: the money may have moved. */
  lost: (failure: GatewayError) => PaymentCheck;
  /** The app was closed, or the player has left, before the checkout ended. */
  left: PaymentCheck;
};

/** The service hears of every end. An order that was not paid gives back what is reserved for it. */
export function checksByVerification(
  verification: PaymentVerification,
  { orderId }: PaymentOrder,
): CheckoutChecks {
  const giveUp = (failure: GatewayError): PaymentCheck => ({
    by: 'answer',
    ...verification.onFailure(failure),
  });
  const metaData = { order_id: orderId, payment_id: 'payment_id' };
  const error = { description: 'The player left before the checkout ended', metaData };
  return {
    paid: (result) => ({
      by: 'answer',
      ...verification.onSuccess(result),
      isPaidAtGateway: true,
    }),
    unpaid: giveUp,
    lost: giveUp,
    left: giveUp({ error, errorInfo: error }),
  };
}

/** The service hears from the gateway alone: what the player owns says whether it has. */
export function checksByOwnedNumber(before: number, refund: HistoryRow): CheckoutChecks {
  const wait = (): PaymentCheck => ({ by: 'ownedNumber', before, refund, isPaidAtGateway: true });
  return {
    paid: wait,
    unpaid: () => undefined,
    lost: wait,
    left: { by: 'ownedNumber', before },
  };
}
