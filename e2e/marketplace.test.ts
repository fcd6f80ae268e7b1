import type { Page } from '@playwright/test';
import { profileId } from '../backend/seed/accounts';
import { button, chooseDay, chooseFiles, expect, pressUntil, test } from './app';
import { countRequests } from './backend';

const BRAND = 'kystlinje@brand.test';
const ARTIST = 'maren@artist.test';
const COVER = 'backend/media/files/uploads/images/photos/three-cups.jpg';

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

test('a brand publishes a pitch: what failed is still there, and is sent once', async ({ open, backend }) => {
  const page = await open({ as: BRAND, path: '/feed?activeTab=marketplace' });
  await button(page, 'Create pitch').click();
  await button(page, 'Upload').click();
  await expect(page.getByText('Fill all required fields')).toBeVisible();

  await page.getByLabel('Campaign title').fill('Songs for the late shift');
  await button(page, 'Category').click();
  await button(page, 'Music').click();
  await page.getByLabel('Honorarium').pressSequentially('1500,50');
  await chooseDay(page, 'Deadline');
  await page.getByLabel('Question 1').fill('When do you sleep?');
  await button(page, 'Add cover image').click();
  await chooseFiles(button(page, 'Choose from library'), COVER);
  await button(page, 'Apply Crop').click();
  await expect(button(page, 'Apply Crop')).toBeHidden();

  await backend.fault({ operation: 'Upload', status: 500 });
  await button(page, 'Upload').click();
  const failure = page.getByText('Failed to upload image. Please try again.');
  await expect(failure).toBeVisible();
  // A press right after another one doesn't count.
  await expect(async () => {
    await button(page, 'Upload').click();
    await expect(failure).toBeHidden({ timeout: 200 });
  }).toPass();
  await expect(page.getByText('Pitch published')).toBeVisible();
  const sent = (await backend.requests()).filter(({ operation }) => operation === 'CreatePitch');
  expect(sent.map(({ variables }) => variables.input)).toEqual([
    expect.objectContaining({ honorariumAmount: 1500.5, category: 'Music' }),
  ]);
  const [day, , time] = await page.evaluate(
    (input) => new Date((input as { endAt: string }).endAt).toString().split(' ').slice(2),
    sent[0]?.variables.input,
  );
  expect([day, time]).toEqual(['15', '23:59:59']);

  await page.getByLabel('Pitch published').getByRole('button', { name: 'Close' }).click();
  await tab(page, 'My pitches').click();
  await expect(page.getByText('1500.5 dkk')).toBeVisible();

  await button(page, 'Create pitch').click();
  await page.getByLabel('Campaign title').fill('Half a thought');
  await pressUntil(button(page, 'Upload'), page.getByText('Fill all required fields'));
  await button(page, 'Close').click();
  await button(page, 'Discard pitch').click();
  await expect(page.getByText('Fill all required fields')).toBeHidden({ timeout: 1500 });
  await button(page, 'Create pitch').click();
  await expect(page.getByLabel('Campaign title')).toHaveValue('');
});

test('an artist finds a pitch by its brand and keeps it; a failure is told as one', async ({
  open,
  backend,
}) => {
  await backend.fault({ operation: 'GetOpenPitches', error: 'No.', times: 4 });
  const page = await open({ as: ARTIST, path: '/feed?activeTab=marketplace' });
  await button(page, 'Try again').click({ timeout: 20_000 });
  await tab(page, 'Music').click();
  await expect(page.getByText('Songs for slow mornings')).toBeVisible();
  await backend.fault({ operation: 'GetOpenPitches', delayMs: 3000 });
  await tab(page, 'Events & Experiences').click();
  await expect(page.getByText('Songs for slow mornings')).toBeHidden();
  await expect(page.getByText('No pitches found')).toBeHidden();
  await expect(page.getByText('Concert on the quay')).toBeVisible();
  await tab(page, 'Music').click();
  await page.getByLabel('Brand, campaign...').fill('kystlinje');
  await expect
    .poll(async () => JSON.stringify(await backend.requests()).includes('"searchTitle":"kystlinje"'))
    .toBe(true);

  await backend.fault({ operation: 'SaveContent', error: 'The library is closed.' });
  await button(page, 'Save pitch').click();
  await expect(page.getByText('The library is closed.')).toBeVisible();
  await pressUntil(button(page, 'Save pitch'), button(page, 'Remove saved pitch'));
  await expect
    .poll(
      async () => (await backend.requests()).filter(({ operation }) => operation === 'SaveContent').length,
    )
    .toBe(2);

  await page.goto(`${backend.url}/saved-pitches`);
  await expect(page.getByText('Songs for slow mornings')).toBeVisible();
});

