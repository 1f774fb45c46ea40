/*
 * Takes live quizzes through their questions while clocks, networks, answers and screens
 * misbehave, and answers every kind of question by pointer and by keyboard. Each test makes its
 * quiz at the service, signs in, opens the quiz and then moves it on with goTo, waiting for the
 * question to be drawn before it acts. The right answers come from the quiz that was made, and the
 * outcome is read from the page or from the answers that the service holds. The helpers for
 * dragging, tabbing and ordering serve the last two tests.
 */
import type { Locator, Page } from '@playwright/test';
import { demoPlayers } from '../service/accounts/demoPlayers';
import { expectSameScore } from './expectSameScore';
import { answerTo, press } from './hands';
import { makeQuiz, option, question, result } from './liveQuiz';
import { signIn } from './signIn';
import { expect, test } from './test';

const [aarav, diya] = demoPlayers;

test.beforeEach(({ service }) => service.reset());
test.slow();

test('two players, one with a wrong clock, one whose network fails, end with their full score', async ({
  page,
  browser,
  service,
}) => {
  const quiz = makeQuiz(service, { questionCount: 3 });
  const [first, second, third] = quiz.questions.map(({ right }) => right[0]);
  const other = await browser.newPage({ baseURL: service.url });
  // The first player's clock is two minutes ahead before the app is loaded, while the other's is
  // left alone. Equal scores below show that the page does not count by its own clock.
  await page.clock.install({ time: Date.now() + 120_000 });
  const [aaravId] = await Promise.all([signIn(page, aarav), signIn(other, diya)]);
  await Promise.all([quiz.open(page), quiz.open(other)]);
  await quiz.goTo(1, 3, [page, other]);
  await Promise.all([question(page, 1), question(other, 1)]);
  await expectSameScore(page, other);
  // Somebody sets the phone's clock: nothing changes.
  await page.clock.setSystemTime(Date.now() - 600_000);
  await Promise.all([option(page, first).click(), option(other, first).click()]);
  await expect(option(page, first)).toHaveAttribute('aria-checked', 'true');

  await quiz.goTo(2, 1, [page, other]);
  await Promise.all([question(page, 2), question(other, 2)]);
  // The network goes before the press, so the answer cannot be sent at once. That it is the right
  // one at index 1 in the final list shows that it was kept and delivered afterwards.
  await page.context().setOffline(true);
  await option(page, second).click();
  await expect(page.getByTestId('play.cutOff')).toBeVisible();
  await page.context().setOffline(false);
  await expect(page.getByTestId('play.cutOff')).toHaveCount(0);

  await quiz.goTo(3, 1, [page, other]);
  await Promise.all([question(page, 3), question(other, 3)]);
  // Only Aarav answers here, and Diya has left out the second question too. With three right
  // answers to her one, he has to lead on both screens.
  await option(page, third).click();
  await quiz.goTo(3, result + 3.5, [page, other]);
  await expect(page.getByTestId('play.leaderboard.row').first()).toHaveText(/Aarav/);
  await expect(other.getByTestId('play.leaderboard.row').first()).toHaveText(/Aarav/);
  await quiz.goTo(4, 0, [page, other]);
  await expect(page.getByTestId('play.end')).toBeVisible();
  // The service counts answers from 0, while goTo and question count from 1.
  expect(quiz.answersOf(aaravId)?.map(({ index, isRight }) => [index, isRight])).toEqual([
    [0, true],
    [1, true],
    [2, true],
  ]);
  // A page from browser.newPage has a context of its own, which the test has to close itself.
  await other.close();
});

