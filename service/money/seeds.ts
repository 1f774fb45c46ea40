import { serviceAccount } from '../accounts/players';
import { demoPlayer } from '../accounts/seeds';
import type { Moment } from '../core/area';
import { day, iso } from '../core/times';
import { notify } from '../notifications/notify';
import { bookRupees, bookZelks } from './books';
import { seedDemoHistory } from './demoHistory';
import type { WalletFlow } from './state';

const daysAgo = (moment: Moment, days: number) => ({ ...moment, now: moment.now - days * day });

/** ₹500 in all. */
const aaravsWallet: [number, number, WalletFlow, string][] = [
  [20, 349, 'pass_purchase', 'Pro Pass'],
  [20, -349, 'pass_purchase', 'Pro Pass'],
  [12, 250, 'mcq_winner_prize', 'Monsoon Trivia'],
  [9, -10, 'mcq_registration', 'Sunday Sports Quiz'],
  [8, 10, 'mcq_registration_reimbursement', 'Sunday Sports Quiz'],
  [8, 50, 'zelk_purchase', 'Zelks'],
  [8, -50, 'zelk_purchase', 'Zelks'],
  [5, -20, 'mcq_registration', 'Movie Night'],
  [5, 80, 'arena_winner_prize', 'Movie Night'],
  [2, 190, 'mcq_winner_prize', 'Heritage of India'],
];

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

const prizes = [
  { days: 12, postTitle: 'Monsoon Trivia', amount: 250 },
  { days: 2, postTitle: 'Heritage of India', amount: 190 },
];

export const seedMoney = (moment: Moment) => {
  seedDemoHistory(moment);
  const [aarav, diya] = [demoPlayer(moment, 0), demoPlayer(moment, 1)];
  for (const [days, rupees, flow, postTitle] of aaravsWallet) {
    bookRupees(daysAgo(moment, days), aarav._id, rupees, flow, {
      transactionDetail: { postTitle },
    });
  }
  bookRupees(daysAgo(moment, 4), diya._id, 40, 'mcq_winner_prize', {
    transactionDetail: { postTitle: 'Sunday Sports Quiz' },
  });
  // 120 Zelks: a welcome, two achievements and a purchase.
  giveWelcomeZelks(moment, aarav._id, 18);
  giveWelcomeZelks(moment, diya._id, 9);
  const createdBy = serviceAccount;
  bookZelks(daysAgo(moment, 17), aarav._id, 10, 'user_email_verified_reward', { createdBy });
  bookZelks(daysAgo(moment, 16), aarav._id, 10, 'user_profile_mandatory_info_updated_reward', {
    createdBy,
  });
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
