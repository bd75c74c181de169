import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

import { defineConfig, devices } from '@playwright/test';

/** The first of these browsers on PATH, or what CHROMIUM names. Playwright's own browsers are never downloaded. */
function browser(...names: string[]): string {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const runs = (path: string) => {
    try {
      accessSync(path, constants.X_OK);
      return true;
    } catch {
      return false;
    }
  };
  const paths = names.flatMap(name => folders.map(folder => join(folder, name)));
  const found = process.env.CHROMIUM ?? paths.find(runs);
  if (!found) throw new Error(`None of ${names.join(', ')} is on PATH: install one, or name a browser in CHROMIUM`);
  return found;
}
const full = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const args = ['--disable-quic', '--no-first-run', '--autoplay-policy=no-user-gesture-required', '--use-fake-device-for-media-stream'];

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'test-results',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  workers: 5,
  timeout: 30_000,
  reporter: [['list'], ['./test/count.ts']],
  use: {
    ...devices['iPhone 14'], // touch and a phone's user agent
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 1,
    locale: 'sv-SE',
    timezoneId: 'Europe/Stockholm',
    trace: 'retain-on-failure',
    screenshot: 'only-on-failure',
  },
  projects: [
    // The headless shell takes half the time, but knows neither Notification.permission nor a camera.
    {
      name: 'phone',
      grepInvert: /@device/,
      use: { browserName: 'chromium', launchOptions: { args, executablePath: browser('chromium-headless-shell', ...full) } },
    },
    { name: 'device', grep: /@device/, use: { browserName: 'chromium', launchOptions: { args, executablePath: browser(...full) } } },
  ],
});
