import type { Page } from '@playwright/test';
import { profileId } from '../backend/seed/accounts';
import { UPDATE_ARTIST_SUBSCRIPTION_PRICE_MUTATION } from '../src/features/payments/subscriptions/documents';
import { button, expect, pageOpenedBy, pressUntil, pressUntilGone, test } from './app';

const FAN = 'brandon@fan.test';
const FAN_WITHOUT_CARDS = 'freja@fan.test';

const dialog = (page: Page, name: string) => page.getByRole('dialog', { name });

test('a fan pays once, and keeps what is paid for after cancelling', async ({ open, backend }) => {
  const { user } = await backend.session('juno.malmo@artist.test');
  // The id decides whom one pays, whatever name a link gives.
  const path = `/artist-subscription?name=Somebody&id=${user.profileId}`;
  const page = await open({ as: FAN, path });
  await expect(page.getByText('49 DKK monthly • Cancel anytime')).toBeVisible();
  await expect(page.getByText("Juno Brask's subscription")).toBeVisible();
  await button(page, 'Subscribe').click();
  await page.getByRole('radio', { name: 'MASTERCARD •••• 5454' }).click();
  await backend.fault({ operation: 'SubscribeToArtist', delayMs: 1000 });
  const proceed = dialog(page, 'Payment method').getByRole('button').first();
  await proceed.click();
  await proceed.click({ force: true });
  await expect(page).toHaveURL(/feed/);
  const requests = await backend.requests();
  expect(requests.filter(({ operation }) => operation === 'SubscribeToArtist')).toHaveLength(1);

  await page.goto(backend.url + path);
  await expect(page.getByText(/^Renews on \d/)).toBeVisible();
  await button(page, 'Cancel subscription').click();
  await dialog(page, 'Cancel subscription').getByRole('button', { name: 'Cancel subscription' }).click();
  await button(page, 'OK').click();
  await expect(page).toHaveURL(/feed/);
  await page.goto(backend.url + path);
  await button(page, 'Keep subscription').click();
  await expect(page).toHaveURL(/feed/);
});

test('a price that rose while one looked is shown before anything is paid', async ({ open, backend }) => {
  const artist = profileId('amaradelorme');
  const page = await open({ as: FAN, path: `/artist-subscription?id=${artist}` });
  await expect(page.getByText('65 DKK monthly')).toBeVisible();
  await backend.ask('amara@artist.test', UPDATE_ARTIST_SUBSCRIPTION_PRICE_MUTATION, {
    input: { profileId: artist, amount: 90 },
  });
  const proceed = button(page, 'Proceed');
  await button(page, 'Subscribe').click();
  await pressUntilGone(proceed);
  await expect(page.getByText('90 DKK monthly')).toBeVisible();
  await expect(page.getByText('It costs 90 DKK a month now.')).toBeVisible();
  const asked = (await backend.requests()).map(({ operation }) => operation);
  expect(asked).not.toContain('SubscribeToArtist');

  await pressUntil(button(page, 'Subscribe'), proceed);
  await pressUntilGone(proceed);
  await expect(page).toHaveURL(/feed/);
  await page.goto(`${backend.url}/settings/payment-history`);
  await expect(page.getByText('90kr.')).toBeVisible();
});

test('who subscribes already is offered nothing while their subscriptions are on the way', async ({
  open,
  backend,
}) => {
  const page = await open({ as: FAN });
  await backend.fault({ operation: 'MyArtistSubscriptions', delayMs: 2000, times: 3 });
  await page.goto(`${backend.url}/artist-subscription?id=${profileId('marenskov')}`);
  await expect(page.getByText('59 DKK monthly')).toBeVisible();
  await expect(button(page, 'Subscribe')).toBeDisabled();
  await expect(button(page, 'Cancel subscription')).toBeEnabled();
});

test('what is paid by the month can be cancelled, whatever the server leaves out', async ({
  open,
  backend,
}) => {
  const page = await open({ as: FAN });
  await page.route('**/graphql', async (route) => {
    if (!route.request().postData()?.includes('MyArtistSubscriptions')) return route.continue();
    const response = await route.fetch();
    const json = await response.json();
    const listed = json.data.myArtistSubscriptions.map((subscription: object) => ({
      ...subscription,
      artistName: null,
      artistUsername: null,
    }));
    // An earlier one to the same artist has ended.
    const former = { ...listed[0], id: 'former', hasAccess: false, cancelAtPeriodEnd: true };
    json.data.myArtistSubscriptions = [former, ...listed];
    await route.fulfill({ response, json });
  });
  await backend.fault({ operation: 'GetProfile', status: 500, times: 99 });
  await page.goto(`${backend.url}/subscriptions`);
  await button(page, /^Manage subscription/)
    .first()
    .click();
  await expect(page.getByText(/^Renews on \d/)).toBeVisible();
  await button(page, 'Cancel subscription').click();
  await dialog(page, 'Cancel subscription').getByRole('button', { name: 'Cancel subscription' }).click();
  await expect(dialog(page, 'Subscription canceled')).toBeVisible();
  await page.unrouteAll({ behavior: 'ignoreErrors' });
});

