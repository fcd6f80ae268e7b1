/*
 * Runs the tests below this folder side by side on half the processors, but with at least one
 * worker: 9 give 4.
 */
import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: '.',
  outputDir: '../../test-results/phone',
  fullyParallel: true,
  workers: Math.max(1, Math.floor(availableParallelism() / 2)),
  timeout: 60_000,
  retries: 1,
  expect: { timeout: 8_000 },
  reporter: [['list'], ['json', { outputFile: '../../.cache/phone-tests.json' }]],
});
