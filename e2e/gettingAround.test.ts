/*
 * Checks how people get about in the app: starting, signing in and out, tabs, links, the browser's
 * Back and Forward, and what a reload keeps. Many tests get their session straight from `open({ as
 * })`; `signIn` goes through the form and the mailed code instead. The selected tab is known by
 * its accessible name, which ends in ", selected". Counting the tab bars, hidden ones included,
 * tells whether screens were left behind in the stack.
 */
import type { Page } from '@playwright/test';
import { profileId } from '../backend/seed/accounts';
import { button, expect, pageOpenedBy, test } from './app';
import type { Backend } from './backend';

const FAN = 'freja@fan.test';
const OTHER_FAN = 'mikkel@fan.test';
const ARTIST = 'maren@artist.test';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
/**
 * Expectations on a single element fail when several match, so using this also checks that no two
 * visible tabs are selected.
 */
const shownTab = (page: Page) => page.getByRole('tab', { name: /, selected/ });
/** With those of screens that lie hidden in the stack. */
const allTabBars = (page: Page) => page.getByRole('tab', { name: /^Chats/, includeHidden: true });

async function signIn(page: Page, backend: Backend, email: string) {
  await button(page, 'Fan').click();
  await page.getByRole('textbox').fill(email);
  await button(page, 'Log in').click();
  // Waiting for the next page comes first: otherwise the textbox below could still be the one for
  // the email, and the code might not have been sent.
  await expect(page).toHaveURL(/verify-email/);
  const [mail] = await backend.mail(email);
  // Types key by key and presses nothing afterwards, so the complete code has to lead on by
  // itself. Without a mail nothing is typed, and the wait for the feed fails.
  await page.getByRole('textbox').pressSequentially(mail?.code ?? '');
  await expect(page).toHaveURL(/\/feed/);
}

/**
 * Needs the Profile tab to be open. The dialog repeats the button's name, so the confirming press
 * is looked for inside it.
 */
async function signOut(page: Page) {
  await button(page, 'Sign out').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Sign out' }).click();
}

test('the logo greets, a tap leads on, and who comes back is spared it', async ({ open }) => {
  const page = await open({ reducedMotion: 'no-preference' });
  await page.getByRole('button', { name: 'Tolvenrik splash screen. Tap to continue.' }).click();
  // The short limits here and after going back are the point: the tap has to cut the greeting
  // short, and on the return there is no time for it to play again.
  await button(page, 'Brand').click({ timeout: 1500 });
  await expect(page).toHaveURL(/\/sign-up\?userType=brand$/);

  await page.goBack();
  await expect(button(page, 'Fan')).toBeVisible({ timeout: 500 });
});

test('the language follows the device, with English for all others', async ({ open }) => {
  await expect(button(await open({ language: 'da-DK' }), 'Kunstner')).toBeVisible();
  await expect(button(await open({ language: 'de-DE' }), 'Artist')).toBeVisible();
});

test('nobody is let in without signing in', async ({ open }) => {
  const page = await open({ path: '/settings' });
  await expect(button(page, 'Fan')).toBeVisible();
  await expect(page).not.toHaveURL(/settings/);

  // The counterpart to the settings above: this path opens without a session and keeps its
  // address.
  const icons = await open({ path: '/icon-preview' });
  await expect(icons.getByText('Icons', { exact: true })).toBeVisible();
  await expect(icons).toHaveURL(/\/icon-preview$/);
});

test('a start goes on at the saved step, and is never blank', async ({ open }) => {
  await expect(await open({ as: FAN, step: 'genres' })).toHaveURL(/\/genres$/);
  // A saved step that the app doesn't know must end at the feed and not at an empty screen.
  await expect(await open({ as: FAN, step: 'a step of another version' })).toHaveURL(/\/feed$/);

  const page = await open({ as: ARTIST });
  await expect(tab(page, 'Marketplace')).toBeVisible();
});

test('a link opens a tab only for who has it', async ({ open }) => {
  // One address for both: the artist gets the tab it names, while the fan, who has no Marketplace,
  // gets Feed.
  const path = '/feed?activeTab=marketplace';
  await expect(shownTab(await open({ as: ARTIST, path }))).toHaveText('Marketplace');
  await expect(shownTab(await open({ as: FAN, path }))).toHaveText('Feed');
});

