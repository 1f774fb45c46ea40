/*
 * Measures the start of a blank page and of two controls in the app, and prints script size in kB,
 * first press and longest task.
 */
import { chromium } from '/work/main/node_modules/@playwright/test/index.mjs';
import { startService } from '/work/main/service/startService';
import { measureStart } from '/work/main/bench/measureStart';
const log = () => {};
const app = await startService({ port: 0, world: 'everyday', file: null, controls: true, webRoot: process.env.WEB ?? '/tmp/bench/web', log });
const blank = await startService({ port: 0, world: 'empty', file: null, webRoot: '/tmp/bench/blank', log });
const browser = await chromium.launch({ executablePath: '/usr/bin/chromium-headless-shell' });
// The three take turns in each round, so a busy spell of the machine is less likely to fall on one
// alone.
for (let i = 0; i < 4; i++) {
  for (const [n, u, p] of [['blank', blank.url, '[data-testid="first.press"]'], ['feature', app.url, '[data-testid="home.feature.prizedQuizzes"]'], ['quiz', app.url, '[data-testid^="quizCard."][data-testid$=".button"]']]) {
    const s = await measureStart(browser, u, p); console.log(n.padEnd(8), (s.scriptBytes / 1000).toFixed(1), s.firstPress.toFixed(0), s.longestTask.toFixed(0));
  }
}
await browser.close(); await app.stop(); await blank.stop();
