import type { Page } from '@playwright/test';
import { seededDatabase } from '../backend/seed/seed';
import { button, expect, pressUntilGone, scrollTo, test } from './app';

const BRANDON = 'brandon@fan.test';
/** Subscribes to nobody. */
const OSKAR = 'oskar@fan.test';

const pier = (page: Page) => page.getByText('Sinus & Sauna, live from the pier');

/** What moves on the page: "pier-session silent". */
const playing = (page: Page) =>
  page.evaluate(() =>
    Array.from(document.querySelectorAll('video'))
      .filter(({ paused }) => !paused)
      .map(({ src, muted }) => `${/([^/]+)\.mp4/.exec(src)?.[1]} ${muted ? 'silent' : 'with sound'}`)
      .join(),
  );
const place = (page: Page) => page.evaluate(() => document.querySelector('video')?.currentTime ?? 0);

const takkernesTid = seededDatabase().videos.find(({ title }) => title === 'Takkernes tid');
const TAKKERNES_TID = `/video-player?id=${takkernesTid?.id}`;

test('the video in view plays silently, and no other', async ({ open }) => {
  const page = await open({ as: BRANDON });
  await scrollTo(page, pier(page));
  await expect.poll(() => playing(page)).toBe('pier-session silent');

  await page.getByRole('tab', { name: 'Chats' }).click();
  await expect.poll(() => playing(page)).toBe('');
  await page.getByRole('tab', { name: 'Feed' }).click();
  await expect.poll(() => playing(page)).toBe('pier-session silent');

  await scrollTo(page, page.getByText('Warm-up, take one'));
  await expect.poll(() => playing(page)).toBe('warm-up silent');
});

test('music and a video give each other the sound', async ({ open }) => {
  const page = await open({ as: BRANDON });
  await scrollTo(page, page.getByText('Koldt vand', { exact: true }));
  await button(page, /^Play Koldt vand/).click();
  await expect(button(page, 'Pause')).toBeVisible();
  await scrollTo(page, pier(page));
  await expect.poll(() => playing(page)).toBe('pier-session silent');
  await expect(button(page, 'Pause')).toBeVisible();

  await button(page, 'Unmute').first().click();
  await expect(button(page, 'Play')).toBeVisible();
  expect(await playing(page)).toBe('pier-session with sound');
  await button(page, 'Play').click();
  await expect.poll(() => playing(page)).toBe('');

  await pier(page).click();
  await expect.poll(() => playing(page)).toBe('pier-session with sound');
  await button(page, 'Close video').click();
  await expect(button(page, 'Play')).toBeVisible();
});

test('in the full player, the sound that is switched on is the song’s', async ({ open }) => {
  const page = await open({ as: BRANDON });
  await scrollTo(page, page.getByText('Koldt vand', { exact: true }));
  await button(page, /^Play Koldt vand/).click();
  await scrollTo(page, pier(page));
  await expect.poll(() => playing(page)).toBe('pier-session silent');
  await button(page, /^Open music player/).click();
  const player = page.getByRole('dialog', { name: 'Music player' });
  await expect.poll(() => playing(page)).toBe('');
  await player.getByRole('button', { name: 'Unmute' }).click();
  await expect(player.getByRole('button', { name: 'Mute' })).toBeVisible();
  await expect(player.getByRole('button', { name: 'Pause' })).toBeVisible();
  expect(await playing(page)).toBe('');

  // Nor does the video take it when the player is put away.
  await button(page, 'Close player').click();
  await expect(player).toBeHidden();
  await expect(page.locator('video')).toHaveCount(1);
  await expect(button(page, 'Pause')).toBeVisible();
  expect(await playing(page)).toBe('');
});

test('the large player: its controls go and come, one can seek, and it closes in steps', async ({ open }) => {
  const page = await open({ as: BRANDON });
  await scrollTo(page, pier(page));
  const before = await pier(page).boundingBox();
  await pier(page).click();
  const heart = button(page, /ike post by Juno Brask$/);
  await expect(heart).toBeVisible();
  await expect(heart).toBeHidden();
  await page.mouse.click(195, 300);
  await expect(heart).toBeVisible();

  await button(page, 'Pause video').click();
  const line = await page.getByRole('slider', { name: 'Seek video' }).boundingBox();
  if (!line) throw new Error('There is no line to seek along');
  await page.mouse.click(line.x + line.width / 2, line.y + line.height / 2);
  const length = await page.evaluate(() => document.querySelector('video')?.duration ?? 0);
  await expect.poll(() => place(page)).toBeCloseTo(length / 2, 0);
  await page.mouse.move(line.x + line.width / 2, line.y + line.height / 2);
  await page.mouse.down();
  await page.mouse.move(line.x + line.width - 1, line.y, { steps: 4 });
  expect(await place(page)).toBeCloseTo(length / 2, 0);
  await page.mouse.up();
  await expect.poll(() => place(page)).toBeCloseTo(length, 0);
  await button(page, 'Play video').click();
  await expect(button(page, 'Play video')).toBeVisible();
  await button(page, 'Play video').click();
  await expect.poll(() => place(page)).toBeLessThan(length / 2);

  await button(page, 'Full screen').click();
  await expect(heart).toBeHidden();
  await button(page, 'Close video').click();
  await expect(heart).toBeVisible();
  await pressUntilGone(button(page, 'Close video'));
  await expect(page).toHaveURL(/feed/);
  expect(await pier(page).boundingBox()).toEqual(before);
});

