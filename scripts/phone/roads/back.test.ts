/*
 * Opens screens and takes them away again with Back, looking after the steps at what is still
 * there. The answer to Back matters too: true means that the app was left, false that something
 * inside it took the press. The set-up test also reads the back end's requests, since the screen
 * alone doesn't tell which price was sent.
 */
import { profileId } from '../../../backend/seed/accounts';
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
  // With the player and the comments closed nothing is left to go back to, so this press leaves
  // the app.
  expect(await phone.back()).toBe(true);
});

test("Back from the last step of an artist's set-up leads to prices that can still be changed", async ({
  start,
  backend,
}) => {
  await fetch(`${backend.url}/dev/approve`, {
    method: 'POST',
    body: JSON.stringify({ profileId: profileId('sonjatvede') }),
  });
  const phone = await start({ as: 'sonja@artist.test', step: 'artistProfileSetup' });
  phone.willChoose({ path: 'backend/media/files/uploads/images/photos/antlers.jpg', type: 'image/jpeg' });
  await phone.press('Add photo');
  await phone.press('Choose from library');
  await phone.press('Done');
  await phone.type('Bio', 'Harbour songs.');
  await phone.press('Next');
  await phone.type('Amount', '49');
  await phone.press('Next');
  await phone.type('Messages', '10');
  await phone.type('Price', '100');
  await phone.press('Next');
  await phone.press('Skip');
  await phone.see('Maybe later');
  await phone.back();
  // The earlier step has to come back with a field that takes input: 100 was typed before, 120
  // replaces it.
  await phone.type('Price', '120');
  await phone.press('Next');
  await phone.see('Maybe later');
  // The set-up can have been sent more than once, so the last request counts: it must hold 120,
  // not 100.
  const setups = (await backend.requests()).filter(({ operation }) => operation === 'ArtistSetup');
  expect(setups.at(-1)?.variables.input).toMatchObject({ bundles: [{ messageCount: 10, price: 120 }] });
});

test('who looks into the form of a post is back at the post, and then where it was opened', async ({
  start,
}) => {
  const phone = await start({ as: 'maren@artist.test', path: '/feed?activeTab=activity' });
  await phone.press(/commented on your post/);
  await phone.press('Post options for Maren Skov');
  await phone.press('Edit');
  await phone.see('Save changes');
  await phone.back();
  await phone.seeNo('Save changes');
  await phone.see('Post options for Maren Skov');
  // False, because under the post lies the activity list it was opened from, which is still inside
  // the app.
  expect(await phone.back()).toBe(false);
  await phone.see('Mark all read');
});
