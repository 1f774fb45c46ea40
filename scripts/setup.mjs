// Makes a fresh checkout ready: packages, and with --browser a browser for the journeys.
// Runs before `npm start` and `npm test`, so it imports nothing from node_modules.
import { execFileSync, spawn } from 'node:child_process';
import { copyFileSync, existsSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { uptime } from 'node:os';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { findBrowser } from './findBrowser.mjs';

const root = join(dirname(fileURLToPath(import.meta.url)), '..');
const lock = join(root, 'package-lock.json');
const installedLock = join(root, 'node_modules', '.installed-lock.json');

function stop(sentence) {
  console.error(`\n${sentence}\n`);
  process.exit(1);
}

/** The packages load each other in a way that older releases of the same lines cannot. */
function checkNode() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  const isNewEnough = major > 22 || (major === 22 && minor > 12) || (major === 20 && minor > 18);
  if (isNewEnough) return;
  stop(`Vornelle needs Node.js 20.19, 22.13 or newer; this is ${process.versions.node}.`);
}

const isInstalled = () =>
  existsSync(installedLock) && readFileSync(lock).equals(readFileSync(installedLock));

const busy = join(root, '.installing');
const wait = (ms) => new Promise((resolve) => setTimeout(resolve, ms));

/** Whether the process that is named there still lives; one that was interrupted left it behind. */
function isHeld() {
  try {
    // Since then the machine has started anew, and given the number to somebody else.
    if (statSync(busy).mtimeMs < Date.now() - uptime() * 1000) return false;
    const holder = readFileSync(busy, 'utf8');
    // Empty for a moment, while it is written.
    if (holder) process.kill(Number(holder), 0);
    // A container gives the same numbers at each start.
    return Number(holder) !== process.pid;
  } catch (error) {
    return error.code === 'EPERM';
  }
}

/** Two installations at once in one folder break each other: the second waits for the first. */
async function withInstallLock(install) {
  for (let hasTold = false; ; hasTold = true) {
    try {
      writeFileSync(busy, String(process.pid), { flag: 'wx' });
      break;
    } catch (error) {
      if (error.code !== 'EEXIST') throw error;
    }
    if (!isHeld()) {
      rmSync(busy, { recursive: true, force: true });
      continue;
    }
    if (!hasTold) console.log('Waiting for another installation in this folder …');
    await wait(500);
  }
  try {
    if (!isInstalled()) await install();
  } finally {
    rmSync(busy, { force: true });
  }
}

/** Whether npm has installed everything. */
function runNpm() {
  const npm = spawn(
    process.platform === 'win32' ? 'npm.cmd' : 'npm',
    ['ci', '--no-audit', '--no-fund', '--loglevel=error'],
    { cwd: root, stdio: 'inherit', shell: process.platform === 'win32' },
  );
  // Should this process be killed alone, npm goes on, and the next installation has to wait for it.
  if (npm.pid) writeFileSync(busy, String(npm.pid));
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
    process.on(signal, () => {
      // Asked kindly, it goes on for a minute, and then takes away what the next one has installed.
      npm.kill('SIGKILL');
      rmSync(busy, { force: true });
      process.exit(1);
    });
  }
  return new Promise((resolve) => {
    npm.on('error', () => resolve(false));
    npm.on('close', (code) => resolve(code === 0));
  });
}

async function installPackages() {
  if (isInstalled()) return;
  await withInstallLock(async () => {
    console.log('Installing packages (about a minute the first time) …');
    if (await runNpm()) copyFileSync(lock, installedLock);
  });
  if (!isInstalled()) stop('The packages could not be installed: see npm’s message above.');
}

function installBrowser() {
  if (findBrowser()) return;
  console.log('Installing a browser for the journeys …');
  const isDebianRoot = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');
  try {
    if (isDebianRoot) {
      const quiet = { stdio: ['ignore', 'ignore', 'inherit'] };
      execFileSync('apt-get', ['update', '-qq'], quiet);
      execFileSync('apt-get', ['install', '-y', '-qq', 'chromium-headless-shell'], quiet);
    } else {
      execFileSync('npx', ['playwright', 'install', '--only-shell', 'chromium'], {
        cwd: root,
        stdio: 'inherit',
      });
    }
  } catch {
    stop('No browser for the journeys: install Chromium, or name one in the variable CHROMIUM.');
  }
}

checkNode();
await installPackages();
if (process.argv.includes('--browser')) installBrowser();
