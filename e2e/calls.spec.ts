/*
 * Checks how a player is told that a quiz they belong to is about to begin: by a request to join
 * after a finished quiz, or by a message while they wait in another lobby. Each test signs in
 * through `signInToBeCalled`, makes two quizzes and moves the service's clock with `goTo`, since
 * the call depends on how near the start is.
 */
import type { Page } from '@playwright/test';
import type { Service } from '../service/startService';
import { press } from './hands';
import { makeQuiz, option, question } from './liveQuiz';
import { signIn } from './signIn';
import { expect, test } from './test';

test.beforeEach(({ service }) => service.reset());
test.slow();

/** Signs in a player who can be called. */
async function signInToBeCalled(page: Page, service: Service) {
  const player = await signIn(page);
  // Both channels must be up before the clock moves, or the call could go out while nobody listens
  // for it.
  await expect.poll(() => service.isConnected(player) && service.hearsPushes(player)).toBe(true);
  return player;
}

test('who reads how a quiz has ended is called to the knockout they have paid for, in time', async ({
  phone,
  service,
}) => {
  const { page } = phone;
  const first = makeQuiz(service, { questionCount: 1 });
  const next = makeQuiz(service, {
    title: 'Night knockout',
    mcqType: 'knockout',
    participationFeeInInr: 20,
    startsInSeconds: 600,
  });
  const player = await signInToBeCalled(page, service);
  await first.open(page);
  await first.goTo(1, 2, [page]);
  await option(page, first.questions[0].right[0]).click();
  await first.goTo(2, 0, [page]);
  await expect(page.getByTestId('play.ownResult')).toBeVisible();

  // A negative second lies before the start: this is 28 seconds ahead of it.
  await next.goTo(1, -28, [page]);
  await expect(page.getByTestId('challengeRequest')).toContainText('Night knockout');
  // Nor does the question for an opinion cover it.
  await phone.pass(8_000);
  await expect(page.getByTestId('review.submit')).toHaveCount(0);
  await press(page, 'challengeRequest.join');
  await expect(page.getByTestId('lobby.countdown')).toBeVisible();
  await next.goTo(1, 2, [page]);
  await option(page, next.questions[0].right[0]).last().click();
  await expect.poll(() => next.answersOf(player)).toHaveLength(1);
});

test('who waits in the lobby of another quiz reads a message, whose press leads to the one that begins', async ({
  page,
  service,
}) => {
  const other = makeQuiz(service, { questionCount: 1 });
  const next = makeQuiz(service, {
    title: 'Night quiz',
    questionCount: 2,
    startsInSeconds: 100,
  });
  await signInToBeCalled(page, service);
  await other.open(page);
  await expect(page.getByTestId('lobby.countdown')).toBeVisible();

  await next.goTo(1, -28, [page]);
  await expect(page.getByTestId('notification')).toContainText('Night quiz');
  // In a lobby the message takes the place of the request, so the two must not show together.
  await expect(page.getByTestId('challengeRequest')).toHaveCount(0);
  await press(page, 'notification.open');
  await expect(page.getByTestId('lobby')).toContainText('Night quiz');
  await next.goTo(1, 2, [page]);
  await question(page, 1);
  // The other quiz begins, and takes nobody out of this one.
  await other.goTo(1, 2, [page]);
  // The second question proves that the player is still in this quiz after the other has begun,
  // which is why it was made with two.
  await next.goTo(2, 2, [page]);
  await question(page, 2);
});
