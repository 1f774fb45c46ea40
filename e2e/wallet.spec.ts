/*
 * Plays a player's dealings with money in the browser: buying and sending Zelks, withdrawing
 * rupees, and reading the lists of both. The tests reach into the service's `world` for what was
 * really booked and hold the screens against it. Faults are ordered from the service, or requests
 * are broken off in the browser, before the press they are meant for. The helpers read either the
 * page or the books, and `agree` joins the two; it starts on the balances screen and ends on Home.
 */
import type { Page } from '@playwright/test';
import { demoPlayers } from '../service/accounts/demoPlayers';
import { playerWithNumber } from '../service/accounts/players';
import { sumOf, toRupees } from '../service/money/rules/books';
import type { Service } from '../service/startService';
import { answerTo, fill, lookAgain, press } from './hands';
import { signIn } from './signIn';
import { expect, test } from './test';

const [aarav, diya] = demoPlayers;

// The sums in the tests are absolute and start from what the demo players own, so one test's
// bookings must not reach the next.
test.beforeEach(({ service }) => service.reset());
test.slow();

const shows = (page: Page, id: string, text: string) =>
  expect(page.getByTestId(id)).toHaveText(text);
/**
 * The list's own order decides: the first row counts as the newest.
 */
const newestRow = (page: Page, list: string) =>
  page.getByTestId(list).locator('[data-testid^="transaction."]').first();
/**
 * More than one back button can match, and Playwright refuses to click a locator that matches
 * several elements, so the last one is taken.
 */
const back = (page: Page) => page.getByTestId('topBar.back').last().click();

const idOf = ({ world }: Service, { mobileNumber }: typeof aarav) =>
  playerWithNumber(world, mobileNumber)?._id ?? '';

/** What the service's books say that a player owns. */
function owned(service: Service, player: typeof aarav) {
  // Both are entries per player, and a balance is their sum. Only the wallet's sum goes through
  // `toRupees`; Zelks are counted as they are.
  const { wallets, zelks } = service.world.money;
  const id = idOf(service, player);
  return { rupees: toRupees(sumOf(wallets.get(id) ?? [])), zelks: sumOf(zelks.get(id) ?? []) };
}

/**
 * The books are read once, the page is then given time to catch up. Call it only when the booking
 * is done, or it waits for an outdated amount.
 */
async function showsBalances(page: Page, service: Service, player = aarav) {
  const { rupees, zelks } = owned(service, player);
  await shows(page, 'balances.zelks.amount', String(zelks));
  // An empty wallet is written without the currency sign here, while Home writes ₹0.
  await shows(page, 'balances.wallet.amount', rupees ? `₹${rupees}` : '0');
  return { rupees, zelks };
}

/** The screen, Home and the books say the same. */
async function agree(page: Page, service: Service, player = aarav) {
  const { rupees, zelks } = await showsBalances(page, service, player);
  await back(page);
  await shows(page, 'home.zelks', String(zelks));
  await shows(page, 'home.wallet', `₹${rupees}`);
}

test('Zelks are bought through the gateway, with the wallet and with both', async ({
  page,
  service,
}) => {
  await signIn(page);
  await press(page, 'home.zelks');
  // Leave `atGateway` out where the wallet covers the whole price: then no checkout is expected
  // between the order and the success.
  const buy = async (count: string, fromWallet: boolean, atGateway?: string) => {
    await press(page, 'balances.buyZelks');
    await fill(page, 'buyZelks.amount', count);
    if (fromWallet) await press(page, 'buyZelks.wallet');
    await press(page, 'buyZelks.submit');
    if (atGateway) {
      await shows(page, 'checkout.pay', `Pay ${atGateway}`);
      await press(page, 'checkout.pay');
    }
    await expect(page.getByTestId('buyZelks.success')).toContainText(`${count} Zelk`);
    await press(page, 'buyZelks.end');
    await expect(newestRow(page, 'balances.list')).toContainText(`+${count}`);
    // With the old amount still on the screen, the next purchase would stop and show the new one.
    await showsBalances(page, service);
  };
  await buy('25', false, '₹25.00');
  expect(owned(service, aarav)).toEqual({ rupees: 500, zelks: 145 });
  await buy('100', true);
  expect(owned(service, aarav)).toEqual({ rupees: 400, zelks: 245 });
  // The wallet gives its last 400 and the gateway is asked for the other 50, which makes 245 + 450
  // = 695 Zelks.
  await buy('450', true, '₹50.00');
  expect(owned(service, aarav)).toEqual({ rupees: 0, zelks: 695 });

  await press(page, 'balances.buyZelks');
  service.orderFault({
    match: 'purchase/payment/init',
    refusal: { status: 'limit_reached', message: 'No more Zelks today.' },
  });
  await press(page, 'buyZelks.submit');
  await shows(page, 'snackbar', 'No more Zelks today.');
  await press(page, 'buyZelks.end');
  await press(page, 'buyZelks.dismiss');
  await agree(page, service);
});

