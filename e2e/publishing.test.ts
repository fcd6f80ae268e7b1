import type { Page } from '@playwright/test';
import { button, cardWith, chooseFiles, expect, test } from './app';
import { countRequests } from './backend';

const PHOTOS = 'backend/media/files/uploads/images/photos/';
const VIDEO = 'backend/media/files/media/videos/night-crossing.mp4';
const MAREN = 'maren@artist.test';
const OWN_PAGE = { as: MAREN, path: '/feed?activeTab=profile' };

/** The open tab says so in its name. */
const openTab = (page: Page, name: string) => page.getByRole('tab', { name: new RegExp(`^${name}`) }).click();
const textField = (page: Page) => page.getByPlaceholder("What's on your mind?");

async function addPhotos(page: Page, ...names: string[]) {
  await button(page, 'Add photo').click();
  await chooseFiles(
    button(page, 'Choose from library'),
    names.map((name) => `${PHOTOS}${name}.jpg`),
  );
}

/** The form lies over the page that opened it, whose button has the same name. */
const submit = (page: Page, name: string, options?: { clickCount: number }) =>
  page.getByRole('dialog').getByRole('button', { name }).click(options);
const expectClosed = (page: Page) => expect(page.getByRole('dialog')).toHaveCount(0);

async function openForm(page: Page, kind: string) {
  await button(page, 'Create content').click();
  await button(page, kind).click();
}

async function sendPost(page: Page, text: string, photo: string, options?: { clickCount: number }) {
  await openForm(page, 'Post');
  await textField(page).fill(text);
  await addPhotos(page, photo);
  // Who can't drag zooms by the keys.
  const zoom = page.getByRole('slider', { name: 'Zoom' });
  await zoom.press('ArrowRight');
  await expect(zoom).toHaveAttribute('aria-valuenow', '10');
  await button(page, 'Apply Crop').click();
  await expect(page.getByTestId('post-photo')).toHaveCount(1);
  await submit(page, 'Post', options);
  await expectClosed(page);
}

async function edit(page: Page, text: string) {
  await openTab(page, 'Feed');
  await cardWith(page, page.getByText(text))
    .getByRole('button', { name: /^Post options/ })
    .click();
  await button(page, 'Edit').last().click();
}

test('posts go out one after the other, and what has failed is offered again', async ({ open, backend }) => {
  const page = await open(OWN_PAGE);
  await backend.fault({ operation: 'Upload', delayMs: 4000 });
  // The second press would open what lies behind the form.
  await sendPost(page, 'Mist over the pier', 'dunes', { clickCount: 2 });
  await backend.fault({ operation: 'CreatePost', refuse: 'Not tonight.' });
  await sendPost(page, 'Second coffee', 'three-cups');
  await expect(page.getByText('Not tonight.')).toBeVisible({ timeout: 15_000 });
  await expect(page.getByText('Post uploaded')).toBeVisible();

  await openForm(page, 'Post');
  // The refused one is the first, as it was sent off first.
  await expect(textField(page)).toHaveValue('Mist over the pier');
  await expect(page.getByTestId('post-photo')).toHaveCount(1);
  await submit(page, 'Post');
  await expectClosed(page);

  await openForm(page, 'Post');
  await expect(textField(page)).toHaveValue('');
  await button(page, 'Close').click();
  await openTab(page, 'Feed');
  await expect(page.getByText('Mist over the pier')).toHaveCount(1);
});

test('the newest edit is what comes out, and what the app didn’t get done is offered after a restart', async ({
  open,
  backend,
}) => {
  const page = await open(OWN_PAGE);
  await sendPost(page, 'Ebb', 'dunes');
  await expect(page.getByText('Post uploaded')).toBeVisible();
  await backend.fault({ operation: 'UpdatePost', delayMs: 4000, refuse: 'Too late.' });
  await edit(page, 'Ebb');
  await textField(page).fill('A, the older words');
  await submit(page, 'Save changes');
  await expectClosed(page);
  await edit(page, 'Ebb');
  await expect(textField(page)).toHaveValue('A, the older words');
  await textField(page).fill('B, the newest words');
  await submit(page, 'Save changes');
  await expect(page.getByText('Post uploaded')).toBeVisible({ timeout: 15_000 });
  await edit(page, 'B, the newest words');
  await expect(textField(page)).toHaveValue('B, the newest words');
  await button(page, 'Close').first().click();

  await backend.fault({ operation: 'Upload', delayMs: 20_000 });
  await sendPost(page, 'Written on the ferry', 'dunes');
  await expect(page.getByText('Uploading Post...')).toBeVisible();
  await page.reload();
  await expect(page.getByText("Couldn't upload Post")).toBeVisible();
  await openForm(page, 'Post');
  await expect(textField(page)).toHaveValue('Written on the ferry');
  // A browser forgets the files of a page.
  await expect(page.getByTestId('post-photo')).toHaveCount(0);
});

test('a post that the end of the session has stopped waits for the same artist', async ({
  open,
  backend,
}) => {
  const page = await open(OWN_PAGE);
  await backend.fault({ operation: 'CreatePost', status: 401 });
  await sendPost(page, 'Written too late', 'dunes');
  await button(page, 'Artist').click();
  await page.getByRole('textbox').fill(MAREN);
  await button(page, 'Log in').click();
  const code = page.getByLabel('Please enter the 4 digit code sent to');
  await expect(code).toBeVisible();
  await code.pressSequentially((await backend.mail(MAREN))[0]?.code ?? '');
  await page.getByRole('tab', { name: 'Profile' }).click();
  await expect(page.getByText("Couldn't upload Post")).toBeVisible();
  await openForm(page, 'Post');
  await expect(textField(page)).toHaveValue('Written too late');
  await expect(page.getByTestId('post-photo')).toHaveCount(1);
});

