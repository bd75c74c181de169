import { defineConfig, devices } from '@playwright/test';

import { lightBrowser, wholeBrowser } from './test/browser';

export default defineConfig({
  testDir: 'e2e',
  outputDir: process.env.WEB_ROOT ? `${process.env.WEB_ROOT}-results` : 'test-results', // emptied by each run
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  workers: 5,
  retries: process.env.CI ? 1 : 0, // a busy machine can swallow a press; what needed its second try is listed as flaky
  timeout: 30_000,
  reporter: [['list'], ['./test/count.ts']],
  use: {
    ...devices['iPhone 14'], // touch and a phone's user agent
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 1,
    locale: 'sv-SE',
    timezoneId: 'Europe/Stockholm',
    trace: process.env.CI ? 'on-first-retry' : 'retain-on-failure', // recording takes a third of the time
    screenshot: 'only-on-failure',
  },
  projects: [
    // Without any permission a whole browser is like the light one, which may be missing: Today would ask about notifications in it.
    { name: 'phone', grepInvert: /@device/, use: { browserName: 'chromium', launchOptions: lightBrowser(), permissions: [] } },
    { name: 'device', grep: /@device/, use: { browserName: 'chromium', launchOptions: wholeBrowser() } },
  ],
});
