/*
 * Browser tests of the steps between an account's first session and the feed: notifications,
 * genres, artists to follow, the welcome and the tour. A test opens the app at one of these steps
 * and presses its way on, also backwards, through reloads and against a slow or refusing server.
 * What the screen shows is then compared with what was sent, which fanSetUps reads from the
 * backend's record of requests. pressUntil takes a button and the thing that should appear once
 * the press has worked.
 */
import type { Page } from '@playwright/test';
import { button, expect, pressUntil, test } from './app';
import type { Backend } from './backend';

/** Follows nobody, and has no genres. */
const FAN = 'oskar@fan.test';
/** Has yet to set up its profile. */
const BRAND = 'lydhavn@brand.test';

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const genre = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });

/**
 * Keeps the order of the record, so at(-1) is the latest set-up sent. The input is cast and not
 * checked, which is why genreids may be missing.
 */
const fanSetUps = async (backend: Backend) =>
  (await backend.requests())
    .filter(({ operation }) => operation === 'FanSetUp')
    .map(({ variables }) => variables.input as { isEnableNotifications: boolean; genreids?: string[] });

test('a fan gets from the notifications to the artists, and can go back on the way', async ({
  open,
  backend,
}) => {
  const page = await open({ as: FAN, step: 'notifications' });
  await expect(heading(page, 'Stay close to your favorite artists')).toBeVisible();
  // One refusal: the first press shows the server's words and stays on the step, the next one goes
  // through.
  await backend.fault({ operation: 'FanSetUp', refuse: 'Not now.', times: 1 });
  await button(page, 'Maybe later').click();
  await expect(page.getByText('Not now.')).toBeVisible();
  await pressUntil(button(page, 'Maybe later'), heading(page, "Let's personalize your experience"));
  expect((await fanSetUps(backend)).at(-1)).toMatchObject({ isEnableNotifications: false });

  await button(page, 'Continue').click();
  await genre(page, 'Jazz').click();
  await genre(page, 'Pop').click();
  await genre(page, 'Folk').click();
  // The second press takes the choice back, so Jazz and Pop remain and two ids are expected below.
  await genre(page, 'Folk').click();
  await expect(genre(page, 'Jazz')).toBeChecked();
  await expect(genre(page, 'Folk')).not.toBeChecked();
  await button(page, 'Continue').click();
  await expect(heading(page, 'Follow artists you love')).toBeVisible();
  const first = (await fanSetUps(backend)).at(-1);
  // The set-up sent with the genres carries the answer about notifications again, and it must
  // still be the one given a step earlier.
  expect(first).toMatchObject({ isEnableNotifications: false });
  expect(first?.genreids).toHaveLength(2);

  await page.goBack();
  await genre(page, 'Folk').click();
  await pressUntil(button(page, 'Continue'), heading(page, 'Follow artists you love'));
  const second = (await fanSetUps(backend)).at(-1)?.genreids;
  // The two earlier ids come first and in the same order, followed by one more for Folk. Its value
  // isn't known here, so any string will do. A choice lost on the way back would make the list
  // shorter.
  expect(second).toEqual([...(first?.genreids ?? []), expect.any(String)]);

  await button(page, 'Continue to home').click();
  await button(page, 'Start tour').click();
  const card = page.getByRole('dialog', { name: 'Explore' });
  await pressUntil(button(page, 'Next'), card);
  // Going back during the tour leaves its card open on the feed.
  await page.goBack();
  await expect(page).toHaveURL(/\/feed/);
  await expect(card).toBeVisible();
  await button(page, 'Exit tutorial').click();
  // With the tour over, going back must not lead into the set-up again; the address stays the
  // feed's and no genres appear.
  await page.goBack();
  await expect(page).toHaveURL(/\/feed$/);
  await expect(genre(page, 'Jazz')).toHaveCount(0);
});

test('who leaves the genres while they are sent finds them chosen', async ({ open, backend }) => {
  const page = await open({ as: FAN, step: 'personalize' });
  await button(page, 'Continue').click();
  await genre(page, 'Jazz').click();
  // Two seconds are enough to go back while the request is still under way. The disabled button
  // shows that sending has begun.
  await backend.fault({ operation: 'FanSetUp', delayMs: 2000 });
  await button(page, 'Continue').click();
  await expect(button(page, 'Continue')).toBeDisabled();
  await page.goBack();
  await pressUntil(button(page, 'Continue'), genre(page, 'Jazz'));
  await expect(genre(page, 'Jazz')).toBeChecked();
  await pressUntil(button(page, 'Continue'), heading(page, 'Follow artists you love'));
  // One genre was sent each time: leaving early neither lost the choice nor entered it twice.
  expect((await fanSetUps(backend)).map(({ genreids }) => genreids?.length)).toEqual([1, 1]);
});

test('the answer to the question about notifications is what the phone says', async ({ open, backend }) => {
  const refusing = await open({ as: FAN, step: 'notifications' });
  // What isn't granted is refused.
  await refusing.context().grantPermissions([]);
  await button(refusing, 'Enable notifications').click();
  await expect(refusing.getByRole('alertdialog', { name: 'Notifications Disabled' })).toBeVisible();
  await button(refusing, 'Open Settings').click();
  // A refusal doesn't hold the fan up: the next step comes all the same, and the server is told
  // false.
  await expect(refusing).toHaveURL(/\/personalize$/);
  expect((await fanSetUps(backend)).at(-1)).toMatchObject({ isEnableNotifications: false });

  const allowing = await open({ as: FAN, step: 'notifications' });
  // Granted before the press, because that is when the page asks the browser.
  await allowing.context().grantPermissions(['notifications']);
  await button(allowing, 'Enable notifications').click();
  await expect(allowing).toHaveURL(/\/personalize$/);
  expect((await fanSetUps(backend)).at(-1)).toMatchObject({ isEnableNotifications: true });
});

