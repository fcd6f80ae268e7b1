/*
 * Drives a running test backend through GraphQL and plain HTTP to pin down how files are uploaded,
 * confirmed and served. A test asks for an upload address with one mutation, puts bytes there with
 * `put`, and then confirms the file or uses its address. One backend and two signed-in senders are
 * shared by all tests, so files and profile changes outlast the test that made them. Faults
 * ordered through `backend.control` are state of that backend too, and are used up by later
 * requests, so the order of steps within a test matters.
 */
import { startTestBackend, type TestBackend } from '../testBackend';

const IMAGE_TARGET = `mutation ($input: ImageUploadUrlInput!) {
  getImageUploadUrl(input: $input) { uploadUrl key publicUrl }
}`;
const CONFIRM_IMAGE = `mutation ($input: ConfirmImageUploadInput!) {
  confirmImageUpload(input: $input) { success publicUrl }
}`;
const MEDIA_TARGET = `mutation ($input: MediaUploadUrlInput!) {
  generateMediaUploadUrl(input: $input) { mediaId uploadUrl objectKey }
}`;
const CONFIRM_MEDIA = `mutation ($input: ConfirmMediaUploadInput!) {
  confirmMediaUpload(input: $input) { success status }
}`;

const UPDATE_PROFILE = `mutation ($input: UpdateProfileInput!) {
  updateProfile(input: $input) { profile { profilePicture } }
}`;

type Send = (query: string, input: object) => Promise<Record<string, string>>;

let backend: TestBackend;
let send: Send;
let sendAsBrandon: Send;
let profileId: string;
beforeAll(async () => {
  backend = await startTestBackend();
  // Binds a token to a sender. GraphQL errors become thrown ones, so a refusal shows as a rejected
  // promise, while a mutation that answers `success: false` resolves as usual. Taking the first
  // value of `data` is enough, since each query here asks for a single field.
  const sendWith =
    (token: string): Send =>
    async (query, input) => {
      const answer = await backend.post('/graphql', { query, variables: { input } }, token);
      const { data, errors } = await answer.json();
      if (errors) throw new Error(errors[0].message);
      return Object.values(data)[0] as Record<string, string>;
    };
  const maren = await backend.signIn('maren@artist.test');
  profileId = maren.user.profileId;
  send = sendWith(maren.token);
  sendAsBrandon = sendWith((await backend.signIn('brandon@fan.test')).token);
});
afterAll(() => backend.stop());

/**
 * Each digit of the default body equals its own offset, so the text of a partial answer tells
 * which bytes were served.
 */
const put = (url = '', type = '', body = '0123456789') =>
  fetch(url, { method: 'PUT', headers: { 'Content-Type': type }, body });

test('a picture is put where it was announced, and its address is its key', async () => {
  const { uploadUrl, key, publicUrl } = await send(IMAGE_TARGET, {
    mimeType: 'image/png',
    filename: 'Me & you.PNG',
  });
  // Nothing has been put yet: confirming too early answers false and doesn't throw.
  expect((await send(CONFIRM_IMAGE, { key })).success).toBe(false);
  expect((await put(uploadUrl, 'image/png')).ok).toBe(true);
  expect(await send(CONFIRM_IMAGE, { key })).toEqual({ success: true, publicUrl });

  expect(new URL(publicUrl ?? '').pathname).toBe(`/${key}`);
  // The filename ends in '.PNG', the key in lower case.
  expect(key).toMatch(/\.png$/);
  // Both ends of a range count, so 2-4 is three of the ten bytes.
  const piece = await fetch(publicUrl ?? '', { headers: { Range: 'bytes=2-4' } });
  expect([piece.status, piece.headers.get('Content-Range'), await piece.text()]).toEqual([
    206,
    'bytes 2-4/10',
    '234',
  ]);
});

