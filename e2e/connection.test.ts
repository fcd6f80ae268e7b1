import type { Page } from '@playwright/test';
import { build } from 'esbuild';
import { expect, test } from './app';
import type { Backend } from './backend';

const BRANDON = { email: 'brandon@fan.test', name: 'Brandon Kjær' };
const FREJA = { email: 'freja@fan.test', name: 'Freja Lund' };

/** Follows nobody, so that whatever stands in the feed is somebody else's. */
const OSKAR = { email: 'oskar@fan.test', name: 'Oskar Nyholm' };

const showProfile = (page: Page) => page.getByRole('tab', { name: 'Profile' }).click();

/** The button shows itself only to the keyboard: fingers pull. */
const refresh = (page: Page) => page.getByRole('button', { name: 'Refresh' }).press('Enter');

/** Signs in with a code, in the app as the person before has left it. */
async function signInNext(page: Page, backend: Backend, email: string) {
  await page.getByRole('button', { name: 'Fan', exact: true }).click();
  await page.getByRole('textbox').fill(email);
  await page.getByRole('button', { name: 'Log in' }).click();
  await expect(page).toHaveURL(/verify-email/);
  const [mail] = await backend.mail(email);
  await page.getByRole('textbox').pressSequentially(mail?.code ?? '');
  await expect(page).toHaveURL(/\/feed$/);
}

/** Which of the texts show up from now on, however briefly. */
async function watchFor(page: Page, texts: string[]): Promise<() => Promise<string[]>> {
  const seen = await page.evaluateHandle((wanted) => {
    const found = new Set<string>();
    const check = () => {
      for (const text of wanted) if (document.body.textContent.includes(text)) found.add(text);
    };
    new MutationObserver(check).observe(document, { childList: true, subtree: true, characterData: true });
    return found;
  }, texts);
  return () => seen.evaluate((found) => Array.from(found));
}

test('the own name is there at once after a restart, and stays when the connection is lost', async ({
  open,
  backend,
}) => {
  const page = await open({ as: BRANDON.email, step: 'complete' });
  await showProfile(page);
  await expect(page.getByText(BRANDON.name)).toBeVisible();
  await expect
    .poll(() => page.evaluate(() => localStorage.getItem('tolvenrik.query-cache')))
    .toContain('Brandon');

  await backend.fault({ operation: 'GetProfile', drop: true, times: 4 });
  await page.reload();
  await showProfile(page);
  await expect(page.getByText(BRANDON.name)).toBeVisible();
  const asked = async () => (await backend.requests()).filter(({ operation }) => operation === 'GetProfile');
  await expect.poll(async () => (await asked()).length, { timeout: 15_000 }).toBe(5);
  await expect(page.getByText(BRANDON.name)).toBeVisible();
});

async function signOut(page: Page) {
  await page.getByRole('button', { name: 'Sign out' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Sign out' }).click();
}

const ENDINGS: Record<string, (page: Page, backend: Backend) => Promise<void>> = {
  'who signs out': signOut,
  'whose token runs out': async (page) => {
    await page.clock.setSystemTime(Date.now() + 61_000);
    await refresh(page);
  },
  'whose token the server rejects': async (page, backend) => {
    await backend.fault({ operation: 'GetProfile', status: 401 });
    await refresh(page);
  },
};

for (const [who, end] of Object.entries(ENDINGS)) {
  test(`somebody ${who} leaves nothing for the next person`, async ({ open, backend }) => {
    const session = await backend.session(BRANDON.email, { lifetimeSeconds: 60 });
    const page = await open({ as: session, step: 'complete' });
    await expect(page.getByText('somewhere between Aarhus and Odden')).toBeVisible();
    await showProfile(page);
    await expect(page.getByText(BRANDON.name)).toBeVisible();
    const stored = () => page.evaluate(() => JSON.stringify(localStorage));
    await expect.poll(stored).toContain('query-cache');

    await end(page, backend);
    await expect(page.getByRole('button', { name: 'Fan', exact: true })).toBeVisible();
    await expect.poll(stored).not.toContain(session.user.id);

    const seenOf = await watchFor(page, [BRANDON.name, 'somewhere between Aarhus and Odden']);
    await backend.fault({ operation: 'GetFeed', delayMs: 500 });
    await backend.fault({ operation: 'GetProfile', delayMs: 500 });
    await signInNext(page, backend, OSKAR.email);
    await expect(page.getByText('Your feed is waiting for you')).toBeVisible();
    await showProfile(page);
    await expect(page.getByText(OSKAR.name)).toBeVisible();
    expect(await seenOf()).toEqual([]);
  });
}

test('a second window follows who signs out and in', async ({ open, backend }) => {
  const page = await open({ as: BRANDON.email, step: 'complete' });
  const second = await page.context().newPage();
  await second.goto(page.url());
  await showProfile(second);
  await expect(second.getByText(BRANDON.name)).toBeVisible();

  await showProfile(page);
  await signOut(page);
  await expect(second.getByRole('button', { name: 'Fan', exact: true })).toBeVisible();
  await signInNext(page, backend, OSKAR.email);
  await showProfile(second);
  await expect(second.getByText(OSKAR.name)).toBeVisible();
  // The second window may just have stored its answers when the first one forgot them: the next ones take their place.
  await expect.poll(() => page.evaluate(() => JSON.stringify(localStorage))).not.toContain(BRANDON.name);
});

test('a notification lights the dot at once, and is nobody else’s to read', async ({ open, backend }) => {
  const { user, tokens } = await backend.session(BRANDON.email);
  const page = await open({ as: BRANDON.email, step: 'complete' });
  await expect(page.getByRole('tab', { name: 'Activity' })).toBeVisible();
  await expect(page.getByTestId('unread-activity')).toBeHidden();

  const notification = { userId: user.id, isActive: true, isRead: false, type: 'follow', message: 'Hello' };
  await backend.writeDocument('notifications/hello', { ...notification, createdAt: { time: 'now' } });
  await expect(page.getByTestId('unread-activity')).toBeVisible();

  const reader = await build({ entryPoints: ['e2e/documentReader.ts'], bundle: true, write: false });
  await page.addScriptTag({ content: reader.outputFiles[0]?.text });
  const readAs = (token?: string) =>
    page.evaluate(`readDocument('notifications/hello', ${JSON.stringify(token)})`);
  expect(await readAs(tokens.accessToken)).toMatchObject({ message: 'Hello' });
  expect(await readAs((await backend.session(FREJA.email)).tokens.accessToken)).toBe('permission-denied');
  expect(await readAs()).toBe('unauthenticated');
});

test('pictures that could not come without a connection do so when it is back', async ({ open }) => {
  const page = await open({ as: BRANDON.email, step: 'complete' });
  await expect(page.getByText('somewhere between Aarhus and Odden')).toBeVisible();
  const missing = () =>
    page.evaluate(() => Array.from(document.images).filter(({ naturalWidth }) => naturalWidth === 0).length);
  await expect.poll(missing).toBe(0);

  await page.context().setOffline(true);
  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    expect(await missing()).toBeGreaterThan(2);
  }).toPass();
  await page.context().setOffline(false);
  // One that was still being tried when the connection came back has its next turn after eight seconds.
  await expect.poll(missing, { timeout: 16_000 }).toBe(0);
});
