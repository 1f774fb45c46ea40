import { statusString } from '@/core/config/statusString';
import type { GatewayError, PaymentOrder } from '@/core/services/records/money';
import type { Question, Trace } from './openPayments';
import type { PaidOrder } from './razorpayService';
import type { PaymentVerification } from './sale';

/** What to ask the service by how the checkout has ended; nothing where that says it all. */
export type Endings = {
  paid: (result: PaidOrder) => Question | undefined;
  unpaid: (failure: GatewayError) => Question | undefined;
  /** The gateway's answer got lost: the money may have moved. */
  lost: (failure: GatewayError) => Question;
  /** The app was closed while the checkout was open. */
  closed: Question;
};

const { success, transactionAlreadyCompleted } = statusString;

/** The service hears of every end. An order that was not paid gives back what is reserved for it. */
export function endingsOf(verification: PaymentVerification, { orderId }: PaymentOrder): Endings {
  const giveUp = (failure: GatewayError): Question => ({
    ...verification.onFailure(failure),
    paidStatuses: [transactionAlreadyCompleted],
    else: 'cancelled',
  });
  const metaData = { order_id: orderId, payment_id: 'payment_id' };
  const error = { description: 'The app was closed during the checkout', metaData };
  return {
    paid: (result) => ({
      ...verification.onSuccess(result),
      paidStatuses: verification.paidStatuses ?? [success, transactionAlreadyCompleted],
      unpaidStatuses: verification.unpaidStatuses,
      else: 'refused',
    }),
    unpaid: giveUp,
    lost: giveUp,
    closed: giveUp({ error, errorInfo: error }),
  };
}

/** Only the gateway tells the service: where its word to the app is missing, the trace must do. */
export const endingsByTrace = (trace: Trace, before: number): Endings => ({
  paid: () => undefined,
  unpaid: () => undefined,
  lost: () => ({ ...trace, before, else: 'refused' }),
  closed: { ...trace, before, else: 'cancelled' },
});