test('a tab keeps what it holds while others are shown, and while a page lies over it', async ({ open }) => {
  const page = await open({ as: FAN });
  await tab(page, 'Profile').click();
  const savedSongs = button(page, /^Saved songs/);
  // A handle stays with this one element, whereas a locator searches afresh each time. If it's
  // still connected at the end, the tab was merely hidden and not built anew.
  const profile = await savedSongs.elementHandle();
  await tab(page, 'Chats').click();
  await expect(savedSongs).toBeHidden();
  await tab(page, 'Profile').click();

  await savedSongs.click();
  await expect(page.getByRole('heading', { name: 'Saved songs' })).toBeVisible();
  // Pressed on the page that lies over the tabs. It has to lead back to the tabs already there; a
  // second set pushed on top would make the count below 2.
  await tab(page, 'Chats').click();
  await expect(shownTab(page)).toHaveAccessibleName(/^Chats/);
  await expect(page).toHaveURL(/\/feed/);
  await expect(allTabBars(page)).toHaveCount(1);

  await tab(page, 'Profile').click();
  await expect(savedSongs).toBeVisible();
  expect(await profile?.evaluate((element) => element.isConnected)).toBe(true);
});

test("a browser's Back and Forward show the page that the address names", async ({ open }) => {
  const page = await open({ as: FAN });
  const settings = page.getByRole('heading', { name: 'Settings' });
  const songs = page.getByRole('tab', { name: 'Songs' });
  // Each round starts with the history that the one before has left, so a mistake that only shows
  // on a repeat comes out too.
  for (let round = 0; round < 3; round += 1) {
    await tab(page, 'Profile').click();
    await button(page, 'Settings').click();
    await expect(settings).toBeVisible();
    await page.goBack();
    await expect(page).toHaveURL(/feed/);
    // Address and screen are checked separately, as the address can change while the old screen
    // stays.
    await expect(settings).toBeHidden();

    await tab(page, 'Feed').click();
    await page
      .getByRole('button', { name: /^View .* profile/ })
      .first()
      .click();
    await expect(songs).toBeVisible();
    await page.goBack();
    await expect(songs).toBeHidden();
    await expect(shownTab(page)).toHaveAccessibleName('Feed, selected');
  }
  // The last page left by Back was the profile with its songs, so that is where Forward has to
  // lead.
  await page.goForward();
  await expect(songs).toBeVisible();
});

test("a browser's Back asks before anything written goes", async ({ open }) => {
  const page = await open({ as: 'juno@artist.test' });
  // It leads nowhere, so nothing tells that it has been done.
  const pressBack = () => void page.goBack({ timeout: 1000 }).catch(() => {});
  await tab(page, 'Marketplace').click();
  await page
    .getByRole('button', { name: /Songs for a slow morning|Kystlinje/ })
    .first()
    .click();
  await button(page, 'Apply now').click();
  const answer = page.getByRole('textbox').first();
  await answer.fill('The one without drums.');
  pressBack();
  await button(page, 'Keep editing').click();
  await expect(answer).toHaveValue('The one without drums.');
  // Choosing to stay must not use up the question: a second Back asks again, and only then is the
  // text given up.
  pressBack();
  await button(page, 'Discard submission').click();
  await expect(button(page, 'Apply now')).toBeVisible();
});

test('answers that this version can’t draw are asked for anew', async ({ open, backend }) => {
  const page = await open({ as: FAN });
  const post = page.getByRole('button', { name: /^Post options for/ }).first();
  await expect(post).toBeVisible();
  const stored = () => page.evaluate(() => localStorage.getItem('tolvenrik.query-cache') ?? '');
  await expect.poll(stored).toContain('"author"');
  // The stored text stays readable JSON, but the posts in it have lost their `author`, as if they
  // had been saved in another shape.
  await page.evaluate(() => {
    const text = localStorage.getItem('tolvenrik.query-cache') ?? '';
    localStorage.setItem('tolvenrik.query-cache', text.replaceAll('"author"', '"writer"'));
  });
  // Keeps the new answer away for 1.5 seconds, so the app first has to start with nothing but the
  // altered cache.
  await backend.fault({ operation: 'GetFeed', delayMs: 1500, times: 1 });
  await page.reload();
  await expect(post).toBeVisible();
});

