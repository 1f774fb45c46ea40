/*
 * Plays whole quizzes while the service brings each answer 4.5 s late, and checks both what the
 * page shows and what the service has counted. The live quiz and the arena share one test body and
 * differ only in their type and in how the player enters. The league has a test of its own,
 * because its questions belong to a play that exists only after the player has begun. In each loop
 * an answer must have been counted before time moves on to the next question.
 */
import type { Page } from '@playwright/test';
import { playsIn } from '../service/leagues/league';
import type { Service } from '../service/startService';
import { lookAgain, press } from './hands';
import { makeQuiz, option } from './liveQuiz';
import { signIn } from './signIn';
import { expect as expectSoon, test } from './test';

/** Whoever gives up after four seconds, and throws the answer away, never gets on. */
const DELAY = 4_500;
/** Some things take several answers. */
const expect = expectSoon.configure({ timeout: 40_000 });

test.beforeEach(({ service }) => service.reset());
test.slow();

/** The app starts anew on a slow line. */
async function start(page: Page, service: Service) {
  // The sign-in still runs at the usual speed. Only the reload makes the app start with late
  // answers. The delay stays in the service, which serves all tests of a worker, until the `line`
  // fixture sets it anew for the next one.
  const playerId = await signIn(page);
  service.slowDown(DELAY);
  await page.reload();
  return playerId;
}

/**
 * Hands back the promise of the check, so callers have to await it. Numbers begin at 1 here, while
 * the loops count from 0.
 */
const question = (page: Page, number: number) =>
  expect(page.getByTestId('play.progress')).toHaveAttribute('aria-valuenow', String(number));

const kinds = {
  'a live quiz': {
    mcqType: 'general',
    enter: (page: Page, mcqId: string) => press(page, `quizCard.${mcqId}.button`),
  },
  'an arena': {
    mcqType: 'arena',
    async enter(page: Page, mcqId: string) {
      await press(page, 'home.feature.arena');
      await press(page, `arena.${mcqId}.button`);
      await press(page, 'lobby.startArena');
      await press(page, 'confirmationDialog.confirm');
      await expect(page.getByTestId('lobby.preparing')).toBeVisible();
    },
  },
};

for (const [name, { mcqType, enter }] of Object.entries(kinds)) {
  test(`with every answer late, each question of ${name} is shown and counted`, async ({
    page,
    service,
  }) => {
    const quiz = makeQuiz(service, { mcqType, questionCount: 2 });
    const playerId = await start(page, service);
    await enter(page, quiz.mcqId);
    for (const [at, { right }] of quiz.questions.entries()) {
      await quiz.goTo(at + 1, 1, [page]);
      await question(page, at + 1);
      await option(page, right[0]).click();
      // The service is asked again and again, since the press returns long before the answer is
      // counted. After the first question, `at` is 0 and one answer is expected.
      await expect.poll(() => quiz.answersOf(playerId)).toHaveLength(at + 1);
    }
    // With two questions, the third place lies behind the last one, where the player's own result
    // is due.
    await quiz.goTo(3, 0, [page]);
    await expect(page.getByTestId('play.ownResult')).toBeVisible();
    expect(quiz.answersOf(playerId)?.map(({ isRight }) => isRight)).toEqual([true, true]);
  });
}

test('with every answer late, each question of a league is shown and counted', async ({
  page,
  service,
}) => {
  const league = makeQuiz(service, {
    mcqType: 'daily_prized_quiz_series',
    startsInSeconds: -3_600,
  });
  const playerId = await start(page, service);
  // Looks the play up afresh at each call and gives undefined until the service has made one,
  // which is what the poll below waits for.
  const findPlay = () => {
    const entries = service.world.quizzes.entries.get(league.mcqId) ?? [];
    return entries.filter((entry) => entry.userId === playerId).flatMap(playsIn)[0];
  };
  await press(page, 'home.feature.quizLeague');
  await press(page, `leagueCard.${league.mcqId}.button`);
  await press(page, 'category.sports');
  await press(page, 'leagueCategories.play');
  await expect.poll(findPlay).toBeDefined();
  // Two plain questions in place of those that were dealt.
  const { questions } = service.makeQuiz({ questionCount: 2 });
  // Changes the play in the service's own memory, which works because the service runs in the
  // process of the test.
  Object.assign(findPlay(), { questionIds: questions.map(({ questionId }) => questionId) });
  for (const [at, { right }] of questions.entries()) {
    await question(page, at + 1);
    await option(page, right[0]).click();
    await expect.poll(() => findPlay().answers).toHaveLength(at + 1);
    // The shift is the whole distance from the real clock, not a step. If the service is already
    // 10 s ahead, this gives 20,000, so each round adds ten seconds to those before.
    service.shiftClock(service.clock.now() - Date.now() + 10_000);
    await lookAgain(page);
  }
  await expect(page.getByTestId('play.end')).toBeVisible();
  expect(findPlay().answers.map(({ isRight }) => isRight)).toEqual([true, true]);
});
