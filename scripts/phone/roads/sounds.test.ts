import { profileId } from '../../../backend/seed/accounts';
import { expect, test } from '../road';

const BRANDON = 'brandon@fan.test';
const CONVERSATION = [profileId('brandon'), profileId('marenskov')].sort().join('_');

test('a voice message makes room for the microphone and for music, and never starts by itself', async ({
  start,
}) => {
  const phone = await start({ as: BRANDON, path: '/feed' });
  await phone.press('Play Koldt vand by Juno Brask');
  await phone.press('Pause');
  phone.openLink(`rudurivudivi://direct-message?id=${CONVERSATION}`);
  await phone.press('Voice message');
  await phone.press('Send voice message');

  await phone.press('Play voice message');
  await expect.poll(() => phone.heard).toEqual(['a sound']);
  await phone.press('Voice message');
  await expect.poll(() => phone.heard).toEqual(['the microphone']);
  await phone.press('Discard voice message');
  await expect.poll(() => phone.heard).toEqual([]);

  await phone.press('Play voice message');
  await expect.poll(() => phone.heard).toEqual(['a sound']);
  phone.pullOutHeadphones();
  await expect.poll(() => phone.heard).toEqual([]);

  await phone.press('Play voice message');
  await expect.poll(() => phone.heard).toEqual(['a sound']);
  phone.leave();
  phone.music.lockScreen.play();
  await expect.poll(() => phone.heard).toEqual(['Koldt vand']);
  phone.comeBack();
  await phone.rest();
  expect(phone.heard).toEqual(['Koldt vand']);
});
