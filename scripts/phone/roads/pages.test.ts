import { test } from '../road';

test('who closes the page of Google stays, and who chooses an account is in', async ({ start }) => {
  const phone = await start({ path: '/sign-up' });
  await phone.press('Continue with Google');
  await phone.closePage();
  await phone.press('Continue with Google');
  await phone.choose(/Brandon Kjær/);
  await phone.see('Discover');

  phone.restart();
  await phone.see('Discover');
});
