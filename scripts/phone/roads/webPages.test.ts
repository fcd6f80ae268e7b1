import { profileId } from '../../../backend/seed/accounts';
import { test } from '../road';

const BRANDON = 'brandon@fan.test';

test('who closes the page of Google stays, and who chooses an account is in, also after a new start', async ({
  start,
}) => {
  const phone = await start({ path: '/sign-up' });
  await phone.press('Continue with Google');
  await phone.closePage();
  await phone.press('Continue with Google');
  await phone.choose(/^Brandon Kjær/);
  await phone.see('Discover');

  phone.restart();
  await phone.see('Discover');
});

test('a card is added on a web page, which leads back', async ({ start }) => {
  const phone = await start({ as: BRANDON, path: '/settings/payment-methods' });
  await phone.press('Credit or debit card');
  await phone.choose('A card that works');
  await phone.press('Back to Payment Methods');
  await phone.see(/1881/);
});

test('a link alone tells of no added card', async ({ start }) => {
  const phone = await start({ as: BRANDON, path: '/settings/payment-methods?setup=success' });
  await phone.see('Default payment method');
  await phone.rest();
  await phone.seeNo('Payment method added!');
});

test('when the system has ended the app behind the page for a payout card, its return goes on with that', async ({
  start,
}) => {
  const phone = await start({
    as: 'rasmus@artist.test',
    step: 'artistPayoutAccountSetup',
    path: '/payout-account-setup?fullName=Lille%20Elg&country=Denmark',
  });
  await phone.press('Credit or debit card');
  await phone.choose('A card that works', 'app');
  await phone.see(/1881/);
  await phone.see('Denmark');
});

for (const ended of ['app', 'activity'] as const) {
  test(`who chooses an account of Google is in, also when the system has ended the ${ended} behind the page`, async ({
    start,
  }) => {
    const phone = await start({ path: '/sign-up' });
    await phone.press('Continue with Google');
    await phone.choose(/^Brandon Kjær/, ended);
    await phone.see('Discover');
  });

  test(`a card that was added is told, once, also when the system has ended the ${ended} behind the page`, async ({
    start,
  }) => {
    const phone = await start({ as: BRANDON, path: '/settings/payment-methods' });
    await phone.press('Credit or debit card');
    await phone.choose('A card that works', ended);
    await phone.see('Payment method added!');
    await phone.press('Back to Payment Methods');
    await phone.see(/1881/);
    phone.restart({ path: '/settings/payment-methods?setup=success', ended });
    await phone.see(/1881/);
    await phone.rest();
    await phone.seeNo('Payment method added!');
  });
}

test('a subscription is paid on a web page', async ({ start }) => {
  const phone = await start({
    as: 'oskar@fan.test',
    path: `/artist-subscription?id=${profileId('marenskov')}`,
  });
  await phone.press(/^Subscribe/);
  await phone.press(/^Proceed/);
  await phone.choose('Pay');
  await phone.see('Payment confirmed');
});

test('a second press on the way to a web page opens no other one', async ({ start }) => {
  const phone = await start({ path: '/sign-up' });
  await phone.press('Continue with Google');
  await phone.press('Continue with Google');
  await phone.choose(/^Brandon Kjær/);
  await phone.see('Discover');
});

test('a web page that leads back late takes nobody away from what they do', async ({ start }) => {
  const phone = await start({ as: BRANDON, path: '/settings/payment-methods' });
  await phone.press('Credit or debit card');
  await phone.closePage();
  await phone.press('Go back');
  await phone.see('Appearance');
  phone.leave();
  phone.openLink('rudurivudivi://settings/payment-methods?setup=success');
  await phone.rest();
  await phone.see('Appearance');
});

for (const [page, { presses, ...visit }] of Object.entries({
  'to sign in with Google': { path: '/sign-up', presses: ['Fortsæt med Google'] },
  'for a card': { as: BRANDON, path: '/settings/payment-methods', presses: ['Betalingskort'] },
  'for a subscription': {
    as: 'oskar@fan.test',
    path: `/artist-subscription?id=${profileId('marenskov')}`,
    presses: [/^Abonnér/, /^Fortsæt/],
  },
})) {
  test(`without a browser, the page ${page} says so in the person's language`, async ({ start }) => {
    const phone = await start({ ...visit, language: 'da-DK' });
    phone.handset.hasBrowser = false;
    for (const press of presses) await phone.press(press);
    await phone.see(/^Siden kunne ikke åbnes. Tjek, at din telefon har en browser/);
  });
}
