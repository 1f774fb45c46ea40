/*
 * Puts a phone to sleep in the middle of a quiz and in a lobby, and checks what its page shows
 * after waking. The `phone` fixture moves time and cuts the line, while `makeQuiz` sets the quiz
 * up at the service, where the answers are read back.
 */
import { makeQuiz, option, question } from './liveQuiz';
import { signIn } from './signIn';
import { expect, test } from './test';

test.beforeEach(({ service }) => service.reset());
test.slow();

test('who sleeps through a question wakes up in the next one, and can answer it', async ({
  phone,
  service,
}) => {
  const { page } = phone;
  const quiz = makeQuiz(service, { questionCount: 3 });
  const userId = await signIn(page);
  await quiz.open(page);
  await expect(page.getByTestId('lobby.countdown')).toHaveText(/^\d+s$/);
  await quiz.goTo(1, 2, [page]);
  await question(page, 1);
  // The answer is on its way when the phone falls asleep.
  await phone.loseLine();
  await option(page, quiz.questions[0].right[0]).click();
  // The length of the sleep is what is left until 303 seconds after the start, so the time that
  // earlier steps took does not shift the moment of waking.
  await phone.sleep(quiz.startsAt + 303_000 - service.clock.now());
  await phone.pass(3_000, () => option(page, quiz.questions[1].right[0]).isVisible());
  await question(page, 2);
  await option(page, quiz.questions[1].right[0]).click();
  await expect.poll(() => quiz.answersOf(userId)?.some(({ index }) => index === 1)).toBe(true);
  await phone.pass(2_000);
  await expect(page.getByTestId('play.cutOff')).toHaveCount(0);
});

test('the lobby of a phone that wakes up says that there is no connection no longer than that is true', async ({
  phone,
  service,
}) => {
  const { page, line } = phone;
  const quiz = makeQuiz(service, { questionCount: 1 });
  const notice = page.getByTestId('lobby.cutOff');
  await signIn(page);
  await quiz.open(page);
  await expect(page.getByTestId('lobby.countdown')).toHaveText(/^\d+s$/);
  line.break();
  await phone.pass(12_000, () => notice.isVisible());
  await expect(notice).toBeVisible();
  await phone.sleep(60_000);
  // The result tells whether the notice went within the two seconds, so it has to be checked.
  const hasGone = await phone.pass(2_000, async () => !(await notice.isVisible()));
  expect(hasGone).toBe(true);
});