test('a service that fails now and then loses neither question nor answer nor the way to the end', async ({
  page,
  service,
}) => {
  const quiz = makeQuiz(service, { questionCount: 2 });
  const [first, second] = quiz.questions.map(({ right }) => right[0]);
  /** Both roads fail, then the first one again. */
  const fail = (event: string, path: string) => {
    const refusal = { code: 500, status: 'failure' };
    service.orderFault({ match: event, times: 2, refusal });
    service.orderFault({ match: path, status: 500 });
  };
  const playerId = await signIn(page);
  await quiz.open(page);
  // The faults have to be waiting before goTo starts the question, or the first request for it
  // would succeed.
  fail('get_mcq_ongoing_question', 'ongoing/question/get');
  await quiz.goTo(1, 1, [page]);
  await question(page, 1);
  fail('add_mcq_question_response', 'ongoing/question/participate');
  await option(page, first).click();
  // The answer has to reach the service before the quiz goes on to the result. Polling gives the
  // repeated attempts the time they need.
  await expect.poll(() => quiz.answersOf(playerId)).toHaveLength(1);
  await quiz.goTo(1, result, [page]);
  await expect(page.getByTestId('play.gain')).toHaveText(/^\+\d+$/);

  fail('get_mcq_ongoing_question', 'ongoing/question/get');
  await quiz.goTo(2, 1, [page]);
  await question(page, 2);
  // Refused for good: no points.
  const refusal = { code: 200, status: 'question_not_ongoing' };
  service.orderFault({ match: 'add_mcq_question_response', refusal });
  await option(page, second).click();
  await quiz.goTo(2, result, [page]);
  await expect(page.getByTestId('play.correct')).toBeVisible();
  await expect(page.getByTestId('play.gain')).toHaveText(/^\s*$/);
  await quiz.goTo(3, 0, [page]);
  await expect(page.getByTestId('play.end')).toBeVisible();
  expect(quiz.answersOf(playerId)?.map(({ index, isRight }) => [index, isRight])).toEqual([
    [0, true],
  ]);
});

test('a quiz goes on without a network, though Home was read late', async ({ page, service }) => {
  const quiz = makeQuiz(service, { questionCount: 2 });
  // From here on the test can push the page's time ahead, which runs the timers that fall due.
  await page.clock.install();
  await signIn(page);
  await expect(page.getByTestId(`quizCard.${quiz.mcqId}.button`)).toBeVisible();
  await press(page, 'home.bell');
  // Home has had its moment.
  await page.clock.fastForward(3_000);
  // Both waits are set up before the steps that cause the requests, so no answer can slip by
  // unseen.
  const late = answerTo(page, /prized\/all/);
  service.orderFault({ match: 'prized/all', delayMs: 4_000 });
  const read = answerTo(page, /minimal\/detail/);
  await page.goBack();
  await quiz.open(page);
  // The network may go only when both answers are in: the quiz's details, which the page has to
  // live on, and Home's late list, which arrives while the quiz is open.
  await Promise.all([read, late]);
  await quiz.goTo(1, 3, [page]);
  await question(page, 1);
  await page.context().setOffline(true);
  // Moves only the page five minutes on. The quiz at the service is not moved and cannot be
  // reached, so the second question has to come from what the page already holds.
  await page.clock.fastForward(300_000);
  await question(page, 2);
});

test('whoever closes the app in a question finds it as it was', async ({ page, service }) => {
  // Also in the last question.
  const quiz = makeQuiz(service, { questionCount: 1 });
  await signIn(page);
  await quiz.open(page);
  await quiz.goTo(1, 2, [page]);
  await page.getByTestId('play.lifeline.fifty_fifty').click();
  const [right] = quiz.questions[0].right;
  await option(page, right).click();
  // It falls until the page has drawn the press.
  let score = '';
  // Compares each reading with the one before. Readings of 940, 912 and 912 give false, false and
  // true, and score is left at 912 for the check after the reload.
  const standsStill = async () => {
    const before = score;
    score = (await page.getByTestId('play.score').textContent()) ?? '';
    return score === before;
  };
  await expect.poll(standsStill).toBe(true);
  await page.reload();
  await quiz.open(page);
  await expect(option(page, right)).toHaveAttribute('aria-checked', 'true');
  await expect(page.getByTestId('play.score')).toHaveText(score);
  await expect(page.getByTestId('play.usedLifeline')).toHaveText('50:50');
  // 50:50 takes two options away, and the same state has to be there after the reload: two options
  // hidden from assistive technology.
  await expect(page.locator('[aria-hidden=true] [data-testid="play.option"]')).toHaveCount(2);
});

