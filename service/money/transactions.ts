/*
 * Turns stored bookings into the rows that the app lists. `history` picks and orders the bookings,
 * and the mappers then shape them one at a time; each mapper takes the language first, so that
 * what remains is a function of one booking. Stored amounts carry a sign, while a row shows the
 * bare size with 'debit' or 'credit' beside it.
 */
import type { Language } from '../core/records';
import { titleIn } from '../core/titleIn';
import { toRupees } from './rules/books';
import type { Booking, BookingDetails, WalletFlow, ZelkBooking } from './state';

const detailIn = ({ transactionDetail: detail }: BookingDetails, language: Language) =>
  detail?.postTitle === undefined
    ? detail
    : { ...detail, postTitle: titleIn(detail.postTitle, language) };

/**
 * The raw `flow`, `amount` and `at` are split off so that they reach the row only under its own
 * names. An amount of -20 reads as 'debit'; 0 would read as 'credit'.
 */
const common = <F extends string>(
  { _id, at, flow, amount, ...details }: Booking<F>,
  language: Language,
) => ({
  ...details,
  transactionDetail: detailIn(details, language),
  _id,
  transactionFlow: flow,
  transactionType: amount < 0 ? 'debit' : 'credit',
  createdAt: at,
});

export const walletTransaction = (language: Language) => (booking: Booking<WalletFlow>) => ({
  ...common(booking, language),
  transactionAmount: toRupees(Math.abs(booking.amount)),
});

export const zelkTransaction =
  (language: Language) =>
  ({ promotional, validUpto, ...booking }: ZelkBooking) => ({
    ...common(booking, language),
    zelkCount: Math.abs(booking.amount),
    validUpto,
  });

/** A row of the promotional list: only the promotional part of what came in or went out. */
export const promotionalTransaction = (language: Language) => (booking: ZelkBooking) => ({
  ...zelkTransaction(language)(booking),
  zelkCount: Math.abs(booking.promotional),
});

const awards: string[] = [
  'user_reward',
  'jorvaxen_reward',
  'user_email_verified_reward',
  'user_connections_count_reward',
  'user_practice_mcq_participation_streak_reward',
  'user_profile_mandatory_info_updated_reward',
  'user_badge_level_reward',
];

type Filter = 'all' | 'credit' | 'debit' | 'earned_awards';

/** Newest first. */
export const history = <B extends Booking<string>>(book: B[] = [], filter: Filter = 'all') =>
  book
    .filter(({ flow, amount }) => {
      // An amount of 0 passes neither this test nor the next.
      if (filter === 'credit') return amount > 0;
      if (filter === 'debit') return amount < 0;
      // Awards go by flow alone, whatever the sign. `filter` has made a new array, so the reversal
      // below leaves the player's book in its own order.
      return filter === 'all' || awards.includes(flow);
    })
    .reverse();
