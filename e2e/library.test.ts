import { profileId } from '../backend/seed/accounts';
import { seedId } from '../backend/seed/seedId';
import { SAVE_CONTENT_MUTATION } from '../src/features/reactions/saves/documents';
import { button, cardWith, expect, pressUntil, pressUntilGone, scrollTo, songRow, test } from './app';

const FAN = 'brandon@fan.test';
const ARTIST = 'maren@artist.test';
const MAREN = profileId('marenskov');

test('who is unfollowed leaves the list, and the search stays', async ({ open }) => {
  const page = await open({ as: FAN, path: '/following' });
  await expect(page.getByText('Following', { exact: true })).toHaveCount(7);
  await page.getByRole('textbox', { name: 'Search' }).fill(' JUNO ');
  await expect(page.getByText('Juno Brask')).toHaveCount(2);
  await button(page, 'Following juno.brask.jazz').click();
  await expect(page.getByText('Juno Brask')).toHaveCount(1);
  await expect(page.getByRole('textbox', { name: 'Search' })).toHaveValue(' JUNO ');
  await page.getByRole('textbox', { name: 'Search' }).fill('nobody');
  await expect(page.getByText('No results found')).toBeVisible();
  await page.reload();
  await expect(page.getByText('Following', { exact: true })).toHaveCount(6);
});

test('among followers only artists can be followed, and a refusal takes the label back', async ({
  open,
  backend,
}) => {
  const path = `/followers?profileId=${MAREN}`;
  const page = await open({ as: 'freja@fan.test', path });
  await page.getByRole('textbox', { name: 'Search' }).fill('kobolt');
  await backend.fault({ operation: 'CreateFollowArtist', refuse: 'Not today.' });
  await button(page, 'Follow koboltkor').click();
  await expect(page.getByText('Not today.')).toBeVisible();
  await expect(button(page, 'Follow koboltkor')).toBeVisible();
  await page.getByRole('textbox', { name: 'Search' }).fill('brandon');
  await expect(button(page, /^Brandon Kjær/)).toBeVisible();
  await expect(button(page, /^Follow /)).toHaveCount(0);
});

test('a fan manages the subscription to the right one of two namesakes', async ({ open }) => {
  const page = await open({ as: FAN, path: '/subscriptions' });
  await button(page, 'Manage subscription for junobrask').click();
  await expect(page).toHaveURL(new RegExp(`id=${profileId('junobrask')}`));
});

test('an artist ends a subscription in the list, unless the server fails', async ({ open, backend }) => {
  const page = await open({ as: ARTIST, path: `/artist-profile?profileId=${profileId('stormelg')}` });
  await button(page, 'Subscribe').click();
  await expect(button(page, 'Subscribed')).toBeVisible();
  await page.goto(`${backend.url}/subscriptions`);

  const toggle = button(page, 'Manage subscription for stormelg');
  await backend.fault({ operation: 'UnsubscribeFromArtist', error: 'Not now.' });
  await toggle.click();
  await expect(page.getByText('Not now.')).toBeVisible();
  await expect(toggle).toHaveText('Subscribed');
  await pressUntil(toggle, page.getByText("You don't have any active subscriptions yet."));
});

test('the server searches subscribers once typing has paused', async ({ open, backend }) => {
  const page = await open({ as: FAN, path: `/artist-subscribers?profileId=${MAREN}` });
  await expect(button(page, /^William Ask/)).toBeVisible();
  await page.getByRole('textbox', { name: 'Search' }).pressSequentially('fre', { delay: 20 });
  await expect(button(page, /^William Ask/)).toBeHidden();
  await expect(button(page, /^Freja Lund/)).toBeVisible();
  const searches = (await backend.requests())
    .filter(({ operation, variables }) => operation === 'GetArtistSubscribers' && variables.search)
    .map(({ variables }) => variables.search);
  expect(searches).toEqual(['fre']);
  await page.getByRole('textbox', { name: 'Search' }).fill('xyz');
  await expect(page.getByText('No subscribers match your search.')).toBeVisible();
});

test('saved songs: a failure is told, a row stays until the server has let it go, and comes back from the player', async ({
  open,
  backend,
}) => {
  await backend.fault({ operation: 'GetLibrarySongs', error: 'Not now.', times: 4 });
  const page = await open({ as: FAN, path: '/saved-songs' });
  await expect(page.getByText('Unable to load saved songs.')).toBeVisible({ timeout: 20_000 });
  await button(page, 'Try again').click();

  const bookmark = button(page, 'Remove bookmark: Koldt vand');
  await backend.fault({ operation: 'UnsaveContent', refuse: 'Still needed.' });
  await bookmark.click();
  await expect(page.getByText('Still needed.')).toBeVisible();
  await expect(bookmark).toBeVisible();

  await songRow(page, 'Play song: Koldt vand').click();
  await expect(songRow(page, 'Pause song: Koldt vand')).toBeVisible();
  await pressUntilGone(bookmark);
  await button(page, 'Bookmark song').click();
  await expect(bookmark).toBeVisible();
  await expect(songRow(page, 'Pause song: Koldt vand')).toBeVisible();
});

test('what is saved in the feed is on top of the library, and let go of there it is unsaved in the feed', async ({
  open,
}) => {
  const page = await open({ as: FAN });
  const song = cardWith(page, page.getByText('Havblik', { exact: true }));
  await scrollTo(page, song.getByRole('button', { name: /^Bookmark post/ }));
  await song.getByRole('button', { name: /^Bookmark post/ }).click();
  await page.getByRole('tab', { name: 'Profile' }).click();
  await expect(button(page, /^Saved songs/)).toContainText('3 items');
  await button(page, /^Saved songs/).click();
  await expect(button(page, /^Play song/).first()).toHaveAccessibleName(/^Play song: Havblik/);
  await button(page, 'Remove bookmark: Havblik').click();
  await expect(songRow(page, 'Play song: Havblik')).toBeHidden();
  await button(page, 'Go back').click();
  await expect(button(page, /^Saved songs/)).toContainText('2 items');
  await page.getByRole('tab', { name: 'Feed' }).click();
  await expect(song.getByRole('button', { name: /^Bookmark post/ })).toBeVisible();
});

test('albums are found by their artist', async ({ open }) => {
  const page = await open({ as: FAN, path: '/saved-albums' });
  await page.getByRole('textbox', { name: 'Search' }).fill('amara');
  await button(page, 'Windows Open by Amara Delorme').click();
  await expect(page.getByRole('heading', { name: 'Windows Open' })).toBeVisible();
});

test('a saved song that has become exclusive asks to subscribe, and nothing else plays', async ({
  open,
  backend,
}) => {
  const contentId = seedId('marenskov song Fyrtårn (demo) 0');
  const saved = { profileId: profileId('oskar_n'), contentId, contentType: 'SONG' };
  await backend.ask('oskar@fan.test', SAVE_CONTENT_MUTATION, saved);
  const page = await open({ as: 'oskar@fan.test', path: '/saved-songs' });
  await songRow(page, 'Locked song: Fyrtårn (demo)').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Subscribe' }).click();
  await expect(page.getByText("Maren Skov's subscription")).toBeVisible();
  const asked = (await backend.requests()).map(({ operation }) => operation);
  expect(asked).not.toContain('GetPlaySongLists');
});
