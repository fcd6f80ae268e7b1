// Measures how soon the feed is there and how it scrolls, and prints a table. Takes about five minutes; the numbers
// mean something only while the machine does nothing else.
import { resolve } from 'node:path';
import { chromium } from '@playwright/test';
import { launchBackend } from '../e2e/backend';
import { measureOpening } from './bench/opening';
import { measureScrolling } from './bench/scrolling';
import { bundle, run } from './bundle';
import { ensureChromium } from './chromium';

const SMALL_APP = '.cache/small-app';

const executablePath = ensureChromium();
const appFolder = await bundle('web');
// The folder stands last: in front, the command takes it for an option.
await run(
  'expo',
  ['export', '--platform', 'web', '--output-dir', resolve(SMALL_APP), 'scripts/bench/smallApp'],
  { EXPO_OFFLINE: '1' },
);

const browser = await chromium.launch({ executablePath });
const smallApp = await launchBackend({ APP_DIR: SMALL_APP });
const app = await launchBackend({ APP_DIR: appFolder, FEED_ITEMS: '600' });
console.log('Opening the apps in turn …');
const opening = await measureOpening(browser, smallApp, app);
console.log('Scrolling through 500 cards on a processor four times as slow …');
const scrolling = await measureScrolling(browser, app);
await browser.close();
smallApp.stop();
app.stop();

const ms = (value: number) => `${value.toFixed(0)} ms`;
const { smallApp: least } = opening;
const [early, late] = scrolling.mostCardsDrawn;
// `lastGood` is from a quiet machine. Whoever makes a figure better writes it here; the small app tells how fast the
// machine is.
console.table({
  'First text of a small app': { measured: ms(least), lastGood: '32 ms' },
  'First card, feed stored': { measured: ms(opening.stored), lastGood: '81 ms', goal: ms(4 * least) },
  'First card, nothing stored': { measured: ms(opening.empty), lastGood: '90 ms', goal: ms(4 * least) },
  'Longest task while scrolling': { measured: ms(scrolling.longestTask), lastGood: '49 ms', goal: '100 ms' },
  'Work in 95 of 100 frames, up to': {
    measured: ms(scrolling.workIn95Of100Frames),
    lastGood: '18 ms',
    goal: '17 ms',
  },
  'Most cards drawn at once, first and second half': { measured: `${early}, ${late}`, goal: 'no growth' },
});