test.each([
  ['image/png', true],
  ['image/heic', true],
  ['audio/webm;codecs=opus', true],
  ['image/png,text/html', false],
  ['image/png, image/svg+xml', false],
  ['image/svg+xml', false],
  ['text/html', false],
])('a file of the type %s is taken: %s', async (mimeType, isTaken) => {
  // The name ends in .html in every row, so the outcome can only come from the type.
  const target = send(IMAGE_TARGET, { mimeType, filename: 'a.html' });
  await (isTaken ? target : expect(target).rejects.toThrow("can't be uploaded here"));
});

test('an upload address is good for one file of one type at one place, for a while', async () => {
  const { uploadUrl = '', key = '' } = await send(IMAGE_TARGET, { mimeType: 'image/png', filename: 'a.png' });
  expect((await put(uploadUrl, 'text/html')).status).toBe(403);
  expect((await put(uploadUrl.replace(key, 'uploads/images/other.png'), 'image/png')).status).toBe(403);
  expect((await put(`${backend.url}/${key}`, 'image/png')).status).toBe(403);
  // The mocked clock reaches the backend because it runs in the same process. Sixteen minutes on,
  // the address must have expired.
  const later = Date.now() + 16 * 60_000;
  jest.spyOn(Date, 'now').mockImplementation(() => later);
  expect((await put(uploadUrl, 'image/png')).status).toBe(403);
  // The clock has to go back first, or the puts below would be refused as late, too.
  jest.restoreAllMocks();
  // An empty file is refused without using up the address: the next put to it succeeds, and the
  // one after that finds it spent.
  expect((await put(uploadUrl, 'image/png', '')).status).toBe(400);
  expect((await put(uploadUrl, 'image/png')).status).toBe(200);
  expect((await put(uploadUrl, 'image/png', 'Another picture')).status).toBe(403);
});

test('an upload ends where it gets too large', async () => {
  const { uploadUrl, key } = await send(IMAGE_TARGET, { mimeType: 'image/png', filename: 'a.png' });
  const megabyte = new Uint8Array(1024 * 1024);
  let sent = 0;
  // Chunks are made on demand, one megabyte for each pull, so `sent` tells how far the upload got.
  const tooLong = new ReadableStream({
    pull(controller) {
      sent += 1;
      controller.enqueue(megabyte);
      // Not endless: who doesn't notice that the other side has gone would send for ever.
      if (sent === 100) controller.close();
    },
  });
  const answer = await fetch(uploadUrl ?? '', {
    method: 'PUT',
    headers: { 'Content-Type': 'image/png' },
    body: tooLong,
    duplex: 'half',
  } as RequestInit).catch(() => null); // the client may notice the end before it reads why
  // A connection that broke before an answer was read counts as 413. An answer that did arrive has
  // to be exactly that.
  expect(answer?.status ?? 413).toBe(413);
  // Reaching 100 would mean that the whole body was taken in before it was refused.
  expect(sent).toBeLessThan(100);
  expect((await send(CONFIRM_IMAGE, { key })).success).toBe(false);
});

test("nobody takes somebody else's file, or an address from elsewhere, for their own", async () => {
  const {
    uploadUrl,
    key = '',
    publicUrl,
  } = await send(IMAGE_TARGET, {
    mimeType: 'image/png',
    filename: 'a.png',
  });
  await put(uploadUrl, 'image/png');
  expect((await sendAsBrandon(CONFIRM_IMAGE, { key })).success).toBe(false);

  const { user } = await backend.signIn('brandon@fan.test');
  const choose = (picture: string) =>
    sendAsBrandon(UPDATE_PROFILE, { profileId: user.profileId, profileUrl: picture });
  // In turn: the address of another's file, its bare key, a foreign host, a path with a cut-off
  // percent escape, on which decodeURIComponent throws, and a text that is no address. All must
  // end in the same refusal, and not in an error from parsing.
  const addresses = [publicUrl ?? '', key, 'https://other.test/me.png', `${backend.url}/%E0%A4%A`, 'uploads'];
  for (const address of addresses) {
    await expect(choose(address)).rejects.toThrow("This file isn't one of your uploads.");
  }

  const own = await sendAsBrandon(IMAGE_TARGET, { mimeType: 'image/png', filename: 'me.png' });
  await expect(choose(own.publicUrl ?? '')).rejects.toThrow(); // it has yet to arrive
  await put(own.uploadUrl, 'image/png');
  const shown = { profile: { profilePicture: own.publicUrl } };
  expect(await choose(own.publicUrl ?? '')).toEqual(shown);
  // The second time the picture is already in use, and choosing it again must give the same
  // result.
  expect(await choose(own.publicUrl ?? '')).toEqual(shown);
});

