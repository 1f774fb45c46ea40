/** @jest-environment node */
import { day, minute, nextMidnight } from '../../core/times';
import type { Client } from '../../testing/client';
import { setClock } from '../../testing/quizPlayer';
import { aarav, diya, service } from '../../testing/twoPlayers';
import type { QuizWish } from '../madeQuiz/makeQuiz';

/**
 * Starts in ten minutes unless the wish says otherwise, which leaves registration open. The sums
 * in these tests count from 500 rupees for aarav, who has a pass, and 40 for diya, who has none.
 */
const makeQuiz = (wish: QuizWish = {}) => service.makeQuiz({ startsInSeconds: 600, ...wish }).mcqId;
/**
 * What is in `more` is spread last, so it can add a code, a token or a plan, and would also
 * replace the fields before it.
 */
const register = (client: Client, mcqId: string, paymentPlatform = 'jx_wallet', more = {}) =>
  client.post('/v1/api/user/mcq/register', { mcqId, paymentPlatform, ...more });
const wallet = async (client: Client) =>
  (await client.get('/v1/api/wallet/transaction/amount/total')).data.walletAmount;
const detail = async (client: Client, mcqId: string) =>
  (await client.get(`/v2/api/user/mcq/minimal/detail/get?mcqid=${mcqId}`)).data;

// The number is what the player still pays. The pass takes off at most 10 in these rows: 10
// becomes 0 and 25 becomes 15, while a knockout has no pass benefit and keeps its 10.
test.each<[string, QuizWish, number]>([
  ['a pass covers a small fee', { participationFeeInInr: 10 }, 0],
  ['a pass takes ₹10 off a larger one', { participationFeeInInr: 25 }, 15],
  ['a pass does nothing for a knockout', { participationFeeInInr: 10, mcqType: 'knockout' }, 10],
  ['a pass opens an exclusive quiz', { participationFeeInInr: 10, mcqType: 'pass_exclusive' }, 0],
])('%s', async (_, wish, price) => {
  const mcqId = makeQuiz(wish);
  // With jx_zelk a fee that is still due is answered with payment_required, so success in the free
  // rows also proves that nothing was left to pay.
  const platform = price === 0 ? 'jx_zelk' : 'jx_wallet';
  const reply = await register(aarav, mcqId, platform);
  expect(reply.status).toBe('success');
  expect(reply).not.toHaveProperty('data');
  expect(await wallet(aarav)).toBe(500 - price);
  expect(await detail(aarav, mcqId)).toMatchObject({
    hasUserRegistered: true,
    registrationCount: 1,
  });
});

// Each row breaks one condition of mayRegister and leaves the others alone, so a row that fails
// points to its condition. The last one relies on diya having no pass.
test.each<[string, QuizWish, object]>([
  ['it has started', { startsInSeconds: -1 }, {}],
  ['its places are taken', { maxAllowedRegistrations: 12, bots: 30, startsInSeconds: 1 }, {}],
  ['the rating is outside its range', { minAllowedVnr: 1000, maxAllowedVnr: 1299 }, {}],
  ['it is closed, and the code is missing', { mcqType: 'closed', lobbyJoiningCode: 'MANGO7' }, {}],
  [
    'it is closed, and the code is wrong',
    { mcqType: 'closed', lobbyJoiningCode: 'MANGO7' },
    { lobbyJoiningCode: 'MANGO8' },
  ],
  ['it is for members', { mcqType: 'pass_exclusive' }, {}],
])('nobody gets in when %s', async (_, wish, more) => {
  // All these refusals share one status; the reply does not tell a wrong code from a full quiz.
  const reply = await register(diya, makeQuiz(wish), 'jx_zelk', more);
  expect(reply.status).toBe('mcq_registration_not_allowed');
});

test('a closed quiz opens with its code', async () => {
  const mcqId = makeQuiz({ mcqType: 'closed', lobbyJoiningCode: 'MANGO7' });
  // Checking the code takes no place and is not remembered for the player: the registration below
  // has to send the code again.
  const check = await diya.get(`/v1/api/user/mcq/closed/code/check?mcqid=${mcqId}&ljc=MANGO7`);
  expect(check.data).toEqual({ isLobbyJoiningCodeValid: true });
  const reply = await register(diya, mcqId, 'jx_zelk', { lobbyJoiningCode: 'MANGO7' });
  expect(reply.status).toBe('success');
});

test('one place and one fee, however often it is asked for at once', async () => {
  const mcqId = makeQuiz({ participationFeeInInr: 15, maxAllowedRegistrations: 1 });
  // Sent together, without waiting for one another, so that a second request can arrive before the
  // first has finished.
  const replies = await Promise.all([1, 2, 3].map(() => register(diya, mcqId)));
  // Sorted, because any of the three may win. The losers hear that they are registered already,
  // not that the quiz is full, although its only place is gone.
  expect(replies.map(({ status }) => status).sort()).toEqual([
    'success',
    'user_already_registered',
    'user_already_registered',
  ]);
  // Charged once: 40 less 15.
  expect(await wallet(diya)).toBe(25);
  expect((await register(aarav, mcqId)).status).toBe('mcq_registration_not_allowed');
});

