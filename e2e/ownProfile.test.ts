import type { Page } from '@playwright/test';
import { button, chooseFiles, expect, pressUntil, test } from './app';
import type { Backend } from './backend';

const PHOTO = 'backend/media/files/uploads/images/photos/antlers.jpg';
const FAN = 'brandon@fan.test';
const ARTIST = 'maren@artist.test';

/** What the app has sent of an operation. */
const served = async (backend: Backend, operation: string) =>
  (await backend.requests())
    .filter((request) => request.operation === operation)
    .map(({ variables }) => variables.input as Record<string, unknown> | undefined);

async function choosePhoto(page: Page, file: string | { name: string; mimeType: string; buffer: Buffer }) {
  await button(page, 'Edit profile picture').click();
  await chooseFiles(button(page, 'Choose from library'), file);
}

test('a new photo goes up once and shows everywhere; what fails is still there', async ({
  open,
  backend,
}) => {
  const page = await open({ as: FAN, path: '/edit-profile' });
  await choosePhoto(page, { name: 'a.jpg', mimeType: 'image/jpeg', buffer: Buffer.from('no picture') });
  await expect(page.getByText("This photo can't be opened.")).toBeVisible();
  await page.getByLabel('Move and scale').getByRole('button', { name: 'Cancel' }).click();

  await choosePhoto(page, PHOTO);
  await button(page, 'Done').click();
  await page.getByLabel('Display name').fill('Brandon K.');
  await backend.fault({ operation: 'Upload', drop: true });
  await button(page, 'Save').click();
  await expect(page.getByText('Network error while uploading image. Please try again.')).toBeVisible();
  await button(page, 'OK').click();

  await pressUntil(button(page, 'Save'), page.getByText('Profile updated'));
  expect(await served(backend, 'Upload')).toHaveLength(2);

  await button(page, 'OK').click();
  await page.getByRole('tab', { name: 'Profile' }).click();
  const [update] = await served(backend, 'UpdateProfile');
  await expect(page.getByRole('img', { name: 'Brandon K. profile picture' })).toHaveAttribute(
    'src',
    String(update?.profileUrl),
  );
});

test('a form that was opened earlier writes nothing over newer values', async ({ open, backend }) => {
  const early = await open({ as: ARTIST, path: '/edit-profile' });
  await expect(early.getByLabel('Bio')).toHaveValue(/ferries/);
  const late = await open({ as: ARTIST, path: '/edit-profile' });
  await late.getByLabel('Bio').fill('Tea and tides.');
  await button(late, 'Save').click();
  await expect(late.getByText('Profile updated')).toBeVisible();

  await early.getByLabel('Display name').fill('Maren S.');
  // The coordinates of a chosen place go with its name only.
  const place = early.getByLabel('Location', { exact: true }).first();
  await place.fill('Odens');
  await early.getByText('Odense, Denmark').click();
  await place.fill('My kitchen');
  await button(early, 'Save').click();
  await expect(early.getByText('Profile updated')).toBeVisible();
  const [, update] = await served(backend, 'UpdateProfile');
  expect(update).toMatchObject({
    location: { name: 'My kitchen', latitude: 0, longitude: 0 },
  });

  await late.reload();
  await expect(late.getByLabel('Display name')).toHaveValue('Maren S.');
  await expect(late.getByLabel('Bio')).toHaveValue('Tea and tides.');
});

test('genres chosen on their own screen come back to the form', async ({ open, backend }) => {
  const page = await open({ as: ARTIST, path: '/edit-profile' });
  await expect(page.getByText('Folk', { exact: true })).toBeVisible();
  await button(page, 'Edit genres').click();
  await page.getByRole('checkbox', { name: 'Jazz' }).click();
  await button(page, 'Done').click();
  await expect(page.getByText('Jazz', { exact: true })).toBeVisible();
  await button(page, 'Save').click();
  await expect(page.getByText('Profile updated')).toBeVisible();
  const [update] = await served(backend, 'UpdateProfile');
  expect(update?.genres).toHaveLength(4);
});

test('a number that is not known is no zero, and support gets the wish to leave', async ({
  open,
  backend,
}) => {
  await backend.fault({ operation: 'GetProfileStats', error: 'Not now.', times: 4 });
  await backend.fault({ operation: 'CreateContact', refuse: 'Support is closed.' });
  const page = await open({ as: FAN });
  await page.getByRole('tab', { name: 'Profile' }).click();
  await expect(button(page, /^Saved songs/)).toContainText('2 items');
  await expect(page.getByRole('button', { name: /Following/ })).toHaveText('–Following');

  await button(page, 'Delete account').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Delete account' }).click();
  await expect(page.getByText('Support is closed.')).toBeVisible();
  await pressUntil(button(page, 'Try again'), page.getByText('Support has your request'));
  await button(page, 'OK').click();
  await expect(page.getByText('Brandon Kjær')).toBeVisible();
});
