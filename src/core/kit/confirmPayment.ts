import { appState } from '@/core/services/appState';
import { doPut, isNoAnswer, type ApiResponse } from '@/core/services/http';
import { snackbarRef } from '@/core/services/snackbarRef';
import { textKeys } from '@/texts/textKeys';
import { translationFn } from '@/texts/translation';
import { openPayments, type OpenPayment } from './openPayments';

export type Confirmation =
  | { end: 'paid'; by: 'checkout' }
  | { end: 'refused'; at: 'verification'; reply: ApiResponse }
  | { end: 'confirming' };

/** How long a player looks at a loader before hearing that the payment is still being confirmed. */
const PATIENCE = 30_000;

const wait = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** A broken service or a lapsed sign-in says nothing about the money. */
const hasAnswered = (reply: ApiResponse) =>
  !isNoAnswer(reply) && reply.code !== 401 && !(reply.code >= 500);

async function askUntilAnswered(payment: OpenPayment): Promise<Confirmation> {
  const { userId, confirmation } = payment;
  let pause = 1_000;
  // After a sign-out it stays on the device, for when that player comes back.
  while (confirmation && appState.getUser()?.userId === userId) {
    const reply = await doPut(confirmation.url, confirmation.body);
    if (hasAnswered(reply)) {
      await openPayments.drop(payment);
      return confirmation.paidStatuses.includes(reply.status)
        ? { end: 'paid', by: 'checkout' }
        : { end: 'refused', at: 'verification', reply };
    }
    await wait(pause);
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
function tellPlayer({ end }: Confirmation) {
  if (end === 'paid') snackbarRef.showSnackbar(translationFn(textKeys.paymentSuccess), 'success');
  if (end === 'refused') snackbarRef.showSnackbar(translationFn(textKeys.paymentFailed), 'error');
}

/** Tells the service of a payment that the gateway has taken, as often as it needs. */
export async function confirmPayment(payment: OpenPayment): Promise<Confirmation> {
  const asking = ask(payment);
  const answer = await Promise.race([asking, wait(PATIENCE)]);
  if (answer) return answer;
  void asking.then(tellPlayer);
  return { end: 'confirming' };
}

/** Takes up what an earlier run of the app has left open. For after each sign-in. */
export async function resumePayments(): Promise<void> {
  const userId = appState.getUser()?.userId;
  if (!userId) return;
  const payments = await openPayments.of(userId);
  payments
    .filter(({ confirmation }) => confirmation)
    .forEach((payment) => void ask(payment).then(tellPlayer));
}
