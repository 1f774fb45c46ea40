import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { demoPlayers } from '../service/accounts/demoPlayers';
import { playerWithNumber } from '../service/accounts/players';
import type { QuizWish } from '../service/quizzes/madeQuiz/makeQuiz';
import { questionStart } from '../service/quizzes/rules/questionTimes';
import { samplePicks } from '../service/quizzes/rules/solution';
import type { Service } from '../service/startService';
import { answerTo, press } from './hands';
import { signIn } from './signIn';
import { signUp } from './signUp';
import { expect, test } from './test';
import { visit } from './visit';

// Each signs in and then starts the app anew from a link.
test.slow();

test.beforeEach(({ service }) => service.reset());

function findAarav({ world }: Service) {
  const player = playerWithNumber(world, demoPlayers[0].mobileNumber);
  if (!player) throw new Error('Aarav plays in every world.');
  // Of a higher rating the app would tell first.
  player.rating = 900;
  return player;
}

/** A quiz of an hour ago that Aarav has played; the questions at these places went wrong. */
function makePastQuiz(service: Service, wish: QuizWish, slips: number[]) {
  const { _id: userId } = findAarav(service);
  const made = service.makeQuiz({ startsInSeconds: -3600, players: [userId], ...wish });
  const quiz = service.world.quizzes.byId.get(made.mcqId);
  const entry = service.world.quizzes.entries.get(made.mcqId)?.[0];
  if (!quiz || !entry) throw new Error('The quiz has just been made.');
  entry.answers = quiz.questionIds.map((questionId, index) => {
    const isRight = !slips.includes(index);
    const at = questionStart(quiz, index) + 900;
    const marks = isRight ? 950 : 0;
    return {
      index,
      questionId,
      ...samplePicks(questionId, isRight),
      isRight,
      marks,
      score: 950,
      at,
    };
  });
  return made;
}

async function openDetail(page: Page, mcqId: string, language?: 'hi') {
  await signIn(page, demoPlayers[0], language);
  await page.goto(`/quiz/${mcqId}?action=mcq-detail`);
}

async function choose(page: Page, filter: string, entry: string) {
  await press(page, `prizedQuizzes.${filter}`);
  await page.getByRole('menuitem', { name: entry }).click();
}

test('a filter shows its own quizzes, however late those of the other come', async ({
  page,
  service,
}) => {
  findAarav(service);
  const startsInSeconds = 200;
  const general = service.makeQuiz({ startsInSeconds });
  const knockout = service.makeQuiz({ startsInSeconds, mcqType: 'knockout' });
  const cardOf = ({ mcqId }: { mcqId: string }) => page.getByTestId(`prizedQuiz.${mcqId}`);
  await signIn(page);
  service.orderFault({ match: 'prized/all', delayMs: 700 });
  const late = answerTo(page, /prized\/all.*mtyp=general/);
  await page.goto('/x?action=quizzes');
  await choose(page, 'type', 'Knockout');
  await expect(cardOf(knockout)).toBeVisible();
  await late;
  await expect(cardOf(knockout)).toBeVisible();
  await expect(cardOf(general)).toHaveCount(0);

  service.orderFault({ match: 'response/all', status: 503, times: 2 });
  await choose(page, 'status', 'Participated');
  await press(page, 'failedState.retry');
  await expect(page.getByTestId('absentState.gone')).toBeVisible();
  await choose(page, 'type', 'General');
  await expect(page.getByText('Heritage of India')).toBeVisible();
});

test('a quiz that changes on one screen has changed on the one before', async ({
  page,
  service,
}) => {
  const aarav = findAarav(service);
  const { mcqId } = service.makeQuiz({ startsInSeconds: 200 });
  await signIn(page);
  await page.goto('/x?action=quizzes');
  const button = page.getByTestId(`prizedQuiz.${mcqId}.button`);
  await expect(button).toContainText('Register');

  // On another phone.
  const entry = { userId: aarav._id, registeredAt: service.clock.now(), paid: 0 };
  service.world.quizzes.entries.set(mcqId, [{ ...entry, answers: [], lifelines: [] }]);
  await press(page, `prizedQuiz.${mcqId}`);
  await expect(page.getByTestId('quizDetail.button')).toHaveText('Join lobby');
  await page.goBack();
  await expect(button).toHaveText('Join lobby');
});

