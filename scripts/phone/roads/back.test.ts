import { expect, test } from '../road';

test('Back closes what lies on top, one after the other, and at last leaves the app', async ({ start }) => {
  const phone = await start({ as: 'brandon@fan.test', path: '/feed' });
  await phone.press('Play Koldt vand by Juno Brask');
  await phone.press('Open music player');
  await phone.see('Close player');
  await phone.back();
  await phone.seeNo('Close player');

  await phone.press(/^Comment on post by Maren/);
  await phone.see(/Add a comment/);
  await phone.back();
  await phone.seeNo(/Add a comment/);
  expect(await phone.back()).toBe(true);
});
