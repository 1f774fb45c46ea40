import type { CheckoutSilence } from '@/platform/paymentCheckout';
import type { By, Id, Iso, Media } from './common';
import type { Lifeline } from './question';

/** What the gateway's checkout opens for. The price is fixed in it by the service. */
export type PaymentOrder = {
  /** The gateway's key: enciphered, but for preparation sets. */
  apiKey: string;
  orderId: string;
  transactionId: Id;
  extendedOrderId?: string;
  currency?: string;
  name?: string;
  description?: string;
  flowType: string;
};

export type GatewayResult = {
  razorpay_payment_id: string;
  razorpay_order_id: string;
  razorpay_signature: string;
  orderId: string;
  transactionId?: Id;
  extendedOrderId?: string;
};

export type GatewayError = {
  silence?: CheckoutSilence;
  error?: unknown;
  errorInfo?: { metaData?: { order_id: string; payment_id: string } };
};

/** What a transaction was for. */
export type TransactionDetail = {
  postTitle?: string;
  eventTitle?: string;
  quizSetId?: Id;
  otherInfo?: { setType: string };
  data?: { notePrice: number }[];
  walletRefund?: number;
  rzPayRefund?: number;
  referee?: string;
  referrer?: string;
};

export type Transaction = {
  _id: Id;
  transactionFlow: string;
  transactionType: 'credit' | 'debit';
  createdAt?: Iso;
  /** Rupees, in lists of the wallet. */
  transactionAmount?: number;
  zelkCount?: number;
  createdBy?: Partial<By>;
  createdFor?: Partial<By>;
  message?: string;
  awardedForFlowType?: string;
  awardInfo?: { displayImage?: Media };
  /** Old records bring it as JSON text. */
  transactionDetail?: string | TransactionDetail;
  otherInfo?: {
    postTitle?: string;
    planType?: string;
    participantInfo?: { name: string };
    badgeKey?: string;
    level?: number;
    /** A word for live quizzes, a record for games. */
    lifelineOptionToRedeem?: Lifeline | { lifelineName: string };
  };
  /** Of promotional Zelks. */
  validUpto?: Iso;
};

export type PayoutLink = {
  _id: Id;
  link: string;
  /** In paise, unlike every other amount. */
  amount: number;
  contactInfo?: { contact?: string; email?: string; name?: string };
  status: 'active' | 'completed' | 'cancelled';
  createdAt?: Iso;
};

export type LifelineCount = {
  availableLifelineCount: number;
  totalLifelineCount: number;
  usedLifelineCount: number;
};

/** Lifelines for prized quizzes, sold together. */
export type LifelinePack = {
  _id: Id;
  title: string;
  description: string;
  lifelineCount: number;
  price: number;
  createdAt: Iso;
};

export type Discount = {
  discountPercent: number;
  discountToken: string;
  userBadgeLevel?: number;
  discountType:
    | 'prized_mcq_time_window_participation'
    | 'mcq_participation_badge_level'
    | 'prized_mcq_early_bird_registration'
    | 'spin_the_wheel_discount_reward';
};
