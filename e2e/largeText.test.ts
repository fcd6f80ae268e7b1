import type { Page } from '@playwright/test';
import { profileId } from '../backend/seed/accounts';
import { button, expect, pressUntil, test, type Visit } from './app';

/** Of the titles, buttons and tabs: texts that don't fit, and words that break over two lines. */
const cutTexts = (page: Page) =>
  page.evaluate(() => {
    const isCut = (text: HTMLElement) =>
      getComputedStyle(text).overflow === 'hidden' &&
      (text.scrollWidth > text.clientWidth + 1 || text.scrollHeight > text.clientHeight * 1.4);
    const hasBrokenWord = ({ firstChild }: HTMLElement) =>
      Array.from((firstChild?.nodeValue ?? '').matchAll(/[\p{L}\p{N}]+/gu)).some((word) => {
        const range = document.createRange();
        range.setStart(firstChild as Node, word.index);
        range.setEnd(firstChild as Node, word.index + word[0].length);
        return range.getClientRects().length > 1;
      });
    return Array.from(document.querySelectorAll<HTMLElement>('[dir="auto"]'))
      .filter((text) => text.closest('button, [role="button"], [role="tab"], [role="heading"]'))
      .filter((text) => isCut(text) || hasBrokenWord(text))
      .map((text) => text.textContent);
  });

const narrow = { width: 360, height: 640 };

const visits: Record<string, Visit & { shows: string }> = {
  notifications: {
    as: 'oskar@fan.test',
    step: 'notifications',
    textScale: 2,
    shows: 'Aktiver notifikationer',
  },
  welcome: { as: 'oskar@fan.test', step: 'welcome', textScale: 2, shows: 'Start rundvisning' },
  tour: { as: 'oskar@fan.test', step: 'tutorial', textScale: 2, shows: 'Afslut tutorial' },
  'artist’s tabs': { as: 'maren@artist.test', screen: narrow, shows: 'Markedsplads' },
};

for (const [name, { shows, ...visit }] of Object.entries(visits)) {
  test(`no title and no button is cut: ${name}`, async ({ open }) => {
    const page = await open({ ...visit, language: 'da-DK' });
    await expect(page.getByText(shows, { exact: true })).toBeVisible();
    await page.evaluate(() => document.fonts.ready);
    expect(await cutTexts(page)).toEqual([]);
  });
}

test('why a dialog’s step has failed is in sight, however long the dialog is', async ({ open, backend }) => {
  const path = `/artist-subscription?id=${profileId('amaradelorme')}`;
  const page = await open({ as: 'brandon@fan.test', path, screen: narrow, textScale: 2 });
  await backend.fault({ operation: 'SubscribeToArtist', error: 'Your bank says no.' });
  await pressUntil(button(page, 'Subscribe'), button(page, 'Proceed'));
  await pressUntil(button(page, 'Proceed'), page.getByText('Your bank says no.'));
  await expect(page.getByText('Your bank says no.')).toBeInViewport({ ratio: 1 });
});

test('the feed’s title stands beside its switches or above them, never below', async ({ open }) => {
  const page = await open({ as: 'brandon@fan.test', textScale: 2 });
  const title = await page.getByRole('heading', { name: 'Feed', exact: true }).boundingBox();
  const following = await page.getByRole('radio', { name: 'Following' }).boundingBox();
  expect(following?.y).toBeGreaterThanOrEqual((title?.y ?? 0) + (title?.height ?? 0));
});

test('the way out of an empty feed stands above the tab bar', async ({ open }) => {
  const page = await open({ as: 'oskar@fan.test', screen: narrow, textScale: 1.3 });
  const tabBar = await page.getByRole('tablist').boundingBox();
  const explore = page.getByRole('button', { name: 'Explore artists' });
  await expect
    .poll(async () => {
      const box = await explore.boundingBox();
      return box ? box.y + box.height : Number.POSITIVE_INFINITY;
    })
    .toBeLessThan(tabBar?.y ?? 0);
});