test('a link in the middle of a sign-up leads back to it', async ({ open, backend }) => {
  const page = await open({ path: '/sign-up' });
  const consent = await pageOpenedBy(button(page, 'Continue with Google'));
  await consent.getByRole('button', { name: 'Somebody new' }).click();
  await expect(page.getByText('Finish sign up')).toBeVisible();
  // Loads the app anew at an artist's page while the account is only half made. No tab bar may
  // exist afterwards, not even hidden behind the form.
  await page.goto(`${backend.url}/artist-profile?profileId=${profileId('marenskov')}`);
  await expect(page.getByText('Finish sign up')).toBeVisible();
  await expect(allTabBars(page)).toHaveCount(0);
});

test('the next person finds the feed, and nothing of the one before', async ({ open, backend }) => {
  const page = await open();
  await signIn(page, backend, FAN);
  // Back right after signing in must not return to the page for the code.
  await page.goBack();
  await expect(shownTab(page)).toHaveAccessibleName('Feed, selected');

  await tab(page, 'Profile').click();
  await signOut(page);
  await expect(button(page, 'Fan')).toBeVisible();
  // After signing out no tab bar is left, and after the next sign-in there is exactly one. Two
  // would mean that the screens of the person before are still in the stack.
  await expect(allTabBars(page)).toHaveCount(0);

  await signIn(page, backend, OTHER_FAN);
  await expect(shownTab(page)).toHaveAccessibleName('Feed, selected');
  await expect(allTabBars(page)).toHaveCount(1);

  await tab(page, 'Profile').click();
  await signOut(page);
  // The reload reads the storage again, so the session has to be gone from there and not only from
  // the screen.
  await page.reload();
  await expect(button(page, 'Fan')).toBeVisible();
});

test('a session that has run out ends at the next step', async ({ open }) => {
  const page = await open({ as: FAN, path: '/saved-songs' });
  await expect(tab(page, 'Chats')).toBeVisible();
  // Puts the clock far beyond the session's end. The page already shown may stay; the next press
  // is what leads out.
  await page.clock.setSystemTime('2100-01-01');
  await tab(page, 'Chats').click();
  await expect(button(page, 'Fan')).toBeVisible();
});

test('a storage that fails once costs nobody the session', async ({ open }) => {
  const page = await open({ as: FAN });
  await expect(shownTab(page)).toBeVisible();
  // Runs ahead of the app's own code at each load from now on, so it takes effect with the reloads
  // below and not on the page as it is.
  await page.addInitScript(() => {
    const read = Storage.prototype.getItem;
    Storage.prototype.getItem = function (key) {
      // The mark lives in `sessionStorage`, which outlasts a reload, while a variable would start
      // afresh. `read` is the original method; calling the replaced one here would never end.
      const isFirstTime = key === 'tolvenrik.session' && !read.call(sessionStorage, 'has failed');
      if (!isFirstTime) return read.call(this, key);
      sessionStorage.setItem('has failed', 'yes');
      throw new Error('The storage is busy.');
    };
  });

  // On the first reload the mark is missing, so reading the session throws and the start page
  // appears. On the second the mark is set and the read succeeds, which shows that the failure did
  // not delete the session.
  await page.reload();
  await expect(button(page, 'Fan')).toBeVisible();
  await page.reload();
  await expect(shownTab(page)).toBeVisible();
});

test('the colours follow the system until somebody chooses', async ({ open }) => {
  const page = await open({ as: FAN, colorScheme: 'dark' });
  const label = shownTab(page).getByText('Feed');
  await expect(label).toHaveCSS('color', 'rgb(255, 255, 255)');
  // No reload follows, so the open page itself has to take on the new colours.
  await page.emulateMedia({ colorScheme: 'light' });
  await expect(label).toHaveCSS('color', 'rgb(34, 34, 36)');

  // The stored choice is dark while the system is still light, so white text after the reload
  // means that the choice wins.
  const record = JSON.stringify({ state: { darkModeEnabled: true }, version: 0 });
  await page.evaluate((text) => localStorage.setItem('tolvenrik.appearance', text), record);
  await page.reload();
  await expect(label).toHaveCSS('color', 'rgb(255, 255, 255)');
});

test('without its fonts the app opens in the default one', async ({ open }) => {
  const page = await open();
  // The page has already loaded once, so only the reload meets the missing fonts. The last
  // asterisk also covers addresses with something after the ending.
  await page.route('**/*.ttf*', (route) => route.fulfill({ status: 404 }));
  await page.reload();
  await expect(button(page, 'Fan')).toBeVisible();
});
