import type { Browser } from '@playwright/test';
import { signIn } from '../e2e/signIn';
import { demoPlayers } from '../service/accounts/demoPlayers';
import { playerWithNumber } from '../service/accounts/players';
import type { Service } from '../service/startService';
import { openSlowPhone, type SlowPhone } from './slowPhone';

const QUESTIONS = 100;
const SECONDS = 30;
/** Nobody answers sooner, in milliseconds: the question wants to be read. */
const READING = 300;
/** Six of ten are plain, the others have a picture or a sound. */
const kinds = [...Array(6).fill('choice'), 'picture', 'picture', 'image', 'sound'];

/** A quiz whose time goes as fast as it is played. */
function makeQuiz(service: Service) {
  const player = playerWithNumber(service.world, demoPlayers[0].mobileNumber);
  if (!player) throw new Error('The world has no demo players.');
  // Of a higher rating the app would tell first.
  player.rating = 900;
  const { mcqId } = service.makeQuiz({
    startsInSeconds: 250,
    questionCount: QUESTIONS,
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
  };
}

async function readHeap({ devtools }: SlowPhone) {
  await devtools.send('HeapProfiler.collectGarbage');
  return (await devtools.send('Runtime.getHeapUsage')).usedSize;
}

type Play = {
  /** Milliseconds from the arrival of each question until it is painted. */
  questions: number[];
  /** Milliseconds from each press on an answer until it is seen to be chosen. */
  presses: number[];
  /** The same while the service says nothing. */
  pressesInSilence: number[];
  longTasks: number[];
  heapAfter20: number;
  heapAfter100: number;
};

/** What a press takes at least: on the blank page it changes one text. */
export async function measurePresses(browser: Browser, url: string): Promise<number[]> {
  const { page, tap, close } = await openSlowPhone(browser, url);
  await page.goto('/');
  const presses: number[] = [];
  for (let press = 1; press <= QUESTIONS / 2; press++) {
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

/** Plays a long quiz from the lobby to its end, with an answer to every question. */
export async function measurePlay(browser: Browser, service: Service): Promise<Play> {
  const phone = await openSlowPhone(browser, service.url);
  const { page } = phone;
  const quiz = makeQuiz(service);
  await signIn(page);
  await page.getByTestId(`quizCard.${quiz.mcqId}.button`).click();
  await page.getByTestId('lobby.countdown').waitFor();

  const presses: Record<'answered' | 'silent', number[]> = { answered: [], silent: [] };
  const heap: number[] = [];
  for (let question = 0; question < QUESTIONS; question++) {
    // A moment before, so that the app has set its clock when the question comes.
    await quiz.goTo(phone, question, -0.5);
    await page.waitForFunction((count) => window.watch.questions.length > count, question);
    // What the lobby and the first question bring with them belongs to the start.
    if (question === 0) await page.evaluate(() => (window.watch.longTasks.length = 0));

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
    if (question === 19 || question === QUESTIONS - 1) heap.push(await readHeap(phone));
  }
  const { questions, longTasks } = await page.evaluate(() => window.watch);
  await phone.close();
  return {
    questions,
    presses: presses.answered,
    pressesInSilence: presses.silent,
    longTasks,
    heapAfter20: heap[0],
    heapAfter100: heap[1],
  };
}
