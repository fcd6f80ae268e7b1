/*
 * Browser tests that give the app answers with holes in them, such as null entries, a null time or
 * an album without an owner, and check that the screen still offers the right thing. Several open
 * a page first and then call answerOtherwise, which alters one GraphQL operation's answer and
 * loads the page again, so that what is checked was drawn from the altered data. Others write
 * sparse documents through the backend, make it fail, or rely on the seeded data as it is.
 */
import type { Page } from '@playwright/test';
import { profileId } from '../backend/seed/accounts';
import { seedId } from '../backend/seed/seedId';
import { bubble, button, expect, songRow, test } from './app';
import { type Backend, countRequests } from './backend';

const BRANDON = 'brandon@fan.test';
const [ME, MAREN] = [profileId('brandon'), profileId('marenskov')];

/** Answers as another server does, from now on. */
async function answerOtherwise(
  page: Page,
  operation: string,
  // biome-ignore lint/suspicious/noExplicitAny: each answer has a form of its own
  change: (data: any) => void,
) {
  await page.route('**/graphql', async (route) => {
    // The leading space and the opening bracket pin down the whole name: " GetAlbumById(" is found
    // in "query GetAlbumById($id", but not in an operation whose name merely begins or ends alike.
    // An operation that takes no variables has no bracket there and would pass unaltered.
    if (!route.request().postDataJSON().query.includes(` ${operation}(`)) return route.fallback();
    // The request does reach the backend, so what it does there is real, and so are its status and
    // headers; the body alone is exchanged.
    const response = await route.fetch();
    const json = await response.json();
    // An answer with nothing but errors has no data and goes through as it came. The change is
    // made in place, so whatever the callback returns is ignored.
    if (json.data) change(json.data);
    await route.fulfill({ response, json });
  });
  // The page has already loaded with the ordinary answers; without this it would go on showing
  // them.
  await page.reload();
}

for (const [who, as] of [
  ['its artist', 'amara@artist.test'],
  ['a subscriber', 'aisha@fan.test'],
]) {
  test(`an exclusive competition without entries is open to ${who}`, async ({ open }) => {
    const id = seedId('amaradelorme competition Dance on your stairs 0');
    const page = await open({ as, path: `/competition-detail?competitionId=${id}` });
    await answerOtherwise(page, 'GetCompetitionDetail', ({ getCompetitionDetail }) => {
      getCompetitionDetail.entries = null;
    });
    await expect(page.getByText(/^Show me your staircase/)).toBeVisible();
    await expect(button(page, 'Participate')).toBeVisible();
    await expect(button(page, 'See all entries')).toBeVisible();
  });
}

test('a picture without words is one in the list of chats; a message with nothing in it has no words', async ({
  open,
  backend,
}) => {
  // Sorting makes the path the same whichever of the two is named first. The participants written
  // below are sorted likewise.
  const chat = `chats/${[ME, MAREN].sort().join('_')}`;
  const page = await open({ as: BRANDON, path: '/feed?activeTab=chats' });
  await expect(button(page, /^Maren Skov/)).toBeVisible();
  await backend.writeDocument(`${chat}/messages/nothing`, {
    senderId: MAREN,
    text: null,
    media: null,
    timestamp: { time: 'now' },
  });
  await backend.writeDocument(chat, {
    participantIds: [ME, MAREN].sort(),
    participantNames: { [MAREN]: 'Maren Skov' },
    unreadCount: { [ME]: 1 },
    updatedAt: { time: 'now' },
    lastMessage: { text: null, senderId: MAREN, timestamp: { time: 'now' } },
  });
  // The page isn't loaded again, so the list has to pick up the written document by itself. The
  // check before the writes made sure that the chat was already on the screen.
  await expect(button(page, /^Maren Skov.*📎 Media/)).toBeVisible();
  await button(page, /^Maren Skov/).click();
  await expect(bubble(page, '').last()).toBeVisible();
  // A count of zero also holds on a screen that is still blank, hence the wait for a bubble first.
  await expect(bubble(page, 'undefined')).toHaveCount(0);
});

