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

/**
 * unopened: the checkout has never come to the screen. lost: it is gone without a word, so nobody knows
 * whether the player has paid.
 */
export type CheckoutSilence = 'unopened' | 'lost';

/** How many milliseconds the app may stand in front and hear nothing. */
const PATIENCE = 5_000;

/**
 * Android opens the checkout as a screen before the app. It does not tell when that fails, nor always
 * when it takes that screen away: the app is just in front again. An iPhone draws it inside the app.
 */
function watchForSilence(tell: (silence: CheckoutSilence) => void): () => void {
  if (Platform.OS !== 'android') return () => undefined;
  let timer = setTimeout(tell, PATIENCE, 'unopened');
  const changes = AppState.addEventListener('change', (state) => {
    clearTimeout(timer);
    if (state === 'active') timer = setTimeout(tell, PATIENCE, 'lost');
  });
  return () => {
    clearTimeout(timer);
    changes.remove();
  };
}

export const paymentCheckout = {
  /**
   * Resolves when the player has paid; rejects with the gateway's own record when not, and with
   * `silence` when the gateway never got to say anything.
   */
  async open(options: CheckoutOptions): Promise<CheckoutResult> {
    const { default: checkout } = await import('react-native-razorpay');
    // Behind other apps no screen opens.
    await inFront();
    let stop = () => {};
    const silent = new Promise<never>((_, reject) => {
      stop = watchForSilence((silence) => reject({ silence }));
    });
    return Promise.race([checkout.open<CheckoutResult>(options), silent]).finally(stop);
  },
};
