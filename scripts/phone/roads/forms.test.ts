import { expect, test } from '../road';

test('Back leaves the app from the first step, and what was typed is there on the return', async ({
  start,
}) => {
  const phone = await start();
  // Who has no profile yet has no conversations either.
  phone.expectFault(/This query of chats is not allowed/);
  await phone.press('Fan');
  await phone.press('Continue with Google');
  await phone.choose('Somebody new');
  await phone.type('yourusername', 'nora');
  await phone.back();
  expect(await phone.back()).toBe(true);
  phone.comeBack();
  await phone.see('Finish sign up');
  expect(phone.text()).toContain('nora');
});

test('places can be scrolled to while they are suggested', async ({ start }) => {
  const phone = await start({ as: 'maren@artist.test', path: '/feed?activeTab=profile' });
  await phone.press('Create content');
  await phone.press('Event');
  await phone.type('Address', 'Aarhus');
  await phone.see(/Musikhuset/);
  await phone.scroll('Address');
  await phone.rest();
  await phone.see(/Musikhuset/);
});

test('who answers somebody has the keyboard, also after it was put away', async ({ start }) => {
  const phone = await start({ as: 'brandon@fan.test' });
  await phone.press(/^Comment on post by Maren/);
  await phone.press('Reply');
  await phone.see(/^Reply to/);
  expect(await phone.back()).toBe(false);
  await phone.press('Reply');
  await expect.poll(() => phone.isKeyboardShown).toBe(true);
});
