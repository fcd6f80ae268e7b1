import { readFileSync, writeFileSync } from 'node:fs';
import sharp from 'sharp';
import type { Backend } from '../../../e2e/backend';
import type { Phone } from '../phone';
import { expect, test } from '../road';

const OWN_PROFILE = { as: 'maren@artist.test', path: '/feed?activeTab=profile' };
const PHOTO = { path: 'backend/media/files/uploads/images/photos/cabin.jpg', type: 'image/jpeg' };
const VIDEO = { path: 'backend/media/files/media/videos/pier-session.mp4', type: 'video/mp4' };
const SONG = { path: 'backend/media/files/media/songs/ebb.m4a', type: 'audio/mp4' };

const expectRequest = (backend: Backend, operation: string) =>
  expect
    .poll(async () => (await backend.requests()).map((request) => request.operation))
    .toContain(operation);

/** Also in a field. */
const expectText = (phone: Phone, text: string) => expect.poll(() => phone.text()).toContain(text);

async function addPhoto(phone: Phone, path = PHOTO.path) {
  phone.willChoose({ ...PHOTO, path });
  await phone.press('Choose from library');
  await phone.press('Apply Crop');
}

test('a photo is chosen, cropped and published, also one that is larger than what is sent', async ({
  start,
  backend,
}, info) => {
  const path = info.outputPath('large.jpg');
  await sharp(PHOTO.path).resize({ width: 4000 }).toFile(path);
  const phone = await start(OWN_PROFILE);
  await phone.press('Create content');
  await phone.press('Post');
  await phone.type("What's on your mind?", 'From the phone');
  await phone.press('Add photo');
  await addPhoto(phone, path);
  await phone.press('Post');
  await expectRequest(backend, 'CreatePost');
});

async function writePost(phone: Phone, text: string) {
  await phone.press('Create content');
  await phone.press('Post');
  await phone.type("What's on your mind?", text);
  await phone.press('Add photo');
  await addPhoto(phone);
}

test('posts go out one after the other, though one leaves the app meanwhile', async ({ start, backend }) => {
  const phone = await start(OWN_PROFILE);
  await backend.fault({ operation: 'Upload', delayMs: 2000, times: 2 });
  for (const text of ['First', 'Second']) {
    await writePost(phone, text);
    await phone.press('Post');
    await phone.seeNo('New post');
  }
  phone.leave();
  expect(phone.hasTimeForUploads).toBe(true);
  await expect
    .poll(async () => (await backend.requests()).filter(({ operation }) => operation === 'CreatePost').length)
    .toBe(2);
  await expect.poll(() => phone.hasTimeForUploads).toBe(false);
});

test('a post goes up though one swipes the app away, and is there when it is opened again', async ({
  start,
  backend,
}) => {
  const phone = await start(OWN_PROFILE);
  await backend.fault({ operation: 'Upload', delayMs: 1500 });
  await writePost(phone, 'Written on the ferry');
  await phone.press('Post');
  await expectRequest(backend, 'Upload');
  phone.swipeAway();
  await expectRequest(backend, 'CreatePost');
  await expect.poll(() => phone.hasTimeForUploads).toBe(false);
  phone.reopen();
  await phone.press('Profile');
  await phone.see('Written on the ferry');
});

test('what was going up when Android ended the app is offered again, and so is what was being written', async ({
  start,
  backend,
}) => {
  const phone = await start(OWN_PROFILE);
  await backend.fault({ operation: 'Upload', delayMs: 60_000 });
  await writePost(phone, 'Written on the ferry');
  await phone.press('Post');
  await expectRequest(backend, 'Upload');
  phone.restart(OWN_PROFILE);
  await phone.see("Couldn't upload Post");

  await phone.press('Create content');
  await phone.press('Post');
  await expectText(phone, 'Written on the ferry');
  await phone.type("What's on your mind?", 'Written on the pier');
  await phone.rest();
  phone.leave();
  await expect
    .poll(() => phone.handset.secureStorage.get('tolvenrik.uploads'))
    .toContain('Written on the pier');
  phone.restart(OWN_PROFILE);
  await phone.press('Create content');
  await phone.press('Post');
  await expectText(phone, 'Written on the pier');
  await phone.press('Post');
  await expectRequest(backend, 'CreatePost');
});

