import type { Page } from '@playwright/test';
import { profileId } from '../backend/seed/accounts';
import { seedId } from '../backend/seed/seedId';
import { button, chooseFiles, expect, test } from './app';
import type { Backend } from './backend';

const PHOTO = 'backend/media/files/uploads/images/photos/piano-keys.jpg';
const BRANDON = 'brandon@fan.test';
const FREJA = 'freja@fan.test';
const POOL = `/pledge-detail?id=${seedId('pledge Kobolt Kor in a swimming pool')}`;

/** What the app has sent of an operation. */
const served = async (backend: Backend, operation: string) =>
  (await backend.requests()).filter((request) => request.operation === operation);

async function chooseDay(page: Page, daysAhead: number) {
  const today = new Date();
  const day = new Date(today.getFullYear(), today.getMonth(), today.getDate() + daysAhead);
  const nameOf = (date: Date) =>
    `${date.getDate()} ${date.toLocaleDateString('en-US', { month: 'long', year: 'numeric' }).replace(',', '')}`;
  await button(page, 'End date').click();
  await expect(button(page, nameOf(today))).toBeEnabled();
  if (day.getMonth() !== today.getMonth()) await button(page, 'Next month').click();
  await button(page, nameOf(day)).click();
}

test('a pledge is written, survives a failed upload, and is among the own ones', async ({
  open,
  backend,
}) => {
  const page = await open({ as: BRANDON, path: '/create-pledge' });
  await button(page, 'Create pledge').click();
  await expect(page.getByText('Fill in all required fields')).toBeVisible();

  await page.getByLabel('Pledge title').fill('Juno in the botanical garden');
  await page.getByLabel('Pledge description').fill('nine char');
  await page.getByLabel('Amount').fill('1234,5');
  await expect(page.getByText('Description must be at least 10 characters')).toBeVisible();
  await page.getByLabel('Pledge description').fill('Under the palms, in winter.');
  await chooseDay(page, 3);
  await page.getByRole('textbox', { name: 'Location' }).fill('The palm house');
  // The suggestions lie over what follows.
  await page.keyboard.press('Escape');

  await button(page, 'Select an artist').click();
  await page.getByRole('textbox', { name: 'Search' }).fill('juno');
  await expect(button(page, 'Select Juno Brask')).toHaveCount(2);
  await button(page, 'Select Juno Brask').last().click();
  await expect(button(page, 'Remove Juno Brask')).toBeVisible();

  await button(page, 'Add cover image').click();
  await chooseFiles(button(page, 'Choose from library'), PHOTO);
  await expect(button(page, 'Edit cover')).toBeVisible();

  // Long enough for the next press to count as another one.
  await backend.fault({ operation: 'Upload', drop: true, delayMs: 500 });
  await button(page, 'Create pledge').click();
  await expect(page.getByText('Network error while uploading image. Please try again.')).toBeVisible();
  await expect(page.getByLabel('Pledge title')).toHaveValue('Juno in the botanical garden');
  await button(page, 'Create pledge').click();
  await expect(page.getByText('Pledge created')).toBeVisible();
  const [created] = await served(backend, 'CreatePledge');
  expect(created?.variables.input).toMatchObject({
    targetAmount: 1234.5,
    artistProfileId: profileId('juno.brask.jazz'),
    location: 'The palm house',
    imageKey: expect.any(String),
  });

  await button(page, 'Close').click();
  await expect(page.getByText('0 dkk of 1.234,5 dkk pledged')).toBeVisible();
  await expect(page.getByText(/^3d \d+h \d+m$/)).toBeVisible();
  await expect(page.getByText('Ended')).toBeVisible();
});

test('somebody says what they would pay, once, and changes it later', async ({ open, backend }) => {
  const page = await open({ as: FREJA, path: `${POOL}&sourceTab=explore` });
  await button(page, 'Pledge').click();

  await backend.fault({ operation: 'CreatePledgeContribution', delayMs: 1500 });
  await button(page, '200dkk').click();
  await button(page, 'Pledge').click();
  await button(page, 'Pledge').click({ force: true });
  await expect(page.getByText('Pledge submitted')).toBeVisible();
  expect(await served(backend, 'CreatePledgeContribution')).toHaveLength(1);
  await button(page, 'Close').click();
  await expect(page.getByText('800 dkk')).toBeVisible();

  await button(page, 'Update pledge').click();
  await page.getByLabel('Other amount').fill('300,5');
  await button(page, 'Pledge').click();
  await button(page, 'Close').click();
  await expect(page.getByText('900,5 dkk')).toBeVisible();

  await page.goto(backend.url + POOL);
  await expect(page.getByText('Kobolt Kor in a swimming pool')).toBeVisible();
  await expect(button(page, 'Pledge actions')).toBeHidden();

  await button(page, /^Contributed/).click();
  await page.getByRole('textbox', { name: 'Search' }).fill('freja');
  await expect(page.getByText('aisharahman')).toBeHidden();
  await expect(page.getByText('frejalund')).toBeVisible();
  await page.getByRole('textbox', { name: 'Search' }).fill('zzz');
  await expect(page.getByText('No contributors match your search.')).toBeVisible();
});

test('what is typed before the pledge has come stays, and what is removed is gone', async ({
  open,
  backend,
}) => {
  const page = await open({ as: BRANDON, path: '/my-pledges' });
  const edit = async () => {
    await button(page, 'Actions').click();
    await button(page, 'Edit').click();
  };
  await backend.fault({ operation: 'GetPledgeById', delayMs: 1500 });
  await edit();
  await page.getByLabel('Pledge title').fill('Kobolt Kor under water');
  await expect(button(page, 'Save changes')).toBeHidden();
  await expect(page.getByLabel('Pledge description')).toHaveValue(/Nineteen voices/);
  await expect(page.getByLabel('Pledge title')).toHaveValue('Kobolt Kor under water');

  await button(page, 'Remove Kobolt Kor').click();
  await page.getByRole('textbox', { name: 'Location' }).fill('');
  await button(page, 'Save changes').click();
  await expect(page.getByText('Pledge updated')).toBeVisible();
  await button(page, 'Close').click();
  await expect(page.getByText('Kobolt Kor under water')).toBeVisible();

  await edit();
  await expect(button(page, 'Edit cover')).toBeVisible();
  await expect(button(page, 'Select an artist')).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Location' })).toHaveValue('');
});

test('a refused deletion deletes nothing, and a running one is not taken back', async ({ open, backend }) => {
  const page = await open({ as: BRANDON, path: '/my-pledges' });
  const card = button(page, /^View Kobolt Kor in a swimming pool/);
  const remove = async () => {
    await button(page, 'Actions').click();
    await button(page, 'Delete').click();
    await page.getByRole('dialog', { name: 'Delete pledge?' }).getByText('Delete', { exact: true }).click();
  };
  await backend.fault({ operation: 'DeletePledge', refuse: 'Not on a Sunday' });
  await remove();
  await expect(page.getByText('Not on a Sunday')).toBeVisible();
  await expect(card).toBeVisible();

  await backend.fault({ operation: 'DeletePledge', delayMs: 1500 });
  await remove();
  const back = page.getByRole('dialog').getByText('Back', { exact: true });
  await back.click({ force: true });
  await page.keyboard.press('Escape');
  await expect(back).toBeVisible();
  await expect(page.getByText('No pledges yet')).toBeVisible();
  await expect(card).toBeHidden();
});
