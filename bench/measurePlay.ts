import type { Browser } from '@playwright/test';
import { signIn } from '../e2e/signIn';
import { demoPlayers } from '../service/accounts/demoPlayers';
import { playerWithNumber } from '../service/accounts/players';
import type { Service } from '../service/startService';
import { openSlowPhone, type SlowPhone } from './slowPhone';

const SECONDS = 30;
/** Nobody answers sooner, in milliseconds: the question wants to be read. */
const READING = 300;
/** Hardly anybody comes into the lobby later than so many milliseconds before the start. */
const WAITING = 4000;
/** Six of ten are plain, the others have a picture or a sound. */
const kinds = [...Array(6).fill('choice'), 'picture', 'picture', 'image', 'sound'];

/** A quiz whose time goes as fast as it is played. */
function makeQuiz(service: Service, questionCount: number) {
  const player = playerWithNumber(service.world, demoPlayers[0].mobileNumber);
  if (!player) throw new Error('The world has no demo players.');
  // Of a higher rating the app would tell first.
  player.rating = 900;
  const { mcqId } = service.makeQuiz({
    startsInSeconds: 250,
    questionCount,
    allottedTimeInSeconds: SECONDS,
    kinds,
    bots: 20,
    players: [player._id],
  });
  const startsAt = service.clock.now() + 250_000;
  return {
    mcqId,
    /** The app hears of it as if it had just come back. */
    async goTo({ page }: SlowPhone, question: number, seconds: number) {
      service.shiftClock(startsAt + (question * SECONDS + seconds) * 1000 - Date.now());
      await page.evaluate(() => dispatchEvent(new Event('online')));
    },
    /** A moment before, so that the app has set its clock when the question comes. */
    async ask(phone: SlowPhone, question: number) {
      await this.goTo(phone, question, -0.5);
      await phone.page.waitForFunction((count) => window.watch.questions.length > count, question);
    },
  };
}

/** A player in the lobby of a quiz, with the first question to come. */
async function openLobby(browser: Browser, service: Service, questionCount: number) {
  const quiz = makeQuiz(service, questionCount);
  const phone = await openSlowPhone(browser, service.url, signIn);
  await phone.page.goto('/');
  await phone.page.getByTestId(`quizCard.${quiz.mcqId}.button`).click();
  await phone.page.getByTestId('lobby.countdown').waitFor();
  await phone.page.waitForFunction(() => window.watch.isInQuiz());
  await phone.page.waitForTimeout(WAITING);
  // What the lobby takes belongs to the start.
  await phone.page.evaluate(() => (window.watch.longTasks.length = 0));
  return { phone, quiz };
}

/** Milliseconds from the arrival of a quiz's first question until it is painted. */
export async function measureFirstQuestion(browser: Browser, service: Service): Promise<number> {
  const { phone, quiz } = await openLobby(browser, service, 1);
  await quiz.ask(phone, 0);
  const [painted] = await phone.page.evaluate(() => window.watch.questions);
  await phone.close();
  return painted;
}

/** What a press takes at least: on the blank page it changes one text. */
export async function measurePresses(browser: Browser, url: string): Promise<number[]> {
  const { page, tap, close } = await openSlowPhone(browser, url);
  await page.goto('/');
  const presses: number[] = [];
  for (let press = 1; press <= 30; press++) {
    const answer = page.evaluate(
      (selector) => window.watch.answerTo(selector),
      `[data-testid="counted.${press}"]`,
    );
    await tap(page.getByTestId('count.press'));
    presses.push(await answer);
  }
  await close();
  return presses;
}

async function readHeap({ devtools }: SlowPhone) {
  await devtools.send('HeapProfiler.collectGarbage');
  return (await devtools.send('Runtime.getHeapUsage')).usedSize;
}

/** Plays a long quiz from the lobby to its end, with an answer to every question. */
export async function measurePlay(browser: Browser, service: Service, questionCount: number) {
  const { phone, quiz } = await openLobby(browser, service, questionCount);
  const { page } = phone;
  const presses: Record<'answered' | 'silent', number[]> = { answered: [], silent: [] };
  const heap: number[] = [];
  for (let question = 0; question < questionCount; question++) {
    await quiz.ask(phone, question);
    await page.waitForTimeout(READING);

    const way = question % 2 === 0 ? 'answered' : 'silent';
    if (way === 'silent') service.orderFault({ match: 'question_response', delayMs: 300 });
    const answer = page.evaluate(() =>
      window.watch.answerTo('[data-testid="play.option"][aria-checked="true"]'),
    );
    await phone.tap(page.getByTestId('play.option').first());
    presses[way].push(await answer);

    await quiz.goTo(phone, question, SECONDS - 8.5);
    await page.locator('[data-testid="play.correct"], [data-testid="play.wrong"]').waitFor();
    await quiz.goTo(phone, question, SECONDS - 5.5);
    await page.getByTestId('play.metrics').waitFor();
    if (question === 19 || question === questionCount - 1) heap.push(await readHeap(phone));
  }
  const { questions, longTasks } = await page.evaluate(() => window.watch);
  await phone.close();
  return {
    /** Milliseconds from the arrival of each question but the first until it is painted. */
    laterQuestions: questions.slice(1),
    /** Milliseconds from each press on an answer until it is seen to be chosen. */
    presses: presses.answered,
    /** The same while the service says nothing. */
    pressesInSilence: presses.silent,
    longTasks,
    /** In bytes. */
    heapAfter20: heap[0],
    heapAtEnd: heap[1],
  };
}