test('an artist ends up as the last tap says, however slow the server is', async ({ open, backend }) => {
  const page = await open({ as: FAN, step: 'followArtist' });
  // Starts listening at once and hands back a promise. Call it before the press and await it
  // afterwards, or a quick answer may be missed.
  const answered = (operation: string) =>
    page.waitForResponse((response) => Boolean(response.request().postData()?.includes(operation)));

  // The follow is answered after 1.5 seconds, later than the tap that takes it back. That late
  // answer must not turn the button round again.
  await backend.fault({ operation: 'CreateFollowArtist', delayMs: 1500, times: 1 });
  const unfollowed = answered('mutation UnfollowArtist');
  await button(page, 'Follow marenskov').click();
  await button(page, 'Following marenskov').click({ delay: 500 });
  await expect(button(page, 'Follow marenskov')).toBeVisible();
  await unfollowed;
  // Loading the page again shows what the server has kept and not just what the button says. It
  // waits for the answer first, since a reload could cut the request off.
  await page.reload();
  await expect(button(page, 'Follow marenskov')).toBeVisible();

  await backend.fault({ operation: 'CreateFollowArtist', delayMs: 300, refuse: 'No.', times: 1 });
  await button(page, 'Follow marenskov').click();
  // The button changes before the server has answered. The refusal comes 300 ms later and turns it
  // back.
  await expect(button(page, 'Following marenskov')).toBeVisible();
  await expect(button(page, 'Follow marenskov')).toBeVisible();

  const followed = answered('mutation CreateFollowArtist');
  await button(page, 'Follow koboltkor').click();
  await followed;
  await page.reload();
  await expect(button(page, 'Following koboltkor')).toBeVisible();
});

test('a welcome, a tour of the tabs, and then never again', async ({ open }) => {
  const page = await open({ as: FAN, step: 'followArtist' });
  await button(page, 'Continue to home').click();
  await expect(heading(page, 'Welcome to Tolvenrik')).toBeVisible();
  // Seeing the welcome once doesn't use it up: until the tour is started, a reload brings it back.
  await page.reload();
  await expect(heading(page, 'Welcome to Tolvenrik')).toBeVisible();
  await button(page, 'Start tour').click();

  // The tab is the one that has to be selected behind the card; null means that no tab is selected
  // at all.
  const cards: [title: string, tab: string | null][] = [
    ['Your Feed', 'Feed'],
    ['Explore', 'Explore'],
    ['Get closer to artists', null],
    ['Chat with artists', 'Chats'],
    ['Never miss a drop', 'Activity'],
    ['Your Profile', 'Profile'],
  ];
  for (const [index, [title, tab]] of cards.entries()) {
    const card = page.getByRole('dialog', { name: title });
    await expect(card).toBeVisible();
    const shown = page.getByRole('tab', { selected: true });
    if (tab) await expect(shown).toHaveAccessibleName(`${tab}, selected`);
    else await expect(shown).toHaveCount(0);
    // After "Your Profile", the last card, there is no next title, so the button is "Got it!" and
    // the tour has to end on the Feed tab.
    const next = cards[index + 1]?.[0];
    await pressUntil(
      card.getByRole('button', { name: next ? 'Next' : 'Got it!' }),
      next ? page.getByRole('dialog', { name: next }) : page.getByRole('tab', { name: 'Feed, selected' }),
    );
  }

  await page.reload();
  await expect(page.getByRole('tab', { selected: true })).toHaveAccessibleName('Feed, selected');
  // Checked after the tab has appeared, because a page that is still loading has no dialog either.
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a brand has texts of its own, and tells the server nothing yet', async ({ open, backend }) => {
  const page = await open({ as: BRAND, step: 'notifications', language: 'da-DK' });
  await expect(heading(page, 'Gå aldrig glip af en opdatering')).toBeVisible();
  await button(page, 'Måske senere').click();
  await expect(heading(page, 'Velkommen til Tolvenrik Marketplace')).toBeVisible();
  await button(page, 'Fortsæt').click();
  await expect(heading(page, 'Hvilken slags kunstnere leder du efter?')).toBeVisible();
  await genre(page, 'Jazz').click();
  await button(page, 'Fortsæt').click();
  await expect(page).toHaveURL(/\/artist-profile-setup$/);
  // The brand has answered about notifications and chosen a genre, yet no set-up of the fans' kind
  // may have been sent.
  expect(await fanSetUps(backend)).toEqual([]);
});

test('a refused session ends at the choice of account', async ({ open, backend }) => {
  const page = await open({ as: FAN, step: 'genres' });
  await genre(page, 'Jazz').click();
  await backend.fault({ operation: '*', status: 401 });
  await button(page, 'Continue').click();
  await expect(button(page, 'Fan')).toBeVisible();
  // The reload shows that the session itself is gone: had it been kept, the app could find its way
  // back in.
  await page.reload();
  await expect(button(page, 'Fan')).toBeVisible();
});
