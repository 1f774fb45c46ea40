import { createSignal } from '@/core/kit/createSignal';
import { serverClock } from '@/core/kit/serverClock';
import { appState } from '@/core/services/appState';
import { askForEnd } from './confirmPayment';
import { isBeingConfirmed, openPayments, type OpenPayment } from './openPayments';
import { paymentsUnderWay } from './paymentsUnderWay';
import { tellPaymentEnd } from './tellPaymentEnd';
import { unansweredOrders } from './unansweredOrders';

type AnsweredLater = {
  id: string;
  isPaid: boolean;
  /** When the player was told, in time that runs on evenly. */
  at: number;
};

/** Payments that have ended when nobody waited for them any more: what money buys may have changed. */
export const answeredLater = createSignal<readonly AnsweredLater[]>([]);

/** As long as the app's short message stands. */
const READING = 3_000;

/**
 * Whether an earlier payment for the same thing has come through since the press on "Pay", or so shortly before
 * that the player may not have read of it: then they mean that one, and buy no second.
 */
export const hasJustBeenPaid = (id: string, pressedAt: number) =>
  answeredLater
    .get()
    .some((payment) => payment.isPaid && payment.id === id && payment.at > pressedAt - READING);

export const noteAnsweredLater = (id: string, isPaid: boolean) =>
  answeredLater.set([...answeredLater.get(), { id, isPaid, at: serverClock.elapsed() }]);

/** The player knows that they have it: the next press means another one. */
export async function forgetPaid(id: string): Promise<void> {
  const bought = { id, userId: appState.getUser()?.userId ?? '' };
  await openPayments.forgetBought(bought);
  await unansweredOrders.end(bought);
}

const followed = new Set<string>();

/** Finds out how a payment has ended that no screen waits for, hands over what was bought, and tells the player. */
export async function followPayment(payment: OpenPayment, handOver?: () => unknown): Promise<void> {
  const { key, id, title, isFree, state } = payment;
  if (followed.has(key)) return;
  followed.add(key);
  const { end, silence } = askForEnd(payment);
  /** They have been told to wait, or the app was closed while a balance paid. */
  let isWaiting = isBeingConfirmed(payment) || state === 'paying';
  void silence.then(() => {
    if (state !== 'lost') return;
    isWaiting = false;
    // Whoever pays again already would read that as a word about what they pay now.
    if (!paymentsUnderWay.areThere()) tellPaymentEnd({ end: 'silent', title, isFree });
  });
  const answer = await end;
  followed.delete(key);
  if (answer.end === 'confirming') return;
  const isPaid = answer.end === 'paid';
  if (isPaid) await handOver?.();
  // Of what was never paid the player need not hear.
  if (answer.end !== 'cancelled' || isWaiting) tellPaymentEnd({ ...answer, title, isFree });
  noteAnsweredLater(id, isPaid);
  if (isPaid) await forgetPaid(id);
}

/**
 * Takes up what an earlier run of the app has left open, after each sign-in: what was paid is handed
 * over, and what was not gives its share of the wallet back.
 */
export async function resumePayments(): Promise<void> {
  const userId = appState.getUser()?.userId;
  if (!userId) return;
  const payments = await openPayments.of(userId);
  payments.filter(openPayments.isLeftOver).forEach((payment) => void followPayment(payment));
}