test('an event without a time is open while nobody says that it is exclusive', async ({ open, backend }) => {
  const id = seedId('tidevandtrio event Lavvande, the whole album 0');
  await open();
  // Far more failures than the page makes attempts, so the list is still out after the reload.
  await backend.fault({ operation: 'GetEventsByProfileId', error: 'Lists are out.', times: 99 });
  const page = await open({ as: BRANDON, path: `/event-detail?id=${id}` });
  await answerOtherwise(page, 'GetEventById', ({ getEventById }) => {
    getEventById.time = null;
  });
  // Four attempts at the list take their time.
  await expect(button(page, 'Get tickets')).toBeVisible({ timeout: 15_000 });
  await expect(button(page, 'Subscribe')).toHaveCount(0);
});

/**
 * Reads the code after its field has appeared, because the mail is sent in answer to the press on
 * "Log in". If there is no mail, nothing is typed and the failure shows at the caller's next step.
 */
async function signIn(page: Page, backend: Backend, email: string) {
  await page.getByRole('textbox').fill(email);
  await button(page, 'Log in').click();
  const code = page.getByLabel('Please enter the 4 digit code sent to');
  await expect(code).toBeVisible();
  await code.pressSequentially((await backend.mail(email))[0]?.code ?? '');
}

test('a new artist who has a profile already finishes the sign-up', async ({ open, backend }) => {
  const page = await open({ path: '/artist-sign-up' });
  // Has to come before signIn: the login is sent during it, and the reload would empty a form that
  // had been filled in.
  await answerOtherwise(page, 'ArtistLogin', ({ artistLogin }) => {
    artistLogin.user.profileId = 'ready-made';
  });
  await signIn(page, backend, 'hopeful@example.org');
  await page.getByLabel('Username').fill('hopeful');
  await page.getByLabel('Stage name').fill('The Hopeful');
  await page.getByRole('textbox', { name: 'Location' }).fill('Aarhus');
  await button(page, 'Aarhus, Denmark').click();
  await button(page, 'Sign up').click();
  await expect(page.getByRole('heading', { name: "You're all set!" })).toBeVisible();
});

test('a sign-in that brings nobody says so', async ({ open, backend }) => {
  const page = await open({ path: '/sign-up' });
  await answerOtherwise(page, 'FanLogin', (data) => {
    // The answer is taken whole here because its top field is replaced; assigning to a
    // destructured name would change a local variable and leave the answer alone.
    data.fanLogin = null;
  });
  await signIn(page, backend, BRANDON);
  await expect(page.getByText('Authentication failed: invalid credentials or session tokens.')).toBeVisible();
});

test('nothing found and nothing counted are answers, too', async ({ open }) => {
  const page = await open({ as: BRANDON, path: '/search' });
  await page.getByRole('textbox', { name: 'Search' }).fill('qqqq');
  await expect(page.getByText('No results found')).toBeVisible();
  const brand = await open({ as: 'lydhavn@brand.test', path: '/feed?activeTab=profile' });
  for (const name of ['Active pitches', 'Applications', 'Shortlisted']) {
    // The parent of the label holds the number and the label, so its text runs them together, as
    // in "0Applications".
    await expect(brand.getByText(name, { exact: true }).last().locator('..')).toHaveText(`0${name}`);
  }
});

test('a saved song is a saved one in the player, whatever the song itself leaves out', async ({ open }) => {
  const page = await open({ as: BRANDON, path: '/saved-songs' });
  await songRow(page, 'Play song: Koldt vand').click();
  await expect(button(page, /^Open music player/)).toContainText('Koldt vand');
  await expect(button(page, 'Bookmark song')).toHaveAttribute('aria-pressed', 'true');
});

test('an album that belongs to nobody known plays its first song', async ({ open, backend }) => {
  const id = seedId('tidevandtrio album Lavvande 0');
  const page = await open({ as: BRANDON, path: `/album-detail?id=${id}` });
  await answerOtherwise(page, 'GetAlbumById', ({ getAlbumById }) => {
    getAlbumById.profileId = null;
  });
  await button(page, 'Play album').click();
  await expect(button(page, /^Open music player/)).toBeVisible();
  // Counted once, without waiting, and therefore after the bar has appeared: before the press the
  // count would be zero in any case.
  expect(await countRequests(backend, 'GetPlayAlbumLists')).toBe(0);
});
