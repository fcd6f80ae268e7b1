import type { Page } from '@playwright/test';
import { profileId } from '../backend/seed/accounts';
import { SUBSCRIBE_TO_ARTIST_MUTATION } from '../src/features/payments/subscriptions/documents';
import {
  CREATE_FOLLOW_ARTIST_MUTATION,
  UNFOLLOW_ARTIST_MUTATION,
} from '../src/features/people/artists/documents';
import { alertsIn, allowAlerts, pressAlert } from './alerts';
import { expect, scrollTo, test, writeMessage } from './app';
import type { Backend } from './backend';

// Two people take part in most of them.
test.describe.configure({ timeout: 60_000 });

const BRANDON = 'brandon@fan.test';
const MAREN = 'maren@artist.test';
const ACTIVITY = '/feed?activeTab=activity';
const THREAD = `/direct-message?id=${[profileId('brandon'), profileId('marenskov')].sort().join('_')}`;

const row = (page: Page, text: RegExp) => page.getByRole('button', { name: text }).first();
const unreadIn = (page: Page) => page.getByRole('img', { name: 'Unread' });
const dot = (page: Page) => page.getByTestId('unread-activity');

/** As when another tab of the browser is in front. */
const turnAway = (page: Page, isAway: boolean) =>
  page.evaluate(
    (state) => {
      Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    },
    isAway ? 'hidden' : 'visible',
  );

const peopleWithDevices = async ({ url }: Backend): Promise<string[]> => {
  const people: { name: string; pushDevices: number }[] = await (await fetch(`${url}/dev/people`)).json();
  return people.filter(({ pushDevices }) => pushDevices > 0).map(({ name }) => name);
};

test('a press reads the row and opens what it is about', async ({ open }) => {
  const page = await open({ as: BRANDON, path: '/feed' });
  await expect(dot(page)).toBeVisible();
  await page.getByRole('tab', { name: 'Activity' }).click();
  await row(page, /^Juno Brask released a new song/).click();
  await expect(page.getByRole('button', { name: 'Open music player' })).toContainText('Koldt vand');

  const like = row(page, /^Maren Skov liked your comment/);
  await scrollTo(page, like);
  await expect(unreadIn(page).first()).toBeVisible();
  await like.click();
  await expect(page.getByText('Three pages from the album’s notebook').first()).toBeVisible();
  await page.goBack();
  await expect(like).toBeVisible();
  await expect(like.getByRole('img', { name: 'Unread' })).toBeHidden();
});

test('who is at the top sees the newest at once, also what comes without a kind', async ({
  open,
  backend,
}) => {
  const { user } = await backend.session(BRANDON);
  const page = await open({ as: BRANDON, path: ACTIVITY });
  await expect(row(page, /^Maren Skov shared a new post/)).toBeInViewport();
  const createdAt = new Date().toISOString();
  const news = { userId: user.id, isActive: true, isRead: false, message: 'Doors open at seven', createdAt };
  await backend.writeDocument('notifications/wordless', {
    ...news,
    message: 7,
    title: 'Maren Skov',
    sender: { fullName: 12 },
  });
  await backend.writeDocument('notifications/news', news);
  await expect(row(page, /^Doors open at seven/)).toBeInViewport();
  // Whoever watches for news goes on, too.
  await page.getByRole('button', { name: 'Mark all read' }).click();
  await expect(dot(page)).toBeHidden();
});

test('marks that are refused come back, and any number is read at once', async ({ open, backend }) => {
  const brandon = await open({ as: BRANDON, path: ACTIVITY });
  await expect(unreadIn(brandon).first()).toBeVisible();
  await backend.fault({ operation: 'Write notifications', refuse: 'Not now.' });
  const refusal = brandon.waitForEvent('console', (message) => message.text().startsWith('Error marking'));
  await brandon.getByRole('button', { name: 'Mark all read' }).click();
  await refusal;
  await expect(unreadIn(brandon).first()).toBeVisible();

  const choir = await open({ as: 'kor@artist.test', path: ACTIVITY });
  await expect(unreadIn(choir).first()).toBeVisible();
  await choir.getByRole('button', { name: 'Mark all read' }).click();
  await expect(dot(choir)).toBeHidden();
});

test('a list that breaks off is there from storage, and soon live again', async ({ open, backend }) => {
  const page = await open({ as: MAREN, path: ACTIVITY });
  await expect(row(page, /^Freja Lund started following you/)).toBeVisible();
  await backend.fault({ operation: 'Listen notifications', refuse: 'Not now.' });
  await page.reload();
  await expect(row(page, /^Freja Lund started following you/)).toBeVisible();

  const mikkel = await open({
    as: 'mikkel@fan.test',
    path: `/artist-profile?profileId=${profileId('marenskov')}`,
  });
  await mikkel.getByRole('button', { name: 'Follow', exact: true }).click();
  await expect(row(page, /^Mikkel Holm started following you/)).toBeVisible({ timeout: 15_000 });
});

test('a new follower is told once, and a press opens who it is', async ({ open }) => {
  const maren = await open({ as: MAREN, path: '/feed' });
  await allowAlerts(maren);
  const mikkel = await open({
    as: 'mikkel@fan.test',
    path: `/artist-profile?profileId=${profileId('marenskov')}`,
  });
  await mikkel.getByRole('button', { name: 'Follow', exact: true }).click();
  await expect.poll(() => alertsIn(maren)).toEqual(['Mikkel Holm: Started following you']);

  await pressAlert(maren);
  await expect(maren.getByText('@mikkel.holm')).toBeVisible();
  expect(await alertsIn(maren)).toEqual([]);
});

