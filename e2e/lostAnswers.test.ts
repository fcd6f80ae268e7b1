import type { Page } from '@playwright/test';
import { profileId } from '../backend/seed/accounts';
import { seedId } from '../backend/seed/seedId';
import { button, cardWith, chooseDay, chooseFiles, expect, pressUntil, pressUntilGone, test } from './app';
import { countRequests } from './backend';

const PHOTO = 'backend/media/files/uploads/images/photos/three-cups.jpg';
const BRANDON = 'brandon@fan.test';
const MAREN = 'maren@artist.test';

/** What is carried out although its answer is lost: the way to its button, the button, and what says that it is done. */
const SENT: Record<
  string,
  { as: string; path: string; fill: (page: Page) => Promise<unknown>; send: string; done: string }
> = {
  RequestPayout: {
    as: MAREN,
    path: '/settings/request-payout',
    fill: (page) => page.getByPlaceholder('Enter amount').fill('100'),
    send: 'Confirm',
    done: 'Payout request sent',
  },
  CreatePledge: {
    as: BRANDON,
    path: '/create-pledge',
    async fill(page) {
      await page.getByLabel('Pledge title').fill('Juno in the botanical garden');
      await page.getByLabel('Pledge description').fill('Under the palms, in winter.');
      await page.getByLabel('Amount').fill('1000');
      await chooseDay(page, 'End date');
    },
    send: 'Create pledge',
    done: 'Pledge created',
  },
  CreateEntry: {
    as: BRANDON,
    path: `/competition-detail?competitionId=${seedId('rasmuselgaard competition Your rehearsal room 0')}`,
    async fill(page) {
      await button(page, 'Participate').click();
      await chooseFiles(button(page, 'Photo'), PHOTO);
    },
    send: 'Post',
    done: 'Entry submitted',
  },
  CreatePitch: {
    as: 'kystlinje@brand.test',
    path: '/feed?activeTab=marketplace',
    async fill(page) {
      await button(page, 'Create pitch').click();
      await page.getByLabel('Campaign title').fill('Songs for the late shift');
      await button(page, 'Category').click();
      await button(page, 'Music').click();
      await page.getByLabel('Honorarium').fill('1500');
      await chooseDay(page, 'Deadline');
      await button(page, 'Add cover image').click();
      await chooseFiles(button(page, 'Choose from library'), PHOTO);
      await pressUntilGone(button(page, 'Apply Crop'));
    },
    send: 'Upload',
    done: 'Pitch published',
  },
  SendInvitation: {
    as: 'kystlinje@brand.test',
    path: `/application-details?applicationId=${seedId(`application marenskov ${seedId('pitch Songs for slow mornings')}`)}`,
    async fill(page) {
      await button(page, 'Send invitation').click();
      await button(page, 'Continue').click();
      await expect(page.getByText('Send collaboration invitation?')).toBeVisible();
    },
    send: 'Send invitation',
    done: 'Invitation sent',
  },
  ClosePitch: {
    as: 'kystlinje@brand.test',
    path: `/pitch-details?pitchId=${seedId('pitch Songs for slow mornings')}`,
    fill: (page) => expect(button(page, 'Close applications')).toBeVisible(),
    send: 'Close applications',
    done: 'Closed',
  },
  CreatePost: {
    as: MAREN,
    path: '/feed?activeTab=profile',
    async fill(page) {
      await button(page, 'Create content').click();
      await button(page, 'Post').click();
      await page.getByPlaceholder("What's on your mind?").fill('Mist over the pier');
      await button(page, 'Add photo').click();
      await chooseFiles(button(page, 'Choose from library'), PHOTO);
      await pressUntilGone(button(page, 'Apply Crop'));
    },
    send: 'Post',
    done: 'Post uploaded',
  },
};

for (const [operation, { as, path, fill, send, done }] of Object.entries(SENT)) {
  test(`${operation} is sent once, also when its answer is lost`, async ({ open, backend }) => {
    const page = await open({ as, path });
    await fill(page);
    await backend.fault({ operation, drop: 'answer' });
    await pressUntil(button(page, send).last(), page.getByText(done));
    expect(await countRequests(backend, operation)).toBe(1);
  });
}

test('a payout of which nobody knows is not sent again', async ({ open, backend }) => {
  const page = await open({ as: MAREN, path: '/settings/request-payout' });
  const amount = page.getByPlaceholder('Enter amount');
  await amount.fill('100');
  await backend.fault({ operation: 'RequestPayout', drop: 'answer' });
  // The connection is lost for good, just after the request has left.
  const isLost = { now: false };
  await page.route('**/graphql', async (route) => {
    if (isLost.now) return route.abort();
    isLost.now = route.request().postData()?.includes('RequestPayout') ?? false;
    await route.continue();
  });
  await button(page, 'Confirm').click();
  await expect(page.getByText('Your request may have been sent.')).toBeVisible();
  await expect(amount).toHaveValue('');

  isLost.now = false;
  await page.unroute('**/graphql');
  await amount.fill('100');
  await pressUntil(button(page, 'Confirm'), page.getByText('Payout request sent'));
  expect(await countRequests(backend, 'RequestPayout')).toBe(1);
});

