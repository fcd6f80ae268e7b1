import type { Locator, Page } from '@playwright/test';
import { button, cardWith, expect, pressUntil, pressUntilGone, scrollTo, test } from './app';
import { countRequests } from './backend';

const BRANDON = 'brandon@fan.test';
const MAREN = 'maren@artist.test';

/** To the left, as far as the row opens. */
async function swipeAside(page: Page, row: Locator) {
  const box = await row.boundingBox();
  if (!box) throw new Error('There is no such row');
  const y = box.y + box.height / 2;
  await page.mouse.move(330, y);
  await page.mouse.down();
  await page.mouse.move(60, y, { steps: 8 });
  await page.mouse.up();
}

test('a heart shows what the server knows, and says why when it refuses', async ({ open, backend }) => {
  const page = await open({ as: BRANDON });
  const count = page.getByRole('button', { name: /likes on post by Maren Skov/ }).first();
  const before = Number(await count.textContent());
  await button(page, 'Like post by Maren Skov').first().click();
  await expect(count).toHaveText(String(before + 1));
  await expect.poll(() => countRequests(backend, 'ToggleLike')).toBe(1);

  await page.reload();
  await expect(count).toHaveText(String(before + 1));
  await backend.fault({ operation: 'ToggleLike', refuse: 'Not today.' });
  await button(page, 'Unlike post by Maren Skov').first().click();
  await expect(page.getByText('Not today.')).toBeVisible();
  await expect(button(page, 'Unlike post by Maren Skov').first()).toBeVisible();
  await expect(count).toHaveText(String(before + 1));
});

test('a heart pressed before the likes are known takes no like back', async ({ open, backend }) => {
  const page = await open({ as: BRANDON });
  await backend.fault({ operation: 'PostLikeStats', delayMs: 700, times: 5 });
  await page.reload();
  await scrollTo(page, page.getByText('Koldt vand'));
  const card = cardWith(page, page.getByText('Koldt vand'));
  await card.getByRole('button', { name: /^Like post by/ }).click();
  await expect(card.getByRole('button', { name: /^Unlike post by/ })).toBeVisible();
  // One answer serves both the card and the press, when the press was first.
  await expect.poll(() => countRequests(backend, 'PostLikeStats')).toBeGreaterThanOrEqual(1);
  await page.waitForTimeout(4000); // there is nothing to see of a like that stays
  await expect(card.getByRole('button', { name: /^Unlike post by/ })).toBeVisible();
  expect(await countRequests(backend, 'ToggleLike')).toBe(0);
});

test('a post can be liked although nobody can tell who likes it', async ({ open, backend }) => {
  await backend.fault({ operation: 'PostLikeStats', error: 'Too many likers.', times: 99 });
  const page = await open({ as: BRANDON });
  const card = cardWith(page, page.getByText(/^02:40, somewhere/));
  await card.getByRole('button', { name: /^Like post by/ }).click();
  await expect.poll(() => countRequests(backend, 'ToggleLike')).toBe(1);
  await expect(card.getByRole('button', { name: /^Unlike post by/ })).toBeVisible();
});

test('artists among those who like a post can be followed', async ({ open }) => {
  const page = await open({ as: BRANDON });
  await button(page, /likes on post by Maren Skov/)
    .first()
    .click();
  await expect(button(page, /^Follow /)).toHaveCount(1);
  await button(page, 'Follow amaradelorme').click();
  await expect(button(page, 'Following amaradelorme')).toBeVisible();
  await page.reload();
  await expect(button(page, 'Following amaradelorme')).toBeVisible();
});

test('a follow from the menu asks for the feed once, when the menu has closed', async ({ open, backend }) => {
  const page = await open({ as: BRANDON });
  await page.getByRole('radio', { name: 'Discover' }).click();
  const menu = button(page, 'Post options for Stormelg').first();
  await scrollTo(page, menu);
  await menu.click();
  await expect(button(page, 'Report')).toBeVisible();
  const before = await countRequests(backend, 'GetFeed');
  await button(page, 'Follow').click();
  await expect(button(page, 'Unfollow')).toBeVisible();
  await expect.poll(() => countRequests(backend, 'CreateFollowArtist')).toBe(1);
  expect(await countRequests(backend, 'GetFeed')).toBe(before);

  await page.mouse.click(195, 80);
  await page.getByRole('radio', { name: 'Following' }).click();
  await scrollTo(page, button(page, 'Post options for Stormelg').first());
  expect(await countRequests(backend, 'GetFeed')).toBe(before + 1);
});

