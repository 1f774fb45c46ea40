import { createSignal } from '@/core/kit/createSignal';
import { nextChance } from '@/core/kit/nextChance';
import { appState } from '@/core/services/appState';
import { doPut, hasAnswered, type ApiResponse } from '@/core/services/http';
import { snackbarRef } from '@/core/services/snackbarRef';
import { translationFn } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { findWalletPayment } from './findWalletPayment';
import { openPayments, type OpenPayment } from './openPayments';

type Answer =
  | { end: 'paid'; by: 'checkout' | 'wallet' }
  | { end: 'refused'; at: 'verification'; reply?: ApiResponse };

/** `later` brings the answer, if one can come before the app is closed. */
export type Confirming = { end: 'confirming'; later?: Promise<Confirmation> };
export type Confirmation = Answer | Confirming;

/** How long a player looks at a loader before hearing that the payment is being confirmed. */
const PATIENCE = 6_000;

const wait = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

async function askOnce({ confirmation, since }: OpenPayment): Promise<Answer | undefined> {
  if (!confirmation) return undefined;
  if (confirmation === 'walletHistory') {
    const hasPaid = await findWalletPayment(since);
    if (hasPaid === undefined) return undefined;
    return hasPaid ? { end: 'paid', by: 'wallet' } : { end: 'refused', at: 'verification' };
  }
  const { url, body, paidStatuses } = confirmation;
  const reply = await doPut(url, body);
  // A lapsed sign-in says nothing about the money.
  if (!hasAnswered(reply) || reply.code === 401) return undefined;
  return paidStatuses.includes(reply.status)
    ? { end: 'paid', by: 'checkout' }
    : { end: 'refused', at: 'verification', reply };
}

async function askUntilAnswered(payment: OpenPayment): Promise<Confirmation> {
  let pause = 1_000;
  // After a sign-out it stays on the device, for when that player comes back.
  while (appState.getUser()?.userId === payment.userId) {
    const answer = await askOnce(payment);
    if (answer) {
      await openPayments.drop(payment);
      return answer;
    }
    await nextChance(pause);
    pause = Math.min(2 * pause, 60_000);
  }
  return { end: 'confirming' };
}

const asked = new Map<string, Promise<Confirmation>>();

function ask(payment: OpenPayment) {
  const key = `${payment.userId}/${payment.id}`;
  const asking = asked.get(key) ?? askUntilAnswered(payment).finally(() => void asked.delete(key));
  asked.set(key, asking);
  return asking;
}

/** For an answer that comes when the player has long gone on. */
function tellPlayer(answer: Confirmation) {
  const { paymentFailed, paymentSuccess } = textKeys;
  if (answer.end === 'paid') snackbarRef.showSnackbar(translationFn(paymentSuccess), 'success');
  if (answer.end === 'refused') {
    snackbarRef.showSnackbar(answer.reply?.message || translationFn(paymentFailed), 'error');
  }
}

/** Finds out about a payment for which money may have moved, however long that takes. */
export async function confirmPayment(payment: OpenPayment): Promise<Confirmation> {
  await openPayments.keep(payment);
  const asking = ask(payment);
  const answer = await Promise.race([asking, wait(PATIENCE)]);
  if (answer) return answer;
  void asking.then(tellPlayer);
  return { end: 'confirming', later: asking };
}

/** An earlier payment for the same thing, while nobody knows its end yet. */
export async function findConfirming(id: string): Promise<Confirming | undefined> {
  const userId = appState.getUser()?.userId ?? '';
  const open = (await openPayments.of(userId)).find((payment) => payment.id === id);
  return open?.confirmation && { end: 'confirming', later: ask(open) };
}

/** Payments of an earlier run that the service has answered since: what money buys may have changed. */
export const answeredLater = createSignal<readonly { id: string; isPaid: boolean }[]>([]);

/** Takes up what an earlier run of the app has left open. For after each sign-in. */
export async function resumePayments(): Promise<void> {
  const userId = appState.getUser()?.userId;
  if (!userId) return;
  const payments = await openPayments.of(userId);
  payments
    .filter(({ confirmation }) => confirmation)
    .forEach(async (payment) => {
      const answer = await ask(payment);
      tellPlayer(answer);
      if (answer.end === 'confirming') return;
      const answered = { id: payment.id, isPaid: answer.end === 'paid' };
      answeredLater.set([...answeredLater.get(), answered]);
    });
}
