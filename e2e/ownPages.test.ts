/*
 * Browser tests of what artists do with their own pages: deleting and editing posts, editing
 * albums, events and competitions, and changing between accounts. They check that a refusal leaves
 * things as they were, that the reader's place is kept once a form closes or a post goes, and that
 * lists recover after a failure. The remove helper presses its way through the menu and the
 * question but doesn't wait for the result, so the test that calls it has to check what became of
 * the item.
 */
import type { Page } from '@playwright/test';
import { profileId } from '../backend/seed/accounts';
import { seedId } from '../backend/seed/seedId';
import { button, cardWith, expect, pressUntil, test } from './app';

const MAREN = 'maren@artist.test';
const THREE_ACCOUNTS = 'rasmus@artist.test';
const CONCERT = 'Nattens sejlplan: release concert';
const FERRY = 'Draw the ferry';
const OWN_TAB = '/feed?activeTab=profile';

const openTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();

async function remove(page: Page, text: string, title: string) {
  // The menu is looked for inside the card that holds the text, because other cards have one of
  // the same name.
  await cardWith(page, page.getByText(text))
    .getByRole('button', { name: /^Post options/ })
    .click();
  await button(page, 'Delete').click();
  await page.getByRole('dialog', { name: title }).getByRole('button', { name: 'Delete' }).click();
}

test('posts begin with the pressed one; once deleted it is gone everywhere, and the others stay in place', async ({
  open,
  backend,
}) => {
  const page = await open({ as: MAREN, path: OWN_TAB });
  const stove = 'One week, one stove';
  await button(page, new RegExp(stove)).click();
  const next = page.getByText(/^I turned round/);
  await expect(page.getByText(stove)).toBeInViewport();
  // The following post has to be out of view at first; otherwise its being in view after the
  // deletion would prove nothing.
  await expect(next).not.toBeInViewport();
  // Refuses the first deletion: the post must stay and the reason be shown. The second attempt
  // then succeeds.
  await backend.fault({ operation: 'DeletePost', refuse: 'Not now.' });
  await remove(page, stove, 'Delete post?');
  await expect(page.getByText('Not now.')).toBeVisible();
  await expect(page.getByText(stove)).toBeVisible();

  await remove(page, stove, 'Delete post?');
  await expect(page.getByText(stove)).toBeHidden();
  await expect(next).toBeInViewport();
  await button(page, 'Go back').click();
  // Waits for another cell of the profile, so that the count of zero below isn't taken from a page
  // that is still empty.
  await expect(button(page, /^02:40/)).toBeVisible();
  await expect(button(page, new RegExp(stove))).toHaveCount(0);
});

test('a post without a picture stands among the others; who has changed one is still there', async ({
  open,
}) => {
  const page = await open({ as: MAREN, path: OWN_TAB });
  const cello = /^Is there a cello in Svendborg/;
  const cell = button(page, cello);
  await cell.scrollIntoViewIfNeeded();
  await cell.click();
  // The grid that was left may still hold the same words, so the last match is taken as the opened
  // post.
  const post = page.getByText(cello).last();
  await expect(post).toBeInViewport();
  await cardWith(page, post)
    .getByRole('button', { name: /^Post options/ })
    .click();
  await button(page, 'Edit').click();
  await expect(page.getByRole('dialog').getByRole('textbox').first()).toHaveValue(cello);
  await button(page, 'Close').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(post).toBeInViewport();
  await button(page, 'Go back').click();
  await expect(cell).toBeInViewport();
});