test('without a card an invoice is paid, also after leaving the screen', async ({ open }) => {
  const page = await open({ as: FAN_WITHOUT_CARDS });
  await page.getByRole('radio', { name: 'Discover' }).click();
  await page.mouse.move(195, 400);
  const lock = page.getByText('Subscribe to unlock').first();
  await expect(async () => {
    if (!(await lock.isVisible())) await page.mouse.wheel(0, 400);
    await expect(lock).toBeVisible({ timeout: 100 });
  }).toPass({ intervals: [50] });
  await button(page, 'Subscribe').first().click();
  await dialog(page, 'Subscribe to unlock').getByRole('button', { name: 'Subscribe' }).click();
  await expect(page.getByText('49 DKK monthly')).toBeVisible();
  await button(page, 'Subscribe').last().click();
  const invoice = await pageOpenedBy(button(page, 'Proceed'));
  await invoice.close();
  await expect(button(page, 'Subscribe').last()).toBeDisabled();

  const again = await pageOpenedBy(page.getByText('Open invoice'));
  await button(page, 'Go back').last().click();
  await expect(page).toHaveURL(/feed/);
  await button(again, 'Pay').click();
  await expect(page.getByText('Sinus & Sauna, live from the pier')).toBeVisible();
});

test('nobody can pay before the page says whom', async ({ open, backend }) => {
  const { user } = await backend.session('juno.malmo@artist.test');
  await backend.fault({ operation: 'GetProfile', error: 'Down', times: 30 });
  await Promise.all(
    Object.entries({ 'artist-subscription': 'Subscribe', donation: 'Donate' }).map(async ([path, pay]) => {
      const page = await open({ as: FAN, path: `/${path}?id=${user.profileId}` });
      // It asks some more times before it gives up.
      await expect(page.getByText('Unable to load profile.')).toBeVisible({ timeout: 20_000 });
      await expect(button(page, 'Try again')).toBeVisible();
      await expect(button(page, pay)).toBeHidden();
    }),
  );
});

test('cards are added, chosen and removed; what fails is told', async ({ open, backend }) => {
  const page = await open({ as: FAN_WITHOUT_CARDS, path: '/settings/payment-methods' });
  const addCard = async (choice: string) => {
    const form = await pageOpenedBy(button(page, 'Credit or debit card'));
    await button(form, choice).click();
  };
  const added = dialog(page, 'Payment method added!');
  const back = button(page, 'Back to Payment Methods');
  await addCard('A card that the bank refuses');
  await pressUntilGone(back);
  await backend.fault({ operation: 'PaymentMethods', delayMs: 3000 });
  await addCard('A card that works');
  // Who sees that it is looked for doesn't enter it once more.
  await expect(button(page, 'Credit or debit card')).toBeDisabled();
  await expect(added.getByText('VISA •••• 1881')).toBeVisible();
  await pressUntilGone(back);
  await addCard('Cancel');
  await expect(button(page, 'Credit or debit card')).toBeEnabled();
  await expect(added).toBeHidden();

  // A window can get lost behind the others. The next press brings a new one.
  const lost = await pageOpenedBy(button(page, 'Credit or debit card'));
  await expect(button(page, 'Credit or debit card')).toBeEnabled();
  await lost.close();

  const remove = async () => {
    await button(page, 'Actions for MASTERCARD •••• 0002').click();
    await page.locator('#root').getByRole('button', { name: 'Remove' }).click();
    await dialog(page, 'Remove default card?').getByRole('button', { name: 'Remove' }).click();
  };
  await backend.fault({ operation: 'RemovePaymentMethod', error: 'The bank is closed.' });
  await remove();
  await expect(page.getByText('The bank is closed.')).toBeVisible();
  await remove();
  await expect(page.getByText('Other payment methods')).toBeHidden();
  await expect(page.getByText('Default payment method')).toBeVisible();
});

test('a card is added, and told of, while the list of cards fails', async ({ open, backend }) => {
  const page = await open({ as: FAN_WITHOUT_CARDS });
  await backend.fault({ operation: 'PaymentMethods', error: 'No such customer', times: 99 });
  await page.goto(`${backend.url}/settings/payment-methods`);
  // It asks some more times before it gives up.
  await expect(button(page, 'Credit or debit card')).toBeVisible({ timeout: 20_000 });
  const form = await pageOpenedBy(button(page, 'Credit or debit card'));
  await button(form, 'A card that works').click();
  await expect(dialog(page, 'Payment method added!')).toBeVisible({ timeout: 20_000 });
});