test('the last place goes to whoever pays first; the other one gets the money back', async () => {
  const mcqId = makeQuiz({ participationFeeInInr: 30, maxAllowedRegistrations: 1 });
  const verify = async (client: Client, orderId: string) => {
    const result = await client.checkout(orderId, 'pay');
    const path = '/v1/api/user/mcq/payment/gateway/success/verify';
    return (await client.put(path, { ...result, mcqId })).status;
  };
  // Both orders can be made for the single place, because an order holds none: only an entry
  // counts, and that is written when the order is handed over.
  const orders = await Promise.all([aarav, diya].map((one) => register(one, mcqId, 'razorpay')));
  expect(await verify(diya, orders[1].data.orderId)).toBe('success');
  // Verifying a paid order again must neither enrol nor charge a second time.
  expect(await verify(diya, orders[1].data.orderId)).toBe('transaction_already_completed');
  expect(await verify(aarav, orders[0].data.orderId)).toBe('payment_returned_to_wallet');
  // The pass had brought aarav's order down to 20, and that sum lands in the wallet: 500 and 20.
  // Diya paid her 30 through the gateway, so her 40 are untouched.
  expect([await wallet(aarav), await wallet(diya)]).toEqual([520, 40]);
});

test('the wallet pays what it can, and the gateway the rest', async () => {
  const mcqId = makeQuiz({ participationFeeInInr: 49 });
  expect((await register(diya, mcqId)).status).toBe('wallet_insufficient_balance');
  expect((await register(diya, mcqId, 'jx_zelk')).status).toBe('payment_required');
  const { data } = await register(diya, mcqId, 'jx_wallet_razorpay');
  const order = await diya.get(`/dev/gateway/order?orderId=${data.orderId}`);
  // The fee of 49 less the 40 in the wallet.
  expect(order.data.amountInRupees).toBe(9);
  // Nothing calls the verify route after this, unlike in the test before.
  await diya.checkout(data.orderId, 'pay');
  // The app was closed: the gateway's notice registers the player.
  service.shiftClock(minute);
  expect((await detail(diya, mcqId)).hasUserRegistered).toBe(true);
  expect(await wallet(diya)).toBe(0);
});

test('two quizzes at one time need the player’s word', async () => {
  // Both start in ten minutes, so they overlap. The title tells them apart in the reply, which has
  // to list the quiz already held and not the one asked for.
  const [one, other] = [makeQuiz({ title: 'First' }), makeQuiz()];
  await register(diya, one, 'jx_zelk');
  const { status, data } = await register(diya, other, 'jx_zelk');
  expect(status).toBe('user_already_registered_for_overlapping_quizzes');
  expect(data.overlappingMcqs).toMatchObject([{ _id: one, title: 'First' }]);
  // The token is made from the quiz and the player, so it confirms this quiz only.
  const again = { registrationToken: data.token };
  expect((await register(diya, other, 'jx_zelk', again)).status).toBe('success');
});

test('an arena clashes with all that begins while its host may start it', async () => {
  const players = [aarav.by.userId, diya.by.userId];
  // Those named in `players` have their entries from the beginning: diya never registers for the
  // arena and still clashes with it.
  const arena = makeQuiz({ mcqType: 'arena', players });
  // This one starts nine minutes before the arena's planned start. They clash because an arena is
  // compared by the earliest moment it may start.
  const soon = await register(diya, makeQuiz({ startsInSeconds: 60 }), 'jx_zelk');
  expect(soon.status).toBe('user_already_registered_for_overlapping_quizzes');
  expect(soon.data.overlappingMcqs).toMatchObject([{ _id: arena }]);
});

test('an arena that opened while a quiz ran does not clash with it once that is over', async () => {
  // A single question, so that a minute later this quiz is over while the arena has not yet
  // reached its start.
  makeQuiz({ startsInSeconds: 0, questionCount: 1, players: [diya.by.userId] });
  const arena = makeQuiz({ mcqType: 'arena', startsInSeconds: 600, players: [aarav.by.userId] });
  service.shiftClock(minute);
  const wish = { mcqId: arena, paymentPlatform: 'jx_wallet' };
  const reply = await diya.post('/v1/api/user/mcq/arena/quiz/register', wish);
  expect(reply.status).toBe('success');
});

test('an early bird pays less, with a token that holds for this quiz alone', async () => {
  // The early offer needs at least a day before the start; 25 hours leave one to spare.
  const mcqId = makeQuiz({ participationFeeInInr: 25, startsInSeconds: 25 * 3600 });
  const path = '/v1/api/user/mcq/registration/eligible/discount/get';
  const { data } = await diya.get(`${path}?mcqId=${mcqId}`);
  expect(data.eligibleDiscounts).toMatchObject([{ discountPercent: 10 }]);
  const [{ discountToken }] = data.eligibleDiscounts;
  // Starting in ten minutes, this quiz has no early offer, and its id would give another token
  // anyway.
  const other = makeQuiz({ participationFeeInInr: 25 });
  const refused = await register(diya, other, 'jx_wallet', { discountToken });
  expect(refused.status).toBe('invalid_prized_mcq_discount');
  // For a member the pass decides, and the token does not matter.
  expect((await register(aarav, other, 'jx_wallet', { discountToken })).status).toBe('success');
  expect((await register(diya, mcqId, 'jx_wallet', { discountToken })).status).toBe('success');
  // A tenth of 25 is 2.50, so 22.50 leave the 40. The refused attempt cost nothing.
  expect(await wallet(diya)).toBe(17.5);
});

