import {
  type Browser,
  test as base,
  expect,
  type FileChooser,
  type Locator,
  type Page,
} from '@playwright/test';
import { type Backend, launchBackend, type Session, TIMEZONE } from './backend';

export { expect };

export interface Visit {
  /** The address of a seeded person who is signed in, or a session. Left out: nobody is. */
  as?: string | Session;
  /** The onboarding step that the phone remembers. */
  step?: string;
  path?: string;
  language?: 'en-GB' | 'da-DK' | 'de-DE';
  colorScheme?: 'light' | 'dark';
  reducedMotion?: 'reduce' | 'no-preference';
  timezone?: string;
  /** The size of the phone. */
  screen?: { width: number; height: number };
  /** How much larger than usual the phone writes: 2 is the most that Android offers. */
  textScale?: number;
}

const PHONE = { width: 390, height: 844 };

/** Opens the app on a phone of its own: no visit sees another's storage. */
export async function openApp(
  browser: Browser,
  backend: Backend,
  visit: Visit = {},
  onUncaught: (error: Error) => void = () => {},
): Promise<Page> {
  const session = typeof visit.as === 'string' ? await backend.session(visit.as) : visit.as;
  const saved = {
    ...(session && { 'tolvenrik.session': { session } }),
    ...(visit.step && { 'tolvenrik.onboarding': { currentStep: visit.step } }),
  };
  const context = await browser.newContext({
    viewport: visit.screen ?? PHONE,
    isMobile: visit.textScale !== undefined,
    deviceScaleFactor: 2,
    hasTouch: true,
    locale: visit.language ?? 'en-GB',
    colorScheme: visit.colorScheme ?? 'light',
    reducedMotion: visit.reducedMotion ?? 'reduce',
    timezoneId: visit.timezone ?? TIMEZONE,
    storageState: {
      cookies: [],
      origins: [
        {
          origin: backend.url,
          localStorage: Object.entries(saved).map(([name, state]) => ({
            name,
            value: JSON.stringify({ state, version: 0 }),
          })),
        },
      ],
    },
  });
  context.on('weberror', (event) => onUncaught(event.error()));
  if (visit.textScale) await context.addInitScript(scaleText, visit.textScale);
  const page = await context.newPage();
  await page.goto(backend.url + (visit.path ?? '/'));
  return page;
}

/** Runs in the page. Only browsers that act as a phone do this. */
function scaleText(scale: number): void {
  const sheet = new CSSStyleSheet();
  const limits = [1, 1.2, 1.3, 1.5].map(
    (limit) =>
      `[data-largest-text-scale='${limit}'] { text-size-adjust: ${Math.min(scale, limit) * 100}% !important }`,
  );
  sheet.replaceSync(`html { text-size-adjust: ${scale * 100}% } ${limits.join(' ')}`);
  document.adoptedStyleSheets = [sheet];
}

interface Fixtures {
  /** Opens the app as a person on a phone of their own. */
  open: (visit?: Visit) => Promise<Page>;
}

/** Each worker has a back end of its own; each test starts from the seed. An error that nobody caught fails the test. */
export const test = base.extend<Fixtures, { backend: Backend }>({
  backend: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names of what a fixture needs
    async ({}, use) => {
      const backend = await launchBackend();
      await use(backend);
      backend.stop();
    },
    { scope: 'worker' },
  ],
  open: async ({ browser, backend }, use) => {
    await backend.reset();
    const pages: Page[] = [];
    const uncaught: Error[] = [];
    await use(async (visit) => {
      const page = await openApp(browser, backend, visit, (error) => uncaught.push(error));
      pages.push(page);
      return page;
    });
    await Promise.all(pages.map((page) => page.context().close()));
    if (uncaught.length > 0) throw uncaught[0];
  },
});

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** A song in a list, by what a press does: "Play song: Fyrtårn". Its artist or length, and more, come after that. */
export const songRow = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`^${name.replace(/[()]/g, '\\$&')}(,|$)`) });

/** What has just appeared takes no press. `click` waits for that by itself, the bare mouse doesn't. */
export const takesPresses = (page: Page) =>
  expect(page.getByTestId('early-press-shield').filter({ visible: true })).toHaveCount(0);

/** A press right after another one counts for nothing: this repeats it until something has come of it. */
export const pressUntil = (control: Locator, outcome: Locator) =>
  expect(async () => {
    if (!(await outcome.isVisible())) await control.click({ timeout: 1000 });
    await expect(outcome).toBeVisible({ timeout: 1000 });
  }).toPass();

/** The same for a press after which the control itself is gone, such as a dialog's button. */
export async function pressUntilGone(control: Locator): Promise<void> {
  await expect(control).toBeVisible();
  await expect(async () => {
    if (await control.isVisible()) await control.click({ timeout: 1000 });
    await expect(control).toBeHidden({ timeout: 1000 });
  }).toPass();
}

/** A message, whose name begins with who wrote it. */
export const bubble = (page: Page, text: string) => page.getByRole('button', { name: `: ${text}` });

/** In the conversation that is open. */
export async function writeMessage(page: Page, text: string): Promise<void> {
  const input = page.getByLabel('Message input');
  await input.fill(text);
  await expect(async () => {
    if (await input.inputValue()) await button(page, 'Send message').click({ timeout: 1000 });
    await expect(input).toHaveValue('', { timeout: 1000 });
  }).toPass();
}

/** Chooses files from this device: the control opens the system's own window for them. */
export async function chooseFiles(control: Locator, files: Parameters<FileChooser['setFiles']>[0]) {
  const chooser = control.page().waitForEvent('filechooser');
  await control.click();
  await (await chooser).setFiles(files);
}

/** The 15th of next month, in the calendar that this button opens. */
export async function chooseDay(page: Page, opener: string): Promise<void> {
  await button(page, opener).click();
  await button(page, 'Next month').click();
  await page.getByRole('button', { name: /^15 / }).click();
}

/** The page that this control opens in a window of its own. */
export async function pageOpenedBy(control: Locator): Promise<Page> {
  const opened: Page[] = [];
  control.page().once('popup', (page) => opened.push(page));
  await expect(async () => {
    if (opened.length === 0) await control.click({ timeout: 1000 });
    await expect.poll(() => opened.length, { timeout: 2000 }).toBe(1);
  }).toPass();
  return opened[0] as Page;
}

/** On a busy machine the target can be passed unseen: after so many turns of the wheel it goes back, and down again. */
const TURNS_ONE_WAY = 60;

/** Turns the wheel until the target is in the middle of the screen, between the header and the tab bar. */
export async function scrollTo(page: Page, target: Locator) {
  await page.mouse.move(195, 400);
  let turns = 0;
  await expect(async () => {
    const box = (await target.count()) > 0 ? await target.boundingBox() : null;
    const isInSight = box && box.y > 100 && box.y < 700;
    const isOnWayBack = box ? box.y <= 100 : Math.floor(turns / TURNS_ONE_WAY) % 2 === 1;
    if (!isInSight) await page.mouse.wheel(0, isOnWayBack ? -400 : 400);
    turns += 1;
    expect(isInSight).toBe(true);
  }).toPass({ intervals: [50] });
}

/** Each of the feed's cards has one. */
export const CARD_MENU = '[aria-label^="Post options for"]';

/** The feed's card that holds this: all its buttons are inside. */
export const cardWith = (page: Page, part: Locator) =>
  page
    .locator('div')
    .filter({ has: part })
    .filter({ has: page.locator(CARD_MENU) })
    .last();
