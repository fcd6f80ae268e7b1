/*
 * Scrolls the feed in a slowed page until 500 different cards have been seen, while the browser
 * records a trace. The script in the page marks each frame and, at every tenth, counts the cards
 * in the list. The marks then cut the trace into frames, which give the work per frame beside the
 * longest task. The counts are split into two halves, so that growth shows.
 */
import type { Browser } from '@playwright/test';
import { CARD_MENU, openApp } from '../../e2e/app';
import type { Backend } from '../../e2e/backend';
import { quantile } from './quantile';

const CARDS = 500;
const SLOWDOWN = 4;

/** At 60 frames a second, three to four cards a second. */
const PIXELS_PER_FRAME = 40;

/** What a browser's trace calls the work on scripts, styles and layout. */
const WORK = new Set([
  'EventDispatch',
  'FireAnimationFrame',
  'FunctionCall',
  'Layout',
  'MajorGC',
  'MinorGC',
  'RunMicrotasks',
  'TimerFire',
  'UpdateLayoutTree',
]);

interface TraceEvent {
  name: string;
  ph: string;
  tid: number;
  /** Microseconds, as `dur`. */
  ts: number;
  dur?: number;
}

/** Scrolls through the feed on a slow processor. */
export async function measureScrolling(browser: Browser, app: Backend) {
  const page = await openApp(browser, app, { as: 'brandon@fan.test' });
  await page.getByRole('radio', { name: 'Discover' }).click();
  await page.waitForSelector(CARD_MENU);
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });

  await browser.startTracing(page, {
    categories: ['devtools.timeline', 'disabled-by-default-devtools.timeline', 'blink.user_timing'],
  });
  // Cards are told apart by their text, so one that is still there at the next count isn't counted
  // twice towards the end.
  const drawn = (await page.evaluate(`new Promise((resolve) => {
    const cards = ${JSON.stringify(CARD_MENU)};
    let list = document.querySelector(cards);
    while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;

    const seen = new Set();
    const drawn = [];
    const scroll = () => {
      performance.mark('frame');
      list.scrollTop += ${PIXELS_PER_FRAME};
      frame += 1;
      if (frame % 10 === 0) {
        const shown = list.querySelectorAll(cards);
        for (const card of shown) seen.add(card.parentElement.parentElement.textContent);
        drawn.push(shown.length);
      }
      if (seen.size < ${CARDS}) requestAnimationFrame(scroll);
      else resolve(drawn);
    };
    let frame = 0;
    scroll();
  })`)) as number[];
  const trace = JSON.parse((await browser.stopTracing()).toString());
  await page.context().close();

  // Of five counts, `half` is 2.5, which `slice` cuts to 2: two fall in the first half, three in
  // the second.
  const half = drawn.length / 2;
  return {
    ...readTrace(trace.traceEvents),
    mostCardsDrawn: [Math.max(...drawn.slice(0, half)), Math.max(...drawn.slice(half))],
  };
}

function readTrace(events: TraceEvent[]) {
  // The marks tell which thread runs the page's script; work on others overlaps it in time.
  const thread = events.find(({ name }) => name === 'frame')?.tid;
  const ordered = events.filter(({ tid }) => tid === thread).sort((a, b) => a.ts - b.ts);

  const frames: number[] = [];
  let longestTask = 0;
  let work = 0;
  let workedUntil = 0;
  for (const { name, ts, dur = 0 } of ordered) {
    if (name === 'frame') {
      // The first entry holds the work before the first mark; what follows the last mark is in
      // none.
      frames.push(work / 1000);
      work = 0;
    }
    if (name === 'RunTask') longestTask = Math.max(longestTask, dur / 1000);
    // Work is nested: a layout within a script counts once.
    if (WORK.has(name) && ts + dur > workedUntil) {
      // After a script from 0 to 10,000 µs, an event from 8,000 to 12,000 adds only 2,000. This
      // needs the events in order of their start.
      work += ts + dur - Math.max(ts, workedUntil);
      workedUntil = ts + dur;
    }
  }
  return { longestTask, workIn95Of100Frames: quantile(frames, 0.95) };
}
