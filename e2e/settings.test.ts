import type { Page } from '@playwright/test';
import { button, expect, test } from './app';
import type { Backend } from './backend';

const FAN = 'brandon@fan.test';
const ARTIST = 'maren@artist.test';
const BRAND = 'kystlinje@brand.test';

const toggle = (page: Page, name: string) => page.getByRole('switch', { name, exact: true });

/** What support has been written, newest last. */
async function supportMessages(backend: Backend): Promise<{ text: string }[]> {
  return (await fetch(`${backend.url}/dev/support`)).json();
}

const FOR_ALL = ['Notifications settings', 'Appearance', 'Payment methods', 'Payment history'];
const FOR_ARTISTS = ['Subscription settings', 'Messages settings', 'Earnings and payouts'];
const ABOUT = ['Privacy policy', 'Terms', 'Help center', 'Contact'];
const WAY_OUT = ['Sign out', 'Delete account'];

for (const [as, ...groups] of [
  [FAN, FOR_ALL, ABOUT],
  [ARTIST, FOR_ALL, FOR_ARTISTS, ABOUT, WAY_OUT],
  [BRAND, FOR_ALL, ABOUT, WAY_OUT],
] as const) {
  test(`${as} finds all that concerns them`, async ({ open }) => {
    const page = await open({ as, path: '/settings' });
    await expect(page.getByRole('button')).toHaveText(['', ...groups.flat()]);
  });
}

test('an artist comes back from a page of the settings, and signs out for good', async ({ open }) => {
  const page = await open({ as: ARTIST, path: '/settings' });
  await button(page, 'Messages settings').click();
  await expect(page.getByRole('heading', { name: 'Messages settings' })).toBeVisible();
  await page.goBack();
  await button(page, 'Sign out').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Sign out' }).click();
  await expect(button(page, 'Fan')).toBeVisible();
  await page.reload();
  await expect(button(page, 'Fan')).toBeVisible();
});

test('the chosen appearance stays, and what depends on a switch waits for it', async ({ open, backend }) => {
  const page = await open({ as: FAN, path: '/settings/appearance' });
  const wifiOnly = toggle(page, 'Autoplay on Wi-Fi only');
  await toggle(page, 'Dark mode').click();
  await toggle(page, 'Autoplay videos').click();
  await expect(wifiOnly).toBeDisabled();
  await expect(wifiOnly).toBeChecked();

  await page.goto(`${backend.url}/settings`);
  await expect(page.locator('body')).toHaveCSS('background-color', 'rgb(27, 27, 29)');
  await button(page, 'Appearance').click();
  await expect(toggle(page, 'Dark mode')).toBeChecked();
  await expect(toggle(page, 'Autoplay videos')).not.toBeChecked();
  await toggle(page, 'Autoplay videos').click();
  await expect(wifiOnly).toBeEnabled();
});

test('notifications are on when the phone and the server agree', async ({ open, backend }) => {
  const wishes = async () =>
    (await backend.requests())
      .filter(({ operation }) => operation === 'UpdateNotificationStatus')
      .map(({ variables }) => (variables.input as { isEnableNotifications: boolean }).isEnableNotifications);

  const page = await open({ as: FAN, path: '/settings/notifications' });
  const push = toggle(page, 'Push notifications');
  // What isn't granted is refused.
  await page.context().grantPermissions([]);
  await push.click();
  await page.getByRole('alertdialog', { name: 'Notifications Disabled' }).getByRole('button').click();
  await expect(push).not.toBeChecked();
  expect(await wishes()).toEqual([]);

  await page.context().grantPermissions(['notifications']);
  await push.click();
  await expect(push).toBeChecked();
  await expect.poll(wishes).toEqual([true]);
  await page.reload();
  await expect(push).toBeChecked();

  await backend.fault({ operation: 'UpdateNotificationStatus', refuse: 'Not now.' });
  await push.click();
  await expect(page.getByText('Not now.')).toBeVisible();
  await expect(push).toBeChecked();

  await page.context().clearPermissions();
  await page.reload();
  await expect(push).not.toBeChecked();
});

test('help is found by any of its words', async ({ open }) => {
  const page = await open({ as: FAN, path: '/settings/help-center' });
  const questions = page.getByRole('heading', { name: /\?$/ });
  await expect(questions).toHaveCount(10);
  await page.getByRole('textbox', { name: 'Search help center' }).fill('  FOUR DIGITS ');
  await expect(questions).toHaveText(['How do I log in without a password?']);
  await page.getByRole('textbox').fill('qwertz');
  await expect(page.getByText('No help articles found.')).toBeVisible();
  await button(page, 'Clear search').click();
  await expect(questions).toHaveCount(10);
});

const LETTER = 'Where has my song gone? '.repeat(250).trim();

test('a message to support stays in its field until it has arrived', async ({ open, backend }) => {
  const page = await open({ as: FAN, path: '/settings' });
  await button(page, 'Contact').click();
  const field = page.getByRole('textbox', { name: 'Tell us how we can help' });
  const pressSend = (outcome: string) =>
    expect(async () => {
      await button(page, 'Send').click();
      await expect(page.getByText(outcome, { exact: true })).toBeVisible({ timeout: 1000 });
    }).toPass();

  await field.fill('   ');
  await pressSend('Please fill up the field');
  await field.fill(`  ${LETTER}  `);
  await backend.fault({ operation: 'CreateContact', refuse: 'Closed.' });
  await button(page, 'Send').click({ delay: 500 });
  await expect(page.getByText('We couldn’t send your message. Please try again.')).toBeVisible();
  await expect(field).toHaveValue(`  ${LETTER}  `);
  expect(await supportMessages(backend)).toEqual([]);

  await pressSend('Successful');
  await button(page, 'OK').click();
  await expect(button(page, 'Contact')).toBeVisible();
  expect(await supportMessages(backend)).toMatchObject([{ text: LETTER }]);
});