test('an artist finds whom the news names in the lists, and in the numbers of the own page', async ({
  open,
  backend,
}) => {
  const choir = await backend.session('kor@artist.test');
  const follow = { fanId: choir.user.profileId ?? '', artistProfileId: profileId('tidevandtrio') };
  const page = await open({ as: 'tidevand@artist.test', path: '/feed?activeTab=profile' });
  const number = (text: string) => page.getByRole('button', { name: text, exact: true });
  await number('4 Subscribers').click();
  await expect(page.getByRole('button', { name: /^Freja Lund/ })).toBeVisible();
  await page.goBack();
  await expect(number('18 Followers')).toBeVisible();

  await backend.ask('kor@artist.test', CREATE_FOLLOW_ARTIST_MUTATION, follow);
  await backend.ask('kor@artist.test', SUBSCRIBE_TO_ARTIST_MUTATION, follow);
  await page.getByRole('tab', { name: 'Activity' }).click();
  await row(page, /^Kobolt Kor subscribed to your profile/).click();
  await expect(page.getByRole('button', { name: /^Kobolt Kor, koboltkor/ })).toBeVisible();
  await page.goBack();
  await page.getByRole('tab', { name: 'Profile' }).click();
  await expect(number('5 Subscribers')).toBeVisible();
  await expect(number('19 Followers')).toBeVisible();

  await backend.ask('kor@artist.test', UNFOLLOW_ARTIST_MUTATION, follow);
  await turnAway(page, true);
  await page.clock.setSystemTime(Date.now() + 6 * 60_000);
  await turnAway(page, false);
  await expect(number('18 Followers')).toBeVisible();
});

test('what is told of a post opens it once, with its new numbers', async ({ open }) => {
  const maren = await open({ as: MAREN, path: '/feed' });
  await allowAlerts(maren);
  const brandon = await open({ as: BRANDON, path: '/feed' });
  const comments = (page: Page, count: number) =>
    page.getByRole('button', { name: `Comment on post by Maren Skov, ${count} comments` }).first();
  await brandon.getByRole('button', { name: 'Like post by Maren Skov' }).first().click();
  await expect.poll(() => alertsIn(maren)).toEqual(['Brandon Kjær: Liked your post']);
  await pressAlert(maren);
  await expect(maren).toHaveURL(/artist-posts/);
  await expect(comments(maren, 4)).toBeVisible();

  await comments(brandon, 4).click();
  await brandon.getByRole('textbox').last().fill('So warm, this light.');
  await brandon.getByRole('button', { name: 'Send comment' }).click();
  await expect.poll(() => alertsIn(maren)).toEqual(['Brandon Kjær: Commented on your post']);
  await pressAlert(maren);
  await expect(comments(maren, 5)).toBeVisible();
  await maren.goBack();
  await expect(maren.getByRole('tab', { name: 'Feed, selected' })).toBeVisible();
});

test('a message is told unless its conversation is on show', async ({ open }) => {
  const maren = await open({ as: MAREN, path: THREAD });
  const brandon = await open({ as: BRANDON, path: '/feed' });
  await allowAlerts(brandon);
  await writeMessage(maren, 'Are you there?');
  await expect.poll(() => alertsIn(brandon)).toEqual(['Maren Skov: Are you there?']);
  await pressAlert(brandon);
  await expect(brandon.getByRole('button', { name: 'Are you there?' })).toBeVisible();

  await writeMessage(maren, 'I see you');
  await expect(brandon.getByRole('button', { name: 'I see you' })).toBeVisible();
  // Its read mark would take the next message along.
  await expect(maren.getByText('Seen ✓✓')).toBeVisible();
  await turnAway(brandon, true);
  await writeMessage(maren, 'And now?');
  await expect.poll(() => alertsIn(brandon)).toEqual(['Maren Skov: And now?']);
  await turnAway(brandon, false);
  await pressAlert(brandon);
  await brandon.goBack();
  await expect(brandon.getByRole('tab', { name: 'Feed, selected' })).toBeVisible();
});

test('a device belongs to who is signed in, and so does what it shows', async ({ open, backend }) => {
  const maren = await open({ as: MAREN, path: THREAD });
  const page = await open({ as: BRANDON, path: '/feed?activeTab=profile' });
  await allowAlerts(page);
  await expect.poll(() => peopleWithDevices(backend)).toEqual(['Brandon Kjær']);
  await writeMessage(maren, 'Are you there?');
  await expect.poll(() => alertsIn(page)).toHaveLength(1);

  await page.getByRole('button', { name: 'Sign out' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Sign out' }).click();
  await expect.poll(() => peopleWithDevices(backend)).toEqual([]);
  expect(await alertsIn(page)).toEqual([]);
});

test('the app asks by itself once, at a start after the question was put off', async ({ open, backend }) => {
  const page = await open({ as: 'oskar@fan.test', step: 'notifications' });
  await page.addInitScript(() => {
    Notification.requestPermission = async () => {
      localStorage.setItem('asked', `${Number(localStorage.getItem('asked')) + 1}`);
      return 'default';
    };
  });
  const timesAsked = () => page.evaluate(() => Number(localStorage.getItem('asked')));
  await page.reload();
  await page.getByRole('button', { name: 'Maybe later' }).click();
  await expect(page).toHaveURL(/personalize/);
  expect(await timesAsked()).toBe(0);

  await page.evaluate(() => {
    const onboarding = { state: { currentStep: 'complete' }, version: 0 };
    localStorage.setItem('tolvenrik.onboarding', JSON.stringify(onboarding));
  });
  for (const _ of ['the next start', 'the one after it']) {
    await page.goto(`${backend.url}/feed`);
    await expect(page.getByRole('tab', { name: 'Activity' })).toBeVisible();
    await expect.poll(timesAsked).toBe(1);
  }
});
