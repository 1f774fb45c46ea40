/*
 * Follows the payment for a single quiz through failures, reloads, lost answers and a second
 * phone, and checks that the player is charged once. Most tests give the player a known balance,
 * make a quiz, sign in and open it from its card on Home. The page is then compared with the
 * service's books, which are read from the same world that the service works on. Network routes
 * and direct writes to that world stand for trouble that pressing buttons cannot cause.
 */
import type { Page } from '@playwright/test';
import { demoPlayers } from '../service/accounts/demoPlayers';
import { playerWithNumber } from '../service/accounts/players';
import { sumOf, toRupees } from '../service/money/rules/books';
import { entryOf } from '../service/quizzes/entries';
import type { QuizWish } from '../service/quizzes/madeQuiz/makeQuiz';
import type { Service } from '../service/startService';
import { answerTo, lookAgain, press } from './hands';
import { signIn } from './signIn';
import { expect, test } from './test';

const diya = demoPlayers[1];

test.beforeEach(({ service }) => service.reset());
test.slow();

/** A newcomer without a pass who owns so many rupees, and what the service's books say of her. */
function newcomer({ world }: Service, rupees: number) {
  const userId = playerWithNumber(world, diya.mobileNumber)?._id ?? '';
  const at = new Date().toISOString();
  // The balance is the sum of this list, in hundredths of a rupee, so 20 rupees are stored as
  // 2000. An amount of 0 still leaves one entry, which adds nothing.
  world.money.wallets.set(userId, [{ _id: userId, at, flow: 'referral', amount: rupees * 100 }]);
  // Nor does she get the free week.
  world.pass.trials.set(`player ${userId}`, at);
  // Each reader looks into the world when it is called, so one set of books serves before and
  // after a payment.
  return {
    wallet: () => toRupees(sumOf(world.money.wallets.get(userId) ?? [])),
    /** What has come through the gateway, and stayed. */
    paidOutside: () =>
      [...world.money.orders.values()]
        .filter((order) => order.userId === userId && order.state === 'delivered')
        .map(({ gatewayPart }) => toRupees(gatewayPart)),
    // Without an entry the fee is NaN and not 0, which keeps "not registered" apart from
    // "registered for free".
    feeOf: (mcqId: string) => toRupees(entryOf(world, mcqId, userId)?.paid ?? NaN),
    hasPass: () => world.pass.memberships.has(userId),
  };
}

/**
 * The wish is spread last and so overrides the defaults: a start in five minutes and a fee of 25
 * rupees.
 */
const makeQuiz = (service: Service, wish: QuizWish = {}) =>
  service.makeQuiz({ startsInSeconds: 300, participationFeeInInr: 25, ...wish }).mcqId;
const open = (page: Page, mcqId: string) => press(page, `quizCard.${mcqId}.button`);
const succeeded = (page: Page) => expect(page.getByTestId('registered.quiz')).toBeVisible();
const shows = (page: Page, id: string, text: string | RegExp) =>
  expect(page.getByTestId(id)).toHaveText(text);

test('without money, a checkout that fails or is left costs nothing; the next one pays once', async ({
  page,
  service,
}) => {
  const books = newcomer(service, 0);
  const mcqId = makeQuiz(service);
  await signIn(page, diya);
  await open(page, mcqId);
  await shows(page, 'payment.due', '₹25');
  // After either outcome the payment page must still be usable, since the next round presses pay
  // on it again.
  for (const outcome of ['fail', 'cancel']) {
    await press(page, 'payment.pay');
    await press(page, `checkout.${outcome}`);
    await shows(page, 'snackbar', 'Payment failed!');
  }
  // NaN means that no entry was made.
  expect(books.feeOf(mcqId)).toBeNaN();

  await press(page, 'payment.pay');
  await press(page, 'checkout.pay');
  await succeeded(page);
  // Three checkouts were opened, but one order was delivered.
  expect(books.paidOutside()).toEqual([25]);
  expect(books.feeOf(mcqId)).toBe(25);
});

