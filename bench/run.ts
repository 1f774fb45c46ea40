// `npm run bench`: what the app costs on a slow phone, beside a blank page with the same libraries,
// built and measured in the same run. On a busy machine only the ratio of the two means something.
import { execFile } from 'node:child_process';
import { availableParallelism, loadavg } from 'node:os';
import { resolve } from 'node:path';
import { promisify } from 'node:util';
import { chromium } from '@playwright/test';
import { signIn } from '../e2e/signIn';
import { browserPath } from '../scripts/findBrowser.mjs';
import { startService } from '../service/startService';
import { measureFirstQuestion, measurePlay, measurePresses } from './measurePlay';
import { measureScroll } from './measureScroll';
import { measureStart, type Start } from './measureStart';
import { median, nearlyAll, printReport } from './report';

/**
 * An odd number gives the median a true middle: of five values `quantile` takes the third.
 */
const ROUNDS = 5;
/**
 * Has to be more than 20: `measurePlay` reads the memory after question 20 and after the last one,
 * and with 20 both are the same reading, which leaves `heapAtEnd` undefined.
 */
const QUESTIONS = 40;
const MB = 1_000_000;

/**
 * The command line tool is looked up from the directory in which the run was started, but runs
 * inside `project`. A relative `output` would therefore land in the project, which is why the
 * caller resolves it first. A failed export rejects and ends the run before anything is measured.
 */
async function build(project: string, output: string) {
  const cli = resolve('node_modules/expo/bin/cli');
  const options = ['export', '--platform', 'web', '--output-dir', output];
  // Whatever `.env` names: the page talks to the service that it came from.
  const env = { ...process.env, EXPO_NO_DOTENV: '1' };
  await promisify(execFile)(process.execPath, [cli, ...options], { cwd: project, env });
}

/**
 * Both builds run side by side, and the services start when both are done, so building takes no
 * processor time from the measurements.
 */
async function openServices() {
  console.log('Building the app and the blank page …');
  const webRoots = { app: resolve('dist/bench/app'), blank: resolve('dist/bench/blank') };
  await Promise.all([build('.', webRoots.app), build('bench/blank', webRoots.blank)]);
  const quiet = { port: 0, file: null, controls: true, log: () => undefined };
  return {
    app: await startService({ ...quiet, world: 'everyday', webRoot: webRoots.app }),
    blank: await startService({ ...quiet, world: 'empty', webRoot: webRoots.blank }),
  };
}

/**
 * Blank page and app are measured in turn within a round, so that both meet much the same load.
 * The long quiz comes once, after the rounds. The browser closes before the services that its
 * pages talk to.
 */
async function run() {
  const { app, blank } = await openServices();
  const browser = await chromium.launch({ executablePath: browserPath() });
  const starts: Record<'visitor' | 'player' | 'blank', Start[]> = {
    visitor: [],
    player: [],
    blank: [],
  };
  const dropped: Record<'app' | 'blank', number[]> = { app: [], blank: [] };
  const firstQuestions: number[] = [];
  const home = { url: app.url, control: 'home.feature.prizedQuizzes' };
  for (let round = 1; round <= ROUNDS; round++) {
    console.log(`Starts, scrolling and first questions, round ${round} of ${ROUNDS} …`);
    starts.blank.push(await measureStart(browser, { url: blank.url, control: 'first.press' }));
    starts.visitor.push(await measureStart(browser, home));
    // `signIn` runs first in a page of the same browser context, so the measured page opens with
    // what it stored. The visitor above has no such past.
    starts.player.push(await measureStart(browser, { ...home, lastTime: signIn }));
    dropped.app.push(await measureScroll(browser, app.url));
    dropped.blank.push(await measureScroll(browser, blank.url));
    firstQuestions.push(await measureFirstQuestion(browser, app));
  }
  console.log(`A quiz of ${QUESTIONS} questions …`);
  const presses = await measurePresses(browser, blank.url);
  const play = await measurePlay(browser, app, QUESTIONS);
  await browser.close();
  await Promise.all([app.stop(), blank.stop()]);

  // Takes one figure out of each start and gives the medians for app and blank page, ready to be
  // spread into a row. Of 900, 1000, 1100, 1200 and 5000 ms it gives 1100, so one bad round does
  // not count.
  const start = (who: 'visitor' | 'player', read: (start: Start) => number) => ({
    app: median(starts[who].map(read)),
    blank: median(starts.blank.map(read)),
  });
  // Of the 30 presses on the blank page the 29th in order is taken. If that is 40 ms, the app may
  // take 80.
  const pressed = { unit: 'ms', blank: nearlyAll(presses), target: { timesBlank: 2 } };
  console.log(`\n${loadavg()[0].toFixed(0)} tasks for ${availableParallelism()} processors\n`);
  // A target given as a number is a fixed limit, even where the blank page's figure is shown
  // beside it. One given as `timesBlank` moves with the blank page: 1.3 times 1000 ms allows 1300.
  // A missed target is printed, but does not fail the run.
  printReport([
    {
      name: 'Script until the first press',
      unit: 'kB',
      ...start('player', ({ scriptBytes }) => scriptBytes / 1000),
      target: 215,
    },
    {
      name: 'First press of a visitor',
      unit: 'ms',
      ...start('visitor', ({ firstPress }) => firstPress),
      target: { timesBlank: 1.3 },
    },
    {
      name: 'First press of a player',
      unit: 'ms',
      ...start('player', ({ firstPress }) => firstPress),
      target: { timesBlank: 1.3 },
    },
    {
      name: 'Longest task of a player’s start',
      unit: 'ms',
      ...start('player', ({ longestTask }) => longestTask),
      target: 200,
    },
    {
      name: 'Frames dropped in scrolling',
      app: median(dropped.app),
      blank: median(dropped.blank),
      target: { timesBlank: 1 },
    },
    { name: 'First question painted', unit: 'ms', app: median(firstQuestions), target: 50 },
    {
      name: 'Later questions painted',
      unit: 'ms',
      app: nearlyAll(play.laterQuestions),
      target: 33,
    },
    { name: 'Answer shown', ...pressed, app: nearlyAll(play.presses) },
    { name: 'Answer shown, silent service', ...pressed, app: nearlyAll(play.pressesInSilence) },
    { name: `Long tasks in ${QUESTIONS} questions`, app: play.longTasks.length, target: 0 },
    { name: 'Memory after 20 questions', unit: 'MB', app: play.heapAfter20 / MB, target: 12 },
    {
      name: `Memory after ${QUESTIONS} questions`,
      unit: 'MB',
      app: play.heapAtEnd / MB,
      target: (play.heapAfter20 / MB) * 1.1,
    },
  ]);
}

void run();