test('a payout goes out, too, while the earlier ones can’t be listed', async ({ open, backend }) => {
  const page = await open({ as: MAREN, path: '/settings/request-payout' });
  await page.getByPlaceholder('Enter amount').fill('100');
  await backend.fault({ operation: 'MyPayoutRequests', error: 'Too many payouts.', times: 9 });
  await backend.fault({ operation: 'RequestPayout', drop: 'answer' });
  await button(page, 'Confirm').click();
  await expect(page.getByText('Your request may have been sent.')).toBeVisible();
  expect(await countRequests(backend, 'RequestPayout')).toBe(1);
});

test('what was paid for is open, and what was deleted is gone, though the answer was lost', async ({
  open,
  backend,
}) => {
  const juno = profileId('juno.brask.jazz');
  const page = await open({ as: BRANDON, path: `/artist-subscription?id=${juno}` });
  await backend.fault({ operation: 'SubscribeToArtist', drop: 'answer' });
  await button(page, 'Subscribe').click();
  await button(page, 'Proceed').click();
  await expect(button(page, 'Proceed')).toBeHidden();
  await page.goto(`${backend.url}/artist-subscription?id=${juno}`);
  await expect(page.getByText(/^Renews on \d/)).toBeVisible();

  await button(page, 'Cancel subscription').click();
  await backend.fault({ operation: 'UnsubscribeFromArtist', drop: 'answer' });
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel subscription' }).click();
  await expect(page.getByText('Subscription canceled')).toBeVisible();

  await page.goto(`${backend.url}/settings/payment-methods`);
  const cardMenu = button(page, 'Actions for MASTERCARD •••• 5454');
  await cardMenu.click();
  await button(page, 'Remove').click();
  await backend.fault({ operation: 'RemovePaymentMethod', drop: 'answer' });
  await page
    .getByRole('dialog', { name: 'Remove payment method?' })
    .getByRole('button', { name: 'Remove' })
    .click();
  await expect(cardMenu).toBeHidden();
  await expect(page.getByText('Network error. Please check your connection.')).toBeHidden();

  await page.goto(`${backend.url}/my-pledges`);
  await button(page, 'Actions').click();
  await button(page, 'Delete').click();
  await backend.fault({ operation: 'DeletePledge', drop: 'answer' });
  await page.getByRole('dialog', { name: 'Delete pledge?' }).getByText('Delete', { exact: true }).click();
  await expect(page.getByText('No pledges yet')).toBeVisible();
  await expect(page.getByText('Unable to delete this pledge. Please try again.')).toBeHidden();
});

test('a deleted pledge and a removed card are gone before their lists have come anew', async ({
  open,
  backend,
}) => {
  const page = await open({ as: BRANDON, path: '/my-pledges' });
  await button(page, 'Actions').click();
  await button(page, 'Delete').click();
  await backend.fault({ operation: 'GetPledgesByFanProfileId', delayMs: 30_000, times: 9 });
  await page.getByRole('dialog', { name: 'Delete pledge?' }).getByText('Delete', { exact: true }).click();
  await expect(page.getByText('No pledges yet')).toBeVisible();

  await page.goto(`${backend.url}/settings/payment-methods`);
  const cardMenu = button(page, 'Actions for MASTERCARD •••• 5454');
  await cardMenu.click();
  await button(page, 'Remove').click();
  await backend.fault({ operation: 'PaymentMethods', delayMs: 30_000, times: 9 });
  await page
    .getByRole('dialog', { name: 'Remove payment method?' })
    .getByRole('button', { name: 'Remove' })
    .click();
  await expect(cardMenu).toBeHidden();
});

test('a post that is being deleted can’t be deleted twice', async ({ open, backend }) => {
  const page = await open({ as: MAREN });
  const text = page.getByText('somewhere between Aarhus and Odden');
  const question = page.getByRole('dialog', { name: 'Delete post?' });
  await cardWith(page, text)
    .getByRole('button', { name: /^Post options/ })
    .click();
  await button(page, 'Delete').click();
  await backend.fault({ operation: 'DeletePost', delayMs: 2000 });
  await question.getByRole('button', { name: 'Delete' }).click();
  await expect(question.locator('[aria-busy=true]')).toBeVisible();
  await expect(question).toBeHidden();
  await expect(text).toBeHidden();
});

test('a post that was deleted without an answer leaves the feed', async ({ open, backend }) => {
  const page = await open({ as: MAREN });
  const text = page.getByText('somewhere between Aarhus and Odden');
  await cardWith(page, text)
    .getByRole('button', { name: /^Post options/ })
    .click();
  await button(page, 'Delete').click();
  await backend.fault({ operation: 'DeletePost', drop: 'answer' });
  await page.getByRole('dialog', { name: 'Delete post?' }).getByRole('button', { name: 'Delete' }).click();
  await expect(text).toBeHidden();
  // A notice would still be there.
  expect(await page.getByText('Network error. Please check your connection.').isVisible()).toBe(false);
});
