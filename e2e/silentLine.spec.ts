/*
 * Plays one long journey over a line that goes silent and comes back several times. In each round
 * the line is lost, something is pressed that needs an answer, and the player leaves without
 * waiting for it. Once the line is found again, the payment, the exam and the photo must tell
 * their end in a snackbar. The rounds share one page and one service, so each begins on the screen
 * where the last one stopped.
 */
import type { Locator } from '@playwright/test';
import { demoPlayers } from '../service/accounts/demoPlayers';
import { press } from './hands';
import { signIn } from './signIn';
import { expect, test } from './test';

test.beforeEach(({ service }) => service.reset());
test.slow();

test('whoever leaves what a silent line holds hears how it ended, as if they had stayed', async ({
  phone,
  service,
}) => {
  const { page } = phone;
  const title = 'Monsoon Trivia';
  const { mcqId } = service.makeQuiz({ title, startsInSeconds: 3_600, participationFeeInInr: 25 });
  const player = await signIn(page, demoPlayers[1]);
  const [card, news, wayOut] = [`quizCard.${mcqId}.button`, 'snackbar', 'wayOut'].map((id) =>
    page.getByTestId(id),
  );
  const goBack = () => page.getByTestId('topBar.back').last().click();

  /** It is not there for whoever is answered soon, and within three seconds for others. */
  async function leaveBy(way: Locator) {
    // `isVisible` answers at once, while `isEnabled` would wait for a missing element, so the
    // order keeps each look short.
    const canLeave = async () => (await way.isVisible()) && way.isEnabled();
    expect(await canLeave()).toBe(false);
    // `pass` halts the page's clock 1,000 ms ahead, then goes on in at most ten steps of 200 ms,
    // which makes the 3,000.
    expect(await phone.pass(3_000, canLeave)).toBe(true);
    await way.click();
  }

  // A fee that the wallet pays.
  await card.click();
  await page.getByTestId('payment.pay').waitFor();
  await phone.loseLine();
  await press(page, 'payment.pay');
  await leaveBy(wayOut);
  await card.waitFor();
  phone.findLine();
  await expect(news).toContainText(`${title}: Payment Success`);
  await expect(card).toHaveText('Registered');
  const entries = service.world.quizzes.entries.get(mcqId) ?? [];
  // The payment that waited must be carried out once: leaving neither drops the entry nor adds a
  // second.
  expect(entries.filter(({ userId }) => userId === player)).toHaveLength(1);

  // An exam, and the shop for more of them.
  await press(page, 'landing.tab.prepare');
  await press(page, 'prepare.game.ssc');
  await press(page, 'exam.paper.GA');
  await press(page, 'show.banner.close');
  await press(page, 'ladder.level.1');
  await press(page, 'exam.start');
  await press(page, 'exam.submit');
  await phone.loseLine();
  await press(page, 'summary.submit');
  await leaveBy(page.getByTestId('summary.cancel'));
  // The line is still lost here, so this request waits beside the exam's until `findLine`.
  await press(page, 'ladder.level.3');
  await leaveBy(wayOut);
  phone.findLine();
  await expect(news).toContainText('General Awareness: Level 1: Completed');
  await expect(page.getByTestId('ladder.level.2')).toHaveAttribute('aria-current', 'step');

  // Its result: the ladder can be pressed while it comes.
  await phone.loseLine();
  await press(page, 'ladder.level.1');
  await goBack();
  phone.findLine();

  // A photo.
  await goBack();
  await press(page, 'landing.tab.profile');
  await press(page, 'profile.photo');
  await press(page, 'profile.pictures.upload');
  // Waited for before the press, or the event could be over before anybody listens.
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'imageUploader.select');
  await (await chooser).setFiles('service/media/questions/abacus.webp');
  await page.getByTestId('imageUploader.upload').waitFor();
  await phone.loseLine();
  await press(page, 'imageUploader.upload');
  await press(page, 'imageUploader.close');
  phone.findLine();
  await expect(news).toContainText('Upload Image: Added successfully');
  await expect(page.getByTestId('profile.pictures.update')).toBeEnabled();
});