test('a payment that nobody has confirmed outlives the app and is not taken twice', async ({
  page,
  service,
}) => {
  const books = newcomer(service, 20);
  const mcqId = makeQuiz(service);
  await signIn(page, diya);
  await open(page, mcqId);
  await shows(page, 'payment.due', '₹5');
  // The checkout itself succeeds; the app's question whether the money arrived is what gets cut
  // off. It is left in doubt, not in failure.
  await page.route('**/success/verify', (route) => route.abort());
  await press(page, 'payment.pay');
  await press(page, 'checkout.pay');
  await expect(page.getByTestId('payment.confirming')).toBeVisible({ timeout: 15_000 });

  await page.reload();
  await open(page, mcqId);
  await expect(page.getByTestId('payment.confirming')).toBeVisible();
  // While the payment is in doubt there is no button to pay with, which is what keeps the player
  // from paying twice.
  await expect(page.getByTestId('payment.pay')).toHaveCount(0);
  // The route has to be freed before the app looks again, or the confirmation would be cut off
  // once more.
  await page.unroute('**/success/verify');
  await lookAgain(page);
  await succeeded(page);
  expect(books.paidOutside()).toEqual([5]);
  // The fee of 25 was made up of 20 from the wallet and 5 from outside.
  expect(books.wallet()).toBe(0);
  await press(page, 'registered.close');
  await shows(page, 'home.wallet', '₹0');
  await shows(page, `quizCard.${mcqId}.button`, 'Join lobby');
});

test('an app that is closed in the checkout finds the same order again, with the wallet’s share', async ({
  page,
  service,
}) => {
  const books = newcomer(service, 20);
  const mcqId = makeQuiz(service);
  await signIn(page, diya);
  await open(page, mcqId);
  await press(page, 'payment.pay');
  await expect(page.getByTestId('checkout.pay')).toBeVisible();

  await page.reload();
  await open(page, mcqId);
  // Still 5 after the reload: the 20 rupees from the wallet count towards this order and are not
  // asked for anew.
  await shows(page, 'payment.due', '₹5');
  await press(page, 'payment.pay');
  await shows(page, 'checkout.pay', 'Pay ₹5.00');
  await press(page, 'checkout.pay');
  await succeeded(page);
  expect(books.paidOutside()).toEqual([5]);
  expect(books.wallet()).toBe(0);
});

test('an app that is closed in the checkout opens it again, though the wallet could pay', async ({
  page,
  service,
}) => {
  const books = newcomer(service, 30);
  const mcqId = makeQuiz(service);
  await signIn(page, diya);
  await open(page, mcqId);
  // The wallet holds 30 and could cover the fee of 25, so the gateway has to be chosen by hand.
  await press(page, 'payment.gateway');
  await press(page, 'payment.pay');
  await expect(page.getByTestId('checkout.pay')).toBeVisible();

  await page.reload();
  await open(page, mcqId);
  // The choice survives the reload together with the open order. Falling back to the wallet here
  // would pay for the quiz in another way than the one begun.
  await expect(page.getByTestId('payment.gateway')).toBeChecked();
  await press(page, 'payment.pay');
  await press(page, 'checkout.pay');
  await succeeded(page);
  expect(books.paidOutside()).toEqual([25]);
  // Nothing was drawn from the wallet, because the whole fee went through the gateway.
  expect(books.wallet()).toBe(30);
});

