/*
 * Follows the feed through a browser page: loading, paging, switching its two lists, subscribing,
 * keeping its place and coping with failed answers. Each test opens a page with `open`, mostly as
 * Brandon, and recognises posts by their text, so it leans on the backend's seeded data.
 * `backend.fault` steers the answers and has to be set before the request that it should meet.
 * `backend.ask` writes on somebody's behalf without the open page taking part.
 */
import type { Page } from '@playwright/test';
import { profileId } from '../backend/seed/accounts';
import { CREATE_POST_MUTATION } from '../src/features/catalogue/posts/documents';
import { CREATE_FOLLOW_ARTIST_MUTATION } from '../src/features/people/artists/documents';
import { button, expect, pressUntil, scrollTo, test } from './app';

const BRANDON = 'brandon@fan.test';
const FOLLOWS_NOBODY = 'oskar@fan.test';

/** The newest post of those that Brandon follows. */
const NEWEST = /02:40, somewhere between Aarhus and Odden/;
const FAILS = { operation: 'GetFeed', status: 503 };

const bottomTab = (page: Page, name: string) => page.getByRole('tab', { name });
const feedList = (page: Page, name: string) => page.getByRole('radio', { name });

test('cards come after a skeleton, newest first, and go on past the first page', async ({
  open,
  backend,
}) => {
  // One second of delay keeps the skeleton up long enough to be seen; `times: 1` leaves the later
  // pages at full speed.
  await backend.fault({ operation: 'GetFeed', delayMs: 1000, times: 1 });
  const page = await open({ as: BRANDON });
  await expect(page.getByRole('progressbar', { name: 'Loading feed' })).toBeVisible();
  await expect(feedList(page, 'Following')).toBeChecked();

  // A smaller y lies higher on the page, so newest first means that the first y is less than the
  // second. A missing second box counts as 0, which no card further down can be less than.
  const first = await page.getByText(NEWEST).boundingBox();
  const second = await page.getByText('Koldt vand').boundingBox();
  expect(first?.y).toBeLessThan(second?.y ?? 0);

  // Any day and month fit, such as "14 June at 7:30 PM"; only the form and the hour are fixed.
  await scrollTo(page, page.getByText(/^\d+ \w+ at 7:30 PM$/));
  await scrollTo(page, page.getByText('Be the twentieth voice'));
  const countdown = page.getByText(/^\d\d:\d\d:\d\d$/);
  // The text is read once and then has to become another, say 05:12:09 and then 05:12:08, which
  // shows that the countdown runs.
  const before = await countdown.textContent();
  await expect(countdown).not.toHaveText(before ?? '');
  await scrollTo(page, page.getByText('Ice & oscillators'));
});

test('the two lists change places at once', async ({ open, backend }) => {
  const page = await open({ as: BRANDON });
  await expect(page.getByText(NEWEST)).toBeVisible();
  // Set only once the first list is there. With requests dropped from here on, Discover has to be
  // filled by answers that were asked for earlier.
  await backend.fault({ operation: '*', drop: true });
  await feedList(page, 'Discover').click();
  await scrollTo(page, page.getByText('Takkernes tid'));
  await feedList(page, 'Following').click();
  await expect(page.getByText('Takkernes tid')).toBeHidden();
});

test('whoever has read far in the long list gets to see the short one', async ({ open }) => {
  const page = await open({ as: 'tidevand@artist.test' });
  await feedList(page, 'Discover').click();
  const concert = page.getByText('Nattens sejlplan: release concert');
  await scrollTo(page, concert);
  // The long list is scrolled far down when the short one takes its place. It isn't enough that
  // the concert goes: a post of the short list has to be drawn as well.
  await feedList(page, 'Following').click();
  await expect(concert).toBeHidden();
  await expect(page.getByRole('button', { name: /^Post options/ }).first()).toBeVisible();
});

test('a subscription opens the cards of its artist and none of a namesake', async ({ open, backend }) => {
  // What is paid for opens also when the first answer fails, and the feed needn't come again for it.
  await backend.fault({ operation: 'MyArtistSubscriptions', error: 'Down' });
  const page = await open({ as: BRANDON });
  await scrollTo(page, page.getByText('Subscribe to unlock'));
  await expect(page.getByText(/For you who keep the lamp on/)).toBeHidden();
  await button(page, 'Subscribe').click();
  // The card and the dialog both have a button of this name, so the second press is looked for
  // inside the dialog.
  await page.getByRole('dialog').getByRole('button', { name: 'Subscribe' }).click();
  await expect(page).toHaveURL(/artist-subscription\?name=Juno/);
  await page.goBack();

  await scrollTo(page, page.getByText('Sinus & Sauna, live from the pier'));
  // Requests for further pages carry a cursor, those for the top of the feed don't. Exactly one
  // without it means that subscribing and coming back did not load the feed from the start again.
  const asked = (await backend.requests()).filter(({ operation }) => operation === 'GetFeed');
  expect(asked.filter(({ variables }) => !variables.cursor)).toHaveLength(1);
});

