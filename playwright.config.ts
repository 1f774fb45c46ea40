import { defineConfig, devices } from '@playwright/test';
import { browserPath } from './scripts/findBrowser.mjs';

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'dist/journeys',
  fullyParallel: true,
  workers: 4,
  // A busy machine is slow, not wrong: only what never comes has failed.
  timeout: 90_000,
  // What passes at the second try is named all the same.
  retries: 1,
  expect: { timeout: 15_000 },
  reporter: 'list',
  use: {
    ...devices['Pixel 7'],
    viewport: { width: 390, height: 844 },
    // Without it, letters stand on whole pixels, and words run into each other.
    launchOptions: { executablePath: browserPath(), args: ['--font-render-hinting=none'] },
    // Filming each journey would take a third of the processor.
    trace: { mode: 'retain-on-failure', screenshots: false },
    screenshot: 'only-on-failure',
  },
});
