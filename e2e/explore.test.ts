import type { Page } from '@playwright/test';
import { button, expect, pageOpenedBy, scrollTo, songRow, test } from './app';
import { countRequests } from './backend';

/** Subscribes to the Juno Brask who sings jazz, not to the one with the synths. */
const FREJA = 'freja@fan.test';
/** Subscribes to nobody. */
const OSKAR = 'oskar@fan.test';
/** Pays for no subscription. */
const MAREN = 'maren@artist.test';
const EXPLORE = '/feed?activeTab=explore';

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const unlock = (page: Page) =>
  page
    .getByRole('dialog', { name: 'Subscribe to unlock' })
    .getByRole('button', { name: 'Subscribe', exact: true });

/** What moves on the page: "takkernes-tid silent". */
const playing = (page: Page) =>
  page.evaluate(() =>
    Array.from(document.querySelectorAll('video'))
      .filter(({ paused }) => !paused)
      .map(({ src, muted }) => `${/([^/]+)\.mp4/.exec(src)?.[1]} ${muted ? 'silent' : 'with sound'}`)
      .join(),
  );

test('eight sections stand in order, in English also on a Danish phone', async ({ open }) => {
  const page = await open({ as: FREJA, path: EXPLORE, language: 'da-DK' });
  const titles = [
    'Trending tracks',
    'Trending artists',
    'Recent releases',
    'Top pledges',
    'Events near you',
    'Recommended videos',
    'Current competitions',
    'Browse by genre',
  ];
  await scrollTo(page, heading(page, 'Browse by genre'));
  const shown = page.getByRole('heading').filter({ hasText: new RegExp(`^(${titles.join('|')})$`) });
  await expect(shown).toHaveText(titles);
});

test('a trending song plays, pauses and is saved', async ({ open, backend }) => {
  const page = await open({ as: FREJA, path: EXPLORE });
  await button(page, 'Play track: Gold on the Stairs').click();
  await button(page, 'Pause track: Gold on the Stairs').click();
  await expect(button(page, 'Play track: Gold on the Stairs')).toBeVisible();
  const bookmark = button(page, 'Save track: Gold on the Stairs');
  await bookmark.click();
  await expect(bookmark).toHaveAttribute('aria-pressed', 'true');
  await expect.poll(() => countRequests(backend, 'SaveContent')).toBe(1);
  await page.goto(`${backend.url}/saved-songs`);
  await expect(songRow(page, 'Play song: Gold on the Stairs')).toBeVisible();
});

test('a locked song plays once its own artist is paid', async ({ open }) => {
  const page = await open({ as: FREJA, path: EXPLORE });
  await button(page, 'Track is locked: Sinus & Sauna').click();
  await unlock(page).click();
  await expect(page.getByText('49 DKK monthly')).toBeVisible();
  await button(page, 'Subscribe').last().click();
  await button(await pageOpenedBy(button(page, 'Proceed')), 'Pay').click();
  await button(page, 'Play track: Sinus & Sauna').click();
  await expect(button(page, /^Open music player/)).toContainText('Sinus & Sauna');
});

test('an artist subscribes for nothing, and only then it plays', async ({ open, backend }) => {
  const page = await open({ as: MAREN, path: EXPLORE });
  await button(page, 'Track is locked: Sinus & Sauna').click();
  await unlock(page).click();
  await expect(page.getByText("Juno Brask's subscription")).toBeVisible();
  expect(await countRequests(backend, 'SubscribeToArtist')).toBe(0);
  await button(page, 'Subscribe').last().click();
  await button(page, 'Play track: Sinus & Sauna').click();
  await expect(button(page, /^Open music player/)).toContainText('Sinus & Sauna');
});

test('a follow that is refused is taken back', async ({ open, backend }) => {
  const page = await open({ as: FREJA, path: EXPLORE });
  await backend.fault({ operation: 'CreateFollowArtist', refuse: 'Not tonight.', delayMs: 500 });
  await button(page, 'Follow Kobolt Kor').click();
  await expect(button(page, 'Following Kobolt Kor')).toBeVisible();
  await expect(page.getByText('Not tonight.')).toBeVisible();
  await expect(button(page, 'Follow Kobolt Kor')).toBeVisible();
});