const NO_STREAM = { operation: 'Stream', status: 403 };

test('a video whose address has expired plays all the same, and one that is broken is skipped', async ({
  open,
  backend,
}) => {
  await backend.fault({ ...NO_STREAM, times: 1 });
  const page = await open({ as: OSKAR, path: TAKKERNES_TID });
  await expect.poll(() => playing(page)).toBe('takkernes-tid silent');
  // It would take the next faults for itself.
  await page.context().close();

  await backend.fault({ ...NO_STREAM, times: 2 });
  const other = await open({ as: OSKAR, path: TAKKERNES_TID });
  await expect(other.getByText('Video unavailable. Skipping…')).toBeVisible();
  await expect.poll(() => playing(other)).toBe('warm-up silent');
});

test('three broken videos in a row are an error, which asks for the first again', async ({
  open,
  backend,
}) => {
  await backend.fault({ ...NO_STREAM, times: 30 });
  const page = await open({ as: OSKAR, path: TAKKERNES_TID });
  await expect(page.getByText("This video couldn't be loaded.")).toBeVisible({ timeout: 15_000 });
  await backend.reset();
  await button(page, 'Try again').click();
  await expect.poll(() => playing(page)).toBe('takkernes-tid silent');
});

test('comments: one sending at a time, and nothing that was written is lost', async ({ open, backend }) => {
  const page = await open({
    as: BRANDON,
    path: TAKKERNES_TID,
  });
  await button(page, 'Comment on post by Stormelg, 3 comments').click();
  const field = page.getByRole('textbox', { name: 'Reply to Stormelg' });
  const send = button(page, 'Send comment');
  await field.fill('Louder!');
  await backend.fault({ operation: 'CreateComment', delayMs: 1500 });
  await send.click();
  await expect(send).toBeDisabled();
  await expect(field).toHaveValue('');
  await expect(page.getByText('Louder!')).toHaveCount(1);

  await button(page, 'Reply to mikkel.holm...').click();
  const reply = page.getByRole('textbox', { name: 'Reply to mikkel.holm...' });
  await reply.fill('Which one?');
  await backend.fault({ operation: 'CreateCommentReply', refuse: 'Not now.' });
  await send.click();
  await expect(page.getByText('Not now.')).toBeVisible();
  await expect(reply).toHaveValue('Which one?');

  await button(page, 'Close comments').click();
  await expect(button(page, 'Comment on post by Stormelg, 4 comments')).toBeVisible();
});

test('two fingers lift an album’s cover out of its card', async ({ open }) => {
  const page = await open({ as: BRANDON });
  const title = page.getByText('Nattens sejlplan', { exact: true });
  await scrollTo(page, title);
  const box = await title.boundingBox();
  if (!box) throw new Error('There is no album');
  const [x, y] = [195, box.y - 120];
  const touch = await page.context().newCDPSession(page);
  const put = (type: 'touchStart' | 'touchMove' | 'touchEnd', apart?: number) =>
    touch.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: apart
        ? [
            { x: x - apart, y, id: 1 },
            { x: x + apart, y, id: 2 },
          ]
        : [],
    });
  /** Of all pictures together: the lifted one comes on top, and other cards may hold wider ones. */
  const widths = () =>
    page.evaluate(() =>
      Array.from(document.images).reduce((sum, image) => sum + image.getBoundingClientRect().width, 0),
    );

  const inCard = await widths();
  await put('touchStart', 30);
  await expect(async () => {
    await put('touchMove', 31);
    await put('touchMove', 75);
    expect(await widths()).toBeGreaterThan(inCard + 100);
  }).toPass();
  await put('touchEnd');
  await expect.poll(widths).toBe(inCard);
});