test('a report that was left behind thanks nobody for the next one', async ({ open, backend }) => {
  const page = await open({ as: BRANDON });
  const openReport = async () => {
    await button(page, 'Post options for Maren Skov').first().click();
    await button(page, 'Report').click();
    await page.getByRole('checkbox', { name: 'Copyright violation' }).click();
  };
  await backend.fault({ operation: 'CreateReport', delayMs: 1500 });
  await openReport();
  await button(page, 'Report').click();
  await button(page, 'Close').click();
  await expect(page.getByText('Why are you reporting this?')).toBeHidden();
  await expect.poll(() => countRequests(backend, 'CreateReport')).toBe(1);

  await openReport();
  await expect(page.getByText('Why are you reporting this?')).toBeVisible();
  await button(page, 'Report').click();
  await expect(page.getByText('Thanks for your feedback')).toBeVisible();
  await pressUntilGone(button(page, 'Done'));

  await backend.fault({ operation: 'CreateReport', delayMs: 2000, error: 'No.' });
  await openReport();
  await button(page, 'Report').click();
  await button(page, 'Close').click();
  await expect(page.getByText("We couldn't submit your report. Please try again.")).toBeVisible();
});

test('a comment is sent once, and what is typed meanwhile stays', async ({ open, backend }) => {
  const page = await open({ as: BRANDON });
  await button(page, /^Comment on post by Maren Skov, 4/).click();
  await expect(page.getByText('4 comments')).toBeVisible();
  await backend.fault({ operation: 'CreateComment', delayMs: 1500 });
  const field = page.getByRole('textbox', { name: 'Add a comment...' });
  await field.fill('Which verse?');
  await button(page, 'Send comment').click();
  await button(page, 'Send comment').click({ force: true });
  await field.press('End');
  await field.pressSequentially(' The last one?');
  await expect(page.getByText('5 comments')).toBeVisible();
  await expect(page.getByText('Which verse?', { exact: true })).toHaveCount(1);
  await expect(field).toHaveValue('The last one?');
  expect(await countRequests(backend, 'CreateComment')).toBe(1);
  await button(page, 'Close comments').click();
  await expect(button(page, /^Comment on post by Maren Skov, 5/)).toBeVisible();
});

test('a comment that is written while the others can’t be had counts on top of them', async ({
  open,
  backend,
}) => {
  await backend.fault({ operation: 'GetComments', error: 'The comments are asleep.', times: 8 });
  const page = await open({ as: BRANDON });
  await button(page, /^Comment on post by Maren Skov, 4/).click();
  await expect(button(page, 'Try again')).toBeVisible({ timeout: 20_000 });
  await page.getByRole('textbox', { name: 'Add a comment...' }).fill('Which verse?');
  await button(page, 'Send comment').click();
  await expect(page.getByText('Which verse?', { exact: true })).toBeVisible();
  await expect.poll(() => countRequests(backend, 'GetComments'), { timeout: 20_000 }).toBe(8);
  await expect(button(page, 'Try again')).toBeVisible();
  await button(page, 'Close comments').click();
  await button(page, /^Comment on post by Maren Skov, 5/).click();
  await expect(page.getByText('5 comments')).toBeVisible();
});

test('a comment that fails after its sheet was closed is back in its field, and there once in the end', async ({
  open,
  backend,
}) => {
  const page = await open({ as: BRANDON });
  const comments = button(page, /^Comment on post by Maren Skov, 4/);
  const field = page.getByRole('textbox', { name: 'Add a comment...' });
  const sendAndClose = async () => {
    await button(page, 'Send comment').click();
    await expect.poll(() => countRequests(backend, 'CreateComment')).toBeGreaterThan(0);
    await button(page, 'Close comments').click();
    await expect(field).toBeHidden();
  };
  await comments.click();
  await field.fill('Which verse?');
  await backend.fault({ operation: 'CreateComment', delayMs: 2000, error: 'The comments are asleep.' });
  await sendAndClose();
  await expect(page.getByText('The comments are asleep.')).toBeVisible();

  await comments.click();
  await expect(field).toHaveValue('Which verse?');
  await backend.fault({ operation: 'CreateComment', delayMs: 3000 });
  await sendAndClose();
  // It is still on its way.
  await comments.click();
  await expect(field).toHaveValue('Which verse?');
  await expect(button(page, 'Send comment')).toBeDisabled();
  await expect(page.getByText('5 comments')).toBeVisible();
  await expect(field).toHaveValue('');
  await expect(page.getByText('Which verse?', { exact: true })).toHaveCount(1);
  expect(await countRequests(backend, 'CreateComment')).toBe(2);
});