test('an order that the line brings twice, or whose answer gets lost, stays one', async ({
  page,
  service,
}) => {
  const books = newcomer(service, 20);
  const mcqId = makeQuiz(service);
  await signIn(page, diya);
  await open(page, mcqId);
  await shows(page, 'payment.due', '₹5');
  const register = '**/mcq/register';
  await page.route(register, async (route) => {
    // `fetch` delivers the request to the service and `abort` then withholds the answer: the order
    // exists, but the page sees a broken connection.
    await route.fetch();
    await route.abort();
  });
  await press(page, 'payment.pay');
  await expect(page.getByTestId('snackbar')).toContainText('No connection');

  await page.unroute(register);
  await page.route(register, async (route) => {
    // Here the service gets the request twice, and the page receives the answer to the second.
    // With the lost attempt before, the same order has arrived three times.
    await route.fetch();
    await route.continue();
  });
  await press(page, 'payment.pay');
  await shows(page, 'checkout.pay', 'Pay ₹5.00');
  await press(page, 'checkout.pay');
  await succeeded(page);
  // One delivered order of 5 rupees shows that the repeats were recognised.
  expect(books.paidOutside()).toEqual([5]);
});

test('nobody is named as paying before the wallet is known', async ({ page, service }) => {
  newcomer(service, 30);
  const mcqId = makeQuiz(service);
  let tell = () => {};
  // The executor runs at once, so `tell` is already the real resolver when the route is set. Until
  // it is called, the request for the balance hangs.
  const known = new Promise<void>((resolve) => (tell = resolve));
  await page.route('**/amount/total*', async (route) => {
    await known;
    await route.continue();
  });
  await signIn(page, diya);
  await open(page, mcqId);
  // With the balance unknown the whole fee is shown, and neither source is named for it.
  await shows(page, 'payment.due', '₹25');
  await expect(page.getByTestId('payment.gateway')).not.toBeChecked();
  await expect(page.getByText('From Razorpay')).toHaveCount(0);
  tell();
  await expect(page.getByText('From Wallet')).toBeVisible();
  await expect(page.getByTestId('payment.wallet')).toBeChecked();
});

test('a full wallet pays a pass along, once, and the balances agree', async ({ page, service }) => {
  const books = newcomer(service, 500);
  const mcqId = makeQuiz(service);
  await signIn(page, diya);
  await open(page, mcqId);
  await press(page, 'passOffer.button');
  await shows(page, 'payment.due', '₹164');
  await page.getByTestId('payment.pay').dblclick();
  await succeeded(page);
  // 500 less 164 leaves 336. The 164 hold the quiz at the pass holder's fee of 15 and 149 for the
  // pass, taken once despite the double click.
  expect([books.wallet(), books.feeOf(mcqId), books.hasPass()]).toEqual([336, 15, true]);
  await press(page, 'registered.close');
  await shows(page, 'home.wallet', '₹336');
});

test('a place that was just paid for stays while the lists lag behind, until another phone gives it back', async ({
  page,
  service,
}) => {
  newcomer(service, 500);
  const mcqId = makeQuiz(service, { startsInSeconds: 3_600 });
  const { entries } = service.world.quizzes;
  const button = `quizCard.${mcqId}.button`;
  // The page's clock is taken over before the app loads, so that its timers can be moved on later.
  await page.clock.install();
  await signIn(page, diya);
  await open(page, mcqId);
  await press(page, 'payment.pay');
  await succeeded(page);
  const paid = entries.get(mcqId) ?? [];
  // The service forgets the place while the app remembers paying for it, which imitates a list
  // that lags behind. The entries are kept aside to be put back.
  entries.set(mcqId, []);
  await press(page, 'registered.close');
  await press(page, `quizCard.${mcqId}`);
  await shows(page, 'quizDetail.button', 'Registered');

  /** Home is read again, also after a short visit. */
  const readHome = async (arrive: () => Promise<unknown>) => {
    await page.clock.fastForward(3_000);
    // The listener is set up before the arrival that triggers the reading. Set up afterwards, it
    // could miss a quick answer and wait in vain.
    const read = answerTo(page, /prized\/all/);
    await arrive();
    await read;
  };
  await readHome(() => page.goBack());
  await shows(page, button, 'Registered');
  // Now a list does contain the place, and the app has seen it confirmed. From here on a list
  // without it is believed: the next one, empty again, turns the button back to registering.
  entries.set(mcqId, paid);
  await readHome(() => lookAgain(page));
  entries.set(mcqId, []);
  await readHome(() => lookAgain(page));
  await shows(page, button, 'Register for ₹25');
});

