import { profileId } from '../backend/seed/accounts';
import { seedId } from '../backend/seed/seedId';
import { UPDATE_ARTIST_MESSAGE_BUNDLES_MUTATION } from '../src/features/payments/messageBundles/documents';
import { expect, pageOpenedBy, pressUntil, takesPresses, test } from './app';
import { countRequests } from './backend';

const BRANDON = 'brandon@fan.test';
const FREJA = 'freja@fan.test';

test('a fan chooses an artist, buys a bundle once, and can write', async ({ open, backend }) => {
  const page = await open({ as: BRANDON, path: '/feed?activeTab=chats' });
  await page.getByRole('button', { name: 'New message' }).click();
  await page.getByRole('textbox', { name: 'Search' }).fill('juno');
  await expect(page.getByRole('button', { name: 'Juno Brask' })).toHaveCount(2);
  await page.getByRole('button', { name: 'Juno Brask' }).filter({ hasText: 'junobrask' }).click();
  await page.getByRole('button', { name: 'View message bundles' }).click();
  await expect(page.getByRole('radio', { name: 'VISA •••• 4242' })).toBeChecked();

  await backend.fault({ operation: 'initiateDmBundlePurchase', delayMs: 1500 });
  const bundle = page.getByRole('button', { name: 'One patch cable' });
  await expect(bundle).toContainText('45 DKK');
  await pressUntil(bundle, bundle.and(page.locator('[aria-busy=true]')));
  await bundle.click({ force: true });
  await expect(page.getByLabel('Message input')).toBeEditable();
  const requests = await backend.requests();
  expect(requests.filter(({ operation }) => operation === 'InitiateDmBundlePurchase')).toHaveLength(1);
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByText('Suggested')).toBeVisible();
});

test('a bundle that has become dearer is shown before anything is paid', async ({ open, backend }) => {
  const artist = profileId('junobrask');
  const page = await open({ as: BRANDON, path: `/dm-access?id=${artist}&bundles=1` });
  const bundle = page.getByRole('button', { name: 'One patch cable' });
  await expect(bundle).toContainText('45 DKK');
  // Otherwise the list follows by itself every few seconds.
  await backend.fault({ operation: 'GetDmAccess', delayMs: 1500 });
  await backend.ask('juno@artist.test', UPDATE_ARTIST_MESSAGE_BUNDLES_MUTATION, {
    input: {
      profileId: artist,
      bundles: [
        {
          id: seedId('bundle junobrask 3'),
          name: 'One patch cable',
          messageCount: 3,
          price: 90,
          isActive: true,
        },
      ],
    },
  });
  await bundle.click();
  await expect(bundle).toContainText('90 DKK');
  const purchases = async () =>
    (await backend.requests()).filter(({ operation }) => operation === 'InitiateDmBundlePurchase');
  expect(await purchases()).toHaveLength(0);
  await pressUntil(bundle, page.getByLabel('Message input'));
  expect(await purchases()).toHaveLength(1);
});

test('an invoice that was closed is opened again, and paid it leads to the thread', async ({
  open,
  backend,
}) => {
  const { user } = await backend.session('maren@artist.test');
  const page = await open({ as: FREJA, path: `/dm-access?id=${user.profileId}&bundles=1` });
  // She has one message left, so she gets to the thread at once.
  await page.getByLabel('Message input').fill('Hej');
  await page.getByRole('button', { name: 'Send message' }).click();
  await expect(page.getByText('Sent ✓')).toBeVisible();
  await page.goto(`${backend.url}/dm-access?id=${user.profileId}&bundles=1`);

  const bundle = page.getByRole('button', { name: 'A few words' });
  const invoice = await pageOpenedBy(bundle);
  await expect(invoice.getByText('5 messages to Maren Skov')).toBeVisible();
  const address = invoice.url();
  await invoice.close();
  await expect(page.getByText('Your payment is still open.')).toBeVisible();
  const again = await pageOpenedBy(bundle);
  await expect(again).toHaveURL(address);
  await again.getByRole('button', { name: 'Pay' }).click();
  await expect(page.getByLabel('Message input')).toBeEditable();
});