test('Zelks sent to a friend arrive once, though the answer gets lost', async ({
  page,
  service,
  browser,
}) => {
  await signIn(page);
  await press(page, 'home.zelks');
  await press(page, 'balances.transferZelks');
  await fill(page, 'transferZelks.search', 'di');
  await press(page, `transferZelks.peer.${idOf(service, diya)}`);
  // 50 of the 120 are a gift to this player only.
  await fill(page, 'transferZelks.amount', '71');
  await expect(page.getByTestId('transferZelks.submit')).toBeDisabled();
  await fill(page, 'transferZelks.amount', '70');
  // The transfer is booked but its answer never arrives, and the double click presses twice on top
  // of that. 120 - 70 = 50 below shows that one transfer was booked.
  service.orderFault({ match: 'zelk/transfer', answerLost: true });
  await page.getByTestId('transferZelks.submit').dblclick();
  await expect(page.getByTestId('transferZelks.success')).toBeVisible();
  await press(page, 'transferZelks.end');
  expect(owned(service, aarav).zelks).toBe(50);
  await agree(page, service);

  // A page made by the browser has a context of its own, so Diya's sign-in and language stay apart
  // from Aarav's.
  const friend = await browser.newPage({ baseURL: service.url });
  await signIn(friend, diya, 'hi');
  await press(friend, 'home.zelks');
  const row = newestRow(friend, 'balances.list');
  await row.click();
  await expect(row).toContainText('+70');
  await expect(row).toContainText('ज़ेल्क्स देने वाले : Aarav');
  await agree(friend, service, diya);
  await friend.close();
});

test('of two gifts to two friends the lost one is not called sent because the other arrived', async ({
  page,
  service,
}) => {
  await signIn(page);
  await press(page, 'home.zelks');
  const { accounts, money } = service.world;
  const friends = ['Diya', 'Meera'].map((name) => {
    const id = [...accounts.players.values()].find((player) => player.name === name)?._id ?? '';
    const zelks = () => sumOf(money.zelks.get(id) ?? []);
    // `zelks` reads the books anew at each call, `before` keeps the count from the start;
    // `received` is the difference.
    return { name, id, zelks, before: zelks() };
  });
  const [lost, other] = friends;
  const received = () => friends.map(({ zelks, before }) => zelks() - before);
  // The amount is left as the form offers it, which is the 10 that the checks below count on.
  const give = async ({ id, name }: typeof lost) => {
    await press(page, 'balances.transferZelks');
    await fill(page, 'transferZelks.search', name);
    await press(page, `transferZelks.peer.${id}`);
    await press(page, 'transferZelks.submit');
  };
  // Until this is lifted the page gets no history, so it cannot read there what became of the
  // first gift while the second is made.
  const histories = '**/zelk/transactions/**';
  await page.route(histories, (route) => route.abort());
  // Not by the service: the browser itself repeats what a broken connection has not answered.
  const dropOnce = () => page.route('**/zelk/transfer', (route) => route.abort(), { times: 1 });
  // The aborted request never reaches the service. It is good for one request, so the gift to the
  // other friend passes.
  await dropOnce();
  await give(lost);
  await press(page, 'payment.leave');
  await give(other);
  await press(page, 'transferZelks.end');
  await page.unroute(histories);
  await lookAgain(page);
  await shows(page, 'snackbar', '10 zelks for Diya: Payment failed!');
  expect(received()).toEqual([0, 10]);

  // On a line that drops again.
  await dropOnce();
  await give(lost);
  await press(page, 'transferZelks.end');
  // Diya has 10 and not 20: the gift that was dropped and made again was booked once.
  expect(received()).toEqual([10, 10]);
  await agree(page, service);
});

test('who leaves while the order is on its way finds no checkout, and hears what was booked', async ({
  page,
  service,
}) => {
  await signIn(page);
  await press(page, 'home.zelks');
  const leave = async () => {
    // The delay holds the answer back long enough for the sheet to be dismissed while the order is
    // still open.
    service.orderFault({ match: 'purchase/payment', delayMs: 1_500 });
    const order = /purchase\/payment.*init/;
    // Both waits begin before the press, since a request that has already gone by would not be
    // noticed.
    const [sent, ordered] = [page.waitForRequest(order), page.waitForResponse(order)];
    await press(page, 'buyZelks.submit');
    await sent;
    await press(page, 'buyZelks.dismiss');
    await ordered;
  };
  await press(page, 'balances.buyZelks');
  await leave();
  const states = () => [...service.world.money.orders.values()].map(({ state }) => state);
  // Polled, because the order may reach this state only after its answer has come.
  await expect.poll(states).toEqual(['failed']);
  await expect(page.getByTestId('checkout')).toHaveCount(0);

  await press(page, 'balances.buyZelks');
  await press(page, 'buyZelks.wallet');
  await leave();
  await shows(page, 'snackbar', '10 zelks: Payment Success');
  // The wallet paid the full 10, so this order needed no checkout and was booked although the
  // player had left: 500 - 10 and 120 + 10.
  expect(owned(service, aarav)).toEqual({ rupees: 490, zelks: 130 });
  await agree(page, service);
});

