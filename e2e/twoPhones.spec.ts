/*
 * Signs one player in on two devices and checks that a live quiz, a knockout, a duel and a league
 * stay one and the same for both. The device that comes second is asked whether to take over. When
 * it proceeds, it must show what was answered on the first, and in the live quiz, the knockout and
 * the league the first device is checked or left as the test needs. Besides the screens, the tests
 * read the entries in the service, where an answer must stand once whichever phone gave it. The
 * tablet is opened by hand, so each test closes it itself.
 */
import type { Browser, Page } from '@playwright/test';
import { playsIn } from '../service/leagues/league';
import { answerTo, lookAgain, press } from './hands';
import { makeQuiz, option, question, result } from './liveQuiz';
import { prepareLeague } from './prepareLeague';
import { signIn } from './signIn';
import { expect, test } from './test';

// One service lives as long as its worker, so quizzes and entries of the test before would still
// be there.
test.beforeEach(({ service }) => service.reset());
test.slow();

/** The player's other phone. It may say that the quiz is starting. */
async function openTablet(browser: Browser, baseURL: string) {
  // A page opened from the browser has a storage of its own, so the tablet shares no sign-in with
  // `page`.
  const tablet = await browser.newPage({ baseURL });
  const close = tablet.getByTestId('challengeRequest.close');
  await tablet.addLocatorHandler(close, () => close.click());
  return tablet;
}

test('in a live quiz the given answer counts, whichever of two phones gave it', async ({
  page,
  browser,
  service,
}) => {
  const quiz = makeQuiz(service, { questionCount: 3 });
  // Takes one right option for each question, so that each answer given below has to count as
  // right.
  const [first, second, third] = quiz.questions.map(({ right }) => right[0]);
  const tablet = await openTablet(browser, service.url);
  // Both sign in as the same default player, so the id from the first is enough.
  const [playerId] = await Promise.all([signIn(page), signIn(tablet)]);
  await quiz.open(page);
  await quiz.goTo(1, 1, [page]);
  await question(page, 1);

  // The tablet asks, and nobody touches it for two questions.
  await quiz.open(tablet);
  // From here the tablet waits with its question open, while the phone plays on.
  await expect(tablet.getByTestId('anotherSession.proceed')).toBeVisible();
  await option(page, first).click();
  await quiz.goTo(2, 1, [page, tablet]);
  await question(page, 2);
  await option(page, second).click();
  // The choice has to be marked on the phone before the tablet takes over, or the tablet could ask
  // for a state without it.
  await expect(option(page, second)).toHaveAttribute('aria-checked', 'true');

  // It knows what was answered, and goes on from there.
  await press(tablet, 'anotherSession.proceed');
  await question(tablet, 2);
  await expect(option(tablet, second)).toHaveAttribute('aria-checked', 'true');
  // The phone learns that the quiz has been taken from it.
  await expect(page.getByTestId('anotherSession.close')).toBeVisible();
  await quiz.goTo(2, result, [page, tablet]);
  await expect(tablet.getByTestId('play.correct')).toBeVisible();
  await quiz.goTo(3, 1, [page, tablet]);
  await question(tablet, 3);
  await option(tablet, third).click();
  await quiz.goTo(4, 0, [page, tablet]);
  await expect(tablet.getByTestId('play.end')).toBeVisible();
  // Two answers came from the phone and one from the tablet. Indexes begin at 0, so question 3
  // stands as 2, and no index may appear twice.
  const answers = quiz.answersOf(playerId)?.map(({ index, isRight }) => [index, isRight]);
  expect(answers).toEqual([
    [0, true],
    [1, true],
    [2, true],
  ]);
  await tablet.close();
});

test('in a knockout nobody is out because a second phone lies there', async ({
  page,
  browser,
  service,
}) => {
  const quiz = makeQuiz(service, { questionCount: 2, mcqType: 'knockout', bots: 40 });
  const [right] = quiz.questions[0].right;
  const tablet = await openTablet(browser, service.url);
  const [playerId] = await Promise.all([signIn(page), signIn(tablet)]);
  await quiz.open(page);
  await quiz.goTo(1, 1, [page]);
  await question(page, 1);
  await quiz.open(tablet);
  await expect(tablet.getByTestId('anotherSession.proceed')).toBeVisible();
  await option(page, right).click();
  await expect(option(page, right)).toHaveAttribute('aria-checked', 'true');
  await press(tablet, 'anotherSession.proceed');
  // The tablet gives no answer of its own. It has to show the one from the phone, or its player
  // would seem to have missed the question.
  await expect(option(tablet, right)).toHaveAttribute('aria-checked', 'true');
  await quiz.goTo(1, result, [page, tablet]);
  await expect(tablet.getByTestId('play.correct')).toBeVisible();
  // Exactly one answer may stand here: the list must match in length too.
  expect(quiz.answersOf(playerId)).toMatchObject([{ isRight: true }]);
  await tablet.close();
});