test('what was going up when app and session ended waits for the same artist, with its photo', async ({
  start,
  backend,
}) => {
  const phone = await start(OWN_PROFILE);
  await backend.fault({ operation: 'Upload', delayMs: 60_000 });
  await writePost(phone, 'Written on the ferry');
  await phone.press('Post');
  await expectRequest(backend, 'Upload');
  await backend.fault({ operation: '*', status: 401 });
  phone.restart();
  await phone.press('Artist');
  await phone.type('Your email', OWN_PROFILE.as);
  await phone.press('Log in');
  await phone.see('Verify your email');
  const [mail] = await backend.mail(OWN_PROFILE.as);
  await phone.type(/4 digit code/, mail?.code ?? '');
  await phone.press('Profile');
  await phone.see("Couldn't upload Post");
  await phone.press('Create content');
  await phone.press('Post');
  await expectText(phone, 'Written on the ferry');
  await phone.press('Post');
  await expectRequest(backend, 'CreatePost');
});

test('a video is cut and published, though one leaves the app meanwhile', async ({ start, backend }) => {
  const phone = await start(OWN_PROFILE);
  await phone.press('Create content');
  phone.willChoose(VIDEO);
  await phone.press('Video');
  await phone.see('End: 0:12');
  await phone.rest();
  await phone.drag('Start', { x: 80 });
  await phone.press('Use clip');
  await phone.type('Video title', 'Pier');
  expect(phone.calls('VideoClip.clip')).toHaveLength(1);
  await phone.press('Upload');
  phone.leave();
  await expectRequest(backend, 'CreateVideo');
  phone.comeBack();
  await phone.see('Video uploaded');
});

test('a competition that begins with a video has a picture of it', async ({ start, backend }) => {
  const phone = await start(OWN_PROFILE);
  await phone.press('Create content');
  await phone.press('Competition');
  for (const field of ['Title', 'Short info', 'Description']) await phone.type(field, 'Hum the pier');
  await phone.press('Continue');
  for (const day of ['Start date', 'End date']) {
    await phone.press(day);
    await phone.press('Next month');
    await phone.press(/^15 /);
  }
  await phone.press('Audio');
  await phone.press('Continue');
  phone.willChoose(VIDEO);
  await phone.press('Upload image or video file from library');
  await phone.see('Exclusive');
  await phone.press('Continue');
  await expectRequest(backend, 'CreateCompetition');
  const sent = (await backend.requests()).find(({ operation }) => operation === 'CreateCompetition');
  expect(sent?.variables.input).toMatchObject({ videoKey: expect.any(String), imageKey: expect.any(String) });
});

test("another app's song is published, also when ours has ended meanwhile", async ({ start, backend }) => {
  const phone = await start(OWN_PROFILE);
  await phone.press('Create content');
  await phone.press('Song');
  phone.willChoose(SONG);
  await phone.press('Upload your audio file.');
  await phone.see('ebb.m4a');
  await phone.press('Next');
  await phone.type('Main Artist(s)', 'Maren Skov');
  await phone.press('Genre');
  await phone.press('Folk');
  await phone.press('Add an artwork');
  await phone.press('Continue');
  await addPhoto(phone);
  await backend.fault({ operation: 'Upload', delayMs: 60_000 });
  await phone.press('Upload');
  await expectRequest(backend, 'Upload');

  // What the other app has handed over can't be read any more.
  phone.restart(OWN_PROFILE);
  phone.handset.disk.foreignFiles.clear();
  await phone.press('Create content');
  await phone.press('Song');
  await phone.see('ebb.m4a');
  await phone.press('Next');
  await phone.press('Upload');
  await expectRequest(backend, 'CreateSong');
});

test('who refuses the camera is told nothing; a photo that will be cropped may be of any size', async ({
  start,
}, info) => {
  const path = info.outputPath('large.jpg');
  writeFileSync(path, Buffer.concat([readFileSync(PHOTO.path), Buffer.alloc(21 * 1024 * 1024)]));
  const phone = await start(OWN_PROFILE);
  phone.handset.saysYes = false;
  await phone.press('Create content');
  await phone.press('Event');
  await phone.see('Add cover image');
  await phone.rest();
  const form = phone.text();
  await phone.press('Add cover image');
  await phone.press('Take photo');
  await phone.rest();
  expect(phone.text()).toBe(form);

  phone.willChoose({ ...PHOTO, path });
  await phone.press('Add cover image');
  await phone.press('Choose from library');
  await phone.see('Crop for event details');
});

test('a broken photo says so, and one from the camera becomes the profile picture', async ({ start }) => {
  const phone = await start({ as: 'brandon@fan.test', path: '/edit-profile' });
  phone.willChoose({ path: 'package.json', type: 'image/jpeg' });
  await phone.press('Edit');
  await phone.press('Choose from library');
  await phone.see(/photo can't be opened/);
  await phone.press('Cancel');

  phone.willChoose(PHOTO);
  await phone.press('Edit');
  await phone.press('Take photo');
  await phone.press('Done');
  await phone.press('Save');
  await phone.see('Profile updated');
});
