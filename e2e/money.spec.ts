/*
 * Follows money and Zelks through purchases, transfers, withdrawals and passes while requests,
 * answers or the app itself get lost. The tests press their way through the app and compare what
 * it shows with booksOf, the sums of the service's own ledgers, since a screen can look right
 * while money has moved twice. Amounts build on each other from step to step, so a changed price
 * or starting balance shifts the later numbers of a test too. Faults are set up before the press
 * that is to meet them.
 */
import type { Page } from '@playwright/test';
import { demoPlayers } from '../service/accounts/demoPlayers';
import { playerWithNumber } from '../service/accounts/players';
import { sumOf, toRupees } from '../service/money/rules/books';
import type { Service } from '../service/startService';
import { fill, press } from './hands';
import { signIn } from './signIn';
import { expect, test } from './test';

const [aarav, diya] = demoPlayers;
/**
 * Without a second argument this is Aarav. An unknown player gives an empty id, for which booksOf
 * finds no entries.
 */
const idOf = ({ world }: Service, { mobileNumber } = aarav) =>
  playerWithNumber(world, mobileNumber)?._id ?? '';

/** What the service's books say of a player. */
const booksOf = ({ world: { money } }: Service, userId: string) => ({
  rupees: toRupees(sumOf(money.wallets.get(userId) ?? [])),
  zelks: sumOf(money.zelks.get(userId) ?? []),
});

/**
 * A string has to match the whole text, not a part of it, and the check is repeated until it does
 * or time runs out.
 */
const shows = (page: Page, id: string, text: string | RegExp) =>
  expect(page.getByTestId(id)).toHaveText(text);

/** The app asks the history first, and then perhaps again. */
const succeeded = (page: Page, sheet: string) =>
  expect(page.getByTestId(`${sheet}.success`)).toBeVisible({ timeout: 40_000 });

/** The first request of each kind that moves money gets lost: on its way there, or its answer on the way back. */
async function loseFirst(page: Page, what: 'request' | 'answer') {
  // Keyed by full address, so each address fails once and the repeat gets through. The caller
  // holds the same set and can count at the end what was lost.
  const lost = new Set<string>();
  const moves = /zelk\/transfer|payment\/wallet\/init|payout\/link\/(create|cancel)|pass\/new\/buy/;
  await page.route(moves, async (route) => {
    const url = route.request().url();
    if (lost.has(url)) return route.continue();
    // Noted before anything is awaited, so a second request that arrives meanwhile already passes.
    lost.add(url);
    // The service carries out the request and moves the money, yet the app sees only a broken
    // connection. Without this line the request never reaches the service.
    if (what === 'answer') await route.fetch();
    return route.abort();
  });
  return lost;
}

// A single success may take 40 seconds to show, and the long journey below waits for several of
// them.
test.describe.configure({ timeout: 180_000 });
test.beforeEach(({ service }) => service.reset());

