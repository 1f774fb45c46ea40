/*
 * Covers the life of a pass: the free trial, buying with offers, vouchers and referral codes,
 * pausing and resuming, and payments that are slow to be confirmed. Tests first arrange trials,
 * offers or faults in the service, then sign in and press through the app, because the app may act
 * on them as soon as a player is in. Expected sums follow from one plan price, less the discount,
 * less what the wallet pays. Dates are worked out in Indian time while the browser runs in another
 * zone.
 */
import type { Page } from '@playwright/test';
import { demoPlayers } from '../service/accounts/demoPlayers';
import { playerWithNumber } from '../service/accounts/players';
import type { Service } from '../service/startService';
import { fill, logIn, lookAgain, press } from './hands';
import { signIn } from './signIn';
import { expect, test } from './test';
import { visit } from './visit';

/** Whatever the phone's own zone is, pauses are days in India. */
const india = 'Asia/Kolkata';
// Los Angeles is 12.5 or 13.5 hours behind India, so for more than half of each day the two have
// different dates, and a pause counted in the phone's zone would show.
test.use({ timezoneId: 'America/Los_Angeles' });

test.beforeEach(async ({ page, service }) => {
  service.reset();
  await visit(page);
  await page.goto('/');
});

/** A member's crown stands where others see the logo. */
const crown = (page: Page) => page.getByTestId('home.logo').locator('img');

async function signUp(page: Page, mobileNumber: string) {
  await press(page, 'home.signup');
  await fill(page, 'signup.mobileNumber', mobileNumber);
  await press(page, 'signup.verify');
  // The digits are typed to whatever has the focus, so the first box must have it before the
  // keyboard is used.
  await expect(page.getByTestId('otp.box.0')).toBeFocused();
  await page.keyboard.type('1234');
  await fill(page, 'signup.name', 'Tara');
  await fill(page, 'signup.password', 'quiz1234');
  await press(page, 'signup.createAccount');
}

