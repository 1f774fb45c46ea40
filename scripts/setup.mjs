// Makes a fresh checkout ready: packages, and with --browser a browser for the journeys.
// Runs before `npm start` and `npm test`, so it imports nothing from node_modules.
import { execFileSync, spawnSync } from 'node:child_process';
import { copyFileSync, existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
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

/** Whether the process that wrote its number there still lives; one that was interrupted left it behind. */
function isHeld(busy) {
  try {
    const holder = readFileSync(busy, 'utf8');
    // Empty for a moment, while it is written.
    if (holder) process.kill(Number(holder), 0);
    return true;
  } catch (error) {
    return error.code === 'EPERM';
  }
}

/** Two installations at once in one folder break each other: the second waits for the first. */
function withInstallLock(install) {
  const busy = join(root, '.installing');
  const pause = new Int32Array(new SharedArrayBuffer(4));
  for (let hasTold = false; ; hasTold = true) {
    try {
      writeFileSync(busy, String(process.pid), { flag: 'wx' });
      break;
    } catch (error) {
      if (error.code !== 'EEXIST') throw error;
    }
    if (!isHeld(busy)) {
      rmSync(busy, { recursive: true, force: true });
      continue;
    }
    if (!hasTold) console.log('Waiting for another installation in this folder …');
    Atomics.wait(pause, 0, 0, 500);
  }
  try {
    if (!isInstalled()) install();
  } finally {
    rmSync(busy, { force: true });
  }
}

function installPackages() {
  if (isInstalled()) return;
  withInstallLock(() => {
    console.log('Installing packages (about a minute the first time) …');
    const npm = process.platform === 'win32' ? 'npm.cmd' : 'npm';
    const { status } = spawnSync(npm, ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
      cwd: root,
      stdio: 'inherit',
      shell: process.platform === 'win32',
    });
    if (status !== 0) stop('The packages could not be installed: see npm’s message above.');
    copyFileSync(lock, installedLock);
  });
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
installPackages();
if (process.argv.includes('--browser')) installBrowser();
