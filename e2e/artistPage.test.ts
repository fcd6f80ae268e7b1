import type { Page } from '@playwright/test';
import { profileId } from '../backend/seed/accounts';
import { seedId } from '../backend/seed/seedId';
import { button, expect, pressUntil, scrollTo, songRow, test } from './app';

const BRANDON = 'brandon@fan.test';
const SUBSCRIBES_TO_NOBODY = 'oskar@fan.test';
const MAREN = 'maren@artist.test';
const OTHER_ARTIST = 'kor@artist.test';

const pageOf = (username: string) => `/artist-profile?profileId=${profileId(username)}`;
const NATTENS_SEJLPLAN = `/album-detail?id=${seedId('marenskov album Nattens sejlplan 0')}`;

const openTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();
const dialog = (page: Page, name: string) => page.getByRole('dialog', { name });

test('an artist who is named by their account is found', async ({ open, backend }) => {
  const { user } = await backend.session(MAREN);
  const page = await open({ as: SUBSCRIBES_TO_NOBODY, path: `/artist-profile?profileId=${user.id}` });
  await expect(page.getByText('@marenskov')).toBeVisible();
});

test('of two artists with one name, the right one opens, with locks of her own', async ({
  open,
  backend,
}) => {
  const page = await open({ as: BRANDON });
  const post = page.getByText('3 hours ago');
  await scrollTo(page, post);
  const { y = 0 } = (await post.boundingBox()) ?? {};
  await page.mouse.click(90, y - 8);
  await expect(page.getByText('@juno.brask.jazz')).toBeVisible();
  await openTab(page, 'Songs');
  await expect(songRow(page, 'Play song: Two Rooms, One Lamp')).toBeVisible();
  const asked = (await backend.requests()).map(({ operation }) => operation);
  expect(asked.filter((operation) => operation === 'GetSongsByArtist')).toHaveLength(1);

  await songRow(page, 'Locked song: Slow Harbour').click();
  await dialog(page, 'Subscribe to unlock').getByRole('button', { name: 'Subscribe' }).click();
  await expect(page).toHaveURL(new RegExp(profileId('juno.brask.jazz')));

  await page.goto(backend.url + pageOf('junobrask'));
  await openTab(page, 'Songs');
  await songRow(page, 'Play song: Sinus & Sauna').click();
  await songRow(page, 'Pause song: Sinus & Sauna').click();
  await expect(songRow(page, 'Play song: Sinus & Sauna')).toBeVisible();
});

test('what fails is no empty list, and a refused follow falls back', async ({ open, backend }) => {
  await backend.fault({ operation: 'GetSongsByArtist', error: 'Down', times: 4 });
  const page = await open({ as: SUBSCRIBES_TO_NOBODY, path: pageOf('koboltkor') });
  await backend.fault({ operation: 'CreateFollowArtist', refuse: 'Not today.' });
  await button(page, 'Follow').click();
  await expect(page.getByText('Not today.')).toBeVisible();
  await expect(button(page, 'Follow')).toBeVisible();

  await openTab(page, 'Songs');
  await button(page, 'Try again').click({ timeout: 20_000 });
  await expect(songRow(page, 'Play song: Havblik')).toBeVisible();

  await page.goto(backend.url + pageOf('rasmuselgaard'));
  await openTab(page, 'Albums');
  await expect(page.getByText('Nothing here yet')).toBeVisible();
});

test('an artist subscribes with one press, and without one only the album is open', async ({
  open,
  backend,
}) => {
  const page = await open({ as: OTHER_ARTIST, path: NATTENS_SEJLPLAN });
  await songRow(page, 'Play song: Fyrtårn').click();
  await expect(songRow(page, 'Pause song: Fyrtårn')).toBeVisible();

  await button(page, 'More options').click();
  await button(page, 'Go to profile').click();
  await openTab(page, 'Songs');
  await expect(songRow(page, 'Locked song: Fyrtårn (demo)')).toBeVisible();
  // The button is deaf for a moment after each press.
  await backend.fault({ operation: 'SubscribeToArtist', error: 'Closed.', delayMs: 500 });
  await button(page, 'Subscribe').click();
  await expect(page.getByText('Closed.')).toBeVisible();
  await button(page, 'Subscribe').click();
  await expect(button(page, 'Subscribed')).toBeVisible();
  await expect(songRow(page, 'Play song: Fyrtårn (demo)')).toBeVisible();
});

