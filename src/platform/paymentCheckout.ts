import { AppState, Platform } from 'react-native';

import { inFront } from './inFront';

/** The gateway reads amount and currency from the order that `order_id` names. */
export interface CheckoutOptions {
  key: string;
  order_id: string;
  currency: string;
  name: string;
  description: string;
  image?: string;
  prefill?: { name?: string; email?: string; contact?: string };
  theme?: { color: string };
  notes?: Record<string, string | undefined>;
}

export interface CheckoutResult {
  razorpay_payment_id: string;
  razorpay_order_id?: string;
  razorpay_signature?: string;
}

/** How many milliseconds the screen may take to come. */
const PATIENCE = 5_000;

/**
 * Rejects when the app still stands in front: Android opens the checkout as a screen before it, and
 * does not tell when that fails. An iPhone draws it inside the app.
 */
const notOpened = () =>
  new Promise<never>((_, reject) => {
    if (Platform.OS !== 'android') return;
    const changes = AppState.addEventListener('change', () => {
      clearTimeout(timer);
      changes.remove();
    });
    const timer = setTimeout(() => {
      changes.remove();
      reject({ isUnopened: true });
    }, PATIENCE);
  });

export const paymentCheckout = {
  /**
   * Resolves when the player has paid; rejects with the gateway's own record when not, and with
   * `isUnopened` when there was nothing to pay on.
   */
  async open(options: CheckoutOptions): Promise<CheckoutResult> {
    const { default: checkout } = await import('react-native-razorpay');
    // Behind other apps no screen opens.
    await inFront();
    return Promise.race([checkout.open<CheckoutResult>(options), notOpened()]);
  },
};