for (const what of ['request', 'answer'] as const) {
  test(`money moves once, and nobody has to press again, when the ${what} gets lost`, async ({
    page,
    service,
  }) => {
    const userId = await signIn(page);
    const books = () => booksOf(service, userId);
    const lost = await loseFirst(page, what);

    await press(page, 'home.zelks');
    await press(page, 'balances.buyZelks');
    await press(page, 'buyZelks.preset.50');
    await press(page, 'buyZelks.wallet');
    // A double press must not buy twice: 50 Zelks for ₹50 leave 500 − 50 = ₹450 and 120 + 50 = 170
    // Zelks.
    await page.getByTestId('buyZelks.submit').dblclick();
    await succeeded(page, 'buyZelks');
    await press(page, 'buyZelks.end');
    await shows(page, 'balances.wallet.amount', '₹450');
    await shows(page, 'balances.zelks.amount', '170');

    await press(page, 'balances.transferZelks');
    await fill(page, 'transferZelks.search', 'Diya');
    await press(page, `transferZelks.peer.${idOf(service, diya)}`);
    await page.getByTestId('transferZelks.submit').dblclick();
    await succeeded(page, 'transferZelks');
    await press(page, 'transferZelks.end');
    // The transfer is sent with the amount that the form offers, 10 Zelks.
    await shows(page, 'balances.zelks.amount', '160');

    await press(page, 'balances.wallet');
    await press(page, 'balances.withdrawMoney');
    await fill(page, 'withdrawMoney.amount', '100');
    await page.getByTestId('withdrawMoney.confirm').dblclick();
    const link = await page.getByTestId('withdrawMoney.link').innerText();
    await press(page, 'withdrawMoney.end');
    await shows(page, 'balances.wallet.amount', '₹350');
    expect(books()).toEqual({ rupees: 350, zelks: 160 });

    await press(page, 'balances.viewAll');
    await press(page, 'history.filter.withdrawals');
    // The row is named after the last part of the link's path, the piece behind the final slash.
    const row = `payoutLink.${link.split('/').at(-1)}`;
    await page.getByTestId(`${row}.cancel`).dblclick();
    await expect(page.getByTestId(row)).toContainText('CANCELLED');
    // Several screens lie over each other, each with its own back button, so the button is looked
    // up within its screen.
    await page.getByTestId('history').getByTestId('topBar.back').click();
    await shows(page, 'balances.wallet.amount', '₹450');

    await page.getByTestId('balances').getByTestId('topBar.back').click();
    await press(page, 'home.logo');
    await press(page, 'purchasedPlan.extend');
    await press(page, 'passDetail.select.90');
    await page.getByTestId('payment.pay').dblclick();
    // 70 days were left, and the plan adds 90.
    await shows(page, 'purchasedPlan.daysLeft', '160 days left');
    await page.getByTestId('purchasedPlan').getByTestId('topBar.back').click();
    await shows(page, 'home.wallet', '₹101');
    // The cancelled withdrawal brought back ₹100, and the plan cost ₹349: 450 − 349 = 101.
    expect(books()).toEqual({ rupees: 101, zelks: 160 });
    expect(booksOf(service, idOf(service, diya)).zelks).toBe(60);
    // Purchase, transfer, withdrawal, its cancellation and the pass: five addresses. A smaller
    // number would mean that a step was never put to the test.
    expect(lost.size).toBe(5);
  });
}

test('a balance that nobody has told is not 0, and comes by itself', async ({ page, service }) => {
  await signIn(page);
  // Waits for the first load to finish, so that it does not use up the faults ordered next.
  await expect(page.getByTestId('home.zelks')).toHaveText('120');
  service.orderFault({ match: 'zelk/balance', times: 3, status: 500 });
  await page.reload();
  await press(page, 'home.zelks');
  await shows(page, 'balances.zelks.amount', '–');
  await shows(page, 'balances.zelks.amount', '120');
});

test('a payment that the app was closed on is not made again', async ({ page, service }) => {
  const userId = await signIn(page);
  const buyPass = async () => {
    // It leads a member to their own plan.
    await page.getByTestId('home.logo').locator('img').waitFor();
    await press(page, 'home.logo');
    await press(page, 'purchasedPlan.extend');
    await press(page, 'passDetail.select.90');
    await press(page, 'payment.pay');
  };
  // The service does it, and the app never hears of it.
  await page.route('**/pass/new/buy', async (route) => void (await route.fetch()));
  // Listens before the press; a request sent earlier than the listener would be missed.
  const asked = page.waitForRequest('**/pass/new/buy');
  await buyPass();
  await asked;
  // 500 − 349 = 151. Polled, because the service may still be at work when the request has been
  // seen.
  await expect.poll(() => booksOf(service, userId).rupees).toBe(151);
  // The route stays in place over the reload and still gives no answer, so the app has to find out
  // about the payment in another way.
  await page.reload();
  await shows(page, 'snackbar', 'Pro Pass: Payment Success');
  await shows(page, 'home.wallet', '₹151');
});

test('Zelks that wallet and gateway pay are bought once, though the app ends before it hears of the money', async ({
  page,
  service,
}) => {
  const userId = await signIn(page);
  const order = async () => {
    await press(page, 'home.zelks');
    await press(page, 'balances.buyZelks');
    await fill(page, 'buyZelks.amount', '550');
  };
  await order();
  await press(page, 'buyZelks.wallet');
  await press(page, 'buyZelks.submit');
  // The wallet's ₹500 goes towards the 550, and the gateway is asked for the rest. Once this
  // shows, the order exists and can be read below.
  await shows(page, 'checkout.pay', 'Pay ₹50.00');
  const { orders } = service.world.money;
  const [{ gatewayOrderId: orderId }] = orders.values();
  // Pays at the gateway behind the app's back, and the reload then ends the app before it can hear
  // of it.
  await page.request.post('/dev/gateway/pay', { data: { orderId, outcome: 'pay' } });
  await page.reload();

  await order();
  await expect(page.getByTestId('buyZelks.wallet')).toBeChecked();
  await press(page, 'buyZelks.submit');
  await shows(page, 'checkout.pay', 'Pay ₹50.00');
  await press(page, 'checkout.pay');
  await succeeded(page, 'buyZelks');
  // The same map as before: the second attempt took up the first order instead of making another.
  // The Zelks are 120 + 550 = 670.
  expect(orders.size).toBe(1);
  expect(booksOf(service, userId)).toEqual({ rupees: 0, zelks: 670 });
});

