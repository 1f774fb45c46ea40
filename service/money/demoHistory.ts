/*
 * Books a past for a demo player: wallet rows first, then Zelk rows, then transfers with a friend,
 * and payout records last. The tables give days before now, and each booking goes through the
 * ordinary booking functions at a moment set back by that many days. Players and their referrals
 * must exist before it runs, since the friends are found by `referredBy`.
 */
import { byOf } from '../accounts/players';
import { demoPlayer } from '../accounts/seeds';
import type { Player } from '../accounts/state';
import { picture } from '../core/addresses';
import type { Moment } from '../core/area';
import { newId } from '../core/ids';
import { day, iso } from '../core/times';
import { lifelineNames } from '../quizzes/state';
import { bookRupees, bookZelks } from './books';
import type { BookingDetails, PayoutLink, WalletFlow, ZelkFlow } from './state';

/**
 * What Aarav did in his first weeks: one of nearly everything that the app has words for. In the end
 * nothing of it is left, in the wallet or of the Zelks.
 */
type Row<Flow> = [daysAgo: number, amount: number, flow: Flow, details?: BookingDetails];

const about = (transactionDetail: BookingDetails['transactionDetail']) => ({ transactionDetail });
const onlyWord = (lifelineOptionToRedeem: string) => ({ otherInfo: { lifelineOptionToRedeem } });
/**
 * Here the lifeline is an object with a name, while `onlyWord` gives the bare string: the `gtl`
 * and `kbc` rows use this shape, the `mcq_lifeline_redeem` rows the other.
 */
const inGame = (lifelineName: string) => ({
  otherInfo: { lifelineOptionToRedeem: { lifelineName } },
});

/**
 * Days and rupees pair with the `payout_initiated` rows below: 50 on day 36, 100 on day 24. The
 * row of day 35 puts the cancelled 50 back, so a change here needs one there.
 */
const payouts: [daysAgo: number, rupees: number, status: PayoutLink['status']][] = [
  [36, 50, 'cancelled'],
  [24, 100, 'completed'],
];

/**
 * Oldest first, and the order counts: a booking that would take the wallet below 0 is refused, and
 * the loop over these rows doesn't look at the answer. The balance runs 100, 70, 30, 70, 175 and
 * so on, stands at 100 before the last payout and ends at 0. Of the refund of day 53 only the
 * wallet's 40 is booked; the 60 is just a detail.
 */
const rupees: Row<WalletFlow>[] = [
  [58, 100, 'referral', about({ referee: 'Ananya', referrer: 'Aarav' })],
  [
    56,
    -30,
    'solution_buy',
    about({ postTitle: { en: 'Puzzles with Clocks', hi: 'घड़ी वाली पहेलियां' } }),
  ],
  [
    54,
    -40,
    'note_buy',
    about({
      postTitle: { en: 'World Capitals', hi: 'दुनिया की राजधानियां' },
      data: [{ notePrice: 40 }, { notePrice: 60 }],
    }),
  ],
  [53, 40, 'refund_note_buy', about({ walletRefund: 40, rzPayRefund: 60 })],
  [
    50,
    105,
    'note_sell',
    about({
      postTitle: { en: 'Rivers of India', hi: 'भारत की नदियां' },
      data: [{ notePrice: 105 }],
    }),
  ],
  [
    48,
    -50,
    'session_enrollment',
    about({ postTitle: { en: 'How to Read Faster', hi: 'तेज़ी से कैसे पढ़ें' } }),
  ],
  [46, -25, 'talent_hunt_registration', about({ eventTitle: 'Voice of the Week' })],
  [
    44,
    -30,
    'quizathon_registration',
    about({ postTitle: { en: 'Monsoon Quizathon', hi: 'मानसून क्विज़ाथॉन' } }),
  ],
  [
    43,
    30,
    'refund',
    about({ postTitle: { en: 'Monsoon Quizathon', hi: 'मानसून क्विज़ाथॉन' }, walletRefund: 30 }),
  ],
  [
    42,
    -20,
    'mcq_registration',
    about({ postTitle: { en: 'Capitals of the World', hi: 'दुनिया की राजधानियां' } }),
  ],
  [
    41,
    20,
    'mcq_registration_refund',
    about({ postTitle: { en: 'Capitals of the World', hi: 'दुनिया की राजधानियां' } }),
  ],
  [36, -50, 'payout_initiated'],
  [35, 50, 'payout_canceled'],
  [33, -10, 'mcq_registration', about({ postTitle: { en: 'Friday Arena', hi: 'फ्राइडे एरीना' } })],
  [
    32,
    10,
    'arena_host_cancellation_refund',
    about({ postTitle: { en: 'Friday Arena', hi: 'फ्राइडे एरीना' } }),
  ],
  [24, -100, 'payout_initiated'],
];

