/** @jest-environment node */
import { createDecipheriv } from 'node:crypto';
import { day, minute } from '../core/times';
import type { Service } from '../startService';
import { clientOf, signIn, startTestService, type Client } from '../testing/client';
import { gatewayKey } from './gateway';
import { lifelinePacks } from './lifelinePacks';

let service: Service;
let aarav: Client;
beforeAll(async () => {
  service = await startTestService();
});
beforeEach(async () => {
  // Going back to the seeds before each test lets the expectations be plain numbers that start
  // from ₹500 and 120 Zelks, whatever ran before.
  service.reset();
  aarav = await signIn(service);
});
afterAll(() => service.stop());

const zelks = '/v1/api/user/zelk/purchase/payment';
/**
 * Gives the free rupees, then the Zelks. Money reserved for an open order is already missing from
 * the first number, although nothing has been booked for it yet.
 */
const balances = async () => {
  const wallet = await aarav.get('/v1/api/wallet/transaction/amount/total');
  const { data } = await aarav.get('/v1/api/user/zelk/balance/get');
  return [wallet.data.walletAmount, data];
};
/**
 * With `init` the whole price goes through the gateway; with `wallet/init` the wallet pays what it
 * can and the gateway gets the rest. A Zelk costs one rupee, so counts and rupees can be compared
 * directly.
 */
const buy = (numberOfZelks: number, way = 'init') =>
  aarav.put(`${zelks}/${way}`, { numberOfZelks });

test('the seeds give ₹500 and 120 Zelks, and the histories account for all of it', async () => {
  expect(await balances()).toEqual([500, 120]);
  // Rows carry their amount without a sign, so the type decides whether it is added or taken off.
  // Wallet rows have `transactionAmount` and Zelk rows `zelkCount`, hence the fallback. The large
  // limit brings the whole history in one page.
  const sums = ['wallet/transaction/history/all', 'user/zelk/transactions/get'].map(
    async (path) => {
      const { data: rows } = await aarav.get(`/v1/api/${path}?page=1&limit=100`);
      return rows.reduce(
        (
          sum: number,
          { transactionType, transactionAmount, zelkCount }: Record<string, number | string>,
        ) => sum + (transactionType === 'credit' ? 1 : -1) * Number(transactionAmount ?? zelkCount),
        0,
      );
    },
  );
  expect(await Promise.all(sums)).toEqual([500, 120]);
});

test('a wallet that covers the price pays at once, without a checkout', async () => {
  const reply = await buy(100, 'wallet/init');
  expect(reply.status).toBe('success');
  // Without `data` there is no order id, so the app has nothing to open a checkout with.
  expect(reply).not.toHaveProperty('data');
  expect(await balances()).toEqual([400, 220]);
});

test('wallet and gateway together: reserved, then booked when the payment is verified', async () => {
  // The price is ₹800 and the wallet holds 500, so the gateway is asked for the other 300.
  const { data } = await buy(800, 'wallet/init');
  expect(data).toMatchObject({ flowType: 'zelks', currency: 'INR' });
  const { data: order } = await aarav.get(`/dev/gateway/order?orderId=${data.orderId}`);
  expect(order.amountInRupees).toBe(300);
  expect(await balances()).toEqual([0, 120]);

  const result = await aarav.checkout(data.orderId, 'pay');
  // Paying at the gateway changes neither balance here. The Zelks come with the verification that
  // follows.
  expect(await balances()).toEqual([0, 120]);
  const verify = () => aarav.put(`${zelks}/verify/success`, result);
  expect((await verify()).status).toBe('success');
  // The app may send its verification again. The second one must report the finished order and not
  // add another 800 Zelks.
  expect((await verify()).status).toBe('transaction_already_completed');
  expect(await balances()).toEqual([0, 920]);
  // Newest first: the 300 from the gateway was credited, then the full price debited, so the
  // wallet went from 500 to 800 to 0.
  const { data: rows } = await aarav.get('/v1/api/wallet/transaction/history/all?page=1&limit=2');
  expect(
    rows.map((row: Record<string, unknown>) => [row.transactionType, row.transactionAmount]),
  ).toEqual([
    ['debit', 800],
    ['credit', 300],
  ]);
});

test.each(['fail', 'cancel'] as const)(
  'after "%s" the reserved money is free again',
  async (end) => {
    const { data } = await buy(800, 'wallet/init');
    const { error } = await aarav.checkout(data.orderId, end);
    // Reporting the failure releases the reserved ₹500 at once, without waiting for the order to
    // run out of time.
    await aarav.put(`${zelks}/verify/failure`, { errorInfo: error });
    expect(await balances()).toEqual([500, 120]);
  },
);

