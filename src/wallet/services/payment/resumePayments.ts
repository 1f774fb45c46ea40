import { createSignal } from '@/core/kit/createSignal';
import { appState } from '@/core/services/appState';
import { confirmPayment } from './confirmPayment';
import { isBeingConfirmed, openPayments, type OpenPayment } from './openPayments';
import { tellPaymentEnd } from './tellPaymentEnd';

/** Payments that have ended when nobody waited for them any more: what money buys may have changed. */
export const answeredLater = createSignal<readonly { id: string; isPaid: boolean }[]>([]);

/** Finds out how a payment has ended that no screen waits for. */
export async function followPayment(payment: OpenPayment): Promise<void> {
  const answer = await confirmPayment(payment);
  if (answer.end === 'confirming') return;
  // Of what was never paid the player need not hear, unless they were told to wait.
  if (answer.end !== 'cancelled' || isBeingConfirmed(payment))
    tellPaymentEnd({ ...answer, title: payment.title });
  if (answer.end === 'silent') return followUnheard(payment);
  answeredLater.set([...answeredLater.get(), { id: payment.id, isPaid: answer.end === 'paid' }]);
}

/** Goes on with one that has been let go, as it is kept by now. */
export async function followUnheard(payment: OpenPayment): Promise<void> {
  const newest = await openPayments.newest(payment);
  if (newest) await followPayment(newest);
}

/**
 * Takes up what an earlier run of the app has left open, after each sign-in: what was paid is handed
 * over, and what was not gives its share of the wallet back.
 */
export async function resumePayments(): Promise<void> {
  const userId = appState.getUser()?.userId;
  if (!userId) return;
  const payments = await openPayments.of(userId);
  payments.filter(openPayments.isOfEarlierRun).forEach((payment) => void followPayment(payment));
}
