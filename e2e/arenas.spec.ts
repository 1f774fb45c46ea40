/*
 * Plays private arenas from setting up to payout, with the host in the test's page and, in two
 * tests, a friend in a second browser page. The pages act through the interface, while the tests
 * reach into the service's world to find the arena, swap its questions, move the clock or count
 * orders. Most steps depend on the one before: an arena has to be set up before it is paid for,
 * and paid for before its lobby can share, start or cancel it.
 */
import type { Page } from '@playwright/test';
import { isArena } from '../service/arenas/arena';
import { demoPlayers } from '../service/accounts/demoPlayers';
import { playerWithNumber } from '../service/accounts/players';
import type { Service } from '../service/startService';
import { lookAgain, press } from './hands';
import { signIn } from './signIn';
import { signUp } from './signUp';
import { expect, test } from './test';

const [aarav, diya] = demoPlayers;

test.beforeEach(({ service }) => {
  service.reset();
  for (const { mobileNumber } of demoPlayers) {
    const player = playerWithNumber(service.world, mobileNumber);
    // Of a higher rating the app would tell first.
    if (player) player.rating = 900;
  }
});
// Called outside a test, this triples the timeout of every test in the file.
test.slow();

/**
 * Where several elements carry the id, the last one in the document counts.
 */
const shows = (page: Page, id: string, text: string) =>
  expect(page.getByTestId(id).last()).toHaveText(text);

/** From Home to the question how to pay. */
async function create(page: Page, feeType: 'zelks' | 'cash') {
  // The fee is in Zelks unless the menu is used, so only cash needs the two extra presses.
  await press(page, 'home.feature.arena');
  await press(page, 'arenaList.create');
  if (feeType === 'cash') {
    await press(page, 'arenaCreate.feeType');
    await press(page, 'popupMenu.1');
  }
  await press(page, 'arenaCreate.create');
  await press(page, 'confirmationDialog.confirm');
  // Returns with the arena set up but not yet paid for; the callers go on from there to pay, leave
  // or let time pass.
  await page.getByTestId('arenaPayment').waitFor();
}

/**
 * The page must be signed in, because the user id comes from its local storage. The result is the
 * very object that the service holds, or undefined if this user has no arena. With several it is
 * the one that comes first in the map.
 */
const arenaOf = ({ world }: Service, page: Page) =>
  page
    .evaluate(() => JSON.parse(localStorage.userDeviceMetaInfo).userId)
    .then((userId) =>
      [...world.quizzes.byId.values()]
        .filter(isArena)
        .find(({ createdBy }) => createdBy.userId === userId),
    );

test('a host invites a friend by the code of a private arena, and the better one takes the pool', async ({
  page,
  browser,
  service,
}) => {
  // A page opened from the browser has a context of its own, so the two sign-ins do not mix. It
  // does not inherit the base URL either.
  const friend = await browser.newPage({ baseURL: service.url });
  await Promise.all([signIn(page, aarav), signIn(friend, diya)]);
  await create(page, 'zelks');
  await press(page, 'payment.pay');
  // Number and label are separate elements whose texts run together, hence no space after the 4.
  await shows(page, 'lobby.prize', '4Current prize pool');
  const code = (await page.getByTestId('lobby.code').textContent()) ?? '';

  await press(friend, 'home.feature.arena');
  // Typed in lower case on purpose: the case of the code must not matter.
  await friend.getByTestId('arenaList.code').fill(code.toLowerCase());
  await friend.getByTestId('arenaList.code').press('Enter');
  const arena = await arenaOf(service, page);
  if (!arena) throw new Error('no arena');
  // Two plain questions show it as well as seven of all kinds.
  const { questions } = service.makeQuiz({ questionCount: 2 });
  // Written straight into the service's own arena, and before the host starts it, so that both
  // players get these two questions.
  arena.questionIds = questions.map(({ questionId }) => questionId);
  arena.isUndealt = undefined;
  await press(friend, `arena.${arena._id}.button`);
  await shows(friend, 'arenaPayment.fee', '5 zelks');
  await press(friend, 'payment.pay');
  await shows(friend, 'lobby.prize', '8Current prize pool');
  await shows(page, 'lobby.prize', '8Current prize pool');

  await press(page, 'lobby.startArena');
  await press(page, 'confirmationDialog.confirm');
  // Both pages must know of the start before the clock jumps to it.
  await Promise.all([page, friend].map((one) => one.getByTestId('lobby.preparing').waitFor()));
  const goTo = async (seconds: number) => {
    // The shift counts from the real time, not from the last shift, so it is worked out anew on
    // each call. Both pages then have to look again to notice the jump.
    service.shiftClock(arena.startsAt + seconds * 1000 - Date.now());
    for (const one of [page, friend]) await lookAgain(one);
  };
  for (const [at, { right }] of questions.entries()) {
    // Each question has 30 seconds: the first is looked at in second 2, the second in second 32,
    // and the end comes at 60.
    await goTo(at * 30 + 2);
    for (const one of [page, friend]) {
      await expect(one.getByTestId('play.progress')).toHaveAttribute('aria-valuenow', `${at + 1}`);
    }
    // The friend alone answers, so the whole pool must go to one player.
    await friend.getByTestId('play.option').getByText(right[0], { exact: true }).click();
  }
  await goTo(questions.length * 30);
  await expect(page.getByTestId('play.end')).toBeVisible();
  await expect(friend.getByTestId('play.end')).toBeVisible();
  await goTo(questions.length * 30 + 10);
  await friend.reload();
  // 50, less the fee, and the pool of 8.
  await shows(friend, 'home.zelks', '53');
  await page.reload();
  await shows(page, 'home.zelks', '115');
  await friend.close();
});

