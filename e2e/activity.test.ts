import type { Page } from '@playwright/test';
import { profileId } from '../backend/seed/accounts';
import { expect, scrollTo, test } from './app';
import type { Backend } from './backend';

const BRANDON = 'brandon@fan.test';
const MAREN = 'maren@artist.test';
const ACTIVITY = '/feed?activeTab=activity';

const row = (page: Page, text: string | RegExp) => page.getByRole('button', { name: text }).first();
const unread = (page: Page) => page.getByRole('img', { name: 'Unread' });

test('a press reads the row and opens what it is about', async ({ open }) => {
  const page = await open({ as: BRANDON, path: '/feed' });
  await expect(page.getByTestId('unread-activity')).toBeVisible();
  await page.getByRole('tab', { name: 'Activity' }).click();

  const like = row(page, /^Maren Skov liked your comment/);
  await scrollTo(page, like);
  await expect(like.getByRole('img', { name: 'Unread' })).toBeVisible();
  await like.click();
  await expect(page.getByText('Three pages from the album’s notebook').first()).toBeVisible();
  await page.goBack();
  await expect(like.getByRole('img', { name: 'Unread' })).toBeHidden();
});