test('a duel begins on the phone that asked for it, and can be taken to the other one', async ({
  page,
  browser,
  service,
}) => {
  const tablet = await openTablet(browser, service.url);
  // Must come before the sign-in loads the app, so that the app's timers run on the clock that is
  // moved below.
  await tablet.clock.install();
  const [playerId] = await Promise.all([signIn(page), signIn(tablet)]);
  // Once it follows what comes for the player, nobody asks for a duel on the tablet for a while.
  await Promise.all([answerTo(tablet, /zelk\/balance/), tablet.reload()]);
  await tablet.clock.fastForward(120_000);
  // Adds to the offset that the service already has, so shifts add up. Both pages then look again,
  // since neither would otherwise notice that the service's time has jumped.
  const shift = async (ms: number) => {
    service.shiftClock(service.world.schedule.clock.offset + ms);
    for (const one of [page, tablet]) await lookAgain(one);
  };
  await press(page, 'home.feature.challenge');
  await press(page, 'duelHome.start');
  await press(page, 'category.sports');
  await press(page, 'duelCategories.start');
  await expect(page.getByTestId('duelSearch.seconds')).toBeVisible();
  // The duel can be accepted only when the search has reached the service, so the request is
  // repeated until it succeeds.
  await expect
    .poll(async () => {
      const data = { userId: playerId };
      return (await page.request.post('/dev/duel/accept', { data })).json();
    })
    .toMatchObject({ status: 'success' });
  await expect(page.getByTestId('duel.startsIn')).toBeVisible();
  // The tablet must still be at Home: the duel opens only where it was asked for.
  await expect(tablet.getByTestId('home.feature.challenge')).toBeVisible();

  // The newest duel is the one just accepted, as a Map keeps the order in which entries were
  // added.
  const duel = [...service.world.quizzes.byId.values()].findLast(({ kind }) => kind === 'duel');
  if (!duel) throw new Error('no duel');
  duel.secondsPerQuestion = 300;
  duel.endsAt = duel.startsAt + duel.questionIds.length * 300_000;
  const [{ questionId, right }] = service.makeQuiz({ questionCount: 1 }).questions;
  // Puts in a question whose right option is known. This has to happen before the clock reaches
  // the start, when the first question is shown.
  duel.questionIds[0] = questionId;
  // Lands one second after the start. If the duel begins in 20 s, the shift is 21,000.
  await shift(duel.startsAt + 1000 - service.clock.now());
  await question(page, 1);
  await option(page, right[0]).click();
  await expect(option(page, right[0])).toHaveAttribute('aria-checked', 'true');

  await press(tablet, 'home.feature.challenge');
  await press(tablet, 'duelCard.resume');
  await press(tablet, 'anotherSession.proceed');
  await question(tablet, 1);
  await expect(option(tablet, right[0])).toHaveAttribute('aria-checked', 'true');
  // The duel ends at its time, and the tablet tells how.
  await shift(150_000);
  await expect(tablet.getByTestId('duel.goOn')).toBeVisible();
  const entry = service.world.quizzes.entries.get(duel._id)?.find((one) => one.userId === playerId);
  // Taking the duel over on the tablet must neither lose the phone's answer nor write it twice.
  expect(entry?.answers).toMatchObject([{ index: 0, isRight: true }]);
  await tablet.close();
});

test('a league asks before a second play costs the player the first', async ({
  page,
  browser,
  service,
}) => {
  const league = prepareLeague(service);
  const tablet = await openTablet(browser, service.url);
  const [playerId] = await Promise.all([signIn(page), signIn(tablet)]);
  const open = async (on: Page) => {
    // Playwright presses the middle of an element by default. A point near the corner opens the
    // card itself and keeps away from what lies further inside.
    await on.getByTestId(`leagueCard.${league._id}`).click({ position: { x: 40, y: 40 } });
    await press(on, 'leagueDetail.button');
  };
  // Gives undefined, not 0, while the player has no entry, so a missing entry cannot pass for a
  // count.
  const getPlayCount = () => {
    const entry = service.world.quizzes.entries
      .get(league._id)
      ?.find(({ userId }) => userId === playerId);
    return entry && playsIn(entry).length;
  };
  await open(page);
  // The fee is paid only here. The entry belongs to the player, so the tablet meets no payment
  // later.
  await press(page, 'payment.pay');
  await press(page, 'registered.close');
  await press(page, 'leagueDetail.button');
  await press(page, 'category.sports');
  await press(page, 'leagueCategories.play');
  await question(page, 1);

  // The tablet was loaded before the payment and has to fetch the league anew to know of it.
  await tablet.reload();
  await open(tablet);
  await press(tablet, 'category.movies and series');
  await press(tablet, 'leagueCategories.play');
  await press(tablet, 'anotherSession.close');
  await expect(tablet.getByTestId('anotherSession.close')).toHaveCount(0);
  // Read only after the dialog has gone. Closing it declines the second play, so the first remains
  // the only one.
  expect(getPlayCount()).toBe(1);
  await press(tablet, 'leagueCategories.play');
  await press(tablet, 'anotherSession.proceed');
  await question(tablet, 1);
  await expect(page.getByTestId('anotherSession.close')).toBeVisible();
  // Only proceeding makes a second play, and the first stays in the entry beside it.
  expect(getPlayCount()).toBe(2);
  await tablet.close();
});