test('a new player is given the pass, also when the first claims fail', async ({
  page,
  service,
}) => {
  let claims = 0;
  // Counts attempts as the page sends them, including those that a route aborts. It listens before
  // the sign-up, which sends the first claim by itself.
  page.on('request', (request) => {
    if (request.url().endsWith('free/claim')) claims += 1;
  });
  const problem = page.getByTestId('passTrial.problem');
  // Good for one request only; the next claim reaches the service.
  await page.route('**/free/claim', (route) => route.abort(), { times: 1 });
  await signUp(page, '6123456789');
  await expect(problem).toContainText('No connection');
  await expect(page.getByTestId('passTrial.ticket')).toHaveCount(0);

  service.orderFault({ match: 'free/claim', refusal: { status: 'failure', data: {} } });
  await press(page, 'passTrial.retry');
  await expect(problem).toHaveText('Something went wrong. Please try again.');

  // The claim goes through, but its answer is lost: the next one finds the pass.
  await page.route(
    '**/free/claim',
    async (route) => {
      // The service gives the pass here, and the app is told only that the connection broke.
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );
  await page.getByTestId('passTrial.retry').dblclick();
  await expect(problem).toContainText('No connection');
  // One claim after signing up, one retry that is refused and one whose answer is lost. The double
  // press must not add a fourth.
  expect(claims).toBe(3);
  await press(page, 'passTrial.retry');
  await expect(page.getByTestId('passTrial.validTill')).toBeVisible();

  await press(page, 'passTrial.explore');
  await expect(page.getByTestId('passTrial')).toHaveCount(0);
  await expect(crown(page)).toBeVisible();
  // After a reload the crown has to come from what the service knows, not from what the page
  // remembered.
  await page.reload();
  await expect(crown(page)).toBeVisible();
});

test('who goes on at once has the pass all the same', async ({ page, service }) => {
  // Holds the claim back for half a second, so that the player leaves the screen while it is still
  // under way.
  service.orderFault({ match: 'free/claim', delayMs: 500 });
  await signUp(page, '6123456789');
  await press(page, 'passTrial.explore');
  await expect(page.getByTestId('passTrial')).toHaveCount(0);
  await expect(crown(page)).toBeVisible();
});

test('a device that has had its trial is told so', async ({ page, service }) => {
  // Between the offer and the claim, another player of this device was quicker.
  await page.route('**/free/claim', async (route) => {
    const deviceId = route.request().headers()['x-device-id'];
    // The trial is noted under this very device just before the claim goes on, so the service
    // finds it taken.
    service.world.pass.trials.set(`device ${deviceId}`, new Date().toISOString());
    await route.continue();
  });
  await signUp(page, '6123456789');
  await press(page, 'passAlreadyClaimed.okay');
  // The bell shows that the home screen is there; only then does a missing crown mean something.
  await expect(page.getByTestId('home.bell')).toBeVisible();
  await expect(crown(page)).toHaveCount(0);
});

const [aarav, diya] = demoPlayers;
const HOUR = 3_600_000;

/** As a phone in India writes it: 31/12/2026. */
const dateIn = (time?: string | number | null) =>
  new Date(time ?? '').toLocaleDateString('en-GB', { timeZone: india });
const shows = (page: Page, id: string, text: string | RegExp) =>
  expect(page.getByTestId(id)).toHaveText(text);
const back = (page: Page, screen: string) =>
  page.getByTestId(screen).getByTestId('topBar.back').click();

/**
 * Without a second argument this is Diya, who has no pass; Aarav has to be named.
 */
const idOf = ({ world }: Service, { mobileNumber } = diya) =>
  playerWithNumber(world, mobileNumber)?._id ?? '';

/** A player without a pass, who does not get the free week either. */
function withoutPass(service: Service) {
  // The trial is marked as used under the player's id. Called before the player signs in, or the
  // free week could be offered first.
  service.world.pass.trials.set(`player ${idOf(service)}`, new Date().toISOString());
}

/** Aarav has 70 days left, and ₹500. */
async function signInMember(page: Page, service: Service) {
  const player = playerWithNumber(service.world, aarav.mobileNumber);
  // A new tier would be celebrated first.
  if (player) player.rating = 900;
  await signIn(page, aarav);
  // Waits until the app knows of the membership, so the next press on the logo leads to the
  // member's own plan.
  await expect(crown(page)).toBeVisible();
}

test('one price from the card to the order, whatever the player tries; then quizzes cost less', async ({
  page,
  service,
}) => {
  withoutPass(service);
  service.world.pass.offers.set(idOf(service), [{ token: 'won', percent: 10 }]);
  const { mcqId } = service.makeQuiz({ startsInSeconds: 300, participationFeeInInr: 25 });
  await signIn(page, diya);
  const fee = (text: string) => shows(page, `quizCard.${mcqId}.button`, text);
  await fee('Register for ₹25');

  await press(page, 'home.logo');
  await press(page, 'passDetail.select.90');
  // ₹349, of which the wallet pays 40.
  const due = (text: string) => shows(page, 'payment.due', text);
  // 10 percent of ₹349 is ₹35 after rounding: 349 − 35 − 40 = 274.
  await due('₹274');
  await press(page, 'passPurchase.offer.change');
  // The offer is taken off, 349 − 40 = 309, and the next press puts it back.
  await due('₹309');
  await press(page, 'passPurchase.offer.change');
  await press(page, 'passPurchase.voucher');
  await fill(page, 'passPurchase.voucher.code', 'nothing');
  await press(page, 'passPurchase.voucher.apply');
  await expect(page.getByTestId('passPurchase.voucher.code.error')).toBeVisible();
  // A wrong code leaves the offer and its price as they were.
  await due('₹274');
  await fill(page, 'passPurchase.voucher.code', 'welcome20');
  await press(page, 'passPurchase.voucher.apply');
  // The voucher takes the place of the offer and is not added to it: 349 − 70 − 40 = 239.
  await due('₹239');
  await expect(page.getByTestId('passPurchase.price')).toContainText('₹279');

  await page.getByTestId('payment.pay').dblclick();
  await shows(page, 'checkout.pay', 'Pay ₹239.00');
  await press(page, 'checkout.pay');
  await press(page, 'passBought.close');
  await shows(page, 'purchasedPlan.daysLeft', '90 days left');
  // One order despite the double press, over ₹279 in paise: the price before the wallet's share is
  // taken off.
  expect([...service.world.money.orders.values()].map(({ price }) => price)).toEqual([27_900]);
  // The offer is still there for the next time.
  await back(page, 'purchasedPlan');
  await expect(page.getByTestId('passDetail.plan.90')).toContainText('EXTRA 10% OFF');
  await back(page, 'passDetail');
  // The old fee and the member's fee stand side by side on the button.
  await fee('Register for ₹25 ₹15');
  await expect(crown(page)).toBeVisible();
});

test('a member renews early, rests, buys while resting and comes back, and pays the right fee', async ({
  page,
  service,
}) => {
  await signInMember(page, service);
  await press(page, 'home.logo');
  await shows(page, 'purchasedPlan.daysLeft', '70 days left');
  await press(page, 'purchasedPlan.extend');
  await press(page, 'passDetail.select.90');
  await press(page, 'payment.pay');
  // The wallet's ₹500 covers the ₹349, so no checkout comes in between.
  await shows(page, 'snackbar', 'Payment Success');
  await shows(page, 'purchasedPlan.daysLeft', '160 days left');

  await press(page, 'purchasedPlan.pause');
  // The pause covers the days that the screen shows.
  const [tomorrow, dayAfterTomorrow] = [24, 48].map((hours) => dateIn(Date.now() + hours * HOUR));
  await shows(page, 'pauseMembership.start', `Start date: ${tomorrow}`);
  await press(page, 'pauseMembership.end');
  // The first two characters of a date such as 05/03/2026 are its day; as a number it loses the
  // leading zero, as the picker's ids need it.
  const day = Number(dayAfterTomorrow.slice(0, 2));
  // If the pause starts on 31/12, its last day is 01/01 and lies on the picker's next page.
  if (day === 1) await press(page, 'pauseMembership.picker.chevronRight');
  await press(page, `pauseMembership.picker.${day}`);
  await page.getByTestId('pauseMembership.pause').dblclick();
  await shows(page, 'snackbar', 'Your membership is paused for total days: 2');
  const { pausedFrom, pausedTill } = service.world.pass.memberships.get(idOf(service, aarav)) ?? {};
  expect(dateIn(pausedFrom)).toBe(tomorrow);
  // pausedTill is the first moment after the pause, so a millisecond earlier still belongs to its
  // last day.
  expect(dateIn(Date.parse(pausedTill ?? '') - 1)).toBe(dayAfterTomorrow);
  await expect(page.getByTestId('purchasedPlan.resumesOn')).toBeVisible();
  // The pause is planned but has not begun, so the pass still counts as active.
  await expect(page.getByTestId('purchasedPlan.active')).toBeVisible();

  await press(page, 'purchasedPlan.extend');
  await press(page, 'passDetail.select.7');
  await press(page, 'payment.pay');
  // Buying more days must not drop the planned pause.
  await expect(page.getByTestId('purchasedPlan.resumesOn')).toBeVisible();

  // A day and a half later the pass rests.
  service.shiftClock(36 * HOUR);
  // Made after the clock was moved; a quiz made before would have started long ago.
  const { mcqId } = service.makeQuiz({ startsInSeconds: 300, participationFeeInInr: 25 });
  await page.reload();
  await press(page, `quizCard.${mcqId}.button`);
  await press(page, 'passPaused.cancel');
  await press(page, 'home.logo');
  await expect(page.getByTestId('purchasedPlan.active')).toHaveCount(0);
  await page.getByTestId('purchasedPlan.resume').dblclick();
  await expect(page.getByTestId('purchasedPlan.active')).toBeVisible();
  await back(page, 'purchasedPlan');
  await press(page, `quizCard.${mcqId}.button`);
  // Resumed ahead of time, the pass gives the lower fee again, ₹15 instead of ₹25.
  await shows(page, 'payment.due', '₹15');
});

test('a friend who buys with a member’s code brings both their reward at once', async ({
  page,
  service,
  browser,
}) => {
  withoutPass(service);
  await signInMember(page, service);
  await press(page, 'home.logo');
  await press(page, 'passBanner.refer');
  const code = await page.getByTestId('passReferral.code').innerText();
  await back(page, 'passReferral');
  // The member stays on this screen, so the new number of days has to arrive without a reload.
  await shows(page, 'purchasedPlan.daysLeft', '70 days left');

  const friend = await browser.newPage({ baseURL: service.url });
  await signIn(friend, diya);
  await press(friend, 'home.logo');
  await press(friend, 'passDetail.select.90');
  await press(friend, 'passPurchase.referral');
  await fill(friend, 'passPurchase.referral.code', 'NOBODY00');
  await expect(friend.getByTestId('passPurchase.referral.code.error')).toBeVisible();
  // Typed in small letters, the code must be recognised all the same.
  await fill(friend, 'passPurchase.referral.code', code.toLowerCase());
  await expect(friend.getByText('Verified')).toBeVisible();
  await press(friend, 'payment.pay');
  await press(friend, 'checkout.pay');
  await press(friend, 'passBought.close');

  // The friend's purchase adds three days, 70 + 3, and ₹18 to the wallet's ₹500.
  await shows(page, 'purchasedPlan.daysLeft', '73 days left');
  await back(page, 'purchasedPlan');
  await shows(page, 'home.wallet', '₹518');
  await friend.close();
});

test('a plan that an offer pays in full is had without a way to pay', async ({ page, service }) => {
  withoutPass(service);
  service.world.pass.offers.set(idOf(service), [{ token: 'won', percent: 100 }]);
  await signIn(page, diya);
  await press(page, 'home.logo');
  await press(page, 'passDetail.select.30');
  await shows(page, 'payment.due', '₹0');
  await expect(page.getByTestId('payment.gateway')).toHaveCount(0);
  await press(page, 'payment.pay');
  await press(page, 'passBought.close');
  await shows(page, 'purchasedPlan.daysLeft', '30 days left');
  // A free plan still makes an order, with a price of 0.
  expect([...service.world.money.orders.values()].map(({ price }) => price)).toEqual([0]);
});

test('money that the gateway has is being confirmed, though the service does not know it yet', async ({
  page,
  service,
}) => {
  withoutPass(service);
  await signIn(page, diya);
  await press(page, 'home.logo');
  await press(page, 'passDetail.select.90');
  const refusal = { status: 'payment_not_verified' };
  // The first seven questions about the payment are refused, so the app has to keep asking by
  // itself; hence the longer wait for the pass below.
  service.orderFault({ match: 'success/verify', refusal, times: 7 });
  await press(page, 'payment.pay');
  await press(page, 'checkout.pay');
  await expect(page.getByTestId('payment.confirming')).toBeVisible();
  await expect(page.getByTestId('payment.pay')).toHaveCount(0);
  await expect(page.getByTestId('passBought')).toBeVisible({ timeout: 30_000 });
  expect(service.world.money.orders.size).toBe(1);
});

test('a purchase that nobody has confirmed is neither failed nor paid twice', async ({
  page,
  service,
}) => {
  withoutPass(service);
  await signIn(page, diya);
  await press(page, 'home.logo');
  await press(page, 'passDetail.select.90');
  // Fails every attempt to confirm until the route is taken away again, while the payment at the
  // gateway itself goes through.
  await page.route('**/success/verify', (route) => route.abort());
  await press(page, 'payment.pay');
  await press(page, 'checkout.pay');
  await expect(page.getByTestId('payment.confirming')).toBeVisible();
  // With no button to pay, the player cannot pay a second time while the first payment is open.
  await expect(page.getByTestId('payment.pay')).toHaveCount(0);
  await page.unroute('**/success/verify');
  await lookAgain(page);
  await expect(page.getByTestId('passBought')).toBeVisible();
  // Who waves the welcome away has bought all the same.
  await page.keyboard.press('Escape');
  await press(page, 'passPurchase.planDetail');
  await shows(page, 'purchasedPlan.daysLeft', '90 days left');
  expect(service.world.money.orders.size).toBe(1);
});

test('a visitor who chooses a plan signs in on the way, and finds the offers that are theirs', async ({
  page,
  service,
}) => {
  withoutPass(service);
  // Stored before anyone signs in, so the offer can appear only once the app knows who the visitor
  // is.
  service.world.pass.offers.set(idOf(service), [{ token: 'won', percent: 10 }]);
  await press(page, 'home.logo');
  await press(page, 'passDetail.select.90');
  await press(page, 'askForLogin.login');
  // Goes on from the login that the purchase opened, so the chosen plan must still be there
  // afterwards.
  await logIn(page, diya);
  await expect(page.getByTestId('passPurchase.offer')).toContainText('Saved ₹35');
  // The wallet's share is known only after the login as well: 349 − 35 − 40 = 274.
  await shows(page, 'payment.due', '₹274');
});
