import { createSignal } from '@/core/kit/createSignal';
import { appState } from '@/core/services/appState';
import { confirmPayment } from './confirmPayment';
import { isBeingConfirmed, openPayments, type OpenPayment } from './openPayments';
import { tellPaymentEnd } from './tellPaymentEnd';

/** Payments of an earlier run that have ended since: what money buys may have changed. */
export const answeredLater = createSignal<readonly { id: string; isPaid: boolean }[]>([]);

/** This file is read at the start: a checkout that began later is open now. */
const start = Date.now();
const isOfEarlierRun = (payment: OpenPayment) => isBeingConfirmed(payment) || payment.since < start;

async function resume(payment: OpenPayment) {
  const answer = await confirmPayment(payment);
  if (answer.end === 'confirming') return;
  if (answer.end !== 'cancelled') tellPaymentEnd(answer);
  answeredLater.set([...answeredLater.get(), { id: payment.id, isPaid: answer.end === 'paid' }]);
}

/**
 * Takes up what an earlier run of the app has left open, after each sign-in: what was paid is handed
 * over, and what was not gives its share of the wallet back.
 */
export async function resumePayments(): Promise<void> {
  const userId = appState.getUser()?.userId;
  if (!userId) return;
  const payments = await openPayments.of(userId);
  payments.filter(isOfEarlierRun).forEach((payment) => void resume(payment));
}
