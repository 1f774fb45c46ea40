/*
 * Runs sample notifications through both the wording and the target, so that what a player reads
 * and where a press leads are checked together. Real translations are used, which means that a
 * changed text shows up here as well. A last test fixes what counts as recent.
 */
import { routes } from '@/core/config/routes';
import { translationFn } from '@/core/services/translation';
import { createNotificationMessage, isRecent, type BellNotification } from './notifications';
import { getNotificationTarget } from './notificationTarget';

const wallet = { screen: routes.balancesAndHistory, data: { flow: 'wallet' } };
const zelks = { screen: routes.balancesAndHistory, data: { flow: 'zelks' } };
const quizzes = { flowType: 'mcq', postId: 'q1' };
/**
 * Written in lower case on purpose of the check: the expected texts say "Asha".
 */
const friend = { createdBy: { userName: 'asha' } };

/**
 * A row holds its name, the notification, the whole text and the screen it opens. The rows cover
 * the fallbacks too: an arena's 40 Zelks match its prizeAmountInInr of 40 and get the Zelks text,
 * a prize without figures gets the plain one, and a missing friend becomes "User". The action
 * 'constructor' shows that a name inherited by objects is not taken for a known kind.
 */
const cases: [name: string, BellNotification, text: string, target: object | undefined][] = [
  [
    'a prize in money and Zelks',
    { action: 'mcq_winners_prize_credited', otherInfo: { amount: 100, zelkCount: 50 } },
    '<b>Congrats !!</b> 🎉 Your prize money of ₹100 and 50 zelks has been credited to your wallet. Enjoy your rewards 💰',
    wallet,
  ],
  [
    "an arena's prize in Zelks",
    {
      action: 'mcq_arena_winners_prize_credited',
      otherInfo: { zelkCount: 40, prizeAmountInInr: 40 },
    },
    '<b>Congrats !!</b> 🎉 Your prize money of 40 zelks has been credited to your zelk balance for winning the quiz arena. Enjoy your rewards 💰',
    zelks,
  ],
  [
    'the fee of an arena that its host did not start',
    { action: 'mcq_arena_auto_cancelled_refund_credited', otherInfo: { zelkCount: 30 } },
    'Your registration amount has been refunded as host did not start the arena',
    zelks,
  ],
  [
    'the fee of an arena in which nobody answered',
    {
      action: 'mcq_arena_auto_cancelled_refund_credited',
      otherInfo: { zelkCount: 30, isUnanswered: true },
    },
    'Nobody answered a question in this arena, so everybody gets their entry fee back.',
    zelks,
  ],
  [
    'a prize without an amount',
    { ...quizzes, action: 'daily_series_mcq_winners_prize_credited' },
    '<b>Great news !!</b> Your prize money has been credited to your wallet for winning the quiz league. Enjoy your well-earned rewards! 💸🎉',
    { screen: routes.prizedQuizDetail, data: { mcqId: 'q1' } },
  ],
  [
    'a badge',
    {
      action: 'jx_zelks_credited',
      otherInfo: {
        flowType: 'user_badge_level_reward',
        badgeKey: 'mcq_creator_milestone',
        level: 2,
        zelkCount: 10,
      },
    },
    '<b>Free Gift for you from Vornelle  🎁  🎁</b> | You have been awarded <b>10 zelks</b> for achieving <b>Quiz Master 2</b> milestone',
    zelks,
  ],
  [
    'Zelks for a code, without the friend',
    { action: 'jx_zelks_credited', flowType: 'pass', otherInfo: {} },
    '<b>Congrats !!</b> You have received <b>Some</b> Zelks for using the referral code of User',
    zelks,
  ],
  [
    'a longer pass',
    {
      action: 'referral_pass_expiry_extended',
      otherInfo: { extensionInDays: 7, purchasedBy: { userName: 'Ravi' } },
    },
    '<b>Congratulations ! 🎉</b> The validity of your Pro pass has been extended by 7 days as your friend Ravi bought the pro pass using your referral',
    { screen: routes.purchasedPlanDetail },
  ],
  [
    'an award',
    { ...friend, ...quizzes, action: 'user_mcq_awarded', otherInfo: { awardName: 'gold' } },
    'Woohoo Asha awarded you <b>Gold</b> award on your Quiz. Keep creating valuable Quizzes',
    { screen: routes.prizedQuizDetail, data: { mcqId: 'q1' } },
  ],
  [
    'a new quiz',
    { ...friend, ...quizzes, action: 'jx_prized_mcq_registration_reminder' },
    'Asha just made a new prized quiz live. Register now',
    { screen: routes.prizedQuizDetail, data: { mcqId: 'q1' } },
  ],
  [
    'a kind that the app does not know',
    { ...friend, action: 'constructor' },
    'Notification message is not available',
    undefined,
  ],
];

test.each(cases)('%s is told, and leads on', (_, notification, text, target) => {
  const told = createNotificationMessage(notification, translationFn);
  const { appreciationMsg, userName, message, encouragingMsg, postTitle } = told;
  // The four parts are joined without a separator, so the spaces between them must come from the
  // builders themselves.
  const paragraph = [appreciationMsg, userName, message, encouragingMsg].join('');
  // A post title follows after " | "; when there is none, the empty array vanishes in flat() and
  // no separator is left behind.
  expect([paragraph, postTitle ?? []].flat().join(' | ')).toBe(text);
  expect(getNotificationTarget(notification)).toEqual(target);
});

test("recent is what has come since the player's own midnight, and what the makers say", () => {
  // Months count from 0, so 11 is December. The date is built in local time, because the rule goes
  // by the player's own day.
  const midnight = new Date(2026, 11, 30).getTime();
  // The clock stands one hour after midnight, or 3,600,000 milliseconds.
  const at = (time: number, action = 'mcq_user_registered') =>
    isRecent({ action, updatedAt: new Date(time).toISOString() }, midnight + 3_600_000);
  // The first moment of the day still belongs to it; one millisecond earlier is yesterday,
  // although barely an hour has passed.
  expect([at(midnight), at(midnight - 1)]).toEqual([true, false]);
  // Three days old, yet recent, because its action begins with 'jx'.
  expect(at(midnight - 3 * 86_400_000, 'jx_quizathon_added')).toBe(true);
  // Without a time a notification cannot be from today.
  expect(isRecent({ action: 'mcq_user_registered' }, midnight)).toBe(false);
});