test('in half a window the whole question can be read, and each answer pressed', async ({
  page,
  service,
}) => {
  const quiz = makeQuiz(service, { questionCount: 1 });
  await signIn(page);
  await quiz.open(page);
  await quiz.goTo(1, 1, [page]);
  // The window shrinks while the question is open. A ratio of 1 asks that the whole element is in
  // view, not just a part of it.
  await page.setViewportSize({ width: 640, height: 360 });
  await expect(page.getByTestId('play.question')).toBeInViewport({ ratio: 1 });
  const last = page.getByTestId('play.option').last();
  await last.click();
  await expect(last).toHaveAttribute('aria-checked', 'true');
  await expect(last).toBeInViewport({ ratio: 1 });
});

/** Drags something by so many points, as a finger would. */
async function drag(page: Page, id: string, at: number, [right, down]: [number, number]) {
  const box = await page.getByTestId(id).nth(at).boundingBox();
  if (!box) throw new Error(`${id} is not there`);
  // Takes hold 20 points in from the upper left corner, so the element must be larger than that
  // both ways.
  const [x, y] = [box.x + 20, box.y + 20];
  await page.mouse.move(x, y);
  await page.mouse.down();
  // The first few points only take hold.
  const hold = [Math.sign(right) * 7, Math.sign(down) * 7];
  await page.mouse.move(x + hold[0], y + hold[1]);
  await page.mouse.move(x + hold[0] + right, y + hold[1] + down, { steps: 4 });
  await page.mouse.up();
}

/** Brings the options into the order given, from the top. */
async function putInOrder(page: Page, order: string[]) {
  for (const [place, text] of order.entries()) {
    // Read again for each place, because every drag shifts the options in between.
    const texts = await page.getByTestId('play.option').allTextContents();
    const at = texts.indexOf(text);
    // Places above are already settled, so an option only has to go up. From 3 to 1 that is -2 *
    // 60 - 10 = -130 points: two rows of 60 and 10 more to get past the middle.
    if (at !== place) await drag(page, 'play.option', at, [0, (place - at) * 60 - 10]);
    await expect(page.getByTestId('play.option').nth(place)).toHaveText(text);
  }
}

test('each kind of question can be answered right by hand', async ({ page, service }) => {
  const kinds = ['rearrange_order', 'match_up', 'slider', 'jumble_word', 'multiple_answers'];
  const quiz = makeQuiz(service, { questionCount: kinds.length, kinds });
  // Follows the order of kinds, as do the answers below; a kind moved in one list has to move in
  // all three.
  const [order, pairs, range, sentence, several] = quiz.questions.map(({ right }) => right);
  await signIn(page);
  await quiz.open(page);

  const answers = [
    () => putInOrder(page, order),
    () => putInOrder(page, pairs),
    async () => {
      const number = page.getByTestId('play.slider.number');
      // The right answer is a range such as 40-60, which gives 40 and 60. The thumb goes right in
      // small drags until the number is at least 40, and the check after the loop fails if a drag
      // went past 60.
      const [from, to] = range[0].split('-').map(Number);
      while (Number(await number.textContent()) < from) {
        await drag(page, 'play.slider.thumb', 0, [8, 0]);
      }
      expect(Number(await number.textContent())).toBeLessThanOrEqual(to);
    },
    async () => {
      // The words are pressed in the order of the sentence, since that order is the answer.
      for (const word of sentence[0].split(' ')) {
        await page.getByTestId('play.word').getByText(word, { exact: true }).click();
      }
    },
    async () => {
      for (const text of several) await option(page, text).click();
    },
  ];
  for (const [index, answer] of answers.entries()) {
    await quiz.goTo(index + 1, 1, [page]);
    await question(page, index + 1);
    await answer();
    await page.getByTestId('play.submit').click();
    await quiz.goTo(index + 1, result, [page]);
    await expect(page.getByTestId('play.correct')).toBeVisible();
  }
});

/** Presses Tab until this is where the keyboard acts. */
async function tabTo(page: Page, target: Locator) {
  // Matches only while the target itself has the focus, so a count of 0 means that another Tab is
  // needed. The count does not wait for anything, which is why the target has to be visible first.
  const focused = target.and(page.locator(':focus'));
  await expect(target).toBeVisible();
  for (let presses = 0; (await focused.count()) === 0; presses += 1) {
    // Ends the loop after 151 presses without success, so a target that the keyboard cannot reach
    // fails with its name instead of running into the time limit.
    if (presses > 150) throw new Error(`Tab never comes to ${target}`);
    await page.keyboard.press('Tab');
  }
}

