import type { Page } from '@playwright/test';
import { browserPath } from '../scripts/findBrowser.mjs';
import { demoPlayers } from '../service/accounts/demoPlayers';
import { fill, press } from './hands';
import { signIn } from './signIn';
import { sitOutDuel } from './sitOutDuel';
import { expect, test } from './test';

const [aarav, diya] = demoPlayers;

test.use({
  permissions: ['microphone'],
  launchOptions: {
    executablePath: browserPath(),
    args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
  },
});
test.slow();

/** As after a new start of the app. */
async function openCategories(page: Page) {
  await page.goto('/');
  await press(page, 'landing.tab.practice');
  await press(page, 'practice.viewAll');
}

async function openDesk(page: Page) {
  await openCategories(page);
  await press(page, 'practiceCategories.create');
}

async function openTravel(page: Page) {
  await openCategories(page);
  await press(page, 'practiceCategories.travel');
  return page.getByTestId('practiceList.card').first();
}

async function writeQuestion(page: Page, text: string, answers: [right: string, wrong: string]) {
  await fill(page, 'questionEditor.question', text);
  await fill(page, 'questionEditor.option.1', answers[0]);
  await fill(page, 'questionEditor.option.2', answers[1]);
  await press(page, 'questionEditor.correct.1');
}

async function addPicture(page: Page) {
  await press(page, 'questionEditor.media');
  await press(page, 'popupMenu.0');
  const choosing = page.waitForEvent('filechooser');
  await press(page, 'imageUploader.select');
  await (await choosing).setFiles('service/media/questions/taj_mahal.webp');
  await press(page, 'imageUploader.upload');
  await expect(page.getByTestId('questionEditor.picture')).toBeVisible();
}

async function recordSound(page: Page) {
  await press(page, 'questionEditor.media');
  await press(page, 'popupMenu.1');
  await press(page, 'audioUploader.recorder');
  await press(page, 'audioUploader.record');
  await expect(page.getByTestId('audioUploader.time')).toHaveText('00:01');
  await press(page, 'audioUploader.stop');
  await press(page, 'audioUploader.upload');
  await expect(page.getByTestId('audioUploader')).toBeHidden();
}

/** Answers the question on the screen, whichever it is. */
async function answer(page: Page, isRight: boolean) {
  const text = isRight ? /^right/ : /^wrong/;
  await page.getByTestId('play.option').filter({ hasText: text }).click();
}

test('a player writes a quiz with a picture and a sound, and another plays it in two goes', async ({
  page,
  browser,
  service,
}) => {
  service.reset();
  await signIn(page, aarav);
  await openDesk(page);
  await press(page, 'createQuiz.next');
  await expect(page.getByTestId('createQuiz.title.error')).toBeVisible();
  await fill(page, 'createQuiz.title', 'Around Agra');
  await fill(page, 'createQuiz.description', 'Three questions from a weekend trip.');
  await page.getByTestId('createQuiz.tag').pressSequentially('travel,');
  await press(page, 'createQuiz.next');

  await press(page, 'createQuiz.addQuestion');
  await writeQuestion(page, 'Which building is this?', ['right Taj', 'wrong Fort']);
  await addPicture(page);
  await press(page, 'questionEditor.addMore');
  await writeQuestion(page, 'What do you hear?', ['right Beep', 'wrong Bell']);
  await recordSound(page);
  await press(page, 'questionEditor.save');

  // The app is closed by mistake: what was written is still there.
  await openDesk(page);
  await expect(page.getByTestId('createQuiz.title')).toHaveValue('Around Agra');
  await press(page, 'createQuiz.next');
  await press(page, 'createQuiz.publish');
  await expect(page.getByTestId('confirmationDialog')).toContainText('3 questions');
  await press(page, 'confirmationDialog.confirm');
  await press(page, 'createQuiz.addQuestion');
  await writeQuestion(page, 'Which river flows by?', ['right Yamuna', 'wrong Ganga']);
  // A phone may close it in the middle of a question, too.
  await openDesk(page);
  await expect(page.getByTestId('questionEditor.question')).toHaveValue('Which river flows by?');
  await press(page, 'questionEditor.save');

  // The first answer gets lost; a second press makes no second quiz.
  service.orderFault({ match: 'user/mcq/active', refusal: { status: 'failure' } });
  await press(page, 'createQuiz.publish');
  await expect(page.getByTestId('snackbar')).toBeVisible();
  await press(page, 'createQuiz.publish');
  await expect(page.getByTestId('practiceDetail')).toContainText('Around Agra');
  expect(service.world.practice.written.size).toBe(1);

  const other = await browser.newContext({ baseURL: service.url });
  const friend = await other.newPage();
  await signIn(friend, diya);
  const card = await openTravel(friend);
  await expect(card).toContainText('Around Agra');
  await card.getByTestId('practiceQuiz.play').click();
  await answer(friend, true);
  await expect
    .poll(() => [...service.world.practice.attempts.values()][0]?.responses.length)
    .toBe(1);

  await openTravel(friend);
  await card.getByTestId('practiceQuiz.resume').click();
  await expect(friend.getByTestId('play.progress')).toHaveAttribute('aria-valuenow', '2');
  await answer(friend, false);
  await press(friend, 'practicePlay.next');
  await answer(friend, true);
  await expect(friend.getByTestId('practiceBoard.own')).toContainText('Diya');
  // An advert lies over the board for a moment.
  await friend.getByTestId('topBar.back').last().click();
  await card.getByTestId('practiceQuiz.response').click();
  await expect(friend.getByTestId('response.summary')).toContainText('2/3');
  await other.close();
});

/** In seconds. */
const readTimeLeft = async (page: Page) =>
  parseInt((await page.getByTestId('practicePlay.time').getAttribute('aria-label')) ?? '', 10);

test('a practice quiz waits under a duel, with the time that was left', async ({
  page,
  service,
}) => {
  service.reset();
  const userId = await signIn(page);
  const card = await openTravel(page);
  await card.getByTestId('practiceQuiz.play').click();
  const timeLeft = await readTimeLeft(page);

  await sitOutDuel(page, service, userId);

  await press(page, 'practicePlay.next');
  await expect(page.getByTestId('play.progress')).toHaveAttribute('aria-valuenow', '2');
  expect(await readTimeLeft(page)).toBeGreaterThan(timeLeft - 60);
});