test('a list scrolled far keeps its place while it is read again, also without a network', async ({
  page,
  service,
}) => {
  findAarav(service);
  const made = Array.from({ length: 50 }, (_, at) =>
    service.makeQuiz({ startsInSeconds: 3_600 + 60 * at }),
  );
  await page.clock.install();
  await signIn(page);
  await page.goto('/x?action=quizzes');
  const cards = page.getByTestId(/^prizedQuiz\.[0-9a-f]+$/);
  const last = page.getByTestId(`prizedQuiz.${made[39].mcqId}`);
  while (!(await last.isVisible())) await cards.last().scrollIntoViewIfNeeded();
  await last.scrollIntoViewIfNeeded();
  // Rows are lower than the browser has guessed: at the end of the list it moves them once more as others arrive.
  await page.getByTestId(`prizedQuiz.${made[40].mcqId}`).waitFor();
  const place = async () => Math.round((await last.boundingBox())?.y ?? -1);
  const before = await place();

  await press(page, `prizedQuiz.${made[39].mcqId}`);
  await page.getByTestId('quizDetail').waitFor();
  // One comes first now, and another one is no longer free.
  service.makeQuiz({ startsInSeconds: 3_000 });
  const quiz = service.world.quizzes.byId.get(made[39].mcqId);
  if (quiz) quiz.fee = 7;
  const pages = new Set<string>();
  page.on('request', (request) => {
    if (request.url().includes('prized/all')) pages.add(request.url());
  });
  // What was read a moment ago is not read again.
  await page.clock.fastForward(3_000);
  await page.goBack();
  await expect(last).toContainText('₹7');
  expect(await place()).toBe(before);
  expect(pages.size).toBeLessThan(5);

  await press(page, `prizedQuiz.${made[39].mcqId}`);
  await page.context().setOffline(true);
  await page.goBack();
  await expect(last).toBeInViewport();
  expect(await place()).toBe(before);
  await page.context().setOffline(false);
});

test('details that do not come leave what is known, and can be asked for again', async ({
  page,
  service,
}) => {
  findAarav(service);
  const places = { maxAllowedRegistrations: 100, overallPrizePoolInInr: 5000 };
  const { mcqId } = service.makeQuiz({ startsInSeconds: 200, ...places });
  await signIn(page);
  await page.goto('/x?action=quizzes');
  service.orderFault({ match: 'feed/details', status: 503, times: 2 });
  await press(page, `prizedQuiz.${mcqId}`);
  await expect(page.getByTestId('quizDetail.body')).toContainText('₹5,000');
  await expect(page.getByTestId('quizDetail.prize')).toHaveCount(0);
  await press(page, 'quizDetail.retry');
  const prizes = page.getByTestId('quizDetail.prize');
  await expect(prizes).toHaveText(['# 1₹2,500', '# 2₹1,500', '# 3₹1,000']);
  // Nobody has registered yet.
  await press(page, 'quizDetail.prizes.current');
  await expect(prizes).toHaveText(['# 1', '# 2', '# 3']);
});

async function savePost(page: Page) {
  await page.getByTestId('winnerPost.share').dblclick();
  const download = page.waitForEvent('download');
  await press(page, 'share.save');
  const picture = await readFile(await (await download).path());
  await expect(page.getByTestId('share')).toHaveCount(0);
  return picture;
}