test('what calls itself a picture runs no script when it is opened by itself', async () => {
  const mimeType = 'image/png';
  const { uploadUrl, publicUrl = '' } = await send(IMAGE_TARGET, { mimeType, filename: 'a.png' });
  await put(uploadUrl, mimeType, '<script>alert(1)</script>');
  // The bytes are a script though the type says PNG, and the upload is taken. It is the `sandbox`
  // policy on the answer that keeps a browser from running scripts in it.
  expect((await fetch(publicUrl)).headers.get('Content-Security-Policy')).toBe('sandbox');
});

test('a song is confirmed once it has arrived whole, and opens only by a signed address', async () => {
  const song = { type: 'AUDIO', mimeType: 'audio/mpeg', filename: 'song.mp3', artistId: profileId };
  const { mediaId, uploadUrl, objectKey } = await send(MEDIA_TARGET, song);
  expect((await send(CONFIRM_MEDIA, { mediaId, etag: 'uploaded-1' })).success).toBe(false);

  // Each order covers one upload: the first put gets the 503, the second is only delayed. Both go
  // to the same address, so a failed upload must not use it up.
  await backend.control('faults', { operation: 'Upload', status: 503 });
  expect((await put(uploadUrl, 'audio/mpeg')).status).toBe(503);
  await backend.control('faults', { operation: 'Upload', delayMs: 10 });
  const stored = await put(uploadUrl, 'audio/mpeg');
  // HTTP puts an ETag in double quotes, while the mutation is sent the bare value.
  const etag = stored.headers.get('ETag')?.replaceAll('"', '');
  // A wrong etag must not spoil the upload either: the right one is still accepted afterwards.
  expect((await send(CONFIRM_MEDIA, { mediaId, etag: 'another' })).success).toBe(false);
  expect(await send(CONFIRM_MEDIA, { mediaId, etag })).toEqual({ success: true, status: 'READY' });
  expect((await fetch(`${backend.url}/${objectKey}`)).status).toBe(403);
});

test("fetching a song's or a video's file can fail as ordered, and no picture with it", async () => {
  const [video = '', picture = ''] = await Promise.all(
    ['video/mp4', 'image/png'].map(async (mimeType) => {
      const { uploadUrl, publicUrl } = await send(IMAGE_TARGET, { mimeType, filename: 'file' });
      await put(uploadUrl, mimeType);
      return publicUrl;
    }),
  );
  // The `*` order stands for nine calls, yet no fetch below sees a 500, as it doesn't reach the
  // fetching of files. The two `Stream` orders are used up one by one, in the order given: a 503,
  // a broken connection, then 200 again.
  await backend.control('faults', { operation: '*', times: 9, status: 500 });
  await backend.control('faults', { operation: 'Stream', status: 503 });
  await backend.control('faults', { operation: 'Stream', drop: true });
  // Fetched while both `Stream` orders are still waiting: a picture that used one up would fail
  // here.
  expect((await fetch(picture)).status).toBe(200);
  expect((await fetch(video)).status).toBe(503);
  // The text is read as well, since the connection may break only after the headers have come.
  await expect(fetch(video).then((answer) => answer.text())).rejects.toThrow();
  expect((await fetch(video)).status).toBe(200);
  // Orders that are left over would otherwise stay on the shared backend.
  await backend.control('reset', {});
});
