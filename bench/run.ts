// `npm run bench`: what the app costs on a slow phone, beside a blank page with the same
// libraries, built and measured in the same run. Only the ratio means the same on every machine.
import { execFileSync } from 'node:child_process';
import { resolve } from 'node:path';
import { chromium } from '@playwright/test';
import { browserPath } from '../scripts/findBrowser.mjs';
import { startService } from '../service/startService';
import { measureStart, type Start } from './measureStart';

const ROUNDS = 5;

function build(project: string, output: string) {
  const cli = resolve('node_modules/expo/bin/cli');
  execFileSync(process.execPath, [cli, 'export', '--platform', 'web', '--output-dir', output], {
    cwd: project,
    stdio: ['ignore', 'ignore', 'inherit'],
  });
}

const median = (values: number[]) => [...values].sort((a, b) => a - b)[values.length >> 1];

function report(name: string, unit: string, app: number[], blank: number[]) {
  const [ours, theirs] = [median(app), median(blank)];
  const ratio = theirs > 0 ? `${(ours / theirs).toFixed(2)} ×` : '';
  const cell = (value: number) => `${value.toFixed(0)} ${unit}`.padStart(10);
  console.log(`${name.padEnd(28)}${cell(ours)}${cell(theirs)}${ratio.padStart(10)}`);
}

async function run() {
  console.log('Building the app and the blank page …');
  const webRoots = { app: resolve('dist/web'), blank: resolve('dist/blank') };
  build('.', webRoots.app);
  build('bench/blank', webRoots.blank);

  const services = {
    app: await startService({
      port: 0,
      world: 'everyday',
      file: null,
      controls: true,
      webRoot: webRoots.app,
    }),
    blank: await startService({ port: 0, world: 'empty', file: null, webRoot: webRoots.blank }),
  };
  const browser = await chromium.launch({ executablePath: browserPath() });
  const starts: Record<'app' | 'blank', Start[]> = { app: [], blank: [] };
  for (let round = 1; round <= ROUNDS; round++) {
    console.log(`Round ${round} of ${ROUNDS} …`);
    starts.app.push(await measureStart(browser, services.app.url, 'chooseLanguage.en'));
    starts.blank.push(await measureStart(browser, services.blank.url, 'first.press'));
  }
  await browser.close();
  await Promise.all([services.app.stop(), services.blank.stop()]);

  console.log(
    `\n${''.padEnd(28)}${'app'.padStart(10)}${'blank'.padStart(10)}${'ratio'.padStart(10)}`,
  );
  const row = (name: string, unit: string, read: (start: Start) => number) =>
    report(name, unit, starts.app.map(read), starts.blank.map(read));
  row('Script, compressed', 'kB', (start) => start.scriptBytes / 1000);
  row('First paint', 'ms', (start) => start.firstPaint);
  row('First press answered', 'ms', (start) => start.firstPress);
  row('Longest task', 'ms', (start) => start.longestTask);
}

void run();