test('comments that can’t be drawn take nothing away but themselves', async ({ open }) => {
  const page = await open({ as: BRANDON });
  const comments = button(page, /^Comment on post by Maren Skov/).first();
  await page.route('**/graphql', async (route) => {
    if (!route.request().postData()?.includes('query GetComments(')) return route.fallback();
    const response = await route.fetch();
    const text = (await response.text()).replaceAll(/"text":"[^"]*"/g, '"text":{}');
    await route.fulfill({ response, body: text });
  });
  await comments.click();
  await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible();
  await button(page, 'Go back').click();
  await expect(page.getByRole('tab', { name: /^Feed/ })).toBeVisible();

  await comments.click();
  await expect(button(page, 'Try again')).toBeVisible();
  await page.unrouteAll({ behavior: 'wait' });
  await pressUntil(button(page, 'Try again'), button(page, 'Reply').first());
});

test('half a comment waits while one reports another, or looks at who wrote it', async ({ open }) => {
  const page = await open({ as: BRANDON });
  const card = cardWith(page, button(page, 'See album Nattens sejlplan'));
  await scrollTo(page, card.getByRole('button', { name: /^Comment on post/ }));
  await card.getByRole('button', { name: /^Comment on post by Maren Skov, 7/ }).click();
  const field = page.getByRole('textbox', { name: 'Add a comment...' });
  await field.fill('I was going to');
  // A sheet that still comes up can't be swiped.
  await expect(async () => {
    await swipeAside(page, page.getByText('When does the vinyl come?'));
    await button(page, /^Report, .*When does the vinyl come/).click({ timeout: 1000 });
  }).toPass();
  await expect(page.getByText('Why are you reporting this?')).toBeVisible();
  await button(page, 'Close').click();
  await expect(page.getByText('Why are you reporting this?')).toBeHidden();
  await expect(field).toHaveValue('I was going to');

  await button(page, 'View 3 more replies').click();
  await button(page, 'marenskov').first().click();
  await expect(page.getByText('@marenskov')).toBeVisible();
  await page.goBack();
  await expect(field).toHaveValue('I was going to');
});

test('what is typed while a reply goes out still answers the same person', async ({ open, backend }) => {
  const page = await open({ as: BRANDON });
  await button(page, /^Comment on post by Maren Skov, 4/).click();
  const other = page.getByText('B flat is the ferry’s best key.');
  await other.locator('../..').getByRole('button', { name: 'Reply' }).click();
  const field = page.getByRole('textbox', { name: 'Reply to tidevandtrio...' });
  await backend.fault({ operation: 'CreateCommentReply', delayMs: 1500 });
  await field.fill('It is.');
  await button(page, 'Send comment').click();
  await field.press('End');
  await field.pressSequentially(' And the coldest.');
  await expect(page.getByText('5 comments')).toBeVisible();
  await expect(field).toHaveValue('And the coldest.');
  await button(page, 'Send comment').click();
  await expect(page.getByText('6 comments')).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Add a comment...' })).toHaveValue('');
  expect(await countRequests(backend, 'CreateComment')).toBe(0);
});

test('replies can be had after a failure, and what one has written goes when the server says so', async ({
  open,
  backend,
}) => {
  test.slow();
  const page = await open({ as: BRANDON });
  const card = cardWith(page, button(page, 'See album Nattens sejlplan'));
  await scrollTo(page, card.getByRole('button', { name: /^Comment on post/ }));
  await card.getByRole('button', { name: /^Comment on post by Maren Skov, 7/ }).click();
  await backend.fault({ operation: 'GetCommentReplies', error: 'The replies are asleep.' });
  await button(page, 'View 3 more replies').click();
  await expect(page.getByText('The replies are asleep.')).toBeVisible();
  await expect(button(page, 'View 3 more replies')).toBeVisible();

  const own = page.getByText('Listened to it on an actual ferry.');
  await own.locator('../..').getByRole('button', { name: 'Reply' }).click();
  const field = page.getByRole('textbox', { name: 'Reply to brandon...' });
  await expect(field).toBeFocused();
  await field.fill('And back again.');
  await button(page, 'Send comment').click();
  await expect(page.getByText('8 comments')).toBeVisible();
  for (const words of ['Which crossing?', 'the late one', 'The dog has taste.', 'And back again.']) {
    await expect(page.getByText(words)).toBeVisible();
  }

  await swipeAside(page, page.getByText('the late one'));
  await button(page, /^Delete, .*the late one/).click();
  await expect(page.getByText('7 comments')).toBeVisible();

  await backend.fault({ operation: 'DeleteComment', refuse: 'It stays.' });
  await swipeAside(page, own);
  await button(page, /^Delete, .*Listened to it/).click();
  await expect(page.getByText('It stays.')).toBeVisible();
  await expect(page.getByText('7 comments')).toBeVisible();
  await swipeAside(page, own);
  await button(page, /^Delete, .*Listened to it/).click();
  await expect(page.getByText('3 comments')).toBeVisible();
  await expect(own).toBeHidden();
});

