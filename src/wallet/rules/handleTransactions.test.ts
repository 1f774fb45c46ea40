/*
 * Runs whole records through handleTransactions and reads the rows back as short text, so that a
 * case can state sign, title and detail lines in a few words. The records pass through the real
 * flow tables, tellers and translations, and a changed text in any of these can fail a case. Two
 * further tests look at what the text leaves out: the picture and the amount.
 */
import { practiceGamesImages } from '@/assets/images/practiceGames';
import { walletImages } from '@/assets/images/wallet';
import type { Transaction } from '@/core/services/records/money';
import { translationFn } from '@/core/services/translation';
import { handleTransactions, type Currency } from './handleTransactions';

/**
 * The reader of every row: tell passes this userId, so a record made by "me" counts as the
 * reader's own.
 */
const me = { userId: 'me', userName: 'Asha' };
const ravi = { userId: 'ravi', userName: 'Ravi' };

/**
 * transactionFlow is required because it picks both the title and the teller; the rest falls back
 * to the defaults in tell.
 */
type Given = Partial<Transaction> & { transactionFlow: string };

/**
 * Builds a full record from the few fields of a case and flattens the row that comes out of it.
 */
const tell = (record: Given, currency: Currency) => {
  // The defaults describe a debit that the reader has made. The case's record is spread after
  // them, so its own createdBy or transactionType wins.
  const common = { _id: 't1', transactionType: 'debit', createdAt: '', createdBy: me } as const;
  const row = handleTransactions({ ...common, ...record }, currency, 'me', translationFn);
  // A rupee line gets the ₹ sign and no colon, so a case also proves which of the two kinds of
  // line was made.
  const lines = row.options.map((option) =>
    'rupees' in option ? `${option.label} ₹${option.rupees}` : `${option.label}: ${option.value}`,
  );
  // The first two lines are the same in every row.
  return { ...row, sign: row.isCredit ? '+' : '-', type: lines[1], lines: lines.slice(2) };
};

const transfer = { transactionFlow: 'user_zelk_transfer', createdFor: ravi } as const;
/**
 * Turns the sides round: Ravi has made the record and the reader is the other side, so isOwn is
 * false.
 */
const fromRavi = { createdBy: ravi, createdFor: me } as const;
const setOf = (setType: string) => ({ quizSetId: 's1', otherInfo: { setType } });

