/** @jest-environment node */
import { execFileSync, spawn, type ChildProcess } from 'node:child_process';
import {
  chmodSync,
  cpSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readFileSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { delimiter, join } from 'node:path';

/**
 * Like the real one it does not end when it is asked to: it goes on, and takes away whatever lies there.
 * It installs only when nobody tells it to wait.
 */
const npm = `#!/usr/bin/env node
const { appendFileSync, existsSync, mkdirSync, writeFileSync } = require('node:fs');
let isAsked = false;
process.on('SIGINT', () => (isAsked = true));
appendFileSync('npm.log', process.pid + '\\n');
const look = () => {
  if (existsSync('slow')) return;
  clearInterval(timer);
  if (isAsked) return appendFileSync('npm.log', 'takes everything away\\n');
  mkdirSync('node_modules', { recursive: true });
  writeFileSync('node_modules/package', '');
};
const timer = setInterval(look, 20);
`;

let folder: string;
let running: ChildProcess[];
beforeEach(() => {
  running = [];
  folder = mkdtempSync(join(tmpdir(), 'setup-'));
  // The script takes its root from its own place, so the copy installs into this folder and leaves
  // the real checkout alone. Beyond Node's own modules it imports only findBrowser.mjs.
  for (const file of ['setup.mjs', 'findBrowser.mjs']) {
    cpSync(join('scripts', file), join(folder, 'scripts', file));
  }
  writeFileSync(join(folder, 'package-lock.json'), '{}');
  mkdirSync(join(folder, 'bin'));
  writeFileSync(join(folder, 'bin/npm'), npm);
  chmodSync(join(folder, 'bin/npm'), 0o755);
});
afterEach(() => {
  for (const { pid } of running) {
    try {
      // A negative number means the whole process group, so an npm that outlived its parent ends
      // too. It throws when nobody of the group is left.
      if (pid) process.kill(-pid, 'SIGKILL');
    } catch {
      // It has ended.
    }
  }
  rmSync(folder, { recursive: true, force: true });
});

const at = (name: string) => join(folder, name);
const npmLog = () => (existsSync(at('npm.log')) ? readFileSync(at('npm.log'), 'utf8') : '');
const until = async (isSo: () => boolean) => {
  while (!isSo()) await new Promise((resolve) => setTimeout(resolve, 20));
};

/** As in a terminal: whatever is pressed there reaches all of them. */
function setUp() {
  // Detached, the child leads a group of its own: only then does its negated pid reach it and its
  // npm, and not the test runner.
  const child = spawn(process.execPath, ['scripts/setup.mjs'], {
    cwd: folder,
    // Who plays another day with `faketime` moves the clock, but not the times of files.
    env: { ...process.env, PATH: at('bin') + delimiter + process.env.PATH, LD_PRELOAD: '' },
    detached: true,
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  running.push(child);
  let said = '';
  child.stdout.on('data', (text) => (said += text));
  // The npm inherits this pipe, so 'close' comes only when both have let go of it.
  const ended = new Promise<number | null>((resolve) => child.on('close', resolve));
  if (!child.pid) throw new Error('It did not start');
  return { pid: child.pid, ended, said: () => said };
}

test('an installation that is interrupted leaves nothing running, and the next one goes on at once', async () => {
  writeFileSync(at('slow'), '');
  const first = setUp();
  // The npm writes its log after it has set its SIGINT handler, so from here on the signal cannot
  // end it by default.
  await until(() => npmLog() !== '');
  process.kill(-first.pid, 'SIGINT');
  // While 'slow' lies there the npm does not end by itself: this would hang if the script left it
  // running.
  await first.ended;
  rmSync(at('slow'));
  const second = setUp();
  expect(await second.ended).toBe(0);
  expect(second.said()).not.toContain('Waiting');
  expect(npmLog()).not.toContain('takes everything away');
  expect(existsSync(at('node_modules/.installed-lock.json'))).toBe(true);
});

test('who comes after one that was killed waits until its npm has ended', async () => {
  writeFileSync(at('slow'), '');
  const first = setUp();
  await until(() => npmLog() !== '');
  // Without the minus only the script dies. SIGKILL lets no handler or finally run, so .installing
  // stays behind with the npm's pid in it.
  process.kill(first.pid, 'SIGKILL');
  const second = setUp();
  await until(() => second.said().includes('Waiting'));
  // Each npm that starts writes one line: a second line would mean two installations at once.
  expect(npmLog().trim().split('\n')).toHaveLength(1);
  rmSync(at('slow'));
  expect(await second.ended).toBe(0);
});

test('what a process left behind that lives no longer holds up nobody', async () => {
  const gone = spawn(process.execPath, ['--version']);
  await new Promise((resolve) => gone.on('close', resolve));
  // The file is newer than the machine's start, so its age does not settle it: the number has to
  // be tried, and no process answers to it.
  writeFileSync(at('.installing'), String(gone.pid));
  expect(await setUp().ended).toBe(0);
});

test.each([
  ['linux', '.cache'],
  ['darwin', 'Library/Caches'],
  ['win32', 'AppData/Local'],
])('on %s the browser that Playwright has fetched is found', (platform, cache) => {
  const script = `
    Object.defineProperty(process, 'platform', { value: '${platform}' });
    import('./scripts/findBrowser.mjs').then(({ findBrowser }) => console.log(findBrowser()));
  `;
  // The environment is written out whole, so no CHROMIUM, XDG_CACHE_HOME or LOCALAPPDATA of this
  // machine decides the answer.
  const find = () =>
    execFileSync(process.execPath, ['-e', script], {
      cwd: folder,
      env: { NODE_ENV: 'test', HOME: folder, PATH: '' },
      encoding: 'utf8',
    }).trim();
  expect(find()).toBe('undefined');
  // A folder whose name starts with 'chromium' is enough, as only names are compared.
  mkdirSync(at(`${cache}/ms-playwright/chromium_headless_shell-1`), { recursive: true });
  expect(find()).toBe('playwright');
});
