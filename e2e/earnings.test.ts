import type { Page } from '@playwright/test';
import { profileId } from '../backend/seed/accounts';
import { button, expect, pressUntil, test } from './app';

const FAN = 'brandon@fan.test';
const ARTIST = 'maren@artist.test';

/** Presses what opens a page in a window of its own, and makes the choice there. A press right after another is none. */
async function choose(page: Page, opener: string, choice: string) {
  let opened: Page | undefined;
  page.once('popup', (popup) => {
    opened = popup;
  });
  await expect(async () => {
    if (!opened) await button(page, opener).last().click({ timeout: 1000 });
    await expect.poll(() => opened, { timeout: 1000 }).toBeDefined();
  }).toPass();
  if (opened) await button(opened, choice).click();
}

test('a donation is paid over the feed, and stands in the history with its receipt', async ({
  open,
  backend,
}) => {
  const page = await open({ as: FAN, path: `/artist-profile?profileId=${profileId('marenskov')}` });
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await button(page, 'Donate').click();
  const amount = page.getByPlaceholder('Other amount');
  for (const [typed, kept] of [
    ['2.555', '2.55'],
    ['5,000', '5.00'],
  ] as const) {
    await amount.clear();
    await amount.pressSequentially(typed);
    await expect(amount).toHaveValue(kept);
  }
  await amount.fill('30000000');
  await pressUntil(button(page, 'Donate').last(), page.getByText('This donation amount is too large'));
  await button(page, '100dkk').click();
  await expect(amount).toHaveValue('100');
  await expect(page.getByText('This donation amount is too large')).toBeHidden();
  await choose(page, 'Donate', 'Pay 100 DKK');
  await expect(page).toHaveURL(/feed/);

  await page.goto(`${backend.url}/settings/payment-history`);
  await page.getByPlaceholder('Search...').fill(' artist DONATION ');
  await expect(page.getByText('Artist subscription')).toBeHidden();
  await page.getByText('100kr.').click();
  const id = page.getByRole('button', { name: 'Transaction ID' });
  await id.click();
  await expect(id).toContainText(await page.evaluate(() => navigator.clipboard.readText()));
});

test('an account for payouts can be finished later', async ({ open }) => {
  const page = await open({ as: 'kor@artist.test', path: '/settings/earnings-payouts' });
  await expect(page.getByText('0kr.')).toBeVisible();
  await choose(page, 'Set up Stripe payouts', 'Enter the half, and go on later');
  await expect(button(page, 'Open Stripe dashboard')).toBeVisible();
  await expect(page.getByText(/Setup required/)).toBeVisible();
  await choose(page, 'Set up Stripe payouts', 'Enter everything');
  await expect(page.getByText(/Ready for payouts/)).toBeVisible();
});

test('a payout is exactly what was typed, and a rejected one comes back', async ({ open, backend }) => {
  const page = await open({ as: ARTIST, path: '/settings/request-payout' });
  const balance = page.getByText(/Available balance/);
  await expect(balance).toContainText('756.50kr.');
  const amount = page.getByPlaceholder('Enter amount');
  await amount.fill('756,51');
  await button(page, 'Confirm').click();
  await expect(page.getByText('Please enter a valid amount')).toBeVisible();
  await amount.fill('12,50');
  await pressUntil(button(page, 'Confirm'), page.getByText('Payout request sent'));
  await expect(balance).toContainText('744kr.');
  const requests = await backend.requests();
  const [sent, ...others] = requests.filter(({ operation }) => operation === 'RequestPayout');
  expect([sent?.variables, others]).toEqual([{ amountInCents: 1250, currency: 'dkk' }, []]);
  await button(page, 'OK').click();
  await expect(page.getByText('Pending')).toBeVisible();

  const controlRoom = await page.context().newPage();
  await controlRoom.goto(`${backend.url}/dev`);
  await button(controlRoom, 'rejected').click();
  await expect(button(controlRoom, 'rejected')).toBeHidden();
  await page.reload();
  await expect(page.getByText('Rejected')).toBeVisible();
  await page.goto(`${backend.url}/settings/earnings-payouts`);
  await expect(page.getByText('756.50kr.')).toBeVisible();
});
