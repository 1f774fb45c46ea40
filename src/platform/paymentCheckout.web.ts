/*
 * Plays a payment through in the browser without a real gateway: it looks up the price of an
 * order, offers the possible outcomes in a dialog and posts the chosen one to the service. The
 * service's answer, not the button pressed, decides whether the checkout resolves or rejects.
 */
import { environment } from './environment';

import type { CheckoutOptions, CheckoutResult } from './paymentCheckout';

const gateway = () => `${environment.SOCIAL_BASE_URL}/dev/gateway`;

/** The gateway alone knows the amount; undefined when it does not answer. */
async function readAmount(orderId: string): Promise<string | undefined> {
  const reply = await fetch(`${gateway()}/order?orderId=${encodeURIComponent(orderId)}`);
  const { data } = (await reply.json()) as { data?: { amountInRupees: number } };
  return data?.amountInRupees.toLocaleString('en-IN', { style: 'currency', currency: 'INR' });
}

export const paymentCheckout = {
  /** The local quiz service plays the gateway. A page closed in the middle leaves the order open. */
  async open({ order_id, name, description, image }: CheckoutOptions): Promise<CheckoutResult> {
    // A failed lookup costs only the price: the dialog still opens, without a headline and with a
    // plain "Pay" on its button.
    const amount = await readAmount(order_id).catch(() => undefined);
    const { ask } = await import('./browserDialog');
    const { choice } = await ask({
      testID: 'checkout',
      place: 'bottom',
      picture: image,
      title: name,
      text: description,
      headline: amount,
      buttons: [
        { choice: 'pay', label: amount ? `Pay ${amount}` : 'Pay', tone: 'main' },
        { choice: 'fail', label: 'Let the payment fail', tone: 'danger' },
        { choice: 'cancel', label: 'Cancel' },
      ],
      escape: 'cancel',
    });
    // A failure or a cancel is posted too, so the service learns how the order ended.
    const reply = await fetch(`${gateway()}/pay`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ orderId: order_id, outcome: choice }),
    });
    const { data } = (await reply.json()) as { data?: CheckoutResult };
    // The payment id alone marks success. Otherwise the caller catches the service's data, or an
    // empty object, and not an Error.
    return data?.razorpay_payment_id ? data : Promise.reject(data ?? {});
  },
};