const getZelkRows = (aarav: Player, friends: Player[]): Row<ZelkFlow>[] => {
  const [ananya, vihaan] = friends.map(byOf);
  const me = byOf(aarav);
  // Up to the registration of day 26 these rows leave 31 Zelks. The transfers afterwards take 25
  // net, so 6 remain for lifelines at 2 each, enough for three names.
  return [
    [57, 20, 'spin_the_wheel_reward'],
    [56, 10, 'referral_mcq_participation_reward', { createdBy: ananya, createdFor: me }],
    [52, 5, 'gtl_correct_answer_reward'],
    [52, -2, 'gtl_lifeline_redeemed', inGame('hint')],
    [49, 10, 'taf_level_completed_reward'],
    [47, 5, 'user_quiz_of_the_day_participation_reward'],
    [
      45,
      15,
      'user_reward',
      {
        createdBy: vihaan,
        createdFor: me,
        awardedForFlowType: 'mcq',
        message: 'What a quiz!',
        awardInfo: {
          displayImage: { cfUrl: picture('app/badges/ic_quiz_master_level_one.webp') },
        },
      },
    ],
    [30, -2, 'kbc_lifeline_redeemed', inGame('fifty_fifty')],
    [
      26,
      -30,
      'mcq_registration',
      about({ postTitle: { en: 'Arena of Friends', hi: 'दोस्तों का एरीना' } }),
    ],
    ...lifelineNames.map((name): Row<ZelkFlow> => [26, -2, 'mcq_lifeline_redeem', onlyWord(name)]),
  ];
};

/** Both sides have a record of it. */
const sendZelks = (moment: Moment, from: Player, to: Player, count: number) => {
  const details = { createdBy: byOf(from), createdFor: byOf(to) };
  // Same flow with opposite signs, so transfers add up to 0 over all players.
  bookZelks(moment, from._id, -count, 'user_zelk_transfer', details);
  bookZelks(moment, to._id, count, 'user_zelk_transfer', details);
};

export const seedDemoHistory = (moment: Moment) => {
  const aarav = demoPlayer(moment, 0);
  const { players } = moment.world.accounts;
  const friends = [...players.values()].filter(({ referredBy }) => referredBy === aarav._id);
  // Only the time changes; the copy still books into the same world.
  const ago = (days: number) => ({ ...moment, now: moment.now - days * day });

  for (const [days, amount, flow, details] of rupees) {
    bookRupees(ago(days), aarav._id, amount, flow, details);
  }
  for (const [days, amount, flow, details] of getZelkRows(aarav, friends)) {
    bookZelks(ago(days), aarav._id, amount, flow, details);
  }
  // The transfers need at least one referred friend, who gets 25, gives back 10 and gets 10 again.
  const [ananya] = friends;
  sendZelks(ago(23), aarav, ananya, 25);
  sendZelks(ago(22), ananya, aarav, 10);
  sendZelks(ago(21), aarav, ananya, 10);

  // The wallet side is already booked from `rupees`, so only the records are added, in paise: 50
  // becomes 5000.
  for (const [days, amount, status] of payouts) {
    const _id = newId(moment.random);
    moment.world.money.payouts.set(_id, {
      _id,
      userId: aarav._id,
      amount: amount * 100,
      contactInfo: {
        contact: aarav.mobileNumber ?? '',
        email: aarav.email ?? '',
        name: aarav.name,
      },
      status,
      createdAt: iso(ago(days).now),
    });
  }
};
