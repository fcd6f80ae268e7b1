import type { Page } from '@playwright/test';
import { profileId } from '../backend/seed/accounts';
import { seedId } from '../backend/seed/seedId';
import { button, cardWith, expect, pressUntil, test } from './app';
import { countRequests } from './backend';

const BRANDON = 'brandon@fan.test';
const FREJA = 'freja@fan.test';
const MAREN = 'maren@artist.test';
const JUNO = 'juno.malmo@artist.test';
const BRAND = 'kystlinje@brand.test';
const HOUR_MS = 3_600_000;

const showTab = (page: Page, name: string) => page.getByRole('tab', { name: new RegExp(`^${name}`) }).click();

/** Resolves when the app has had an answer of this operation. */
const answerTo = (page: Page, operation: string) =>
  page.waitForResponse((response) => response.request().postData()?.includes(operation) ?? false);

/** What leads to a page of a payment provider: from where, by which ways, and with which button. */
const TO_PAGES = [
  {
    as: BRANDON,
    path: `/artist-profile?profileId=${profileId('marenskov')}`,
    ways: ['Donate', '200dkk'],
    name: 'Donate',
    operation: 'InitiateDonation',
  },
  {
    as: 'kor@artist.test',
    path: '/settings',
    ways: ['Earnings and payouts'],
    name: 'Set up Stripe payouts',
    operation: 'OpenPayoutUrl',
  },
];

for (const { as, path, ways, name, operation } of TO_PAGES) {
  test(`who presses "${name}" and goes back has changed their mind: no page opens`, async ({
    open,
    backend,
  }) => {
    const page = await open({ as, path });
    const opened: Page[] = [];
    page.context().on('page', (other) => opened.push(other));
    for (const way of ways) await button(page, way).click();
    await backend.fault({ operation, delayMs: 1500 });
    const answered = answerTo(page, operation);
    await button(page, name).last().click();
    await button(page, 'Go back').last().click();
    await answered;
    await expect(button(page, ways[0] ?? '')).toBeVisible();
    expect(page.url()).toBe(backend.url + path);
    expect(opened).toEqual([]);
  });
}

test('a failure is told to who has left its form', async ({ open, backend }) => {
  const page = await open({ as: BRANDON, path: '/settings' });
  await button(page, 'Contact').click();
  await page.getByRole('textbox').fill('My songs are gone.');
  await backend.fault({ operation: 'CreateContact', delayMs: 1500, drop: true });
  await button(page, 'Send').click();
  await button(page, 'Go back').last().click();
  await expect(page.getByText('We couldn’t send your message. Please try again.')).toBeVisible();
  await expect(button(page, 'Payment history')).toBeVisible();

  const artist = await open({ as: MAREN, path: '/feed' });
  await showTab(artist, 'Profile');
  await button(artist, 'Settings').click();
  await backend.fault({ operation: 'CreateContact', delayMs: 1500, refuse: 'Nobody is there.' });
  await button(artist, 'Delete account').click();
  await artist
    .getByRole('dialog')
    .getByRole('button', { name: /^Delete/ })
    .click();
  await button(artist, 'Go back').last().click();
  await expect(artist.getByText('Nobody is there.')).toBeVisible();

  await page.goto(`${backend.url}/edit-profile`);
  await page.getByLabel('Display name').fill('Somebody else');
  await backend.fault({ operation: 'UpdateProfile', delayMs: 1500, refuse: 'Not this name.' });
  await button(page, 'Save').click();
  await button(page, 'Go back').last().click();
  await expect(page.getByText('Not this name.')).toBeVisible();
});

test('who closes the list of accounts stays who they are', async ({ open, backend }) => {
  const page = await open({ as: 'rasmus@artist.test', path: '/feed?activeTab=profile' });
  await button(page, 'Switch account').click();
  await backend.fault({ operation: 'GetProfile', delayMs: 2000 });
  const row = button(page, /^Switch to Stormelg/);
  await row.click();
  await expect(row).toHaveAttribute('aria-busy', 'true');
  const answered = answerTo(page, 'GetProfile');
  await button(page, 'Close').click();
  await answered;
  await expect(page.getByRole('heading', { name: 'Rasmus Elgaard' })).toBeVisible();
  await button(page, 'Switch account').click();
  await expect(row).toHaveAttribute('aria-busy', 'false');
});

test('a pitch that was closed meanwhile is gone when one comes back to the tab', async ({
  open,
  backend,
}) => {
  const page = await open({ as: JUNO, path: '/feed?activeTab=marketplace' });
  const pitch = page.getByText('Songs for slow mornings');
  await expect(pitch).toBeVisible();
  await showTab(page, 'Chats');
  await backend.ask(BRAND, 'mutation($input: PitchActionInput!) { closePitch(input: $input) { success } }', {
    input: { pitchId: seedId('pitch Songs for slow mornings') },
  });
  await showTab(page, 'Marketplace');
  await expect(pitch).toBeHidden();
});

