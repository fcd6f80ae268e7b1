import type { Page } from '@playwright/test';
import { profileId } from '../backend/seed/accounts';
import { button, chooseFiles, expect, pageOpenedBy, pressUntil, test } from './app';
import { type Backend, countRequests } from './backend';

const PHOTO = 'backend/media/files/uploads/images/photos/antlers.jpg';

const sent = async (backend: Backend, operation: string) =>
  (await backend.requests())
    .filter((request) => request.operation === operation)
    .map(({ variables }) => variables.input as Record<string, unknown>);

const pressNextUntil = (page: Page, text: string) => pressUntil(button(page, 'Next'), page.getByText(text));

const goBackTo = (page: Page, text: string) => pressUntil(button(page, 'Go back'), page.getByText(text));

async function chooseGenreAndPhoto(page: Page) {
  await page.getByRole('checkbox', { name: 'Jazz' }).click();
  await button(page, 'Continue').click();
  await pressNextUntil(page, 'Please fill in the mandatory fields');
  await button(page, 'Add photo').last().click();
  // It would lie over the question.
  await expect(page.getByText('Please fill in the mandatory fields')).toBeHidden({ timeout: 1500 });
  await chooseFiles(button(page, 'Choose from library'), PHOTO);
  await button(page, 'Done').click();
}

test('a new artist gets from the genres to the feed, and fans see the price', async ({ open, backend }) => {
  test.slow();
  await fetch(`${backend.url}/dev/approve`, {
    method: 'POST',
    body: JSON.stringify({ profileId: profileId('sonjatvede') }),
  });
  const page = await open({ as: 'sonja@artist.test', step: 'genres' });
  await chooseGenreAndPhoto(page);
  await button(page, 'Next').click();
  await expect(page.getByText('Please fill in the mandatory fields')).toBeVisible();
  await page.getByLabel('Bio').fill('Harbour songs.');
  await backend.fault({ operation: 'Upload', drop: true });
  await pressNextUntil(page, 'Network error while uploading image.');
  await button(page, 'OK').click();
  await backend.fault({ operation: 'Upload', delayMs: 1000 });
  await expect(async () => {
    await button(page, 'Next').click({ timeout: 1000 });
    await expect(page.getByLabel('Bio')).not.toBeEditable({ timeout: 500 });
  }).toPass();

  await page.getByLabel('Amount').fill('9,5');
  await pressNextUntil(page, 'Please enter an amount');
  await page.getByLabel('Amount').fill('49');
  await pressNextUntil(page, 'Set up message bundles');

  await page.reload();
  await page.getByLabel('Messages', { exact: true }).fill('10');
  await page.getByLabel('Price').fill('40');
  await pressNextUntil(page, 'between 50dkk and 500dkk for 10 messages');
  await page.getByLabel('Price').fill('100');
  await pressNextUntil(page, 'Add your payout information');

  await page.getByLabel('Full name').fill('Sonja Tvede');
  await page.getByLabel('Country').first().fill('Denmark');
  await page.getByLabel('Address').fill('Havnegade 4');
  await pressNextUntil(page, 'Add your bank or card details');
  await backend.fault({ operation: 'CreatePaymentMethodSetup', error: 'The bank is closed.' });
  await button(page, 'Credit or debit card').click();
  await expect(page.getByText('The bank is closed.')).toBeVisible();
  await button(await pageOpenedBy(button(page, 'Credit or debit card')), 'A card that works').click();
  await expect(page.getByText('************1881')).toBeVisible();
  await button(page, 'Continue').click();
  await page.getByText('Maybe later').click();
  await expect(page).toHaveURL(/feed/);
  await page.goBack();
  await expect(page).toHaveURL(/feed/);

  const fan = await open({
    as: 'brandon@fan.test',
    path: `/artist-subscription?id=${profileId('sonjatvede')}`,
  });
  await expect(fan.getByText('49 DKK monthly')).toBeVisible();
});