test('a video moves without sound while it can be seen, and opens in the player', async ({ open }) => {
  const page = await open({ as: FREJA, path: EXPLORE, reducedMotion: 'no-preference' });
  const card = button(page, 'Open video player: Takkernes tid');
  await expect(heading(page, 'Trending tracks')).toBeVisible();
  expect(await playing(page)).toBe('');
  await scrollTo(page, card);
  await expect.poll(() => playing(page)).toBe('takkernes-tid silent');

  await page.getByRole('tab', { name: 'Chats' }).click();
  await expect.poll(() => playing(page)).toBe('');
  await page.getByRole('tab', { name: 'Explore' }).click();
  await expect.poll(() => playing(page)).toBe('takkernes-tid silent');

  await card.click();
  await expect(page).toHaveURL(/video-player/);
  await expect(button(page, 'Close video')).toBeVisible();
  await page.goBack();
  await expect.poll(() => playing(page)).toBe('takkernes-tid silent');
});

test('events are those near the phone; without its position there are some all the same', async ({
  open,
  backend,
}) => {
  const placeAsked = async () =>
    (await backend.requests()).find(({ operation }) => operation === 'GetNearbyEvents')?.variables;
  const near = await open({ as: FREJA });
  await near.context().grantPermissions(['geolocation']);
  await near.context().setGeolocation({ latitude: 56.1572, longitude: 10.2107 });
  await near.getByRole('tab', { name: 'Explore' }).click();
  await expect.poll(placeAsked).toEqual({ latitude: 56.1572, longitude: 10.2107, radiusKm: 500 });

  await backend.reset();
  const nowhere = await open({ as: FREJA, path: EXPLORE });
  await scrollTo(nowhere, heading(nowhere, 'Events near you'));
  await expect(button(nowhere, /^Lavvande, the whole album/)).toBeVisible();
  expect(await placeAsked()).toEqual({ radiusKm: 500 });
});

test('a competition opens, once one has subscribed to its artist', async ({ open }) => {
  const page = await open({ as: MAREN, path: EXPLORE });
  const voice = button(page, 'Be the twentieth voice, Kobolt Kor');
  await scrollTo(page, voice);
  await voice.click();
  await page.getByRole('dialog').getByRole('button', { name: 'Go back' }).first().click();

  const stairs = button(page, 'Dance on your stairs, Amara Delorme. Competition is locked');
  await stairs.scrollIntoViewIfNeeded();
  await stairs.click();
  await unlock(page).click();
  await expect(page.getByText("Amara Delorme's subscription")).toBeVisible();
  await button(page, 'Subscribe').last().click();
  await expect(button(page, 'Dance on your stairs, Amara Delorme')).toBeVisible();
});

test('a competition that its artist deletes is gone at once', async ({ open }) => {
  const page = await open({ as: 'amara@artist.test', path: EXPLORE });
  const stairs = button(page, 'Dance on your stairs, Amara Delorme');
  await scrollTo(page, stairs);
  await stairs.click();
  await button(page, 'Options').click();
  await button(page, 'Delete').click();
  await page
    .getByRole('dialog', { name: /^Delete/ })
    .getByRole('button', { name: 'Delete' })
    .click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByText('Browse by genre')).toBeVisible();
  await expect(stairs).toHaveCount(0);
});

test('a top pledge opens with its button to pledge', async ({ open }) => {
  const page = await open({ as: FREJA, path: EXPLORE });
  const pledge = button(page, /^View /).first();
  await scrollTo(page, heading(page, 'Top pledges'));
  await pledge.click();
  await expect(button(page, 'Pledge')).toBeVisible();
});

test('a genre leads to its artists, who can be followed', async ({ open, backend }) => {
  const page = await open({ as: FREJA, path: EXPLORE });
  await scrollTo(page, heading(page, 'Browse by genre'));
  await button(page, 'See all').click();
  await expect(page).toHaveURL(/browse-by-genre/);
  await button(page, 'R&B').last().click();
  await expect(heading(page, 'R&B')).toBeVisible();
  await button(page, 'Follow amaradelorme').click();
  await expect(button(page, 'Following amaradelorme')).toBeVisible();
  await page.goto(`${backend.url}/genre-artists?genre=%25`);
  await expect(page.getByText('Genre not found.')).toBeVisible();
});