test('an order given up after it was paid is handed over, and the app hears it', async () => {
  const { data } = await buy(800, 'wallet/init');
  const metaData = { order_id: data.orderId };
  await aarav.checkout(data.orderId, 'pay');
  // The app reports a failure, but the order has been paid. It is therefore delivered here,
  // without a call to `verify/success`, and the Zelks go from 120 to 920.
  const reply = await aarav.put(`${zelks}/verify/failure`, { errorInfo: { metaData } });
  expect(reply.status).toBe('transaction_already_completed');
  expect(await balances()).toEqual([0, 920]);
});

// The last column holds the balances after one request. In the second row the Zelks stay at 120,
// because that order is only opened and its ₹500 reserved.
test.each([
  ['a purchase from the wallet', 'put', `${zelks}/wallet/init`, { numberOfZelks: 50 }, [450, 170]],
  ['one that needs the gateway', 'put', `${zelks}/wallet/init`, { numberOfZelks: 800 }, [0, 120]],
  ['a transfer', 'post', '/v1/api/user/zelk/transfer', { amount: 10 }, [500, 110]],
  ['a payout', 'post', '/v1/api/user/payment/payout/link/create', { amount: 100 }, [400, 120]],
] as const)('%s that the line brings twice is done once', async (_, way, path, body, left) => {
  // Skips the first seeded player and takes the second, since a transfer needs a receiver other
  // than the sender.
  const [, { _id, name }] = [...service.world.accounts.players.values()];
  const { by, token } = aarav;
  const user = { ...by, name: by.userName, token };
  // Both sends carry the same key, which is what marks the second as a repeat and not as a new
  // request.
  const client = clientOf(service, user, { 'idempotency-key': 'one' });
  const send = () => client[way](path, { ...body, createdFor: { userId: _id, userName: name } });
  const first = await send();
  expect(first.status).toBe('success');
  // The repeat gets the first reply again, with the same ids in it. Had the payout run twice, for
  // example, the wallet would be at 300 instead of 400.
  expect(await send()).toEqual(first);
  expect(await balances()).toEqual(left);
});

test('an abandoned checkout frees the money after a quarter of an hour', async () => {
  await buy(800, 'wallet/init');
  // Five seconds before the limit the ₹500 is still held. The margin also leaves room for the time
  // that the test itself takes.
  service.shiftClock(15 * minute - 5000);
  expect(await balances()).toEqual([0, 120]);
  service.shiftClock(15 * minute);
  expect(await balances()).toEqual([500, 120]);
});

test('money that comes after the wallet was spent elsewhere goes to the wallet', async () => {
  const { data } = await buy(800, 'wallet/init');
  service.shiftClock(15 * minute);
  // The first order has lost its hold on the ₹500, so this purchase can take 400 of it and leaves
  // 100. The late payment of 300 no longer covers the price of 800 and is credited: 100 + 300 =
  // 400 rupees, while the Zelks stay at 120 + 400 = 520.
  await buy(400, 'wallet/init');
  const result = await aarav.checkout(data.orderId, 'pay');
  const reply = await aarav.put(`${zelks}/verify/success`, result);
  expect(reply.status).toBe('zelk_transaction_success_debit_failed');
  expect(await balances()).toEqual([400, 520]);
});

test('a payment that the gateway did not sign buys nothing', async () => {
  const { data } = await buy(10);
  const result = await aarav.checkout(data.orderId, 'cancel');
  // The order is real and all three fields are present, so the refusal cannot come from an unknown
  // order or an incomplete request.
  const forged = {
    razorpay_order_id: data.orderId,
    razorpay_payment_id: 'pay_1',
    razorpay_signature: '0'.repeat(64),
  };
  expect(result).not.toHaveProperty('razorpay_signature');
  const reply = await aarav.put(`${zelks}/verify/success`, forged);
  expect(reply.status).toBe('payment_not_verified');
  expect(await balances()).toEqual([500, 120]);
});

test('the gateway key opens with the first digits of the buyer’s id', async () => {
  const { data } = await buy(10);
  // Sixteen hex digits are 8 bytes, and three times that makes the 24 bytes that triple DES needs.
  // ECB mode takes no initialisation vector, hence the null below.
  const key = Buffer.from(aarav.by.userId.slice(0, 16).repeat(3), 'hex');
  const cipher = createDecipheriv('des-ede3-ecb', key, null);
  expect(cipher.update(data.apiKey, 'hex', 'utf8') + cipher.final('utf8')).toBe(gatewayKey);
});

