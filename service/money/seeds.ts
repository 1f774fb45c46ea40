/*
 * Fills the books of the demo players with a past, so that balances, histories and notices have
 * something to show. Each booking runs through the ordinary booking functions with a moment set
 * back by some days. Balances are sums of these bookings, so changing one row changes the balance
 * that a player starts with.
 */
import { serviceAccount } from '../accounts/players';
import { demoPlayer } from '../accounts/seeds';
import type { Moment } from '../core/area';
import type { Text } from '../core/records';
import { day, iso } from '../core/times';
import { notify } from '../notifications/notify';
import { passTexts } from '../pass/texts';
import { bookRupees, bookZelks } from './books';
import { seedDemoHistory } from './demoHistory';
import type { WalletFlow } from './state';
import { moneyTexts } from './texts';

/**
 * Only the clock differs in the copy. Everything else in it is the same as in the given moment, so
 * bookings land in the same world.
 */
const daysAgo = (moment: Moment, days: number) => ({ ...moment, now: moment.now - days * day });

const monsoonTrivia = { en: 'Monsoon Trivia', hi: 'मानसून ट्रिविया' };
const sundaySports = { en: 'Sunday Sports Quiz', hi: 'रविवार का खेल क्विज़' };
const movieNight = { en: 'Movie Night', hi: 'मूवी नाइट' };
const heritage = { en: 'Heritage of India', hi: 'भारत की विरासत' };

/** ₹500 in all. */
const aaravsWallet: [number, number, WalletFlow, Text][] = [
  [20, 349, 'pass_purchase', passTexts.proPass],
  [20, -349, 'pass_purchase', passTexts.proPass],
  [12, 250, 'mcq_winner_prize', monsoonTrivia],
  [9, -10, 'mcq_registration', sundaySports],
  [8, 10, 'mcq_registration_reimbursement', sundaySports],
  [8, 50, 'zelk_purchase', moneyTexts.zelks],
  [8, -50, 'zelk_purchase', moneyTexts.zelks],
  [5, -20, 'mcq_registration', movieNight],
  [5, 80, 'arena_winner_prize', movieNight],
  [2, 190, 'mcq_winner_prize', heritage],
];

/**
 * The validity counts from the day of the gift, not from today: one given 18 days ago has 12 days
 * left, one given 9 days ago has 21.
 */
const giveWelcomeZelks = (moment: Moment, userId: string, days: number) => {
  const then = daysAgo(moment, days);
  bookZelks(then, userId, 50, 'jorvaxen_reward', {
    validUpto: iso(then.now + 30 * day),
    awardedForFlowType: 'generic_promotion',
    createdBy: serviceAccount,
  });
  notify(then, userId, {
    action: 'promotional_zelks_credited',
    flowType: 'zelks',
    flowBasedImage: 'zelks',
    otherInfo: { zelkCount: 50 },
  });
};

/**
 * These repeat the two `mcq_winner_prize` rows of the wallet above, in days, title and amount.
 * Change both together, or a notice will tell of a prize that the history does not have.
 */
const prizes = [
  { days: 12, postTitle: monsoonTrivia, amount: 250 },
  { days: 2, postTitle: heritage, amount: 190 },
];

export const seedMoney = (moment: Moment) => {
  seedDemoHistory(moment);
  const [aarav, diya] = [demoPlayer(moment, 0), demoPlayer(moment, 1)];
  // The rows run from the oldest to the newest, the order that the books keep. The running sum
  // never falls below zero: 349, 0, 250, 240, 250, 300, 250, 230, 310, 500.
  for (const [days, rupees, flow, postTitle] of aaravsWallet) {
    bookRupees(daysAgo(moment, days), aarav._id, rupees, flow, {
      transactionDetail: { postTitle },
    });
  }
  bookRupees(daysAgo(moment, 4), diya._id, 40, 'mcq_winner_prize', {
    transactionDetail: { postTitle: sundaySports },
  });
  // 120 Zelks: a welcome, two achievements and a purchase.
  giveWelcomeZelks(moment, aarav._id, 18);
  giveWelcomeZelks(moment, diya._id, 9);
  const createdBy = serviceAccount;
  bookZelks(daysAgo(moment, 17), aarav._id, 10, 'user_email_verified_reward', { createdBy });
  bookZelks(daysAgo(moment, 16), aarav._id, 10, 'user_profile_mandatory_info_updated_reward', {
    createdBy,
  });
  // The Zelks for the ₹50 that the wallet shows as credited and debited on the same day.
  bookZelks(daysAgo(moment, 8), aarav._id, 50, 'purchase');
  for (const { days, postTitle, amount } of prizes) {
    notify(daysAgo(moment, days), aarav._id, {
      action: 'mcq_winners_prize_credited',
      flowType: 'wallet',
      postType: 'mcq',
      postTitle,
      otherInfo: { amount, prizeAmountInInr: amount },
    });
  }
};
