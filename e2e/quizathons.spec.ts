/*
 * Drives a browser through the pages of a quizathon against a service whose world the test process
 * can read and write directly. Before each test the service is reset; an event is then picked by
 * the service's clock and opened from Home. The tests that pay set the player's wallet first,
 * before signing in, and compare what the page says with the service's own records afterwards.
 * Time is moved in two ways: by shifting the service's clock, or by writing a new start into a
 * quiz.
 */
import type { Page } from '@playwright/test';
import { demoPlayers } from '../service/accounts/demoPlayers';
import { playerWithNumber } from '../service/accounts/players';
import { sumOf, toRupees } from '../service/money/rules/books';
import { quizzesOfQuizathon } from '../service/quizathons/boards';
import { quizathonsAt } from '../service/quizathons/quizathon';
import type { Service } from '../service/startService';
import { fill, logIn, lookAgain, press } from './hands';
import { signIn } from './signIn';
import { expect, test } from './test';
import { visit } from './visit';

const diya = demoPlayers[1];

test.beforeEach(({ service }) => service.reset());
test.slow();

/** The event that begins next, or the one that has just ended, with its quizzes in order. */
function findEvent(service: Service, which: 'next' | 'last') {
  // The first entry of the result is skipped, so the order of the list matters: the second is the
  // coming event, the third the one that is over.
  const [, next, last] = quizathonsAt(service.clock.now());
  const event = which === 'next' ? next : last;
  const quizzes = quizzesOfQuizathon(service.world, event._id);
  // Only the event is copied. The quizzes stay the objects that were handed out, and a test below
  // moves a start by writing to one of them, so cloning them here would break it. Ascending order
  // makes `quizzes[0]` the quiz that starts first.
  return { ...event, quizzes: quizzes.sort((one, other) => one.startsAt - other.startsAt) };
}

/** Gives her so many rupees and no free week; the result reads the books. */
function newcomer({ world }: Service, rupees: number) {
  const player = playerWithNumber(world, diya.mobileNumber);
  const userId = player?._id ?? '';
  // Of a higher rating the app would tell first.
  if (player) player.rating = 900;
  const at = new Date().toISOString();
  // A wallet is a list of movements and its balance is their sum, in hundredths of a rupee: 70
  // rupees become one entry of 7000. Setting the list replaces whatever the player owned before.
  world.money.wallets.set(userId, [{ _id: userId, at, flow: 'referral', amount: rupees * 100 }]);
  // A trial already on record under this key withholds the free week.
  world.pass.trials.set(`player ${userId}`, at);
  return {
    // These are functions, not values, so that a test can ask again after a payment and get the
    // state of that moment.
    wallet: () => toRupees(sumOf(world.money.wallets.get(userId) ?? [])),
    isIn: (quizId: string) =>
      Boolean(world.quizzes.entries.get(quizId)?.some((entry) => entry.userId === userId)),
  };
}

/**
 * The page must be on Home. Waiting for the body lets the caller press inside the event at once.
 */
async function openEvent(page: Page, quizathonId: string) {
  await press(page, 'home.feature.quizathon');
  await press(page, `quizathon.${quizathonId}.button`);
  await expect(page.getByTestId('quizathonDetail.body')).toBeVisible();
}

test('a visitor signs in on the way into a whole event, pays once, and plays a quiz of it', async ({
  page,
  service,
}) => {
  const event = findEvent(service, 'next');
  const [quiz] = event.quizzes;
  const books = newcomer(service, 70);
  await visit(page);
  await page.goto('/');
  await openEvent(page, event._id);
  await press(page, 'quizathonDetail.registerAll');
  await press(page, 'askForLogin.login');
  await logIn(page, diya);

  // Of ₹140 the wallet pays half. What fails costs nothing.
  await expect(page.getByTestId('payment.due')).toHaveText('₹70');
  await press(page, 'payment.pay');
  await press(page, 'checkout.fail');
  await expect(page.getByTestId('snackbar')).toHaveText('Payment failed!');
  expect(books.isIn(quiz._id)).toBe(false);
  // The double click checks that two quick presses do not become two orders.
  await page.getByTestId('payment.pay').dblclick();
  await press(page, 'checkout.pay');
  await expect(page.getByTestId('registered.quiz')).toContainText(event.title.en);
  expect(event.quizzes.every(({ _id }) => books.isIn(_id))).toBe(true);
  // Of the 140 rupees, 70 came through the checkout and 70 from the wallet, which is now empty.
  expect(books.wallet()).toBe(0);
  await press(page, 'registered.close');
  await openEvent(page, event._id);
  await expect(page.getByTestId(`prizedQuiz.${quiz._id}.button`)).toHaveText('Registered');
  // Whoever is in all of them is asked for nothing.
  await expect(page.getByTestId('quizathonDetail.registerAll')).toHaveCount(0);

  const goTo = async (seconds: number) => {
    // The shift is the whole distance from real time, not a step from the last shift, so the calls
    // below do not add up.
    service.shiftClock(quiz.startsAt + seconds * 1000 - Date.now());
    await lookAgain(page);
  };
  await goTo(-30);
  // Players hear of it wherever they are.
  await press(page, 'challengeRequest.join');
  await expect(page.getByTestId('lobby.countdown')).toBeVisible();
  await goTo(2);
  // Its questions are of any kind.
  const progress = page.getByTestId('play.progress');
  await expect(progress).toHaveAttribute('aria-valuenow', '1');
  await goTo(31);
  await expect(progress).toHaveAttribute('aria-valuenow', '2');
});

