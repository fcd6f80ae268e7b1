import type { Page } from '@playwright/test';
import { expect, pageOpenedBy, test } from './app';

const google = (page: Page) => page.getByRole('button', { name: 'Continue with Google' });

async function chooseAtGoogle(page: Page, who: string) {
  const consent = await pageOpenedBy(google(page));
  await consent.getByRole('button', { name: who }).click();
}

test('who closes the page stays, and who chooses an account is in', async ({ open }) => {
  const page = await open({ path: '/sign-up' });
  const consent = await pageOpenedBy(google(page));
  await consent.getByRole('button', { name: 'Cancel' }).waitFor();
  await consent.close();
  await expect(google(page)).toBeEnabled();
  await chooseAtGoogle(page, 'Maren Skov');
  await expect(page.getByText('This email is not registered as a fan account.')).toBeVisible();
  await chooseAtGoogle(page, 'Brandon Kjær');
  await expect(page).toHaveURL(/feed/);
});

test('somebody new goes on with the sign-up', async ({ open }) => {
  const page = await open({ path: '/sign-up' });
  await chooseAtGoogle(page, 'Somebody new');
  await expect(page.getByText('Finish sign up')).toBeVisible();
});