test('a pitch that is saved while the list is asked for stays saved', async ({ open, backend }) => {
  const page = await open({ as: ARTIST, path: '/feed?activeTab=marketplace' });
  await expect(button(page, 'Save pitch').first()).toBeVisible();
  await tab(page, 'Feed').click();
  let answer = () => {};
  await page.route('**/graphql', async (route) => {
    if (!route.request().postData()?.includes('query GetOpenPitches(')) return route.fallback();
    const response = await route.fetch();
    await new Promise<void>((resolve) => {
      answer = resolve;
    });
    await route.fulfill({ response });
  });
  await page.clock.setSystemTime(Date.now() + 61_000);
  const asked = page.waitForRequest((request) => request.postData()?.includes('GetOpenPitches(') === true);
  const answered = page.waitForResponse(
    (response) => response.request().postData()?.includes('GetOpenPitches(') === true,
  );
  await tab(page, 'Marketplace').click();
  await asked;
  await pressUntil(button(page, 'Save pitch').first(), button(page, 'Remove saved pitch'));
  await expect.poll(() => countRequests(backend, 'SaveContent')).toBe(1);
  answer();
  await answered;
  await expect(button(page, 'Remove saved pitch')).toBeVisible();
});

test('a brand reads its applications to the end, also after a page that failed', async ({
  open,
  backend,
}) => {
  const page = await open({ as: BRAND, path: '/feed?activeTab=profile' });
  await tab(page, 'Applications').click();
  const cards = page.getByText(/^Applied for/);
  await expect(cards).toHaveCount(10);

  await backend.fault({ operation: 'GetPitchApplications', error: 'No.', times: 4 });
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, 3000);
  await button(page, 'Try again').click({ timeout: 20_000 });
  await expect(cards).toHaveCount(16);

  await tab(page, 'Shortlisted').click();
  await expect(cards).toHaveCount(3);
});

test('while past pitches are on their way, none that runs stands in their place', async ({
  open,
  backend,
}) => {
  const page = await open({ as: BRAND, path: '/feed?activeTab=profile' });
  await tab(page, 'Pitches').click();
  const running = page.getByText('Songs for slow mornings');
  await expect(running).toBeVisible();
  // Longer than this waits for the others to go.
  await backend.fault({ operation: 'GetBrandPitchesByProfileId', delayMs: 60_000 });
  await tab(page, 'Past').click();
  await expect(running).toBeHidden();
});

test("a brand's page offers a message to artists, and not to fans or itself", async ({ open }) => {
  // With the name it is the page that others see.
  const path = `/brand-profile?name=Kystlinje%20Kaffe&profileId=${profileId('kystlinjekaffe')}`;
  const [artist, fan] = [await open({ as: ARTIST, path }), await open({ as: 'brandon@fan.test', path })];
  const brand = await open({ as: BRAND, path });
  for (const page of [artist, fan, brand]) {
    await expect(page.getByText('Concert on the quay')).toBeVisible();
    await expect(page.getByText('A jingle for the harbour kiosk')).toBeHidden();
  }
  await expect(button(fan, 'Message')).toBeHidden();
  await expect(button(brand, 'Message')).toBeHidden();
  await button(artist, 'Message').click();
  await expect(artist).toHaveURL(/direct-message/);
});
