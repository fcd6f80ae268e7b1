import type { Page } from '@playwright/test';
import { seedId } from '../backend/seed/seedId';
import { button, chooseFiles, expect, test } from './app';
import type { Backend } from './backend';

const FILES = 'backend/media/files/';
const sounds = (...names: string[]) => names.map((name) => `${FILES}media/songs/${name}.m4a`);
const OWN_PAGE = { as: 'maren@artist.test', path: '/feed?activeTab=profile' };
/** A button takes a press that comes sooner for a slip of the finger. */
const SECOND_PRESS_MS = 450;
const ALBUM = seedId('marenskov album Nattens sejlplan 0');
const EXCLUSIVE_EVENT = seedId('marenskov event Fyrtårn: en aften for de få 0');

const dialogButton = (page: Page, name: string) =>
  page.getByRole('dialog').last().getByRole('button', { name, exact: true });
const openTab = (page: Page, name: string) => page.getByRole('tab', { name: new RegExp(`^${name}`) }).click();
const uploadsOf = async (backend: Backend) =>
  (await backend.requests()).filter(({ operation }) => operation === 'Upload').length;

async function openForm(page: Page, kind: string) {
  await button(page, 'Create content').click();
  await button(page, kind).click();
}

const choosePhoto = (page: Page, name: string) =>
  chooseFiles(button(page, 'Choose from library'), [`${FILES}uploads/images/photos/${name}.jpg`]);

async function addArtwork(page: Page) {
  await button(page, 'Add an artwork').click();
  await button(page, 'Continue').click();
  await choosePhoto(page, 'dunes');
  await button(page, 'Apply Crop').click();
  await expect(button(page, 'Replace artwork')).toBeVisible();
}

async function chooseGenre(page: Page, name: string) {
  await button(page, 'Genre').click();
  await button(page, name).click();
}

test('a song needs its sound and all that is told of it, and is first among the artist’s songs', async ({
  open,
}) => {
  const page = await open(OWN_PAGE);
  await openForm(page, 'Song');
  await dialogButton(page, 'Next').click();
  await expect(page.getByText('Please add a valid audio file to continue')).toBeVisible();
  await chooseFiles(button(page, 'Upload your audio file.'), sounds('havblik'));
  await expect(page.getByText('havblik.m4a')).toBeVisible();
  await page.waitForTimeout(SECOND_PRESS_MS);
  await dialogButton(page, 'Next').click();
  await expect(page.getByLabel('Track title')).toHaveValue('havblik');
  await page.waitForTimeout(SECOND_PRESS_MS);
  await page.getByLabel('Main Artist(s)').fill('Maren Skov');
  await dialogButton(page, 'Upload').click();
  await expect(page.getByText('Fill all required fields')).toBeVisible();
  await chooseGenre(page, 'Indie');
  await addArtwork(page);
  await dialogButton(page, 'Upload').click();
  await expect(page.getByText('Song uploaded')).toBeVisible();
  await openTab(page, 'Songs');
  await expect(page.getByText(/^(?:havblik|Fyrtårn \(demo\))$/).first()).toHaveText('havblik');
});

test('an album that breaks off half-way goes on where it stopped', async ({ open, backend }) => {
  const page = await open(OWN_PAGE);
  await openForm(page, 'Album');
  await chooseFiles(button(page, 'Upload your audio files.'), sounds('havblik', 'mose', 'towel', 'ebb'));
  await expect(page.getByText('4 files selected')).toBeVisible();
  await dialogButton(page, 'Next').click();
  await page.getByLabel('Album title').fill('Four');
  await chooseGenre(page, 'Indie');
  await addArtwork(page);
  await button(page, 'Move track').first().click();
  await button(page, 'Move down').click();

  await backend.fault({ operation: 'Upload', delayMs: 10, times: 3 });
  await backend.fault({ operation: 'Upload', error: 'Gone' });
  await dialogButton(page, 'Upload').click();
  await expect(page.getByText("Couldn't upload Album")).toBeVisible();
  expect(await uploadsOf(backend)).toBe(4);

  await openForm(page, 'Album');
  await expect(page.getByLabel('Album title')).toHaveValue('Four');
  await dialogButton(page, 'Upload').click();
  await expect(page.getByText('Album uploaded')).toBeVisible();
  // The artwork again, and the two sounds that were missing.
  expect(await uploadsOf(backend)).toBe(7);
  const album = (await backend.requests()).find(({ operation }) => operation === 'CreateAlbum');
  const tracks = ['mose', 'havblik', 'towel', 'ebb'].map((title) => expect.objectContaining({ title }));
  expect(album?.variables.input).toMatchObject({ tracks });
});