test('an album is shuffled and talked about; a refused comment keeps its text', async ({ open, backend }) => {
  const page = await open({ as: SUBSCRIBES_TO_NOBODY, path: NATTENS_SEJLPLAN });
  await button(page, 'Play album').click();
  await expect(songRow(page, 'Pause song: Kajplads 9')).toBeVisible();
  const first = page.getByRole('button', { name: /^(Play|Pause|Locked) song: (Kaj|Sid|Bil|Fyr)/ }).first();
  await button(page, 'Shuffle album').click();
  await expect(first).not.toHaveAccessibleName(/Kajplads 9/);
  await expect(songRow(page, 'Pause song: Kajplads 9')).toBeVisible();
  await button(page, 'Play album').click();
  await expect(first).toHaveAccessibleName(/^Pause/);

  await expect(page.getByText('Show all (7)')).toBeVisible();
  await button(page, 'View 3 more replies').click();
  await expect(page.getByText('The dog has taste.')).toBeVisible();
  await button(page, 'Add a comment...').click();
  const field = page.getByRole('textbox', { name: 'Add a comment...' });
  await field.fill('Out at sea again.');
  await backend.fault({ operation: 'CreateComment', error: 'No comments today.' });
  await button(page, 'Send comment').click();
  await expect(page.getByText('No comments today.')).toBeVisible();
  await expect(field).toHaveValue('Out at sea again.');
  await pressUntil(button(page, 'Send comment'), page.getByText('Show all (8)'));
  await expect(page.getByText('Out at sea again.')).toBeVisible();
});

test('one’s own page has no locks, and an album is gone once the server has deleted it', async ({
  open,
  backend,
}) => {
  const page = await open({ as: MAREN, path: pageOf('marenskov') });
  await openTab(page, 'Songs');
  await expect(songRow(page, 'Play song: Fyrtårn (demo)')).toBeVisible();
  await openTab(page, 'Library');
  await expect(button(page, /^Saved pitches/)).toBeVisible();
  await openTab(page, 'Albums');
  await button(page, /^Nattens sejlplan/).click();

  const remove = async () => {
    await button(page, 'More options').click();
    await button(page, 'Delete').click();
    await dialog(page, 'Delete album?').getByRole('button', { name: 'Delete' }).click();
  };
  await backend.fault({ operation: 'DeleteAlbum', refuse: 'Still in use.' });
  await remove();
  await expect(page.getByText('Still in use.')).toBeVisible();
  await remove();
  await expect(page.getByText('Ready for your first upload?')).toBeVisible();
});

test('what another of one’s own profiles has published isn’t locked, and there is nobody to follow or pay', async ({
  open,
  backend,
}) => {
  const page = await open({ as: 'rasmus@artist.test', path: pageOf('stormelg') });
  await expect(page.getByText('@stormelg')).toBeVisible();
  await openTab(page, 'Songs');
  await expect(songRow(page, 'Play song: Takkernes tid')).toBeVisible();
  await expect(button(page, /^Locked song/)).toHaveCount(0);
  for (const name of ['Subscribe', 'Follow']) await expect(button(page, name)).toHaveCount(0);
  await button(page, 'More options').click();
  await expect(button(page, 'Share')).toBeVisible();
  for (const name of ['Follow', 'Report']) await expect(button(page, name)).toHaveCount(0);

  await page.goto(`${backend.url}/feed?activeTab=explore`);
  await button(page, 'Search music').click();
  await page.getByRole('textbox', { name: 'Search' }).fill('jern');
  await page.getByText('Song – Stormelg').click();
  await expect(button(page, 'Pause')).toBeVisible();
});