test('an amount is taken as it is written, or not at all', async ({ page, service }) => {
  await signIn(page);
  await press(page, 'home.wallet');
  await press(page, 'balances.withdrawMoney');
  const amount = page.getByTestId('withdrawMoney.amount');
  await amount.clear();
  // Typed key by key, as a hand does it, so the field sees each half-written amount. It adds to
  // what is there, hence the `clear` before.
  await amount.pressSequentially('50.50');
  await press(page, 'withdrawMoney.confirm');
  await press(page, 'withdrawMoney.end');
  expect(owned(service, aarav).rupees).toBe(449.5);

  await press(page, 'balances.zelks');
  await press(page, 'balances.transferZelks');
  await fill(page, 'transferZelks.search', 'Diya');
  await press(page, `transferZelks.peer.${idOf(service, diya)}`);
  const zelks = page.getByTestId('transferZelks.amount');
  await zelks.clear();
  // If the point were dropped this would become 15, an amount Aarav could send, and the button
  // would be enabled.
  await zelks.pressSequentially('1.5');
  await expect(page.getByTestId('transferZelks.submit')).toBeDisabled();
  await expect(page.getByTestId('transferZelks.amount.error')).toHaveText(
    'Amount should be an integer',
  );
});

test('who has verified nothing yet is led to the money, and back from it', async ({
  page,
  service,
}) => {
  const userId = idOf(service, diya);
  // Written straight into the books before the sign-in. It brings the wallet to 200 rupees, enough
  // for the withdrawal of 150 below.
  service.world.money.wallets.get(userId)?.push({
    _id: userId,
    at: new Date().toISOString(),
    flow: 'referral',
    amount: 16_000,
  });
  await signIn(page, diya);
  await press(page, 'home.wallet');
  await press(page, 'balances.withdrawMoney');
  await press(page, 'withdrawMoney.verify');
  await press(page, 'verifyEmail.start');
  await fill(page, 'verifyEmail.field', 'diya@example.com');
  await press(page, 'verifyEmail.submit');
  await press(page, 'verifyEmail.end');
  // Takes the place of opening the link in the mail. It happens outside the page, which has to
  // look again to learn of it.
  await page.request.get(`/dev/email/verify?uid=${userId}`);
  await lookAgain(page);

  await fill(page, 'withdrawMoney.amount', '150');
  service.orderFault({ match: 'payout/link/create', answerLost: true });
  await page.getByTestId('withdrawMoney.confirm').dblclick();
  await expect(page.getByTestId('withdrawMoney.link')).toBeVisible();
  await press(page, 'withdrawMoney.end');
  const links = [...service.world.money.payouts.values()].filter((link) => link.userId === userId);
  // Neither the second click nor the lost answer has made another payout link.
  expect(links).toHaveLength(1);
  expect(owned(service, diya).rupees).toBe(50);

  await press(page, 'balances.viewAll');
  await press(page, 'history.filter.withdrawals');
  service.orderFault({ match: 'payout/link/cancel', answerLost: true });
  await press(page, `payoutLink.${links[0]._id}.cancel`);
  await expect(page.getByTestId(`payoutLink.${links[0]._id}`)).toContainText('CANCELLED');
  await back(page);
  // Cancelling gives the 150 back: 50 + 150 = 200.
  expect(owned(service, diya).rupees).toBe(200);
  await agree(page, service, diya);
});

test('the chosen tab shows its own list, however late and in whatever order the answers come', async ({
  page,
  service,
}) => {
  await signIn(page);
  // Covers both visits to the Zelks tab, so their answers come when the wallet has been chosen
  // again.
  service.orderFault({ match: 'zelk/transactions', delayMs: 1_500, times: 2 });
  const lateAnswer = answerTo(page, /zelk\/transactions/);
  await press(page, 'home.zelks');
  await press(page, 'balances.wallet');
  await press(page, 'balances.zelks');
  await press(page, 'balances.wallet');
  const row = newestRow(page, 'balances.list');
  await expect(row).toContainText('+ ₹190');
  await lateAnswer;
  // The same check as before the late answer: Zelks rows must not replace the wallet's.
  await expect(row).toContainText('+ ₹190');

  await page.route('**/zelk/transactions/**', (route) => route.fulfill({ status: 500 }));
  await press(page, 'balances.zelks');
  await expect(page.getByTestId('failedState')).toBeVisible();
  await page.unroute('**/zelk/transactions/**');
  await press(page, 'failedState.retry');
  // A locator is looked up anew at each use, so `row` now means the first row of the Zelks list.
  await expect(row).toContainText('Zelks bought');
});
