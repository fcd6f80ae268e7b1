import { expect, test } from '../road';

const PHOTO = { path: 'backend/media/files/uploads/images/photos/cabin.jpg', type: 'image/jpeg' };

test('a photo is chosen, cut and published', async ({ start, backend }) => {
  const phone = await start({ as: 'maren@artist.test', path: '/feed?activeTab=profile' });
  await phone.press('Create content');
  await phone.press('Post');
  await phone.type("What's on your mind?", 'From the phone');
  phone.willChoose(PHOTO);
  await phone.press('Add photo');
  await phone.press('Choose from library');
  await phone.press('Apply Crop');
  await phone.press('Post');
  await expect
    .poll(async () => (await backend.requests()).map(({ operation }) => operation))
    .toContain('CreatePost');
  await phone.see('From the phone');
});