/** Brings the options into the order given, from the top, by arrow keys. */
async function putInOrderByKeys(page: Page, order: string[]) {
  for (const [place, text] of order.entries()) {
    // Within this loop the name hides the imported option helper. An option that can be moved has
    // the role of a slider here.
    const option = page.getByRole('slider', { name: text, exact: true });
    await tabTo(page, option);
    const texts = await page.getByTestId('play.option').allTextContents();
    // One press for each place: from 3 to 1 takes two. The options are read anew for every text,
    // since earlier moves have shifted them.
    for (let at = texts.indexOf(text); at > place; at -= 1) await page.keyboard.press('ArrowUp');
    // Place 0 of 4 has to be announced as 1 of 4 at the end of the value text. The option also has
    // to keep the focus while it moves, or the next arrow press would go elsewhere.
    const words = new RegExp(`${place + 1} of ${order.length}$`);
    await expect(option).toHaveAttribute('aria-valuetext', words);
    await expect(option).toBeFocused();
  }
}

test('a quiz with each kind of question is played and won by the keyboard alone', async ({
  page,
  service,
}) => {
  const kinds = ['choice', 'rearrange_order', 'match_up', 'slider', 'jumble_word'];
  const more = ['multiple_answers', 'image', 'sound', 'text_reveal', 'image_reveal'];
  const quiz = makeQuiz(service, { questionCount: 10, kinds: [...kinds, ...more] });
  await signIn(page);
  await tabTo(page, page.getByTestId(`quizCard.${quiz.mcqId}.button`));
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('lobby')).toBeVisible();

  // Takes the first right text only, and Enter on the radio is the whole answer: these questions
  // have no submit.
  const choose = async ([text]: string[]) => {
    await tabTo(page, page.getByRole('radio', { name: text, exact: true }));
    await page.keyboard.press('Enter');
  };
  const submit = async () => {
    await tabTo(page, page.getByTestId('play.submit'));
    await page.keyboard.press('Enter');
  };
  // One entry for each question, in the order of kinds and then more. The first six are written
  // out, and more.slice(1) adds choose for image, sound and the two reveals, which makes the ten
  // that questionCount asks for.
  const answers: ((right: string[]) => Promise<void>)[] = [
    choose,
    (right) => putInOrderByKeys(page, right).then(submit),
    (right) => putInOrderByKeys(page, right).then(submit),
    async ([range]) => {
      const slider = page.getByRole('slider', { name: 'Answer' });
      await tabTo(page, slider);
      const [from] = range.split('-').map(Number);
      const read = async () => Number(await slider.getAttribute('aria-valuetext'));
      // Large steps while another 10 would not pass the lower bound, then small ones. From 0 to
      // 37, with steps of 10 and 1, that is three PageUp and seven ArrowRight. The value is read
      // after every press, so the loops follow what the slider really did.
      while ((await read()) + 10 <= from) await page.keyboard.press('PageUp');
      while ((await read()) < from) await page.keyboard.press('ArrowRight');
      await submit();
    },
    async ([sentence]) => {
      for (const word of sentence.split(' ')) {
        // The text lies inside the element that takes the focus, so the parent is the one to tab
        // to.
        await tabTo(
          page,
          page.getByTestId('play.word').getByText(word, { exact: true }).locator('..'),
        );
        await page.keyboard.press('Enter');
      }
      await submit();
    },
    async (several) => {
      for (const text of several) {
        await tabTo(page, page.getByRole('checkbox', { name: text, exact: true }));
        // A checkbox is ticked with Space, where the radios above take Enter; submit then sends
        // all ticks together.
        await page.keyboard.press('Space');
      }
      await submit();
    },
    ...more.slice(1).map(() => choose),
  ];
  for (const [index, answer] of answers.entries()) {
    await quiz.goTo(index + 1, 1, [page]);
    await question(page, index + 1);
    await answer(quiz.questions[index].right);
    await quiz.goTo(index + 1, result, [page]);
    await expect(page.getByTestId('play.correct')).toBeVisible();
  }
  // One past the last question, 11 for ten, is the end of the quiz, where the player's own result
  // is shown.
  await quiz.goTo(answers.length + 1, 0, [page]);
  await expect(page.getByTestId('play.ownResult')).toContainText('#1');
});