test('the pass is bought after one cancelled checkout, and Zelks go to a friend', async ({
  page,
  service,
}) => {
  const userId = idOf(service, diya);
  // She does not get the free week.
  service.world.pass.trials.set(`player ${userId}`, new Date().toISOString());
  await signIn(page, diya);
  await press(page, 'home.logo');
  await press(page, 'passDetail.select.90');
  await press(page, 'payment.pay');
  await press(page, 'checkout.cancel');
  await shows(page, 'snackbar', 'Payment failed!');
  // Pasted, and not applied.
  await press(page, 'passPurchase.voucher');
  await fill(page, 'passPurchase.voucher.code', ' welcome20 ');
  // This press only applies the pasted code and shows the new sum. The money is asked for by the
  // next one.
  await press(page, 'payment.pay');
  await shows(page, 'snackbar', 'Saved ₹70 with WELCOME20');
  // ₹349 less 20 percent, rounded to ₹70, is ₹279, of which the wallet pays ₹40.
  await shows(page, 'payment.due', '₹239');
  await press(page, 'payment.pay');
  await press(page, 'checkout.pay');
  await press(page, 'passBought.close');
  await shows(page, 'purchasedPlan.daysLeft', '90 days left');
  await page.getByTestId('purchasedPlan').getByTestId('topBar.back').click();
  await page.getByTestId('passDetail').getByTestId('topBar.back').click();

  await press(page, 'home.zelks');
  await press(page, 'balances.buyZelks');
  await press(page, 'buyZelks.preset.25');
  await press(page, 'buyZelks.submit');
  await press(page, 'checkout.cancel');
  await press(page, 'buyZelks.end');
  await press(page, 'buyZelks.submit');
  await press(page, 'checkout.pay');
  await succeeded(page, 'buyZelks');
  await press(page, 'buyZelks.end');

  const friend = idOf(service);
  // Read before the transfer, so the check below finds exactly 10 more although the answer is lost
  // and the app has to ask again.
  const { zelks } = booksOf(service, friend);
  await press(page, 'balances.transferZelks');
  await fill(page, 'transferZelks.search', 'Aarav');
  await press(page, `transferZelks.peer.${friend}`);
  service.orderFault({ match: 'zelk/transfer', answerLost: true });
  await press(page, 'transferZelks.submit');
  await succeeded(page, 'transferZelks');
  await press(page, 'transferZelks.end');
  expect(booksOf(service, friend).zelks).toBe(zelks + 10);
  // Cancelled checkouts can leave orders behind, so only the delivered ones count. A map keeps the
  // order of insertion, which puts the pass before the Zelks.
  const delivered = [...service.world.money.orders.values()].filter(
    ({ state }) => state === 'delivered',
  );
  // Prices are in paise and include the wallet's share: ₹279 and ₹25.
  expect(delivered.map(({ price }) => price)).toEqual([27_900, 2_500]);
});

test('two phones pay for one set: the second hears where the money is, and the set leaves its shop', async ({
  page,
  service,
  browser,
}) => {
  const otherPhone = await browser.newPage({ baseURL: service.url });
  // Both phones belong to the same player and reach the checkout before either pays, so each has
  // an open payment for the same set.
  for (const phone of [page, otherPhone]) {
    await signIn(phone);
    await press(phone, 'landing.tab.prepare');
    await press(phone, 'prepare.game.kbc');
    await press(phone, 'show.banner.close');
    await press(phone, 'show.level.3');
    await press(phone, 'setPurchase.choose');
    await press(phone, 'payment.gateway');
    await press(phone, 'payment.pay');
    await phone.getByTestId('checkout.pay').waitFor();
  }
  await press(page, 'checkout.pay');
  await press(page, 'setPurchase.close');
  await press(otherPhone, 'checkout.pay');
  await shows(otherPhone, 'snackbar', /money is in your wallet/);
  // Seeing another set first proves that the shop is drawn. The absence of a set would also pass
  // on an empty screen.
  await expect(otherPhone.getByTestId('setPurchase.set.25')).toBeVisible();
  await expect(otherPhone.getByTestId('setPurchase.set.15')).toHaveCount(0);
  await otherPhone.close();
});