test('the feed stays where it was while one is elsewhere', async ({ open }) => {
  const page = await open({ as: BRANDON });
  const post = page.getByText('Sinus & Sauna, live from the pier');
  await scrollTo(page, post);
  // The box holds x, y, width and height, and all four must be equal later. The same place is
  // compared after a change of tab and after a page that lay over the feed.
  const place = await post.boundingBox();

  await bottomTab(page, 'Chats').click();
  await expect(post).toBeHidden();
  await bottomTab(page, 'Feed').click();
  await expect(post).toBeVisible();
  expect(await post.boundingBox()).toEqual(place);

  await post.click();
  await expect(page).toHaveURL(/video-player/);
  await page.goBack();
  await expect(post).toBeVisible();
  expect(await post.boundingBox()).toEqual(place);
});

test('who follows nobody is led to the artists, as often as they like', async ({ open }) => {
  const page = await open({ as: FOLLOWS_NOBODY });
  // The second round shows that the button still leads to Explore after it has done so once and
  // the feed has been reopened.
  for (const _ of ['once', 'again']) {
    await expect(page.getByText('Your feed is waiting for you')).toBeVisible();
    await pressUntil(
      button(page, 'Explore artists'),
      page.getByRole('tab', { name: 'Explore, selected', exact: true }),
    );
    await bottomTab(page, 'Feed').click();
  }
});

test('the last feed is there when a new one can’t be had', async ({ open, backend }) => {
  const page = await open({ as: BRANDON });
  await expect(page.getByText(NEWEST)).toBeVisible();
  const portrait = page.getByRole('button', { name: "View Maren Skov's profile" }).first().locator('img');
  const address = await portrait.getAttribute('src');
  // The reload below can only bring back what has been stored, so the test waits for the cache to
  // be written. The keys are joined into one text so that a part of a key's name is enough.
  await expect.poll(() => page.evaluate(() => Object.keys(localStorage).join())).toContain('query-cache');

  await backend.fault({ ...FAILS, times: 4 });
  let failures = 0;
  // Listening starts before the reload so that no failed answer is missed in the count.
  page.on('response', (response) => {
    if (response.status() === 503) failures += 1;
  });
  await page.reload();
  await expect(page.getByText(NEWEST)).toBeVisible();
  // The attempts are spread over time, hence the long wait. The posts are checked before it and
  // again after the fourth failure, since giving up must not take them away either.
  await expect.poll(() => failures, { timeout: 15_000 }).toBe(4);
  await expect(page.getByText(NEWEST)).toBeVisible();
  await expect(portrait).toHaveAttribute('src', address ?? '');
});

test('a refresh that fails says so, and the posts stay', async ({ open, backend }) => {
  const page = await open({ as: BRANDON });
  await expect(page.getByText(NEWEST)).toBeVisible();
  // Enough failures for repeated attempts to fail too; the message may take up to 20 seconds.
  await backend.fault({ operation: 'GetFeed', error: 'The feed is down.', times: 9 });
  await button(page, 'Refresh').press('Enter');
  await expect(page.getByText('The feed is down.')).toBeVisible({ timeout: 20_000 });
  await expect(page.getByText(NEWEST)).toBeVisible();
});

test('without one, it can be tried again', async ({ open, backend }) => {
  // Set before the page opens, so there are no earlier posts to fall back on. The number matters:
  // with 3 the fourth attempt would succeed and no message would come, while with 5 the first
  // attempt after "Try again" would still fail.
  await backend.fault({ ...FAILS, times: 4 });
  const page = await open({ as: BRANDON });
  await expect(page.getByText('Unable to load your feed')).toBeVisible({ timeout: 15_000 });
  await button(page, 'Try again').click();
  await expect(page.getByText(NEWEST)).toBeVisible();
});

test('a fan whose name begins like a brand’s has a fan’s profile', async ({ open }) => {
  const page = await open({ as: BRANDON });
  await bottomTab(page, 'Profile').click();
  await expect(page.getByText('Brandon Kjær')).toBeVisible();
  await expect(button(page, /^Saved songs/)).toBeVisible();
  // Artists do have this tab, so its absence tells that "Brandon" was not taken for a brand.
  await expect(bottomTab(page, 'Marketplace')).toBeHidden();
});

test('an empty feed is asked for again: the first post of who is followed is there on the return', async ({
  open,
  backend,
}) => {
  const artistProfileId = profileId('lilleelg');
  const follow = { fanId: profileId('oskar_n'), artistProfileId };
  // From here on this account follows one artist, despite the constant's name. The feed is empty
  // because that artist has no post yet.
  await backend.ask(FOLLOWS_NOBODY, CREATE_FOLLOW_ARTIST_MUTATION, follow);
  const page = await open({ as: FOLLOWS_NOBODY });
  await expect(page.getByText('Your feed is waiting for you')).toBeVisible();
  await bottomTab(page, 'Explore').click();
  const input = { profileId: artistProfileId, text: 'First steps on the ice', isExclusive: false };
  await backend.ask('rasmus@artist.test', CREATE_POST_MUTATION, { input });
  // Moves the page's clock 61 seconds on, so that the empty answer is over a minute old when the
  // feed is shown again.
  await page.clock.setSystemTime(Date.now() + 61_000);
  await bottomTab(page, 'Feed').click();
  await expect(page.getByText('First steps on the ice')).toBeVisible();
});