test('one search for what was typed; it is remembered on the phone', async ({ open, backend }) => {
  const page = await open({ as: FREJA, path: EXPLORE });
  await button(page, 'Search music').click();
  await page.getByRole('textbox', { name: 'Search' }).pressSequentially('juno', { delay: 20 });
  const artists = button(page, 'Juno Brask, Artist');
  const songs = button(page, /, Song – Juno Brask$/);
  await expect(artists).toHaveCount(2);
  await expect(songs).toHaveCount(4);
  await page.getByRole('tab', { name: 'Songs' }).click();
  await expect(artists).toHaveCount(0);
  await page.getByRole('tab', { name: 'Albums' }).click();
  await expect(songs).toHaveCount(0);
  expect(await countRequests(backend, 'Search')).toBe(1);

  await button(page, 'Havnebad, Album – Juno Brask').click();
  await expect(page).toHaveURL(/album-detail/);
  await page.goBack();
  await button(page, 'Clear text').click();
  await expect(button(page, 'juno')).toBeVisible();
  await page.reload();
  await expect(button(page, 'juno')).toBeVisible();
  await button(page, 'Clear all').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Clear all' }).click();
  await expect(page.getByText('Search for artists, songs, albums and videos')).toBeVisible();
});

test('what a search finds behind a lock says what it costs', async ({ open }) => {
  const page = await open({ as: OSKAR, path: '/search' });
  await page.getByRole('textbox', { name: 'Search' }).fill('pier');
  await button(page, 'Sinus & Sauna, live from the pier, Video – Juno Brask').click();
  await unlock(page).click();
  await expect(page.getByText('49 DKK monthly')).toBeVisible();
});

test('a video that a search finds opens among those of its artist', async ({ open, backend }) => {
  const page = await open({ as: OSKAR, path: '/search' });
  await page.getByRole('textbox', { name: 'Search' }).fill('crossing');
  await button(page, 'Night crossing, Video – Maren Skov').click();
  await expect(page).toHaveURL(/video-player/);
  const { user } = await backend.session(MAREN);
  const window = async () =>
    (await backend.requests()).find(({ operation }) => operation === 'GetPlayVideoLists')?.variables;
  await expect.poll(window).toMatchObject({ profileId: user.profileId });
});

test('a pull asks for what the page shows, and not for the feed behind it', async ({ open, backend }) => {
  const page = await open({ as: FREJA });
  await expect(page.getByText(/02:40, somewhere/)).toBeVisible();
  await page.getByRole('tab', { name: 'Explore' }).click();
  await scrollTo(page, heading(page, 'Browse by genre'));
  const before = await backend.requests();
  await page.getByRole('button', { name: 'Refresh' }).last().press('Enter');
  await expect.poll(() => countRequests(backend, 'GetCurrentCompetitions')).toBe(2);
  await expect.poll(() => countRequests(backend, 'GetTrendingTracks')).toBe(2);
  const asked = (await backend.requests()).slice(before.length).map(({ operation }) => operation);
  expect(asked).not.toContain('GetFeed');
  expect(asked.length).toBeLessThan(15);
});

test('a search that fails says so, and can be tried again', async ({ open, backend }) => {
  const page = await open({ as: FREJA, path: '/search' });
  await backend.fault({ operation: 'Search', error: 'Out of order', times: 4 });
  await page.getByRole('textbox', { name: 'Search' }).fill('havn');
  await button(page, 'Try again').click({ timeout: 20_000 });
  await expect(button(page, 'Havnebad, Album – Juno Brask')).toBeVisible();
});

test('when nothing can be loaded, one line says so', async ({ open, backend }) => {
  const page = await open({ as: FREJA, path: EXPLORE });
  await expect(heading(page, 'Trending tracks')).toBeVisible();
  await backend.fault({ operation: '*', error: 'Out of order', times: 10_000 });
  await page.reload();
  await expect(page.getByText("This page couldn't be loaded.")).toBeVisible({ timeout: 30_000 });
  await backend.reset();
  await button(page, 'Try again').click();
  await expect(heading(page, 'Trending tracks')).toBeVisible();
  await expect(page.getByText("This page couldn't be loaded.")).toBeHidden();
});
