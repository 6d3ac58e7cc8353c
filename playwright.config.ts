/*
 * Runs the journeys on three quarters of the processor's cores, with the tests of one file side by
 * side too.
 */
import { defineConfig } from '@playwright/test';

import { launchOptions, phoneScreen } from './scripts/chromium';

export default defineConfig({
  testDir: 'journeys',
  testMatch: '*.journey.ts',
  outputDir: '.local/journeys',
  fullyParallel: true,
  workers: '75%',
  timeout: 90_000,
  expect: { timeout: 15_000 },
  reporter: [['list'], ['json', { outputFile: '.local/journeys.json' }]],
  use: { ...phoneScreen, launchOptions: launchOptions(), screenshot: 'only-on-failure' },
});
