import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';
import { findChromium } from '../scripts/chromium';

export default defineConfig({
  testDir: '.',
  outputDir: '../test-results',
  fullyParallel: true,
  workers: Math.max(1, Math.floor(availableParallelism() / 2)),
  // Some walk a whole road. What doesn't come fails after eight seconds all the same.
  timeout: 60_000,
  // On a busy machine a page may be late. The list tells which tests needed it.
  retries: 1,
  expect: { timeout: 8_000 },
  reporter: [['list'], ['json', { outputFile: '../.cache/browser-tests.json' }]],
  use: {
    launchOptions: {
      executablePath: findChromium(),
      // Without these, Chromium keeps asking for addresses that a closed network refuses.
      args: ['--disable-background-networking', '--disable-component-update', '--disable-sync'],
    },
  },
});
