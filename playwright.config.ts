import { defineConfig } from '@playwright/test'

export default defineConfig({
  testDir: 'tests',
  testIgnore: 'tests/phone/**',
  outputDir: 'dist/test-results',
  // A busy machine takes its time.
  timeout: 90_000,
  expect: { timeout: 20_000 },
  fullyParallel: true,
  workers: process.env.CI ? 6 : undefined,
  reporter: 'list',
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'en-HK',
    timezoneId: 'Asia/Hong_Kong',
    testIdAttribute: 'data-testid',
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: process.env.CHROMIUM_PATH || undefined },
  },
})
