/** @jest-environment node */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { demoPlayers } from '../accounts/demoPlayers';
import type { World } from '../areas';
import { seededRandom } from '../core/ids';
import { minute } from '../core/times';
import { plans } from '../pass/plans';
import type { Service } from '../startService';
import { clientOf, signIn, startTestService, type Client, type Reply } from '../testing/client';
import { lifelinePacks } from './lifelinePacks';
import { sumOf } from './rules/books';

/**
 * Players buy, pay, fail, verify, transfer and withdraw at random, several at once, and send again
 * what they have sent before. Now and then time passes or the service restarts. Whatever happens, no
 * paise may appear or vanish.
 */
const total = (numbers: Iterable<number>) => [...numbers].reduce((sum, number) => sum + number, 0);

/**
 * The lowest balance a book ever had, counted from an empty start, so never above 0. For 50, -70,
 * 30 the sums are 50, -20, 10 and the result is -20, although the end is positive.
 */
const lowestPoint = (book: { amount: number }[]) => {
  let [sum, lowest] = [0, 0];
  for (const { amount } of book) {
    sum += amount;
    lowest = Math.min(lowest, sum);
  }
  return lowest;
};

/**
 * A cancelled payout counts as nothing, so its money must be back in a wallet for the sums to
 * hold.
 */
const withdrawnPaise = ({ payouts }: World['money']) =>
  total([...payouts.values()].map(({ status, amount }) => (status === 'cancelled' ? 0 : amount)));

const checkBooks = ({ money }: World, startPaise: number) => {
  const orders = [...money.orders.values()];
  const inState = (...states: string[]) => orders.filter(({ state }) => states.includes(state));
  const delivered = inState('delivered');
  const books = [money.wallets, money.zelks, money.lifelines].flatMap((all) => [...all.values()]);
  // Each lowest point is 0 or less, so 0 here means that no book was ever overdrawn.
  expect(Math.min(...books.map(lowestPoint))).toBe(0);

  // Wallet-only orders have no `paymentId` and bring nothing in. Take 1000 paise in a wallet and a
  // price of 4900 with 3900 through the gateway: `moneyIn` is 4900. While paid, that is 1000 in
  // the wallet and 3900 on the way; once delivered, 0 and 4900 spent; if returned, 4900 in the
  // wallet.
  const moneyIn =
    startPaise + total(orders.filter(({ paymentId }) => paymentId).map((o) => o.gatewayPart));
  const inWallets = total([...money.wallets.values()].map(sumOf));
  const spent = total(delivered.map(({ price }) => price));
  const onTheWay = total(inState('paid').map(({ gatewayPart }) => gatewayPart));
  expect(inWallets + spent + onTheWay + withdrawnPaise(money)).toBe(moneyIn);

  const zelkBookings = [...money.zelks.values()].flat();
  const bought = delivered.filter(({ flow }) => flow === 'zelks');
  // The seeds bought 50.
  expect(total(zelkBookings.filter(({ flow }) => flow === 'purchase').map((b) => b.amount))).toBe(
    50 + total(bought.map(({ item }) => Number(item.count))),
  );
  expect(
    total(zelkBookings.filter(({ flow }) => flow === 'user_zelk_transfer').map((b) => b.amount)),
  ).toBe(0);
  // Packs are the one source of lifelines expected here; a run that also earned referral rewards
  // would need them added.
  const packs = delivered.filter(({ flow }) => flow === 'lifeline_pack');
  const packSize = (id?: string) => lifelinePacks.find(({ _id }) => _id === id)?.lifelineCount ?? 0;
  expect(total([...money.lifelines.values()].map(sumOf))).toBe(
    total(packs.map(({ item }) => packSize(item.packId))),
  );
};

/**
 * Nothing is taken off these lists during a run, so old orders, results and payouts can be sent
 * again, also by a player they don't belong to.
 */
type Play = { clients: Client[]; orders: string[]; results: Reply['data'][]; payouts: string[] };

const platforms = ['jx_wallet', 'razorpay', 'jx_wallet_razorpay'];

/**
 * All draws happen before the first await, so plays started together use up `random` in the order
 * of their start, whichever is answered first.
 */