test('a pass bought along counts for the quiz at once', async () => {
  const mcqId = makeQuiz({ participationFeeInInr: 10, mcqType: 'pass_exclusive' });
  const { data } = await diya.get('/v1/api/user/pass/active/all/get');
  const plans: { _id: string; displayPrice: number }[] = Object.values(data.passes[0].plansInfo);
  const plan = plans.find(({ displayPrice }) => displayPrice === 49);
  // Sent with the registration, the plan goes into the same order as the quiz.
  const along = { passId: data.passes[0]._id, passPlanId: plan?._id };
  const order = await register(diya, mcqId, 'jx_wallet_razorpay', along);
  await diya.checkout(order.data.orderId, 'pay');
  service.shiftClock(minute);
  expect((await detail(diya, mcqId)).hasUserRegistered).toBe(true);
  const after = await diya.get('/v1/api/user/pass/active/all/get');
  expect(after.data.hasUserPurchasedPass).toBe(true);
  // The 10 saved are the quiz fee. The pass has to be handed over before the player is enrolled,
  // since enrolling books the saving on it.
  expect(after.data.passes[0].savingsInfo.totalSavings).toBe(10);
});

describe('a pause of the pass', () => {
  const pause = () =>
    aarav.put('/v1/api/user/pass/membership/pause', { pauseForDays: 3, pausedBy: aarav.by });
  const resume = () => aarav.put('/v1/api/user/pass/membership/unpause', { unPausedBy: aarav.by });
  // Two days ahead lies inside the pause of three days.
  const inTwoDays = { participationFeeInInr: 49, startsInSeconds: (2 * day) / 1000 };
  // A pause begins at midnight: here the day is young.
  beforeEach(() => setClock(service, nextMidnight(Date.now()) + minute));
  const saved = async () =>
    (await aarav.get('/v1/api/user/pass/active/all/get')).data.passes[0].savingsInfo;

  test('cancels the quizzes in it, with their fees and savings, and nobody is called twice', async () => {
    const mcqId = makeQuiz(inTwoDays);
    const before = await saved();
    // The second round shows that fee and saving return exactly, also for somebody who left and
    // came back.
    for (let round = 0; round < 2; round += 1) {
      await register(aarav, mcqId);
      // The pass takes 10 off 49, so 39 are paid, and the pause returns those 39, not the full
      // fee.
      expect(await wallet(aarav)).toBe(461);
      expect((await saved()).totalSavings).toBe(before.totalSavings + 10);
      await pause();
      expect(await wallet(aarav)).toBe(500);
      expect(await saved()).toEqual(before);
      expect((await detail(aarav, mcqId)).hasUserRegistered).toBe(false);
      await resume();
    }
    await register(aarav, mcqId);
    // A job's `about` begins with the quiz id, followed by the player's. After three registrations
    // one call must remain, because planCall skips what is already planned.
    const calls = service.world.schedule.jobs.filter(
      ({ name, about }) => name === 'callPlayer' && about.startsWith(mcqId),
    );
    expect(calls).toHaveLength(1);
  });

  test('leaves its member in a league, which goes on after it', async () => {
    const mcqId = makeQuiz({ ...inTwoDays, mcqType: 'daily_prized_quiz_series' });
    await register(aarav, mcqId);
    await pause();
    expect(await detail(aarav, mcqId)).toMatchObject({
      hasUserRegistered: true,
      feedShareUrl: expect.stringMatching(/action=mcq-detail&mcqType=daily_prized_quiz_series$/),
    });
    // The pass took nothing off the 49 here, and the pause gave nothing back.
    expect(await wallet(aarav)).toBe(451);
  });

  test('keeps its member out of what starts in it, also who has paid a moment after it was agreed on', async () => {
    const mcqId = makeQuiz(inTwoDays);
    // The order has to exist before the pause: afterwards no new one can be made, as the next
    // registration shows.
    const { data } = await register(aarav, mcqId, 'razorpay');
    await pause();
    expect((await register(aarav, mcqId)).status).toBe('mcq_registration_not_allowed');
    const result = await aarav.checkout(data.orderId, 'pay');
    const path = '/v1/api/user/mcq/payment/gateway/success/verify';
    const paid = await aarav.put(path, { ...result, mcqId });
    expect(paid.status).toBe('payment_returned_to_wallet');
    // The 39 came through the gateway but return to the wallet, on top of the 500 that were never
    // touched.
    expect(await wallet(aarav)).toBe(539);
    // Before it begins, and for everybody else, all is as it was.
    expect((await register(aarav, makeQuiz(), 'jx_zelk')).status).toBe('success');
    expect((await register(diya, mcqId, 'razorpay')).status).toBe('success');
  });
});
