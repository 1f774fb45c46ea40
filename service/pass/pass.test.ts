/** @jest-environment node */
import { demoPlayers } from '../accounts/demoPlayers';
import { minute } from '../core/times';
import type { Service } from '../startService';
import { clientOf, signIn, startTestService, type Client } from '../testing/client';
import { plans } from './plans';

/**
 * One service runs for the whole file; only its contents are renewed between tests.
 */
let service: Service;
let [aarav, diya]: Client[] = [];
beforeAll(async () => {
  service = await startTestService();
});
beforeEach(async () => {
  // Exact sums such as 500 rupees or 50 Zelks are expected below, and they hold only if no booking
  // of an earlier test is left.
  service.reset();
  [aarav, diya] = await Promise.all(demoPlayers.map((player) => signIn(service, player)));
});
afterAll(() => service.stop());

const active = async (client: Client) =>
  (await client.get('/v1/api/user/pass/active/all/get')).data;
/**
 * The first plan, 365 days for 999 rupees. Most expected numbers below are worked out from it.
 */
const [year] = plans;
/**
 * `more` comes last, so a test can add a code or a token, or replace a field.
 */
const buy = (client: Client, more = {}) =>
  client.post('/v1/api/user/pass/new/buy', {
    passId: 'fa55fa550000000000000001',
    passPlanId: year._id,
    paymentPlatform: 'razorpay',
    ...more,
  });
const verify = (client: Client, result: object) =>
  client.put('/v1/api/user/pass/payment/gateway/success/verify', result);

test('a visitor sees the plans; a member also the membership and what it saved', async () => {
  const visitor = await clientOf(service).get('/v1/api/pl/pass/active/all/get');
  expect(Object.keys(visitor.data.passes[0].plansInfo)).toHaveLength(6);
  expect(visitor.data.passes[0]).not.toHaveProperty('orders');
  const { passes, hasUserPurchasedPass } = await active(aarav);
  const [{ orders, savingsInfo }] = passes;
  expect(hasUserPurchasedPass).toBe(true);
  // The 30 rupees and the 90-day plan are not made by this test; they are there after the reset.
  expect(savingsInfo.totalSavings).toBe(30);
  expect(orders[0].passSnapshot.plansInfo[orders[0].passPlanId].durationInDays).toBe(90);
});

test('the free week is one for each player and each device', async () => {
  const free = '/v1/api/user/pass/membership/free';
  const claim = () => diya.post(`${free}/claim`);
  expect((await diya.get(`${free}/eligible/check`)).status).toBe('success');
  expect((await claim()).data.transactionObject.passSnapshot.plansInfo).toBeDefined();
  expect(await claim()).toMatchObject({ status: 'trial_already_claimed' });
  expect((await active(diya)).hasUserPurchasedPass).toBe(true);
  const sameDevice = { 'x-device-id': 'device of Diya' };
  const { by, token } = aarav;
  // Aarav's account with the device id of Diya. The check refuses as soon as either the player's
  // key or the device's key is used.
  const guest = clientOf(service, { ...by, name: by.userName, token }, sameDevice);
  expect((await guest.get(`${free}/eligible/check`)).status).not.toBe('success');
});

test('a friend’s code rewards both sides when the pass is paid', async () => {
  const code = service.world.accounts.players.get(aarav.by.userId)?.referralCode;
  const before = (await active(aarav)).passes[0].orders[0].passValidTill;
  // An unknown code stops the purchase before an order is made.
  expect((await buy(diya, { appliedReferralCode: 'NOBODY00' })).status).not.toBe('success');
  const { data } = await buy(diya, { appliedReferralCode: code });
  const result = await diya.checkout(data.orderId, 'pay');
  // Another player's word for it counts for nothing, and never reads as a purchase.
  expect((await verify(aarav, result)).status).toBe('payment_not_verified');
  expect((await verify(diya, result)).status).toBe('success');

  const wallet = await aarav.get('/v1/api/wallet/transaction/amount/total');
  // The buyer's plan sets the reward: 999 / 20 rounded up is 50, so 500 becomes 550 rupees.
  expect(wallet.data.walletAmount).toBe(500 + year.refereePassRewardCash);
  const zelks = await diya.get('/v1/api/user/zelk/balance/get');
  // The buyer gets 50 Zelks by the same sum, and so has 100.
  expect(zelks.data).toBe(50 + year.referralPassRewardZelks);
  const after = (await active(aarav)).passes[0].orders[0].passValidTill;
  // The referrer's own pass grows by 365 / 30 rounded up, which is 13 days.
  expect((Date.parse(after) - Date.parse(before)) / (24 * 60 * minute)).toBe(
    year.refereePassExtensionPeriodInDays,
  );
});

test('a voucher lowers the price that the service asks for', async () => {
  const check = (code: string) =>
    diya.get(`/v1/api/user/offer/voucher/validity/check?fid=${year._id}&voc=${code}`);
  expect((await check('nothing')).status).not.toBe('success');
  // Lower case is enough, since `voucherOf` compares in upper case. The answer leaves out the code
  // itself, which `toEqual` would otherwise report.
  expect((await check('welcome20')).data.offer).toEqual({ discountPercent: 20, discountUpto: 100 });
  const { data } = await buy(diya, { voucherCode: 'welcome20' });
  const order = await diya.get(`/dev/gateway/order?orderId=${data.orderId}`);
  // Twenty percent of 999 is close to 200 rupees, so the limit of 100 applies and the price is
  // 899.
  expect(order.data.amountInRupees).toBe(year.displayPrice - 100);
});

test('an offer lowers the price of one purchase, however many orders were made with it', async () => {
  service.world.pass.offers.set(aarav.by.userId, [{ token: 'won', percent: 10 }]);
  const [{ plansInfo }] = (await active(aarav)).passes;
  const [{ discountToken }] = plansInfo[year._id].discounts;
  // Both orders are made before either is paid. Ordering does not use up the offer, so both get
  // the lower price.
  const orders = [await buy(aarav, { discountToken }), await buy(aarav, { discountToken })];
  const statuses = [];
  for (const { data } of orders) {
    const result = await aarav.checkout(data.orderId, 'pay');
    statuses.push((await verify(aarav, result)).status);
  }
  // The first delivery removes the token. The second no longer finds it and hands over nothing, so
  // that payment goes to the wallet.
  expect(statuses).toEqual(['success', 'payment_returned_to_wallet']);
  const wallet = await aarav.get('/v1/api/wallet/transaction/amount/total');
  // 999 * 0.9 is 899.1, rounded down to 899, which makes 1399 rupees with the 500 from the start.
  expect(wallet.data.walletAmount).toBe(500 + Math.floor(year.displayPrice * 0.9));
  // With the token gone, a new order is refused outright.
  expect((await buy(aarav, { discountToken })).status).toBe('invalid_pass_discount');
});

test('a pause ends by itself', async () => {
  const pause = await aarav.put('/v1/api/user/pass/membership/pause', { pauseForDays: 2 });
  expect(pause.data.passOrderInfo).toMatchObject({ isPaused: true, totalPauseDaysUsed: 2 });
  // Three days on, the pause of two days is over without any call from the player.
  service.shiftClock(3 * 24 * 60 * minute);
  const [{ orders }] = (await active(aarav)).passes;
  // The days used stay at 2: the end of a pause does not give them back.
  expect(orders[0]).toMatchObject({ isPaused: false, pausedTill: null, totalPauseDaysUsed: 2 });
  const resume = await aarav.put('/v1/api/user/pass/membership/unpause');
  expect(resume.status).toBe('pass_membership_already_unpaused');
});