test('what is changed on a page of its own is still there when its form has closed', async ({ open }) => {
  test.slow();
  for (const [path, menu, title] of [
    [`album-detail?id=${seedId('marenskov album Nattens sejlplan 0')}`, 'More options', 'Nattens sejlplan'],
    [`event-detail?id=${seedId(`marenskov event ${CONCERT} 0`)}`, 'More options', CONCERT],
    [`competition-detail?competitionId=${seedId(`marenskov competition ${FERRY} 0`)}`, 'Options', FERRY],
  ] as const) {
    const page = await open({ as: MAREN, path: `/${path}` });
    await button(page, menu).click();
    await button(page, 'Edit').click();
    await expect(page.getByRole('textbox').first()).toHaveValue(new RegExp(title));
    // The page beneath the form may have a "Close" of its own; the last one in the document is the
    // form's.
    await button(page, 'Close').last().click();
    await expect(page.getByRole('textbox')).toHaveCount(0);
    // In a pattern, an unescaped question mark would make the letter before it optional:
    // "album-detail?id=" would match "album-detailid=" and not the real address.
    await expect(page).toHaveURL(new RegExp(path.replace('?', '\\?')));
    await expect(page.getByText(title).first()).toBeInViewport();
  }
});

test('the last video leads back when it is deleted; a list that failed can be asked for again', async ({
  open,
  backend,
}) => {
  const page = await open({ as: 'tidevand@artist.test', path: OWN_TAB });
  await openTab(page, 'Videos');
  await button(page, 'Snow on the cymbals').click();
  await remove(page, 'Snow on the cymbals', 'Delete video?');
  await expect(page.getByText('Ready for your first upload?')).toBeVisible();

  // Four failures use up the page's own attempts, so the press on "Try again" is the first to get
  // an answer. The button appears only after them, hence its long timeout.
  await backend.fault({ operation: 'GetVideosByArtist', error: 'Down', times: 4 });
  await page.goto(`${backend.url}/artist-videos?profileId=${profileId('marenskov')}`);
  await button(page, 'Try again').click({ timeout: 20_000 });
  await expect(page.getByText('Night crossing')).toBeVisible();
});

test('of three artist accounts the chosen one publishes; a set-up can be left again', async ({
  open,
  backend,
}) => {
  const page = await open({ as: THREE_ACCOUNTS, path: OWN_TAB });
  await button(page, 'Switch account').click();
  // The failed change leaves the choice of accounts open with the reason shown, and the same
  // button works when pressed again.
  await backend.fault({ operation: 'GetProfile', error: 'Lost the key.' });
  await button(page, 'Switch to Stormelg').click();
  await expect(page.getByText('Lost the key.')).toBeVisible();
  await button(page, 'Switch to Stormelg').click();
  await expect(page.getByRole('heading', { name: 'Stormelg' })).toBeVisible();

  await button(page, 'Switch account').click();
  await button(page, 'Switch to Lille Elg').click();
  await expect(button(page, 'Enable notifications')).toBeVisible();
  // The third account still has its set-up ahead. Leaving it leads back to Stormelg, and the
  // reload shows that this is also the account that was remembered.
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Stormelg' })).toBeVisible();
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Stormelg' })).toBeVisible();
});

test('an account that has been let in meanwhile is offered with the others', async ({ open }) => {
  const page = await open({ as: THREE_ACCOUNTS, path: OWN_TAB });
  // Plays a server that doesn't list one of the accounts yet: the name is filtered out of the
  // answer, while other answers pass through unaltered.
  await page.route('**/graphql', async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    const artists = json.data?.getArtistList;
    if (artists) {
      json.data.getArtistList = artists.filter(
        (artist: { username: string }) => artist.username !== 'lilleelg',
      );
    }
    await route.fulfill({ response, json });
  });
  await page.reload();
  await button(page, 'Switch account').click();
  await expect(button(page, 'Switch to Stormelg')).toBeVisible();
  await expect(button(page, 'Switch to Lille Elg')).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(button(page, 'Switch to Stormelg')).toBeHidden();

  // Lets answers that are still being handled finish first, so that no shortened list arrives
  // after the filter is gone.
  await page.unrouteAll({ behavior: 'wait' });
  // Moves the page's clock on by a little over a minute, so that the list fetched before counts as
  // old and is asked for again.
  await page.clock.setSystemTime(Date.now() + 61_000);
  await pressUntil(button(page, 'Switch account'), button(page, 'Switch to Lille Elg'));
});
