import type { Browser, Page } from '@playwright/test';
import { CARD_MENU, openApp, type Visit } from '../../e2e/app';
import type { Backend } from '../../e2e/backend';
import { median } from './quantile';

/** A browser keeps an app's compiled code after a few visits, as a phone has it from the start. */
const VISITS_BEFORE = 5;
const VISITS = 15;

const SHOWN = 'Shown after';

/** Opens the small app and the feed in turn, so that whatever else the machine does slows both. */
export async function measureOpening(browser: Browser, smallApp: Backend, app: Backend) {
  const small = await prepare(browser, smallApp, '#root div', { path: '/' });
  const feed = await prepare(browser, app, CARD_MENU, { path: '/feed', as: 'brandon@fan.test' });
  const times = { smallApp: [] as number[], stored: [] as number[], empty: [] as number[] };

  for (let visit = 0; visit < VISITS; visit += 1) {
    times.smallApp.push(await reopen(small));
    times.stored.push(await reopen(feed));
    await feed.evaluate(() => localStorage.removeItem('tolvenrik.query-cache'));
    times.empty.push(await reopen(feed));
  }
  return { smallApp: median(times.smallApp), stored: median(times.stored), empty: median(times.empty) };
}

async function prepare(browser: Browser, backend: Backend, content: string, visit: Visit): Promise<Page> {
  const page = await openApp(browser, backend, visit);
  await page.addInitScript(`
    new MutationObserver((changes, observer) => {
      if (!document.querySelector(${JSON.stringify(content)})) return;
      observer.disconnect();
      // The task runs once the frame is drawn, before those that draw more.
      const tell = () => console.log('${SHOWN}', performance.now());
      requestAnimationFrame(() => scheduler.postTask(tell, { priority: 'user-blocking' }));
    }).observe(document, { childList: true, subtree: true })`);
  for (let before = 0; before < VISITS_BEFORE; before += 1) await reopen(page);
  return page;
}

/** Answers with the milliseconds from opening the address until the content is on screen. */
async function reopen(page: Page): Promise<number> {
  // Nothing is asked of the page while it starts: that would slow it.
  const message = page.waitForEvent('console', (sent) => sent.text().startsWith(SHOWN));
  await page.goto(page.url(), { waitUntil: 'commit' });
  const ms = Number((await message).text().slice(SHOWN.length));
  // Time to store the answers, and the compiled code.
  await page.waitForTimeout(1300);
  return ms;
}