test('who goes back through the set-up finds the profile, the price and the bundles that they gave', async ({
  open,
  backend,
}) => {
  test.slow();
  await fetch(`${backend.url}/dev/approve`, {
    method: 'POST',
    body: JSON.stringify({ profileId: profileId('sonjatvede') }),
  });
  const page = await open({ as: 'sonja@artist.test', step: 'genres' });
  await chooseGenreAndPhoto(page);
  await page.getByLabel('Bio').fill('Harbour songs.');
  await pressNextUntil(page, 'Set your subscription price');
  await page.getByLabel('Amount').fill('49');
  await pressNextUntil(page, 'Set up message bundles');
  await page.getByLabel('Messages', { exact: true }).fill('10');
  await page.getByLabel('Price').fill('100');
  await pressNextUntil(page, 'Add your payout information');

  // Before the end, each step comes again with what was given there.
  await goBackTo(page, 'Set up message bundles');
  await goBackTo(page, 'Set your subscription price');
  await goBackTo(page, 'Set up your profile');
  await pressNextUntil(page, 'Set your subscription price');
  expect(await countRequests(backend, 'Upload')).toBe(1);
  await page.getByLabel('Amount').fill('59');
  await pressNextUntil(page, 'Set up message bundles');
  await expect(page.getByLabel('Messages', { exact: true })).toHaveValue('10');
  await page.getByLabel('Price').fill('120');
  await pressNextUntil(page, 'Add your payout information');
  const followSome = page.getByText('Maybe later');
  await pressUntil(page.getByText('Skip', { exact: true }), followSome);

  // After it, the payouts are done with.
  await page.goBack();
  await expect(page.getByText('Set up message bundles')).toBeVisible();
  await goBackTo(page, 'Set your subscription price');
  await goBackTo(page, 'Set up your profile');
  await page.reload();
  await expect(page.getByLabel('Bio')).toHaveValue('Harbour songs.');
  await page.getByLabel('Bio').fill('Songs of a harbour.');
  await pressNextUntil(page, 'Set your subscription price');
  await expect(page.getByLabel('Amount')).toHaveValue('59');
  await pressNextUntil(page, 'Set up message bundles');
  await expect(page.getByLabel('Price')).toHaveValue('120');
  await pressUntil(button(page, 'Next'), followSome);

  const setups = await sent(backend, 'ArtistSetup');
  expect(setups.at(-1)).toMatchObject({
    bio: 'Songs of a harbour.',
    genreIds: [expect.any(String)],
    bundles: [{ name: 'Bundle 1', messageCount: 10, price: 120 }],
  });
  expect(setups.filter(({ subscriptionAmount }) => subscriptionAmount).at(-1)).toMatchObject({
    subscriptionAmount: 59,
  });
});

test('a brand that goes back and on again keeps its genres', async ({ open, backend }) => {
  const page = await open({ as: 'lydhavn@brand.test', step: 'genres' });
  await chooseGenreAndPhoto(page);
  await page.getByLabel('Bio').fill('Sound by the water.');
  await button(page, 'Next').click();
  await expect(page.getByText('Discover the community')).toBeVisible();
  await page.goBack();
  await pressNextUntil(page, 'Discover the community');
  const [first, second] = await sent(backend, 'B2bSetup');
  expect(first?.genreIds).toHaveLength(1);
  expect(second?.genreIds).toEqual(first?.genreIds);
});

test('bundles are changed once they are known, and a new one is saved once', async ({ open, backend }) => {
  const page = await open({ as: 'maren@artist.test' });
  await backend.fault({ operation: 'GetArtistMessageBundles', error: 'Out of order', times: 4 });
  await page.goto(`${backend.url}/messages-setup?mode=settings`);
  await expect(button(page, 'Try again')).toBeVisible({ timeout: 15_000 });
  await expect(button(page, 'Save')).toBeHidden();
  await button(page, 'Try again').click();

  await page.getByText('Add bundle').click();
  await page.getByLabel('Messages', { exact: true }).last().fill('25');
  await page.getByLabel('Price').last().fill('300');
  await button(page, 'Save').click();
  await expect(page.getByText('Changes saved')).toBeVisible();
  await expect(async () => {
    await button(page, 'Save').click();
    expect((await sent(backend, 'UpdateArtistMessageBundles')).length).toBeGreaterThan(1);
  }).toPass();
  const [first, second] = await sent(backend, 'UpdateArtistMessageBundles');
  expect(first?.bundles).toHaveLength(3);
  expect(second?.bundles).toMatchObject([{}, {}, { name: 'Bundle 3', id: expect.any(String) }]);
});
