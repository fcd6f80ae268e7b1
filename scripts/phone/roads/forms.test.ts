/*
 * Fills in forms under the conditions of a phone: a keyboard that Back puts away, an app that is
 * left halfway, and pictures that take time to copy. The tests about pictures set the copying time
 * before they choose, press the sending button while the copy can still be under way, and then
 * read the request at the back end. A form that didn't wait would send its input without the
 * picture, which the screen need not show.
 */
import { seedId } from '../../../backend/seed/seedId';
import { expect, test } from '../road';

const PHOTO = { path: 'backend/media/files/uploads/images/photos/cabin.jpg', type: 'image/jpeg' };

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
  // The second Back leaves the app. The name typed before must outlast that, as the return below
  // shows.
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
  // Suggestions that close on scrolling might do so a moment later, so the phone comes to rest
  // before they are looked for again.
  await phone.rest();
  await phone.see(/Musikhuset/);
});

test('who answers somebody has the keyboard, also after it was put away', async ({ start }) => {
  const phone = await start({ as: 'brandon@fan.test' });
  await phone.press(/^Comment on post by Maren/);
  await phone.press('Reply');
  await phone.see(/^Reply to/);
  // False: this Back takes the keyboard away and leaves the comments open.
  expect(await phone.back()).toBe(false);
  // The same comment is answered again, so the keyboard has to come although the person answered
  // doesn't change.
  await phone.press('Reply');
  await expect.poll(() => phone.isKeyboardShown).toBe(true);
});

test('an application waits for the pictures that the phone is still copying', async ({ start, backend }) => {
  const pitchId = seedId('pitch Songs for slow mornings');
  const phone = await start({ as: 'juno@artist.test', path: `/submit-pitch?pitchId=${pitchId}` });
  await phone.type(/^Which of your songs/, 'The one about noon.');
  // Has to be set before the pictures are chosen. The 1500 ms leave time to press the button
  // during the copy.
  phone.handset.copyingMs = 1500;
  phone.willChoose(PHOTO, PHOTO, PHOTO);
  await phone.press('Add images');
  await phone.press('Choose from library');
  await phone.press('Send pitch');
  await phone.see('Pitch submitted');
  const sent = (await backend.requests()).find(({ operation }) => operation === 'ApplyToPitch');
  // Arrays are compared with their length, so exactly three keys must have been sent: two would
  // mean that one picture was left behind.
  expect(sent?.variables.input).toMatchObject({ attachmentKeys: Array(3).fill(expect.any(String)) });
});

// What isn't named here stays in visit and goes to start as it is: the account with a path in the
// first row, with a step in the second.
for (const { form, field, opener, button, operation, ...visit } of [
  {
    form: 'a profile',
    field: 'Display name',
    opener: 'Edit',
    button: 'Save',
    operation: 'UpdateProfile',
    as: 'brandon@fan.test',
    path: '/edit-profile',
  },
  {
    form: 'a new profile',
    field: 'Bio',
    opener: 'Add photo',
    button: 'Next',
    operation: 'B2bSetup',
    as: 'lydhavn@brand.test',
    step: 'artistProfileSetup',
  },
]) {
  test(`${form} waits for the picture that the phone is still copying`, async ({ start, backend }) => {
    const phone = await start(visit);
    await phone.type(field, 'Harbour songs');
    phone.handset.copyingMs = 1000;
    phone.willChoose(PHOTO);
    await phone.press(opener);
    await phone.press('Choose from library');
    // Not awaited yet, so that the press on the button is already under way while Done is pressed.
    // Its result is collected below, where a failure would end the test.
    const sending = phone.press(button);
    await phone.press('Done');
    await sending;
    const sent = async () => (await backend.requests()).find((request) => request.operation === operation);
    await expect.poll(sent).toMatchObject({ variables: { input: { profileUrl: expect.any(String) } } });
  });
}