// The detail lines come last as a rest parameter, so a case lists as many as it expects, and one
// line too many fails as well. The two cases named "an award" differ in sign because only
// user_zelk_transfer and user_reward turn into a credit for the player who did not make them;
// jorvaxen_reward keeps the debit of the defaults.
test.each<[string, Currency, Given, sign: string, title: string, ...lines: string[]]>([
  ['sent', 'zelks', transfer, '-', 'Zelks transferred', 'Transferred to: Ravi'],
  [
    'got, though the record says debit',
    'zelks',
    { ...transfer, ...fromRavi },
    '+',
    'Zelks received',
    'Transferred by: Ravi',
  ],
  [
    'an award',
    'zelks',
    { transactionFlow: 'user_reward', awardedForFlowType: 'mcq', ...fromRavi },
    '+',
    'Awarded',
    'Awarded on: Quiz',
    'Awarded by: Ravi',
  ],
  [
    'an award for something new',
    'zelks',
    { transactionFlow: 'jorvaxen_reward', awardedForFlowType: 'constructor', ...fromRavi },
    '-',
    'Zelks rewarded',
    'Rewarded on: constructor',
    'Rewarded by: Ravi',
  ],
  [
    'the common lines in their order',
    'wallet',
    {
      transactionFlow: 'pass_purchase',
      message: 'Thanks',
      transactionDetail: { postTitle: 'One' },
      otherInfo: { postTitle: 'Two', planType: 'Yearly', participantInfo: { name: 'Ravi' } },
    },
    '-',
    'Pro pass purchased',
    'Post Title: One',
    'Post Title: Two',
    'Plan type: Yearly',
    'Message: Thanks',
    'Referred to: Ravi',
  ],
  [
    'money for Zelks that came through the gateway',
    'wallet',
    { transactionFlow: 'zelk_purchase', transactionType: 'credit' },
    '+',
    'Amount loaded from razorpay',
  ],
  [
    'a lifeline of a quiz',
    'zelks',
    {
      transactionFlow: 'mcq_lifeline_redeem',
      otherInfo: { lifelineOptionToRedeem: 'fifty_fifty' },
    },
    '-',
    '50:50 - Quiz lifeline',
  ],
  [
    'a badge',
    'zelks',
    {
      transactionFlow: 'user_badge_level_reward',
      transactionType: 'credit',
      otherInfo: { badgeKey: 'mcq_creator_milestone', level: 2 },
    },
    '+',
    'Quiz Master reward level 2',
  ],
  [
    'a friend who plays',
    'zelks',
    { transactionFlow: 'referral_mcq_participation_reward', transactionType: 'credit' },
    '+',
    'Referral Bonus',
    'Rewarded by: Asha',
    'Rewarded On: Quiz Participation',
  ],
  [
    'a note paid in part from the wallet, its detail as text',
    'wallet',
    {
      transactionFlow: 'note_buy',
      transactionAmount: 30,
      transactionDetail: '{"data":[{"notePrice":40},{"notePrice":"60"}]}',
    },
    '-',
    'Note bought',
    'Total Amount ₹100',
    'Wallet ₹30',
    'Other source ₹70',
  ],
  [
    'a note whose detail is broken',
    'wallet',
    { transactionFlow: 'notes', transactionAmount: 30, transactionDetail: '{"data' },
    '-',
    'Note bought',
    'Total Amount ₹30',
    'Wallet ₹30',
  ],
  [
    'a refund to the wallet only',
    'wallet',
    {
      transactionFlow: 'refund_note_buy',
      transactionType: 'credit',
      transactionDetail: { walletRefund: 40, rzPayRefund: 0 },
    },
    '+',
    'Note refund',
    'Wallet refund ₹40',
  ],
  [
    'a referral',
    'wallet',
    {
      transactionFlow: 'referral',
      transactionType: 'credit',
      transactionDetail: { referee: 'Ravi' },
    },
    '+',
    'Referral',
    'Referee name: Ravi',
  ],
  [
    'a set for an exam',
    'wallet',
    {
      transactionFlow: 'quiz_set_purchase',
      transactionDetail: setOf('ssc_cgl_tier_one_english_comprehension'),
    },
    '-',
    'New quiz set purchased - SSC-CGL: English Comprehension',
    'Quiz set Id: s1',
  ],
  [
    'a set of a kind that we do not know',
    'wallet',
    { transactionFlow: 'quiz_set_purchase', transactionDetail: setOf('new') },
    '-',
    'New quiz set purchased - KBC',
    'Quiz set Id: s1',
  ],
  ['a flow that we do not know', 'wallet', { transactionFlow: 'constructor' }, '-', 'constructor'],
])('%s', (_, currency, record, sign, title, ...lines) => {
  const row = tell(record, currency);
  // One array for all, so that a failure shows sign, title and lines together.
  expect([row.sign, row.displayText, ...row.lines]).toEqual([sign, title, ...lines]);
  // The type line must agree with the sign even where the record says otherwise: a transfer from
  // Ravi is stored as a debit and must read "credit".
  expect(row.type).toBe(`Transaction type: ${sign === '+' ? 'credit' : 'debit'}`);
});

test('pictures: of the flow, of the lifeline, of the level that was reached', () => {
  const picture = (record: Given) => tell(record, 'zelks').displayImage;
  const game = { transactionFlow: 'gtl_lifeline_redeemed' };
  const lifelineOptionToRedeem = { lifelineName: 'hint' };
  // The level is the only thing that varies, so a different picture can come from nothing else.
  const badge = (level: number) =>
    picture({
      transactionFlow: 'user_badge_level_reward',
      otherInfo: { badgeKey: 'mcq_creator_milestone', level },
    });
  // Without the name of a lifeline the picture of the game itself stays.
  expect(picture(game)).toEqual({ source: practiceGamesImages.guessTheLogo });
  expect(picture({ ...game, otherInfo: { lifelineOptionToRedeem } })).toEqual({
    source: practiceGamesImages.icHint,
    ground: 'yellow',
  });
  expect(badge(2)?.source).toEqual({ uri: expect.stringContaining('quiz_master_level_two') });
  // Level 5 has no picture. The teller then hands over an undefined displayImage, which replaces
  // the flow's own drawing, so the circle has none.
  expect(badge(5)).toBeUndefined();
  expect(picture({ transactionFlow: 'purchase' })?.source).toBe(walletImages.imgZelkPurchase);
});

test('amounts: Zelks in their own list, rupees to the paisa in the other', () => {
  // Both amounts stand in one record, so the currency alone decides which is shown: 20 as it is,
  // or 3.14159 rounded to 3.14.
  const record = { transactionFlow: 'purchase', zelkCount: 20, transactionAmount: 3.14159 };
  expect(tell(record, 'zelks').amount).toBe(20);
  expect(tell(record, 'wallet').amount).toBe(3.14);
  // A record without transactionAmount gives NaN at first, which falls back to 0.
  expect(tell({ transactionFlow: 'refund' }, 'wallet').amount).toBe(0);
});