test('a friend who has never seen the app gets from the shared link to the play of a private arena, in Hindi', async ({
  page,
  browser,
  service,
}) => {
  await signIn(page, aarav);
  await create(page, 'zelks');
  await press(page, 'payment.pay');
  const code = (await page.getByTestId('lobby.code').textContent()) ?? '';
  await press(page, 'lobby.share');
  const invitation = (await page.getByTestId('share').textContent()) ?? '';
  expect(invitation).toContain('Prize pool: 4 zelks');
  expect(invitation).toContain(`Arena Code: ${code}`);
  // The link is taken from the shared text itself, up to a code of six characters.
  const [link = ''] = /http\S+code=\w{6}/.exec(invitation) ?? [];
  await press(page, 'share.copy');

  // No base URL here: the link has to work by itself, as it would on a stranger's phone.
  const friend = await browser.newPage({ viewport: { width: 360, height: 640 } });
  await friend.goto(link);
  await press(friend, 'chooseLanguage.hi');
  await press(friend, 'chooseLanguage.continue');
  // Looked up through the host's page, since the arena is found by its creator.
  const arena = await arenaOf(service, page);
  await press(friend, `arena.${arena?._id}.button`);
  await signUp(friend);
  await shows(friend, 'arenaPayment.fee', '5 ज़ेल्क्स');
  await press(friend, 'payment.pay');
  await shows(friend, 'lobby.code', code);
  await shows(page, 'lobby.prize', '8Current prize pool');
  await press(page, 'lobby.startArena');
  await press(page, 'confirmationDialog.confirm');
  // The clock is not shifted in this test, so the real time until the start has to pass, which can
  // outlast the usual timeout.
  await expect(friend.getByTestId('play.progress')).toBeVisible({ timeout: 20_000 });
  await friend.close();
});

test('an arena that is given up leaves nothing behind, and one that is cancelled returns the money', async ({
  page,
  service,
}) => {
  await signIn(page, aarav);
  await create(page, 'cash');
  // The browser’s back asks too.
  await page.goBack();
  await press(page, 'confirmationDialog.confirm');
  await page.getByTestId('arenaCreate').waitFor();
  // The page tells the service in its own time, so the world is asked until the arena is gone.
  await expect.poll(() => arenaOf(service, page)).toBeUndefined();

  await press(page, 'arenaCreate.create');
  await press(page, 'confirmationDialog.confirm');
  await press(page, 'arenaPayment.jx_wallet');
  await press(page, 'payment.pay');
  await press(page, 'lobby.cancelArena');
  // Read while the dialog is still open: 500 less the fee of 10. The money is back only after the
  // confirmation.
  await shows(page, 'arena.wallet', '₹490');
  await press(page, 'confirmationDialog.confirm');
  // The arena given up above no longer exists, so the one found here is the second.
  const arena = await arenaOf(service, page);
  await shows(page, `arena.${arena?._id}.button`, 'Cancelled');
  await shows(page, 'arena.wallet', '₹500');
});

test('a payment that nobody confirms is no failure, and is not taken twice', async ({
  page,
  service,
}) => {
  await signIn(page, aarav);
  await create(page, 'cash');
  // The payment itself goes through; just the page's request to verify it is cut off, which leaves
  // the outcome open.
  await page.route('**/success/verify', (route) => route.abort());
  await press(page, 'payment.pay');
  await press(page, 'checkout.pay');
  await page.getByTestId('payment.confirming').waitFor();
  await expect(page.getByTestId('payment.pay')).toHaveCount(0);
  await page.unroute('**/success/verify');
  await lookAgain(page);
  await page.getByTestId('lobby.startArena').waitFor();
  const orders = [...service.world.money.orders.values()].filter(({ flow }) => flow === 'quiz');
  // Exactly one entry is expected, so a second order would fail the test even if it had been
  // delivered.
  expect(orders.map(({ state }) => state)).toEqual(['delivered']);
});

test('a host who pays too late hears that the arena has lapsed, and sets it up again', async ({
  page,
  service,
}) => {
  await signIn(page, aarav);
  await create(page, 'cash');
  // The shift comes between setting up and paying, so the arena is eleven minutes old when the
  // host pays.
  service.shiftClock(11 * 60_000);
  await press(page, 'payment.pay');
  await expect(page.getByTestId('snackbar')).toContainText('This arena has lapsed');
  // The page is back at the form, so the steps are repeated from there instead of calling create,
  // which begins at Home.
  await press(page, 'arenaCreate.create');
  await press(page, 'confirmationDialog.confirm');
  await press(page, 'payment.pay');
  await press(page, 'checkout.pay');
  await page.getByTestId('lobby.startArena').waitFor();
});