test('two phones pay for one quiz: the second hears that the money is in the wallet', async ({
  page,
  service,
  browser,
}) => {
  const books = newcomer(service, 0);
  const mcqId = makeQuiz(service);
  const otherPhone = await browser.newPage({ baseURL: service.url });
  for (const phone of [page, otherPhone]) {
    await signIn(phone, diya);
    await open(phone, mcqId);
    await press(phone, 'payment.pay');
    // Both phones must hold an open checkout before one pays; otherwise the second would learn of
    // the registration too early.
    await phone.getByTestId('checkout.pay').waitFor();
  }
  await press(page, 'checkout.pay');
  await succeeded(page);
  await press(otherPhone, 'checkout.pay');
  await shows(otherPhone, 'snackbar', /already registered. This payment is in your wallet/);
  await succeeded(otherPhone);
  // Of two payments of 25, one became the fee and the other the balance.
  expect([books.feeOf(mcqId), books.wallet()]).toEqual([25, 25]);
  await otherPhone.close();
});

test('what is taken is what was shown, though the pass was paused on another phone', async ({
  page,
  service,
}) => {
  const mcqId = makeQuiz(service);
  // This player has a pass, hence the fee of 15 instead of 25.
  const userId = await signIn(page);
  await open(page, mcqId);
  await shows(page, 'payment.due', '₹15');
  const { memberships } = service.world.pass;
  const held = memberships.get(userId);
  const at = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();
  // From yesterday until three days ahead, so the pause covers the present moment.
  const pause = { isPaused: true, pausedFrom: at(-1), pausedTill: at(3) };
  // Only the service learns of the pause. The page goes on showing 15 until it tries to pay.
  if (held) memberships.set(userId, { ...held, ...pause });
  await press(page, 'payment.pay');
  await shows(page, 'snackbar', /The amount to pay has changed/);
  await shows(page, 'payment.due', '₹25');
  // The refused attempt must leave no entry behind, as the player had agreed to 15 and not to 25.
  expect(entryOf(service.world, mcqId, userId)).toBeUndefined();
  // Nobody plays in their pause: it can be ended here.
  await press(page, 'payment.pay');
  await press(page, 'passPaused.resume');
  await shows(page, 'payment.due', '₹15');
  await press(page, 'payment.pay');
  await succeeded(page);
  // Stored in hundredths: 1500 are the 15 rupees shown once the pass runs again.
  expect(entryOf(service.world, mcqId, userId)?.paid).toBe(1500);
});

test('a closed quiz asks for its code, and for the player’s word when another one runs then', async ({
  page,
  service,
}) => {
  newcomer(service, 0);
  const free = { participationFeeInInr: 0 };
  const first = makeQuiz(service, free);
  // Both quizzes take the default start, so they fall on the same time and the question about the
  // overlap comes up.
  const closed = makeQuiz(service, { ...free, mcqType: 'closed', lobbyJoiningCode: 'MANGO7' });
  await signIn(page, diya);
  await open(page, first);
  await succeeded(page);
  await press(page, 'registered.close');

  await open(page, closed);
  await page.getByTestId('inviteCode.code').fill('MANGO7');
  await press(page, 'inviteCode.enter');
  await press(page, 'overlap.cancel');
  // A no is no yes: the next press asks again.
  await press(page, 'payment.pay');
  await press(page, 'overlap.register');
  await succeeded(page);
  await press(page, 'registered.viewAll');
  for (const mcqId of [first, closed]) {
    await expect(page.getByTestId(`prizedQuiz.${mcqId}`)).toBeVisible();
  }
});
