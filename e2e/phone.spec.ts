import { demoPlayers } from '../service/accounts/demoPlayers';
import { press } from './hands';
import { makeQuiz, question } from './liveQuiz';
import { signIn } from './signIn';
import { expect, test } from './test';

test.beforeEach(({ service }) => service.reset());
test.slow();

test('who locks the phone in a lift and wakes it after the start finds question 1 at once', async ({
  phone,
  service,
}) => {
  const { page } = phone;
  const quiz = makeQuiz(service, { questionCount: 2 });
  await signIn(page);
  await quiz.open(page);
  await expect(page.getByTestId('lobby.countdown')).toHaveText(/^\d+s$/);
  await phone.loseLine();
  await phone.sleep(quiz.startsAt + 3_000 - service.clock.now());
  const hasCome = await phone.pass(2_000, () => page.getByTestId('play.progress').isVisible());
  expect(hasCome).toBe(true);
  await question(page, 1);
});

test('a connection that broke without an event is alive again', async ({
  phone,
  browser,
  service,
}) => {
  const { page, line } = phone;
  const quiz = makeQuiz(service, { questionCount: 2 });
  const joined = page.getByTestId('lobby.joined');
  await signIn(page);
  await quiz.open(page);
  await expect(joined).toHaveText('1 joined');
  line.break();
  await phone.pass(12_000);
  line.recover();
  await phone.pass(6_000);
  const other = await browser.newPage({ baseURL: service.url });
  await signIn(other, demoPlayers[1]);
  await quiz.open(other);
  await expect(joined).toHaveText('2 joined');
  await other.close();
});

test('an account stays when its owner leaves between two tries to delete it', async ({
  phone,
  service,
}) => {
  const { page } = phone;
  const userId = await signIn(page);
  await press(page, 'landing.tab.profile');
  await press(page, 'home.settings');
  await press(page, 'settings.deleteAccount');
  await press(page, 'deleteAccount.reason.3');
  await press(page, 'deleteAccount.delete');
  const tries = await phone.leaveBetweenTries(
    'parent/delete',
    () => press(page, 'deleteAccount.dialog.delete'),
    async () => {
      await page.goBack();
      await page.goBack();
    },
  );
  expect(tries).toBe(1);
  expect(service.world.accounts.players.has(userId)).toBe(true);
});
