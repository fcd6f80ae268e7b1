import type { Page } from '@playwright/test';
import { expect, test } from './app';

const BRANDON = 'brandon@fan.test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const bar = (page: Page) => button(page, 'Open music player');
const bottomTab = (page: Page, name: string) => page.getByRole('tab', { name });
const clock = (page: Page) => page.getByRole('slider', { name: 'Track progress' });

/** Keeps hold of the page's audio element: the app makes it with the first song. */
async function listen(page: Page) {
  await expect(page.getByText(/02:40, somewhere/)).toBeVisible();
  await page.evaluate(() => {
    window.Audio = class extends Audio {
      constructor() {
        super();
        Object.assign(window, { heard: this });
      }
    };
  });
}

/** The file that sounds; null in silence. */
const heard = (page: Page) =>
  page.evaluate(() => {
    const { heard } = window as unknown as { heard?: HTMLAudioElement };
    return heard && !heard.paused ? (/([^/]+)\.m4a/.exec(heard.src)?.[1] ?? null) : null;
  });

async function play(page: Page, title: string) {
  const card = button(page, new RegExp(`^Play ${title}`));
  await page.mouse.move(195, 300);
  await expect(async () => {
    if ((await card.count()) === 0) await page.mouse.wheel(0, 400);
    await card.click({ timeout: 500 });
  }).toPass({ intervals: [50] });
}

test('a song plays on over all screens, and the full player moves it', async ({ open }) => {
  const page = await open({ as: BRANDON });
  page.on('console', (m) => console.log(m.text()));
  await listen(page);
  await play(page, 'Koldt vand');
  await expect(bar(page)).toContainText('Koldt vand');
  await expect.poll(() => heard(page)).toBe('koldt-vand');

  await bottomTab(page, 'Profile').click();
  await button(page, 'Settings').click();
  await expect(page).toHaveURL(/settings/);
  await expect(bar(page)).toBeVisible();
  expect(await heard(page)).toBe('koldt-vand');
  await page.goBack();

  await bar(page).click();
  const player = page.getByRole('dialog', { name: 'Music player' });
  await expect(player.getByRole('heading')).toHaveText('Koldt vand');
  await expect(button(player as never, 'Shuffle')).toBeDisabled();
  const line = await clock(page).boundingBox();
  if (!line) throw new Error('There is no progress line');
  const [x, y] = [line.x + line.width / 2, line.y + line.height / 2];
  await page.mouse.move(line.x + 40, y);
  await page.mouse.down();
  await page.mouse.move(x, y, { steps: 4 });
  await expect(clock(page)).toHaveAttribute('aria-valuenow', '9');
  await page.mouse.up();
  await expect(player.getByText(/^0:(09|1\d)$/)).toBeVisible();

  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(line.x + line.width + 30, y, { steps: 4 });
  await page.mouse.up();
  await expect(player.getByRole('heading')).toHaveText('Sinus & Sauna');
  await expect(player.getByText('0:00')).toBeVisible();
  await expect.poll(() => heard(page)).toBe('sinus-sauna');
});