test('an artist edits and deletes what is theirs', async ({ open, backend }) => {
  test.slow();
  const page = await open({ as: MAREN });
  await page.getByRole('radio', { name: 'Discover' }).click();
  const card = cardWith(page, page.getByText('Fyrtårn (demo)'));
  const menu = card.getByRole('button', { name: 'Post options for Maren Skov' });
  await scrollTo(page, menu);
  await menu.click();
  await expect(button(page, 'Report')).toBeHidden();
  await button(page, 'Edit').click();
  await expect(page.getByRole('tab', { name: 'Profile, selected', includeHidden: true })).toBeVisible();
  // No second feed lies on the first one.
  await expect(page.locator('h1', { hasText: /^Feed$/ })).toHaveCount(1);
  // The form of the song lies over the tabs. Nothing was changed in it.
  await button(page, 'Close').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.getByRole('tab', { name: 'Feed' }).click();

  const askToDelete = async () => {
    await menu.click();
    await button(page, 'Delete').click();
    await expect(page.getByText('Delete song?')).toBeVisible();
  };
  await askToDelete();
  await page.getByRole('dialog', { name: 'Delete song?' }).getByRole('button', { name: 'Back' }).click();
  await expect(card).toBeVisible();
  await backend.fault({ operation: 'DeleteSong', refuse: 'This song is being played.' });
  await askToDelete();
  await page.getByRole('dialog', { name: 'Delete song?' }).getByRole('button', { name: 'Delete' }).click();
  await expect(page.getByText('This song is being played.')).toBeVisible();
  await askToDelete();
  await page.getByRole('dialog', { name: 'Delete song?' }).getByRole('button', { name: 'Delete' }).click();
  await expect(card).toBeHidden();
});

test('a post that its artist has deleted meanwhile leaves the feed when it can’t be commented on', async ({
  open,
}) => {
  const [page, artist] = [await open({ as: BRANDON }), await open({ as: MAREN })];
  const post = page.getByText(/^02:40, somewhere/);
  await button(page, /^Comment on post by Maren Skov/)
    .first()
    .click();
  await page.getByRole('textbox', { name: 'Add a comment...' }).fill('Too late?');

  await button(artist, 'Post options for Maren Skov').first().click();
  await button(artist, 'Delete').click();
  await artist.getByRole('dialog', { name: 'Delete post?' }).getByRole('button', { name: 'Delete' }).click();
  await expect(artist.getByText(/^02:40, somewhere/)).toBeHidden();

  await expect(post).toHaveCount(1);
  await button(page, 'Send comment').click();
  await expect(page.getByText("This doesn't exist any more.")).toBeVisible();
  await expect(post).toHaveCount(0);
});

test('nothing of a namesake is one’s own', async ({ open }) => {
  const page = await open({ as: 'juno@artist.test' });
  await page.getByRole('radio', { name: 'Discover' }).click();
  const menu = cardWith(page, page.getByText('Subscribe to unlock').first()).getByRole('button', {
    name: 'Post options for Juno Brask',
  });
  await scrollTo(page, menu);
  await menu.click();
  await expect(button(page, 'Report')).toBeVisible();
  await expect(button(page, 'Follow')).toBeVisible();
  await expect(button(page, 'Edit')).toBeHidden();
});

test('what another of one’s own profiles has published can be shared, and not reported', async ({ open }) => {
  const page = await open({ as: 'rasmus@artist.test' });
  await page.getByRole('radio', { name: 'Discover' }).click();
  const menu = button(page, 'Post options for Stormelg').first();
  await scrollTo(page, menu);
  await menu.click();
  await expect(button(page, 'Share')).toBeVisible();
  for (const name of ['Follow', 'Report']) await expect(button(page, name)).toBeHidden();
});

test('others are reported from their quick view, and nobody reports themselves', async ({
  open,
  backend,
}) => {
  const { user } = await backend.session('freja@fan.test');
  const path = `/user-profile?profileId=${user.profileId}`;
  const [other, own] = [
    await open({ as: 'brandon@fan.test', path }),
    await open({ as: 'freja@fan.test', path }),
  ];
  for (const page of [other, own]) await expect(page.getByText('@frejalund')).toBeVisible();
  await expect(button(other, 'Report')).toBeVisible();
  await expect(button(own, 'Report')).toBeHidden();
});
