import type { Page } from '@playwright/test';
import { seededDatabase } from '../backend/seed/seed';
import { expect, test } from './app';

const BRANDON = 'brandon@fan.test';
const MAREN = 'maren@artist.test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/** Presses Tab until this has the focus. */
async function tabTo(page: Page, name: string | RegExp, { atPaceOfSpeech = false } = {}) {
  const wanted = button(page, name).and(page.locator(':focus'));
  for (let presses = 0; presses < 20 && (await wanted.count()) === 0; presses += 1) {
    await page.keyboard.press('Tab');
    if (atPaceOfSpeech) await page.waitForTimeout(1200);
  }
  await expect(wanted).toBeVisible();
}

test('all that one can do with a video is reached by keyboard, however slowly', async ({ open }) => {
  const video = seededDatabase().videos.find(({ title }) => title === 'Takkernes tid');
  const page = await open({ as: BRANDON, path: `/video-player?id=${video?.id}` });
  await tabTo(page, 'Pause video', { atPaceOfSpeech: true });
  await page.keyboard.press('Enter');
  await expect(button(page, 'Play video')).toBeVisible();
  const line = page.getByRole('slider', { name: 'Seek video' });
  const before = Number(await line.getAttribute('aria-valuenow'));
  await page.keyboard.press('Tab');
  await page.keyboard.press('ArrowRight');
  await expect.poll(async () => Number(await line.getAttribute('aria-valuenow'))).toBeGreaterThan(before);
  await tabTo(page, /^Comment on/, { atPaceOfSpeech: true });
});

test('a comment is written and deleted by keyboard, and the focus stays with the comments', async ({
  open,
}) => {
  const page = await open({ as: BRANDON });
  await button(page, /^Comment on post by Maren Skov, 4/).press('Enter');
  const field = page.getByRole('textbox', { name: 'Add a comment...' });
  await field.fill('So warm');
  await tabTo(page, 'Send comment');
  await page.keyboard.press('Enter');
  await expect(page.getByText('5 comments')).toBeVisible();
  await expect(field).toBeFocused();
  // It was written in while the sheet still rose, and stands at the foot of the screen all the same.
  expect((await field.boundingBox())?.y).toBeGreaterThan(780);

  await button(page, 'Close comments').focus();
  await tabTo(page, /^Delete, .*So warm$/);
  await expect(button(page, /^Delete, .*So warm$/)).toBeInViewport({ ratio: 1 });
  await page.keyboard.press('Enter');
  await expect(page.getByText('4 comments')).toBeVisible();
  await page.keyboard.press('Tab');
  await expect(page.getByRole('dialog', { name: 'Comments' }).locator(':focus')).toBeVisible();
});

test('what an artist publishes is chosen by keyboard, and leads back to where one was', async ({ open }) => {
  const page = await open({ as: MAREN, path: '/feed?activeTab=profile' });
  const create = button(page, 'Create content');
  await create.press('Enter');
  await expect(create).toHaveAttribute('aria-expanded', 'true');
  await page.keyboard.press('Escape');
  await expect(create).toHaveAttribute('aria-expanded', 'false');

  // Right after the first one, a press counts for nothing.
  await expect(async () => {
    await create.press('Enter');
    await expect(create).toHaveAttribute('aria-expanded', 'true', { timeout: 1000 });
  }).toPass();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('dialog', { name: 'New post' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(create).toBeFocused();
});

test('messages are read in the order in which they stand, and a key opens their menu', async ({ open }) => {
  const page = await open({ as: BRANDON, path: '/feed?activeTab=chats' });
  await button(page, /^Maren Skov/).click();
  const newest = button(page, 'Maren Skov: Bring two cups.');
  await expect(newest).toBeInViewport();
  await page.keyboard.press('Tab');
  const tops = await page
    .getByRole('button', { name: /^(You|Maren Skov): / })
    .evaluateAll((messages) => messages.map((message) => message.getBoundingClientRect().top));
  expect(tops.length).toBeGreaterThan(3);
  expect(tops).toEqual(tops.toSorted((a, b) => a - b));

  await newest.focus();
  await page.keyboard.press('ContextMenu');
  await expect(button(page, 'Copy')).toBeVisible();
});

test('who comes back from a conversation’s options stands where they left', async ({ open }) => {
  const page = await open({ as: BRANDON, path: '/feed?activeTab=chats' });
  await button(page, /^Maren Skov/).click();
  await button(page, 'Options').press('Enter');
  await expect(page.getByRole('group', { name: 'Options' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(button(page, 'Options')).toBeFocused();
});

test('a form says what it lacks', async ({ open }) => {
  const page = await open({ path: '/finish-sign-up' });
  await button(page, 'Sign up').press('Enter');
  await expect(page.getByRole('alert')).toHaveText('Username is required. Location is required');
  await expect(page.getByRole('textbox', { name: 'Username' })).toHaveAttribute('aria-invalid', 'true');
});

test('who comes back to a screen stands where they left it', async ({ open }) => {
  const page = await open({ as: BRANDON });
  const author = button(page, /^View Maren Skov's profile/).first();
  await author.press('Enter');
  await expect(page.getByRole('heading', { name: 'Maren Skov' })).toBeVisible();
  await page.goBack();
  await expect(author).toBeFocused();
});

test('who pins a conversation can unpin it right away', async ({ open }) => {
  const page = await open({ as: BRANDON, path: '/feed?activeTab=chats' });
  await button(page, /^Maren Skov/).focus();
  await tabTo(page, /^Pin, /);
  await page.keyboard.press('Enter');
  await expect(button(page, /^Unpin, /)).toBeFocused();
});

test('who puts a comment’s window away is back at its button, whoever had the focus first', async ({
  open,
}) => {
  const album = seededDatabase().albums.find(({ title }) => title === 'Nattens sejlplan');
  const page = await open({ as: BRANDON, path: `/album-detail?id=${album?.id}` });
  const write = button(page, 'Add a comment...');
  await write.press('Enter');
  await expect(page.getByRole('textbox', { name: 'Add a comment...' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(write).toBeFocused();
});