test('a brand and an artist see the same, as soon as they come back', async ({ open, backend }) => {
  const artist = await open({ as: JUNO, path: '/feed?activeTab=marketplace' });
  await artist.getByText('My applications', { exact: true }).click();
  await expect(artist.getByText('Submitted', { exact: true })).toBeVisible();
  await showTab(artist, 'Chats');
  const brand = await open({ as: BRAND, path: '/feed?activeTab=profile' });
  await expect(brand.getByText('16', { exact: true })).toBeVisible();
  await showTab(brand, 'Chats');

  const juno = profileId('juno.brask.jazz');
  const apply = 'mutation($input: ApplyToPitchInput!) { applyToPitch(input: $input) { success } }';
  await backend.ask(JUNO, apply, {
    input: { pitchId: seedId('pitch Concert on the quay'), profileId: juno, answers: [] },
  });
  await showTab(brand, 'Profile');
  await expect(brand.getByText('17', { exact: true })).toBeVisible();
  await expect(brand.getByText('Applied for "Concert on the quay"').first()).toBeVisible();

  const pitchId = seedId('pitch Songs for slow mornings');
  const shortlist =
    'mutation($input: ApplicationActionInput!) { shortlistApplication(input: $input) { success } }';
  const applicationId = seedId(`application juno.brask.jazz ${pitchId}`);
  await backend.ask(BRAND, shortlist, { input: { pitchId, applicationId } });
  await showTab(artist, 'Marketplace');
  await expect(artist.getByText('Shortlisted', { exact: true })).toBeVisible();
});

test('the first applications can be read though their pitch was opened before they came', async ({
  open,
}) => {
  const page = await open({ as: BRAND, path: '/feed?activeTab=profile' });
  await page.route('**/graphql', async (route) => {
    const answer = await route.fetch();
    await route.fulfill({
      response: answer,
      body: (await answer.text()).replace(/"applicationCount":\d+/, '"applicationCount":0'),
    });
  });
  await showTab(page, 'Pitches');
  await page.getByText('Songs for slow mornings').click();
  await button(page, 'See applications').click();
  await expect(page.getByText('There are no applications for this pitch')).toBeVisible();

  await page.unrouteAll({ behavior: 'wait' });
  await pressUntil(
    button(page, 'See applications'),
    page.getByText('Applied for "Songs for slow mornings"').first(),
  );
});

test('ages and countdowns have moved on when one comes back', async ({ open }) => {
  const page = await open({ as: BRANDON });
  const card = cardWith(page, page.getByText('somewhere between Aarhus and Odden'));
  const age = card.getByText(/ ago$/).first();
  const before = await age.textContent();
  await showTab(page, 'Chats');
  const chat = page.getByText(/ ago$/).last();
  const chatBefore = await chat.textContent();
  await showTab(page, 'Explore');
  const countdown = page.getByText(/^\d+d \d+h \d+m$/).first();
  const left = await countdown.textContent();
  await showTab(page, 'Chats');
  await page.clock.setSystemTime(Date.now() + 5 * HOUR_MS);
  await showTab(page, 'Feed');
  await expect(age).not.toHaveText(before ?? '');
  await expect(age).toHaveText(/hours ago|day ago/);
  await showTab(page, 'Chats');
  await expect(chat).not.toHaveText(chatBefore ?? '');
  await showTab(page, 'Explore');
  await expect(countdown).not.toHaveText(left ?? '');
});

test('a new name stands on the feed and at one’s comments', async ({ open, backend }) => {
  const page = await open({ as: MAREN });
  await expect(page.getByText('Maren Skov').first()).toBeVisible();
  await showTab(page, 'Profile');
  await button(page, 'Edit profile').click();
  await page.getByLabel('Display name').fill('Maren of the Sea');
  const before = await countRequests(backend, 'GetFeed');
  await button(page, 'Save').click();
  await button(page, 'OK').click();
  await showTab(page, 'Feed');
  await expect(page.getByText('Maren of the Sea').first()).toBeVisible();
  expect(await countRequests(backend, 'GetFeed')).toBeGreaterThan(before);
});

test('comments are as many as their card says', async ({ open, backend }) => {
  const page = await open({ as: BRANDON });
  const card = cardWith(page, page.getByText('somewhere between Aarhus and Odden'));
  const numberOn = async () => Number(await card.getByRole('button', { name: /^Comment on/ }).textContent());
  const openComments = () => card.getByRole('button', { name: /^Comment on/ }).click();
  const before = await numberOn();
  await openComments();
  await expect(page.getByText(`${before} comments`, { exact: true })).toBeVisible();
  await button(page, 'Close comments').click();

  const asked = (await backend.requests()).findLast(({ operation }) => operation === 'GetComments');
  const { user } = await backend.session(FREJA);
  const input = { ...asked?.variables, profileId: user.profileId, text: 'From the other side' };
  await backend.ask(
    FREJA,
    'mutation($input: CreateCommentInput!) { createComment(input: $input) { success } }',
    {
      input,
    },
  );
  await button(page, 'Refresh').press('Enter');
  await expect.poll(numberOn).toBe(before + 1);
  await openComments();
  await expect(page.getByText(`${before + 1} comments`, { exact: true })).toBeVisible();
  await expect(page.getByText('From the other side')).toBeVisible();
});