test('an album that its own switch made exclusive is open to all again once that is off', async ({
  open,
  backend,
}) => {
  for (const isOn of [true, false]) {
    const page = await open({ ...OWN_PAGE, path: `${OWN_PAGE.path}&editAlbumId=${ALBUM}` });
    // The tracks have theirs above it.
    const exclusive = page.getByRole('switch', { name: 'Exclusive' }).last();
    await exclusive.click();
    await expect(exclusive).toBeChecked({ checked: isOn });
    await dialogButton(page, 'Save changes').click();
    await expect(page.getByText('Album uploaded')).toBeVisible();
    const [update] = (await backend.requests())
      .filter(({ operation }) => operation === 'UpdateAlbum')
      .slice(-1);
    const tracks = Array(4).fill(expect.objectContaining({ isExclusive: isOn }));
    expect(update?.variables.input).toMatchObject({ isExclusive: isOn, tracks });
  }
});

test('an event whose place couldn’t be looked up finds it when it is sent again', async ({
  open,
  backend,
}) => {
  const page = await open(OWN_PAGE);
  await openForm(page, 'Event');
  for (const [label, text] of [
    ['Event title', 'Kajkoncert'],
    ['Time', '20.30'],
    ['Venue', 'Musikhuset'],
    ['Event details', 'Bring a scarf.'],
  ] as const) {
    await page.getByLabel(label, { exact: true }).pressSequentially(text);
  }
  await button(page, 'Date').click();
  await page
    .getByRole('button', { name: /^\d+ \w+ \d{4}$/ })
    .last()
    .click();
  await button(page, 'Add cover image').click();
  await choosePhoto(page, 'dunes');
  await button(page, 'Apply Crop').click();
  await expect(page.getByText('Crop for feed')).toBeVisible();
  await button(page, 'Apply Crop').click();
  await expect(button(page, 'Edit cover')).toBeVisible();

  await page.route(/autocomplete/i, (route) => route.fulfill({ status: 500 }));
  await backend.fault({ operation: 'Upload', status: 403, times: 2 });
  await page.getByPlaceholder('Address').fill('Musikhuset Aarhus');
  await dialogButton(page, 'Upload').click();
  await expect(page.getByText("Couldn't upload Event")).toBeVisible({ timeout: 15_000 });

  await page.unroute(/autocomplete/i);
  await openForm(page, 'Event');
  await expect(page.getByLabel('Link 1')).toBeVisible();
  await dialogButton(page, 'Upload').click();
  await expect(page.getByText('Event uploaded')).toBeVisible();
  const event = (await backend.requests()).find(({ operation }) => operation === 'CreateEvent');
  expect(event?.variables.input).toMatchObject({ time: '20:30', latitude: expect.closeTo(56.15, 1) });
});

test('an exclusive event stays so, however its edit began; only subscribers are told when and where it is', async ({
  open,
  backend,
}) => {
  test.slow(); // four attempts take their time, and the page below asks for the list, too
  await backend.fault({ operation: 'GetEventsByProfileId', error: 'Lists are out.', times: 8 });
  const page = await open({ ...OWN_PAGE, path: `${OWN_PAGE.path}&editEventId=${EXCLUSIVE_EVENT}` });
  await expect(page.getByText('Lists are out.')).toBeVisible({ timeout: 20_000 });
  await expect(page.getByLabel('Event title')).toBeHidden();
  await dialogButton(page, 'Try again').click();
  await page.getByLabel('Event title').fill('Another light');
  await dialogButton(page, 'Save changes').click();
  await expect(page.getByText('Event uploaded')).toBeVisible();

  const path = `/event-detail?id=${EXCLUSIVE_EVENT}`;
  const subscriber = await open({ as: 'freja@fan.test', path });
  await expect(subscriber.getByText('Another light')).toBeVisible();
  await expect(subscriber.getByText('7:00 PM', { exact: true })).toBeVisible();
  await button(subscriber, 'Get tickets').click();
  await expect(subscriber.getByRole('link', { name: 'billet.example' })).toBeVisible();

  const other = await open({ as: 'linnea@fan.test', path });
  await expect(other.getByText('Another light')).toBeVisible();
  await expect(other.getByText('7:00 PM', { exact: true })).toBeHidden();
  await button(other, 'Subscribe').click();
  await dialogButton(other, 'Subscribe').click();
  await expect(other.getByText("Maren Skov's subscription")).toBeVisible();
});