for (const [who, path] of Object.entries({ 'who looks around': '', 'who wants to buy': '&bundles=1' })) {
  test(`${who} without a subscription gets one first, and then sees the bundles`, async ({
    open,
    backend,
  }) => {
    const { user } = await backend.session('maren@artist.test');
    const page = await open({ as: 'mikkel@fan.test', path: `/dm-access?id=${user.profileId}${path}` });
    const question = page.getByRole('dialog', { name: 'Subscribe to unlock' });
    if (!path) await page.getByRole('button', { name: 'View message bundles' }).click();
    await question.getByRole('button', { name: 'Subscribe' }).click();
    await expect(page.getByText('59 DKK monthly')).toBeVisible();
    await page.getByRole('button', { name: 'Subscribe', exact: true }).last().click();
    const invoice = await pageOpenedBy(page.getByRole('button', { name: 'Proceed' }));
    await invoice.getByRole('button', { name: 'Pay' }).click();
    await expect(page.getByRole('button', { name: 'A few words' })).toBeVisible();
  });
}

test('on a low phone, what the bank says is in sight', async ({ open, backend }) => {
  const path = `/dm-access?id=${profileId('junobrask')}&bundles=1`;
  const page = await open({ as: BRANDON, path, screen: { width: 360, height: 640 } });
  await backend.fault({ operation: 'initiateDmBundlePurchase', error: 'The bank said no.' });
  const tabBar = await page.getByRole('tablist').boundingBox();
  const notice = page.getByText('The bank said no.');
  await pressUntil(page.getByRole('button', { name: 'One patch cable' }), notice);
  await expect.poll(async () => (await notice.boundingBox())?.y).toBeLessThan((tabBar?.y ?? 0) - 20);
});

test('who misses the tab bar buys nothing, and the thread says what was paid', async ({ open, backend }) => {
  const path = `/dm-access?id=${profileId('junobrask')}&bundles=1`;
  const page = await open({ as: BRANDON, path, screen: { width: 360, height: 640 } });
  const bundle = page.getByRole('button', { name: 'A whole rack' });
  await expect(page.getByRole('radio', { name: 'VISA •••• 4242' })).toBeVisible();
  await takesPresses(page);
  const tab = await page.getByRole('tab', { name: 'Explore' }).boundingBox();
  const { x, y: top, height } = tab ?? { x: 0, y: 0, height: 0 };
  await page.mouse.click(x + 20, top + height + 8);

  // Now its upper edge looks out above the bar.
  const edges = () => bundle.evaluate((row) => row.getBoundingClientRect().toJSON());
  await page.mouse.move(x, 200);
  await page.mouse.wheel(0, (await edges()).top - (top - 15));
  await expect.poll(async () => (await edges()).top).toBeLessThan(top - 10);
  await expect(async () => {
    await page.mouse.click(x + 20, top - 5);
    await page.mouse.click(x + 20, top - 10);
    expect((await edges()).bottom).toBeLessThan(top - 12);
  }).toPass();
  expect(await countRequests(backend, 'InitiateDmBundlePurchase')).toBe(0);

  await pressUntil(bundle, page.getByText('Paid: 15 messages, 199 DKK'));
  await expect(page.getByLabel('Message input')).toBeEditable();
});

test('while the rows make room for the cards, they take no press', async ({ open, backend }) => {
  await backend.fault({ operation: 'PaymentMethods', delayMs: 2000 });
  const page = await open({ as: BRANDON, path: `/dm-access?id=${profileId('junobrask')}&bundles=1` });
  const bundle = page.getByRole('button', { name: 'A whole rack' });
  await expect(bundle).toBeDisabled();
  const underFinger = await bundle.evaluate((row) => {
    const { left, top, height } = row.getBoundingClientRect();
    return new Promise((resolve) => {
      new MutationObserver(() => {
        if (!document.querySelector('[role=radio]')) return;
        resolve(document.elementFromPoint(left + 20, top + height / 2)?.getAttribute('data-testid'));
      }).observe(document.body, { childList: true, subtree: true });
    });
  });
  expect(underFinger).toBe('early-press-shield');
});
