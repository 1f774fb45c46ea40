import { defineConfig, devices } from '@playwright/test';
import { browserPath } from './scripts/findBrowser.mjs';

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'dist/journeys',
  fullyParallel: true,
  workers: 4,
  timeout: 30_000,
  reporter: 'list',
  use: {
    ...devices['Pixel 7'],
    viewport: { width: 390, height: 844 },
    launchOptions: { executablePath: browserPath() },
    trace: 'retain-on-failure',
    screenshot: 'only-on-failure',
  },
});
