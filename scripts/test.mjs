// Everything that must hold before a change lands, several things at a time; `npm test types lint` runs
// only the steps named.
// Each step says when it begins and how it ended; a failed step prints what it had to say.
import { spawn } from 'node:child_process';
import { existsSync, readdirSync, statSync, utimesSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const started = Date.now();
const seconds = (since) => `${((Date.now() - since) / 1000).toFixed(0)} s`;
const counts = { passed: 0, failed: 0 };

const bin = (path) => [process.execPath, `node_modules/${path}`];
const expo = (...options) => [...bin('expo/bin/cli'), 'export', ...options];
const phones = ['--platform', 'android', '--platform', 'ios', '--no-bytecode', '--no-minify'];
const phoneJourneys = readdirSync('e2e/phone').filter((name) => name.endsWith('.journey.ts'));

const steps = {
  types: ['checking types', ...bin('typescript/bin/tsc'), '--noEmit'],
  // Without a cache: what it finds in a file depends on the others.
  lint: ['reading the code for faults', ...bin('eslint/bin/eslint.js'), '--max-warnings=0', '.'],
  format: ['checking the format', ...bin('prettier/bin/prettier.cjs'), '--check', '--cache', '.'],
  unused: ['looking for dead code', ...bin('knip/bin/knip.js')],
  cycles: ['looking for import cycles', ...bin('knip/bin/knip.js'), '--include', 'cycles'],
  plays: ['playing by machine', process.execPath, '--import', 'tsx', 'plays/run.ts'],
  unit: ['running unit tests', ...bin('jest/bin/jest.js'), '--maxWorkers=4'],
  web: ['building the web page', ...expo('--platform', 'web', '--output-dir', 'dist/web')],
  phones: ['bundling for Android and iOS', ...expo(...phones, '--output-dir', 'dist/phones')],
  compiled: [
    'compiling them as a release does',
    ...[process.execPath, 'scripts/compileForPhones.mjs'],
  ],
  journeys: ['playing the journeys', ...bin('@playwright/test/cli.js'), 'test'],
  phoneJourneys: [
    'playing the journeys on phones',
    process.execPath,
    // Connections that are still open would hold it up for seconds.
    ...['--import', 'tsx', '--test', '--test-force-exit', '--test-reporter=spec'],
    // Each is two phones already: with more at a time a busy machine keeps them waiting too long.
    '--test-concurrency=2',
    ...phoneJourneys.map((name) => `e2e/phone/${name}`),
  ],
};

/** What each needs of an earlier step: when that fails, it does not run. */
const needs = { journeys: 'web', compiled: 'phones', phoneJourneys: 'phones' };

const wanted = process.argv.slice(2);
const unknown = wanted.filter((name) => !Object.hasOwn(steps, name));
if (unknown.length > 0) {
  console.error(
    `There is no step ${unknown.join(', ')}: choose of ${Object.keys(steps).join(', ')}.`,
  );
  process.exit(1);
}

const sources = [
  ...['src', 'public', 'index.ts', 'app.json', 'package-lock.json'],
  ...['metro.config.js', 'babel.config.js', 'scripts/keepScreensApart.js'],
];
const timeOf = (path) => statSync(path).mtimeMs;
const newestIn = (path) =>
  Math.max(
    timeOf(path),
    ...(statSync(path).isDirectory()
      ? readdirSync(path, { recursive: true }).map((name) => timeOf(join(path, name)))
      : []),
  );

/** Lies in each build, and is as old as the sources that it was made of. */
const stampOf = (build) => `dist/${build}/.built`;
const isOld = (build) =>
  !existsSync(stampOf(build)) || Math.max(...sources.map(newestIn)) > timeOf(stampOf(build));

/** Journeys alone play the build that is there, unless somebody has changed the app since. */
const isNeeded = (build) =>
  wanted.some((name) => needs[name] === build) && !wanted.includes(build) && isOld(build);
const isWanted = (name) => wanted.length === 0 || wanted.includes(name) || isNeeded(name);

/** Jest, the plays, Playwright and Node's own runner each have words of their own at the end. */
function count(output) {
  const summary =
    output.match(/^(Tests: .*|\d+ passed, \d+ failed)$/m)?.[0] ??
    output.match(/^ {2}\d+ (passed|failed)[^]*$/m)?.[0] ??
    '';
  for (const [, number, word] of summary.matchAll(/(\d+) (passed|failed)/g)) {
    counts[word] += Number(number);
  }
  for (const [, word, number] of output.matchAll(/^ℹ (pass|fail) (\d+)$/gm)) {
    counts[`${word}ed`] += Number(number);
  }
}

/** Journeys play against the local service, also where `.env` names another one. */
const env = {
  ...Object.fromEntries(
    Object.entries(process.env).filter(([name]) => !name.startsWith('EXPO_PUBLIC_')),
  ),
  EXPO_NO_DOTENV: '1',
  CI: '1',
  FORCE_COLOR: '0',
};

function run(name) {
  const [what, command, ...options] = steps[name];
  const since = Date.now();
  console.log(`· ${what} …`);
  return new Promise((resolve) => {
    const child = spawn(command, options, { env });
    let output = '';
    child.stdout.on('data', (text) => (output += text));
    child.stderr.on('data', (text) => (output += text));
    child.on('close', (code) => {
      count(output);
      const shaky = output.match(/^ {2}\d+ flaky\n( {4}.*\n)*/m)?.[0];
      if (code !== 0) console.log(`\n${output.trim()}\n`);
      else if (shaky) console.log(`\n${shaky}`);
      if (code === 0 && Object.values(needs).includes(name)) {
        writeFileSync(stampOf(name), '');
        utimesSync(stampOf(name), since / 1000, since / 1000);
      }
      console.log(
        `${code === 0 ? '✓' : '✗'} ${what}: ${code === 0 ? 'fine' : 'failed'}, ${seconds(since)}`,
      );
      resolve(code === 0);
    });
  });
}

async function inTurn(...names) {
  const failed = [];
  for (const name of names.filter(isWanted)) {
    if (!failed.includes(needs[name]) && !(await run(name))) failed.push(name);
  }
  return failed.length === 0;
}

const results = await Promise.all([
  inTurn('web', 'journeys'),
  inTurn('types', 'lint', 'phones', 'compiled', 'phoneJourneys'),
  inTurn('format', 'unused', 'cycles', 'plays', 'unit'),
]);
const isFine = results.every(Boolean);
console.log(`\n${isFine ? 'All fine' : 'Something failed'} after ${seconds(started)}.`);
console.log(`${counts.passed} passed, ${counts.failed} failed`);
process.exit(isFine ? 0 : 1);
