import type { Page } from '@playwright/test';
import { build } from 'esbuild';
import { expect, test } from './app';
import type { Backend } from './backend';

const BRANDON = { email: 'brandon@fan.test', name: 'Brandon Kjær' };
const FREJA = { email: 'freja@fan.test', name: 'Freja Lund' };

const showProfile = (page: Page) => page.getByRole('tab', { name: 'Profile' }).click();

/** Signs in on the phone as it is, with all that the person before has left on it. */
async function signInNext(page: Page, backend: Backend, email: string) {
  await page.goto(`${backend.url}/dev/sign-in?email=${email}`);
  await expect(page).toHaveURL(/\/feed$/);
}

/** Whether a text ever showed up, however briefly. */
async function watchFor(page: Page, text: string) {
  await page.addInitScript((wanted) => {
    const check = () => {
      if (document.body?.textContent.includes(wanted)) sessionStorage.setItem('seen', wanted);
    };
    new MutationObserver(check).observe(document, { childList: true, subtree: true, characterData: true });
  }, text);
  return () => page.evaluate(() => sessionStorage.getItem('seen'));
}

test('the own name is there at once after a restart, and a lost connection is told', async ({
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
  await expect(page.getByText('Network error. Please check your connection.')).toBeVisible({
    timeout: 15_000,
  });
  await expect(page.getByText(BRANDON.name)).toBeVisible();

  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect(page.getByRole('alert')).toBeHidden();
});

const ENDINGS: Record<string, (page: Page, backend: Backend) => Promise<void>> = {
  'who signs out': (page) => page.getByRole('button', { name: 'Sign out' }).click(),
  'whose token runs out': async (page) => {
    await page.clock.setSystemTime(Date.now() + 61_000);
    await page.getByRole('button', { name: 'Refresh' }).click();
  },
  'whose token the server rejects': async (page, backend) => {
    await backend.fault({ operation: 'GetProfile', status: 401 });
    await page.getByRole('button', { name: 'Refresh' }).click();
  },
};

for (const [who, end] of Object.entries(ENDINGS)) {
  test(`somebody ${who} leaves nothing for the next person`, async ({ open, backend }) => {
    const session = await backend.session(BRANDON.email, { lifetimeSeconds: 60 });
    const page = await open({ as: session, step: 'complete' });
    await showProfile(page);
    await expect(page.getByText(BRANDON.name)).toBeVisible();
    const stored = () => page.evaluate(() => JSON.stringify(localStorage));
    await expect.poll(stored).toContain('query-cache');

    await end(page, backend);
    await expect(page.getByRole('button', { name: 'Fan', exact: true })).toBeVisible();
    await expect.poll(stored).not.toContain(session.user.id);

    const wasSeen = await watchFor(page, BRANDON.name);
    await backend.fault({ operation: 'GetProfile', delayMs: 500 });
    await signInNext(page, backend, FREJA.email);
    await showProfile(page);
    await expect(page.getByText(FREJA.name)).toBeVisible();
    expect(await wasSeen()).toBeNull();
  });
}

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
