import { newSecret } from '../core/ids';
import type { By, Id, Iso, Media } from '../core/records';
import type { Savable } from '../core/savable';
import type { Title } from '../core/titleIn';

/**
 * What money moves for, in the names that the app's histories know. Every area adds those that it books
 * under: one for the wallet, one for Zelks.
 */
export interface WalletFlows {
  money:
    | 'zelk_purchase'
    | 'lifeline_pack_purchase'
    | 'payout_initiated'
    | 'payout_canceled'
    | 'referral'
    | 'refund';
  /** Of the maker's other apps: notes, lessons and competitions. */
  otherApps:
    | 'solution_buy'
    | 'note_buy'
    | 'refund_note_buy'
    | 'note_sell'
    | 'session_enrollment'
    | 'talent_hunt_registration'
    | 'mcq_registration_reimbursement';
}
export interface ZelkFlows {
  money: 'purchase' | 'user_zelk_transfer' | 'jorvaxen_reward' | 'promotion_expired';
  otherApps: 'user_reward' | 'referral_mcq_participation_reward';
  practice: 'user_quiz_of_the_day_participation_reward' | 'kbc_lifeline_redeemed';
}
export type WalletFlow = WalletFlows[keyof WalletFlows];
export type ZelkFlow = ZelkFlows[keyof ZelkFlows];

/** What the app shows when a row of the history is opened. */
export type BookingDetails = {
  createdBy?: By;
  createdFor?: By;
  message?: string;
  awardedForFlowType?: string;
  awardInfo?: { displayImage: Media };
  transactionDetail?: { postTitle?: Title; [more: string]: Savable | undefined };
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
  title: Title;
  /** The whole price and its two parts, in paise. */
  price: number;
  walletPart: number;
  /** It cannot be spent on anything else while the order is open. */
  isReserved: boolean;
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