test('a leaderboard of many players is read to its end, and a place on it shared', async ({
  page,
  service,
}) => {
  const wish = { title: 'Full House', bots: 50, winnerPrizeInZelksPercent: 10 };
  const { mcqId } = makePastQuiz(service, wish, []);
  const pages: (string | null)[] = [];
  page.on('response', (response) => {
    const { pathname, searchParams } = new URL(response.url());
    if (response.ok() && pathname.endsWith('mcq/leaderboard/get'))
      pages.push(searchParams.get('page'));
  });
  // Hindi letters take longest to reach the picture.
  await openDetail(page, mcqId, 'hi');
  const answer = answerTo(page, /mcq\/leaderboard/);
  await press(page, 'quizDetail.leaderboard');
  const { total } = await (await answer).json();
  const rows = page.getByTestId('leaderboard.row');
  await expect(page.getByTestId('leaderboard.ownRow')).toHaveText('#1Aarav2,850₹45 + 5');
  await expect(rows).toHaveCount(20);
  await rows.last().scrollIntoViewIfNeeded();
  await expect(rows).toHaveCount(40);
  await rows.last().scrollIntoViewIfNeeded();
  await expect(rows).toHaveCount(total);
  await rows.last().scrollIntoViewIfNeeded();
  await expect(rows.last()).toContainText(`#${total}`);
  expect(pages).toEqual(['1', '2', '3']);

  await press(page, 'leaderboard.share');
  const picture = await savePost(page);
  // Width and height stand in the first bytes of a PNG.
  expect(picture.readUInt32BE(16)).toBe(900);
  expect(picture.readUInt32BE(20)).toBeGreaterThan(1000);
  // The first one has its letters too.
  expect(picture.equals(await savePost(page))).toBe(true);
  await page.goBack();
  await expect(page.getByTestId('winnerPost')).toHaveCount(0);
  await expect(rows).toHaveCount(total);
});

test('a player looks back at every kind of question', async ({ page, service }) => {
  const kinds = ['choice', 'multiple_answers', 'image', 'audio'];
  kinds.push('rearrange_order', 'match_up', 'slider', 'jumble_word');
  const wish = { kinds, questionCount: kinds.length, bots: 20 };
  // The even places are right, the odd ones wrong.
  const { mcqId, questions } = makePastQuiz(service, wish, [1, 3, 5, 7]);
  await openDetail(page, mcqId);
  service.orderFault({ match: 'response/detail', status: 503, times: 2 });
  await press(page, 'quizDetail.response');
  await press(page, 'failedState.retry');
  await expect(page.getByTestId('response.summary')).toContainText('4/8Correct4/8Wrong');

  const card = (number: number) => page.getByTestId(`response.question.${number}`);
  const expectOptions = async (number: number, correct: number, wrong: number) => {
    await card(number).scrollIntoViewIfNeeded();
    await expect(card(number).getByTestId('response.option.correct')).toHaveCount(correct);
    await expect(card(number).getByTestId('response.option.wrong')).toHaveCount(wrong);
  };
  const rightCount = (number: number) => questions[number - 1].right.length;
  await expectOptions(1, 1, 0);
  await expectOptions(2, rightCount(2), 1);
  await expectOptions(3, 1, 0);
  await expectOptions(4, 1, 1);
  await expectOptions(5, rightCount(5), 0);
  await expectOptions(6, 0, rightCount(6));
  await expect(card(7).getByTestId('response.slider.correct')).toBeVisible();
  await expect(card(8)).toContainText(questions[7].right[0]);
  await expect(card(8).getByTestId('response.sentence')).not.toHaveText(questions[7].right[0]);

  await card(2).getByTestId('response.severalAnswers').click();
  await press(page, 'multipleAnswers.close');
  await card(3).getByTestId('response.option.correct').click();
  await page.getByTestId('imageViewer').click();
  await expect(page.getByTestId('imageViewer')).toHaveCount(0);
});

test('the knockout page remembers its open answers and leads to the quizzes', async ({
  page,
  service,
}) => {
  findAarav(service);
  await signIn(page);
  await page.goto('/x?action=knockout_detail');
  await press(page, 'faq.3');
  await press(page, 'knockout.play');
  await expect(page.getByTestId('prizedQuizzes.type')).toHaveText('Knockout');
  await expect(page.getByTestId('prizedQuizzes.status')).toHaveText('Live');
  await page.goBack();
  await expect(page.getByTestId('faq.3')).toHaveAttribute('aria-expanded', 'true');
});

test('a friend invited to a quiz for members is given a pass on the way, and gets in with it', async ({
  page,
  service,
}) => {
  const wish = { mcqType: 'pass_exclusive', participationFeeInInr: 10 } as const;
  const { mcqId } = service.makeQuiz({ ...wish, startsInSeconds: 3600 });
  await visit(page);
  await page.goto(`/quiz/${mcqId}?action=mcq-detail`);
  await press(page, 'quizDetail.button');
  await signUp(page);
  await expect(page.getByTestId('quizDetail.button')).toHaveText(/Register for.*FREE/);
  await press(page, 'quizDetail.button');
  await press(page, 'registered.close');
  await expect(page.getByTestId('quizDetail.button')).toHaveText('Registered');
});