test('lifeline packs have no verification: the gateway’s notice hands them over', async () => {
  const list = await aarav.get('/v1/api/user/mcq/lifeline_pack/all/get?sort=createdAt');
  const [pack] = list.data.lifelinePacks;
  const { data } = await aarav.post('/v1/api/user/mcq/lifeline_pack/new/buy', {
    lifelinePackId: pack._id,
    paymentPlatform: 'razorpay',
  });
  await aarav.checkout(data.orderId, 'pay');
  // Paying the same order again must not hand over a second pack: the count below is that of one
  // pack.
  await aarav.checkout(data.orderId, 'pay');
  const count = await aarav.get('/v1/api/user/mcq/lifeline_pack/count/get');
  expect(count.data.lifelineCount.availableLifelineCount).toBe(pack.lifelineCount);
  // The payment is credited and the price debited in the same amount, so the wallet ends where it
  // began.
  expect(await balances()).toEqual([500, 120]);
  // The history tells what came through the gateway, in the words that the app has for it.
  const { data: rows } = await aarav.get('/v1/api/wallet/transaction/history/all?page=1&limit=2');
  expect(
    rows.map((row: Record<string, unknown>) => [row.transactionFlow, row.transactionType]),
  ).toEqual([
    ['lifeline_pack_purchase', 'debit'],
    ['zelk_purchase', 'credit'],
  ]);
  expect(rows[0].transactionAmount).toBe(rows[1].transactionAmount);
});

test('a lifeline pack, which the app cannot give up, leaves the wallet free until it is paid', async () => {
  // Leaves ₹20 in the wallet and brings the Zelks to 600.
  await buy(480, 'wallet/init');
  const order = async () => {
    const { data } = await aarav.post('/v1/api/user/mcq/lifeline_pack/new/buy', {
      lifelinePackId: lifelinePacks[0]._id,
      paymentPlatform: 'jx_wallet_razorpay',
    });
    return data.orderId;
  };
  // Both orders count on the same ₹20, because neither of them reserves it. The first to be paid
  // gets it.
  const [left, paid] = [await order(), await order()];
  expect(await balances()).toEqual([20, 600]);
  await aarav.checkout(paid, 'pay');
  expect(await balances()).toEqual([0, 600]);
  // Paid after all, when the wallet's part is gone: what came through the gateway is not lost.
  await aarav.checkout(left, 'pay');
  // This order was split into 20 from the wallet and 29 from the gateway. The 20 is gone, so the
  // 29 is credited and no pack is bought.
  expect(await balances()).toEqual([29, 600]);
});

test('gifts are spent first, cannot be passed on, and run out', async () => {
  const book = () => aarav.get('/v1/api/user/zelk/balance/get');
  expect(await book()).toMatchObject({ data: 120, promotionalZelkBalance: 50 });
  const person = [...service.world.accounts.players.values()][5];
  const createdFor = { userId: person._id, userName: person.name };
  const give = (amount: number) => aarav.post('/v1/api/user/zelk/transfer', { amount, createdFor });
  // Of the 120 Zelks 50 are a gift, so 70 can be passed on and 71 is one too many.
  expect((await give(71)).status).toBe('insufficient_balance');
  expect((await give(70)).status).toBe('success');
  expect(await book()).toMatchObject({ data: 50, promotionalZelkBalance: 50 });
  // The welcome gift was booked 18 days ago and lasts 30, so it has 12 days left and is over after
  // 13.
  service.shiftClock(13 * day);
  expect(await book()).toMatchObject({ data: 0, promotionalZelkBalance: 0 });
  const { data } = await aarav.get('/v1/api/user/zelk/transactions/get?page=1&limit=1');
  // Expiry is a booking of its own, so the history still adds up to the balance.
  expect(data).toMatchObject([{ transactionFlow: 'promotion_expired', zelkCount: 50 }]);
});

test('a payout takes the money when its link is made and returns it when that is cancelled', async () => {
  const links = '/v1/api/user/payment/payout/link';
  const create = (amount: number) => aarav.post(`${links}/create`, { amount });
  expect((await create(49)).status).toBe('amount_too_small');
  // One paisa more than the wallet holds.
  expect((await create(500.01)).status).toBe('insufficient_balance');
  const { data } = await create(120.5);
  expect(data.link).toMatch(/^http/);
  expect(await balances()).toEqual([379.5, 120]);
  const all = await aarav.get(`${links}/all?page=1&limit=10`);
  // The list gives paise although the request was in rupees: 120.5 became 12050.
  expect(all.data[0]).toMatchObject({ amount: 12050, status: 'active' });
  const cancel = () => aarav.post(`${links}/cancel`, { transactionId: data._id });
  expect((await cancel()).status).toBe('success');
  expect((await cancel()).status).toBe('payout_link_not_active');
  expect(await balances()).toEqual([500, 120]);
});
