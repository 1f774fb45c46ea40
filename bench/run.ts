// `npm run bench`: what the app costs on a slow phone, beside a blank page with the same libraries,
// built and measured in the same run. On a busy machine only the ratio of the two means something.
import { execFileSync } from 'node:child_process';
import { availableParallelism, loadavg } from 'node:os';
import { resolve } from 'node:path';
import { chromium } from '@playwright/test';
import { browserPath } from '../scripts/findBrowser.mjs';
import { startService } from '../service/startService';
import { measurePlay, measurePresses } from './measurePlay';
import { measureScroll } from './measureScroll';
import { measureStart, type Start } from './measureStart';
import { inFrames, median, printReport } from './report';

const ROUNDS = 9;

function build(project: string, output: string) {
  const cli = resolve('node_modules/expo/bin/cli');
  execFileSync(process.execPath, [cli, 'export', '--platform', 'web', '--output-dir', output], {
    cwd: project,
    stdio: ['ignore', 'ignore', 'inherit'],
  });
}

async function openServices() {
  console.log('Building the app and the blank page …');
  const webRoots = { app: resolve('dist/bench/app'), blank: resolve('dist/bench/blank') };
  build('.', webRoots.app);
  build('bench/blank', webRoots.blank);
  const quiet = { port: 0, file: null, controls: true, log: () => undefined };
  return {
    app: await startService({ ...quiet, world: 'everyday', webRoot: webRoots.app }),
    blank: await startService({ ...quiet, world: 'empty', webRoot: webRoots.blank }),
  };
}

async function run() {
  const { app, blank } = await openServices();
  const browser = await chromium.launch({ executablePath: browserPath() });
  const starts: Record<'app' | 'blank', Start[]> = { app: [], blank: [] };
  const dropped: Record<'app' | 'blank', number[]> = { app: [], blank: [] };
  for (let round = 1; round <= ROUNDS; round++) {
    console.log(`Start and scrolling, round ${round} of ${ROUNDS} …`);
    starts.app.push(await measureStart(browser, app.url, 'home.feature.prizedQuizzes'));
    starts.blank.push(await measureStart(browser, blank.url, 'first.press'));
    dropped.app.push(await measureScroll(browser, app.url));
    dropped.blank.push(await measureScroll(browser, blank.url));
  }
  console.log('A quiz of 100 questions …');
  const presses = await measurePresses(browser, blank.url);
  const play = await measurePlay(browser, app);
  await browser.close();
  await Promise.all([app.stop(), blank.stop()]);

  const start = (read: (start: Start) => number) => ({
    app: median(starts.app.map(read)),
    blank: median(starts.blank.map(read)),
  });
  const pressed = { unit: 'frames', blank: inFrames(presses), target: 2 };
  console.log(`\n${loadavg()[0].toFixed(0)} tasks for ${availableParallelism()} processors\n`);
  printReport([
    {
      name: 'Script until the first press',
      unit: 'kB',
      ...start((one) => one.scriptBytes / 1000),
      target: 215,
    },
    {
      name: 'First press answered',
      unit: 'ms',
      ...start((one) => one.firstPress),
      target: { timesBlank: 1.3 },
    },
    {
      name: 'Longest task at the start',
      unit: 'ms',
      ...start((one) => one.longestTask),
      target: 200,
    },
    {
      name: 'Frames dropped in scrolling',
      app: median(dropped.app),
      blank: median(dropped.blank),
      target: { timesBlank: 1 },
    },
    {
      name: 'Question painted, 95 of 100',
      unit: 'frames',
      app: inFrames(play.questions),
      target: 2,
    },
    { name: 'Answer shown, 95 of 100', ...pressed, app: inFrames(play.presses) },
    { name: 'Answer shown, silent service', ...pressed, app: inFrames(play.pressesInSilence) },
    { name: 'Long tasks in 100 questions', app: play.longTasks.length, target: 0 },
    {
      name: 'Memory after 100 questions, of that after 20',
      unit: '%',
      app: (play.heapAfter100 / play.heapAfter20) * 100,
      target: 110,
    },
  ]);
}

void run();
