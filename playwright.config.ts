import { basename } from 'node:path'
import { defineConfig } from '@playwright/test'
import { launchOptions } from './scripts/chromium.ts'

// The bank lives where the browser does, whatever the machine's zone.
const timezoneId = 'Europe/Lisbon'
process.env.TZ = timezoneId

export default defineConfig({
  testDir: 'e2e',
  // A folder for each export, so that runs against different ones can go side by side.
  outputDir: `test-results/${basename(process.env.WEB_EXPORT ?? 'web')}`,
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  reporter: 'list',
  // These only end a test that hangs; none is meant to measure the machine.
  timeout: 180_000,
  expect: { timeout: 30_000 },
  use: {
    viewport: { width: 390, height: 844 },
    locale: 'pt-PT',
    timezoneId,
    actionTimeout: 30_000,
    screenshot: 'only-on-failure',
    launchOptions,
  },
})
