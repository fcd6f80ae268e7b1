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