test('an event that begins during the checkout is not called registered: the money is in the wallet', async ({
  page,
  service,
}) => {
  const event = findEvent(service, 'next');
  const books = newcomer(service, 0);
  await signIn(page, diya);
  await openEvent(page, event._id);
  await press(page, 'quizathonDetail.registerAll');
  await press(page, 'payment.pay');
  // The checkout has to be open before the start is moved, because the order must be placed while
  // the event can still be joined.
  await page.getByTestId('checkout.pay').waitFor();
  // An order lives for a quarter of an hour, so the event is brought nearer.
  event.quizzes[0].startsAt = service.clock.now();
  await press(page, 'checkout.pay');
  await expect(page.getByTestId('snackbar')).toContainText('Your money is in your wallet');
  await expect(page.getByTestId('registered.quiz')).toHaveCount(0);
  expect(event.quizzes.some(({ _id }) => books.isIn(_id))).toBe(false);
  // The wallet began at 0, so the full price went through the checkout, and all of it is credited.
  expect(books.wallet()).toBe(140);
});

test('two phones pay for one event: the second hears where the money is, and that she is registered', async ({
  page,
  service,
  browser,
}) => {
  const event = findEvent(service, 'next');
  const books = newcomer(service, 0);
  const otherPhone = await browser.newPage({ baseURL: service.url });
  for (const phone of [page, otherPhone]) {
    await signIn(phone, diya);
    await openEvent(phone, event._id);
    await press(phone, 'quizathonDetail.registerAll');
    await press(phone, 'payment.pay');
    // Both checkouts are open before either is paid. Otherwise the second phone would already find
    // the event registered and never reach a payment.
    await phone.getByTestId('checkout.pay').waitFor();
  }
  await press(page, 'checkout.pay');
  await expect(page.getByTestId('registered.quiz')).toContainText(event.title.en);
  await press(otherPhone, 'checkout.pay');
  await expect(otherPhone.getByTestId('snackbar')).toContainText('Your money is in your wallet');
  await expect(otherPhone.getByTestId('registered.quiz')).toContainText(event.title.en);
  // Two payments of 140 came in: one bought the event, the other was credited.
  expect(books.wallet()).toBe(140);
  await otherPhone.close();
});

test('after an event its boards are read, and a certificate is claimed once and saved', async ({
  page,
  service,
}) => {
  const event = findEvent(service, 'last');
  await signIn(page, diya);
  await openEvent(page, event._id);
  await press(page, 'quizathonDetail.tab.leaderboard');
  const rows = page.getByTestId('quizathonBoard.row');
  for (const type of ['user', 'participantCount', 'avgRating', 'registrationCount']) {
    await press(page, `quizathonDetail.board.${type}.viewAll`);
    // The exact match keeps `#4` from also finding ranks such as `#40`.
    await expect(page.getByTestId('quizathonBoard').getByText('#4', { exact: true })).toBeVisible();
    await page.goBack();
  }
  expect(await rows.count()).toBeGreaterThan(15);

  // One day alone.
  const cards = page.locator('[data-testid^="prizedQuiz."][role="group"]');
  // The buttons inside the cards share the prefix of the test id, so the role is needed to count
  // the cards alone.
  await expect(cards).toHaveCount(12);
  await press(page, 'quizathonDetail.day');
  await page.getByRole('menuitem').nth(1).click();
  await expect.poll(() => cards.count()).toBeLessThan(12);

  await press(page, 'quizathonDetail.prize');
  await expect(page.getByTestId('certificate.special')).toBeDisabled();
  await press(page, 'certificate.participation');
  await fill(page, 'claimCertificate.name', '12 !');
  await expect(page.getByTestId('claimCertificate.submit')).toBeDisabled();
  // A name of digits and signs is refused above; one in Devanagari letters has to pass.
  await fill(page, 'claimCertificate.name', 'दिया शर्मा');
  service.orderFault({ match: 'certificate/event/create', status: 500 });
  await press(page, 'claimCertificate.submit');
  // The first submission meets the ordered fault. The message shows that it failed, and the second
  // press sends the claim again.
  await expect(page.getByTestId('snackbar')).toBeVisible();
  await press(page, 'claimCertificate.submit');
  // The wait begins before the press and is awaited after it, so a quick download cannot slip by.
  const download = page.waitForEvent('download');
  await press(page, 'certificate.download');
  expect((await download).suggestedFilename()).toMatch(/^quiz_certificate_\d+\.jpg$/);
  await expect(page.getByTestId('snackbar')).toHaveText('Certificate saved!');
});
