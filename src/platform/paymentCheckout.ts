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

export const paymentCheckout = {
  /** Resolves when the player has paid; rejects with the gateway's own record when not. */
  async open(options: CheckoutOptions): Promise<CheckoutResult> {
    const { default: checkout } = await import('react-native-razorpay');
    return checkout.open(options);
  },
};
