import { defineConfig } from '@playwright/test';

// The days that the journeys press are those of the customer's city, also when it is past midnight there already.
const timezoneId = 'Europe/Moscow';
process.env.TZ = timezoneId;

// `npm test` starts the stand-in and names its address; APP_URL=… points the journeys at any other.
export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.e2e.ts',
  fullyParallel: true,
  workers: process.env.CI ? 4 : 3,
  timeout: 60_000,
  expect: { timeout: 10_000 },
  outputDir: process.env.RESULTS ?? 'test-results',
  reporter: [['list'], ['json', { outputFile: `${process.env.RESULTS ?? 'test-results'}/journeys.json` }]],
  use: {
    baseURL: process.env.APP_URL ?? 'http://localhost:3000',
    viewport: { width: 375, height: 667 },
    hasTouch: true,
    locale: 'ru-RU',
    timezoneId,
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
      args: [
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
        '--disable-quic',
        '--use-fake-device-for-media-stream',
        '--use-fake-ui-for-media-stream',
      ],
    },
  },
});