test('an edit waits for its post and keeps what it doesn’t change; signing out stops the rest', async ({
  open,
  backend,
}) => {
  const page = await open(OWN_PAGE);
  await openForm(page, 'Post');
  await submit(page, 'Post');
  await expect(page.getByText('Please upload an image to continue')).toBeVisible();
  await addPhotos(page, 'cabin', 'night-ferry', 'antlers');
  await button(page, 'Apply Crop').click();
  await expect(page.getByTestId('post-photo')).toHaveCount(1);
  // The next picture's window comes a moment later: until then "Cancel" is the form's.
  await expect(button(page, 'Apply Crop')).toBeVisible();
  await expect(button(page, 'Cancel')).toHaveCount(1);
  await button(page, 'Cancel').click();
  await button(page, 'Apply Crop').click();
  await expect(page.getByTestId('post-photo')).toHaveCount(2);
  await page.getByRole('switch', { name: 'Exclusive' }).click();
  await textField(page).fill('Two of three');
  await submit(page, 'Post');
  await expect(page.getByText('Post uploaded')).toBeVisible();

  await backend.fault({ operation: 'GetPostById', delayMs: 1500 });
  await edit(page, 'Two of three');
  await expect(page.getByText('Edit post')).toBeVisible();
  await expect(button(page, 'Save changes')).toBeHidden();
  await page.getByTestId('post-photo').first().getByRole('button').click();
  await button(page, 'Save changes').click();
  // The notice of the first upload may still be there.
  await expect.poll(() => countRequests(backend, 'UpdatePost')).toBe(1);
  await expect(page.getByText('Post uploaded')).toBeVisible();
  const update = (await backend.requests()).find(({ operation }) => operation === 'UpdatePost');
  expect(update?.variables.input).toMatchObject({ imageKeys: [expect.any(String)], isExclusive: true });

  const before = await countRequests(backend, 'CreatePost');
  await backend.fault({ operation: 'Upload', delayMs: 3000 });
  await sendPost(page, 'Never', 'choir');
  await expect.poll(() => countRequests(backend, 'Upload')).toBe(3);
  await button(page, 'Settings').click();
  await button(page, 'Sign out').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Sign out' }).click();
  await expect(page.getByText('Uploading Post...')).toBeHidden();
  await page.waitForTimeout(3500); // there is nothing to see of what doesn't come
  expect(await countRequests(backend, 'CreatePost')).toBe(before);
});

test('a video is cut, gets its cover and plays; an edit that fails changes nothing', async ({
  open,
  backend,
}) => {
  test.slow(); // The browser really cuts the video.
  const page = await open(OWN_PAGE);
  await button(page, 'Create content').click();
  await chooseFiles(button(page, 'Video'), [VIDEO]);
  await expect(page.getByText('End: 0:08')).toBeVisible();
  const end = page.getByRole('slider', { name: 'End' });
  // The screen slides in: this waits until the handle rests.
  await end.hover();
  await page.mouse.down();
  await page.mouse.move(165, (await end.boundingBox())?.y ?? 0, { steps: 5 });
  await page.mouse.up();
  await expect(page.getByText('End: 0:03')).toBeVisible();
  await button(page, 'Use clip').click();

  await button(page, 'Edit cover').click();
  await page
    .getByRole('button', { name: /^Select frame at/ })
    .last()
    .click();
  await button(page, 'Save changes').click();
  await page.getByLabel('Video title').fill('Three seconds of sea');
  await submit(page, 'Upload');
  await expect(page.getByText('Video uploaded')).toBeVisible();

  await openTab(page, 'Feed');
  await expect(page.getByText('Three seconds of sea')).toHaveCount(1);
  const duration = () => page.evaluate(() => document.querySelector('video')?.duration);
  await expect.poll(duration).toBeGreaterThan(2.5);
  expect(await duration()).toBeLessThan(3.8);

  await edit(page, 'Three seconds of sea');
  await page.getByLabel('Video title').fill('Sea');
  await button(page, 'Edit cover').click();
  await chooseFiles(button(page, 'Add from camera roll'), [`${PHOTOS}lighthouse.jpg`]);
  await expect(page.getByRole('img', { name: 'Selected cover frame' })).toBeVisible();
  await button(page, 'Save changes').last().click();
  await expect(page.getByText('Add from camera roll')).toBeHidden();
  await backend.fault({ operation: 'Upload', status: 403 });
  await button(page, 'Save changes').click();
  await expect(page.getByText("Couldn't upload Video")).toBeVisible();
  await openTab(page, 'Feed');
  await expect(page.getByText('Three seconds of sea')).toBeVisible();

  await edit(page, 'Three seconds of sea');
  await expect(page.getByLabel('Video title')).toHaveValue('Sea');
  await button(page, 'Save changes').click();
  await expect(page.getByText('Video uploaded')).toBeVisible();
  const update = (await backend.requests()).find(({ operation }) => operation === 'UpdateVideo');
  expect(update?.variables.input).toMatchObject({ title: 'Sea', coverImageKey: expect.any(String) });
});
