import { existsSync, readdirSync } from 'node:fs';
import { homedir } from 'node:os';
import { delimiter, join } from 'node:path';

const names = ['chromium-headless-shell', 'chromium', 'google-chrome', 'google-chrome-stable'];

/** Where programs keep what they can fetch again; Playwright its browsers, too. */
function getCacheFolder() {
  if (process.platform === 'darwin') return join(homedir(), 'Library/Caches');
  if (process.platform === 'win32') {
    return process.env.LOCALAPPDATA || join(homedir(), 'AppData/Local');
  }
  return process.env.XDG_CACHE_HOME || join(homedir(), '.cache');
}

/** The browser that Playwright fetched for itself, in its usual folder. */
function findPlaywrightBrowser() {
  const folder = process.env.PLAYWRIGHT_BROWSERS_PATH ?? join(getCacheFolder(), 'ms-playwright');
  if (!existsSync(folder)) return undefined;
  const isFetched = readdirSync(folder).some((name) => name.startsWith('chromium'));
  return isFetched ? 'playwright' : undefined;
}

/** A Chromium for journeys and benchmark: its path, or 'playwright' for Playwright's own. */
export function findBrowser() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    for (const name of names) {
      if (existsSync(join(folder, name))) return join(folder, name);
    }
  }
  return findPlaywrightBrowser();
}

/** The same as Playwright's launch option wants it. */
export function browserPath() {
  const found = findBrowser();
  return found === 'playwright' ? undefined : found;
}