const playOnce = async (play: Play, random: () => number) => {
  const whole = (most: number) => Math.floor(random() * most);
  // An empty list still uses a draw and gives undefined, as `whole(0)` is 0.
  const pick = <T>(items: T[]): T | undefined => items[whole(items.length)];
  const client = play.clients[whole(play.clients.length)];
  const other = play.clients[whole(play.clients.length)];
  const paymentPlatform = pick(platforms);
  const [order, result] = [pick(play.orders), pick(play.results)];
  const keepOrder = async (asked: Promise<Reply>) => {
    const { data } = await asked;
    if (data?.orderId) play.orders.push(data.orderId);
  };
  const zelks = '/v1/api/user/zelk/purchase/payment';
  const actions = [
    () => keepOrder(client.put(`${zelks}/init`, { numberOfZelks: 1 + whole(200) })),
    () => keepOrder(client.put(`${zelks}/wallet/init`, { numberOfZelks: 1 + whole(400) })),
    () =>
      keepOrder(
        client.post('/v1/api/user/mcq/lifeline_pack/new/buy', {
          lifelinePackId: pick(lifelinePacks)?._id,
          paymentPlatform,
        }),
      ),
    () =>
      keepOrder(
        client.post('/v1/api/user/pass/new/buy', { passPlanId: pick(plans)?._id, paymentPlatform }),
      ),
    async () => {
      if (order)
        play.results.push(await client.checkout(order, pick(['pay', 'pay', 'fail']) ?? 'pay'));
    },
    () => result && client.put(`${zelks}/verify/success`, result),
    () => result && client.put('/v1/api/user/pass/payment/gateway/success/verify', result),
    () => client.put(`${zelks}/verify/failure`, { errorInfo: { metaData: { order_id: order } } }),
    () => client.put(`${zelks}/verify/failure`, {}),
    () =>
      client.post('/v1/api/user/zelk/transfer', { amount: 1 + whole(100), createdFor: other.by }),
    async () => {
      // From 50 to 249.99 rupees, so odd paise are withdrawn too.
      const amount = (5000 + whole(20_000)) / 100;
      const { data } = await client.post('/v1/api/user/payment/payout/link/create', { amount });
      if (data?._id) play.payouts.push(data._id);
    },
    () =>
      client.post('/v1/api/user/payment/payout/link/cancel', { transactionId: pick(play.payouts) }),
  ];
  await pick(actions)?.();
};

let service: Service;
let folder: string;

const restart = async (play: Play) => {
  // The old service stops before the new one opens the same file. Tokens and the ids in `play`
  // carry over, so requests from before the restart can be repeated after it.
  await service.stop();
  service = await startTestService({ file: join(folder, 'world.json') });
  play.clients = play.clients.map(({ by, token }) =>
    clientOf(service, { userId: by.userId, name: by.userName, token }),
  );
};

beforeEach(async () => {
  folder = mkdtempSync(join(tmpdir(), 'vornelle-money-'));
  service = await startTestService({ file: join(folder, 'world.json') });
});
afterEach(async () => {
  await service.stop();
  rmSync(folder, { recursive: true });
});

test.each(['monsoon', 'diwali', 'holi'])('no paise is lost in the run "%s"', async (name) => {
  const random = seededRandom(name);
  const clients = await Promise.all(demoPlayers.map((player) => signIn(service, player)));
  const { money } = service.world;
  // Taken before the first play; payouts from the seeds belong to it, as `checkBooks` counts them
  // too. `money` comes from this first service, so later reads go through `service.world`.
  const startPaise = total([...money.wallets.values()].map(sumOf)) + withdrawnPaise(money);
  const play: Play = { clients, orders: [], results: [], payouts: [] };

  for (let round = 1; round <= 60; round += 1) {
    const together = 1 + Math.floor(random() * 8);
    await Promise.all(Array.from({ length: together }, () => playOnce(play, random)));
    if (round % 10 === 0) {
      // Moves on by 0 to 19 minutes: enough at times for the one-minute notice and the 15-minute
      // closing of unpaid orders to fall due.
      const { offset } = service.world.schedule.clock;
      service.shiftClock(offset + Math.floor(random() * 20) * minute);
    }
    // Before the check, so rounds 20, 40 and 60 compare the restarted service's world with the
    // same starting sum.
    if (round % 20 === 0) await restart(play);
    checkBooks(service.world, startPaise);
  }
  const states = new Set([...service.world.money.orders.values()].map(({ state }) => state));
  // The sums would also hold if every purchase failed, so at least one must get through.
  expect(states).toContain('delivered');
});
