import { newSecret } from '../core/ids';
import type { By, Id, Iso } from '../core/records';
import type { Savable } from '../core/savable';

export type WalletFlow =
  | 'mcq_registration'
  | 'mcq_registration_refund'
  | 'quizathon_registration'
  | 'mcq_winner_prize'
  | 'daily_series_mcq_winner_prize'
  | 'arena_winner_prize'
  | 'arena_host_cancellation_refund'
  | 'arena_mcq_auto_cancellation_refund'
  | 'zelk_purchase'
  | 'pass_purchase'
  | 'pass_referral_reward'
  | 'lifeline_pack_purchase'
  | 'quiz_set_purchase'
  | 'payout_initiated'
  | 'payout_canceled'
  | 'referral'
  | 'refund';

type GameSegment = 'gtl' | 'taf' | 'gtc' | 'gtm' | 'syno' | 'anto';

export type AchievementFlow =
  | 'user_email_verified_reward'
  | 'user_connections_count_reward'
  | 'user_practice_mcq_participation_streak_reward'
  | 'user_profile_mandatory_info_updated_reward'
  | 'user_badge_level_reward';

export type ZelkFlow =
  | 'purchase'
  | 'user_zelk_transfer'
  | 'jorvaxen_reward'
  | 'mcq_registration'
  | 'mcq_winner_prize'
  | 'daily_series_mcq_winner_prize'
  | 'arena_winner_prize'
  | 'arena_host_cancellation_refund'
  | 'arena_mcq_auto_cancelled_refund'
  | 'pass_referral_reward'
  | 'mcq_lifeline_redeem'
  | 'kbc_lifeline_redeemed'
  | `${GameSegment}_lifeline_redeemed`
  | `${GameSegment}_correct_answer_reward`
  | 'taf_level_completed_reward'
  | 'spin_the_wheel_reward'
  | 'promotion_expired'
  | AchievementFlow;

/** What the app shows when a row of the history is opened. */
export type BookingDetails = {
  createdBy?: By;
  createdFor?: By;
  message?: string;
  awardedForFlowType?: string;
  transactionDetail?: Record<string, Savable | undefined>;
  otherInfo?: Record<string, Savable | undefined>;
};

export type Booking<F extends string> = BookingDetails & {
  _id: Id;
  at: Iso;
  flow: F;
  /** Above 0 what came in, below 0 what went out: paise, Zelks or lifelines. */
  amount: number;
};

export type ZelkBooking = Booking<ZelkFlow> & {
  /** The part of `amount` that is promotional, with the same sign. */
  promotional: number;
  validUpto?: Iso;
};

export type Order = {
  /** The app's `transactionId`. */
  _id: Id;
  /** The name of the order at the gateway; the app's `orderId`. */
  gatewayOrderId: string;
  userId: Id;
  /** What kind of thing is bought: the key of its delivery. */
  flow: string;
  /** What exactly is bought; the delivery reads it. */
  item: Record<string, string | undefined>;
  title: string;
  /** The whole price and its two parts, in paise. */
  price: number;
  walletPart: number;
  gatewayPart: number;
  /** `returned`: paid, but the thing was gone by then, so the money lies in the wallet. */
  state: 'created' | 'paid' | 'delivered' | 'failed' | 'returned';
  paymentId?: string;
  createdAt: Iso;
};

export type PayoutLink = {
  _id: Id;
  userId: Id;
  /** Paise. */
  amount: number;
  contactInfo: { contact: string; email: string; name: string };
  status: 'active' | 'completed' | 'cancelled';
  createdAt: Iso;
};

export const emptyMoney = () => ({
  /** The books, by player, oldest booking first. A balance is the sum of its book. */
  wallets: new Map<Id, Booking<WalletFlow>[]>(),
  zelks: new Map<Id, ZelkBooking[]>(),
  lifelines: new Map<Id, Booking<string>[]>(),
  orders: new Map<Id, Order>(),
  payouts: new Map<Id, PayoutLink>(),
  /** With which the gateway signs its results. */
  gateway: { secret: newSecret() },
});
