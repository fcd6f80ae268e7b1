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

let backend: TestBackend;
let send: (query: string, input: object) => Promise<Record<string, string>>;
let profileId: string;
beforeAll(async () => {
  backend = await startTestBackend();
  const { token, user } = await backend.signIn('maren@artist.test');
  profileId = user.profileId;
  send = async (query, input) => {
    const { data, errors } = await (
      await backend.post('/graphql', { query, variables: { input } }, token)
    ).json();
    if (errors) throw new Error(errors[0].message);
    return Object.values(data)[0] as Record<string, string>;
  };
});
afterAll(() => backend.stop());

const put = (url = '', type = '', body = '0123456789') =>
  fetch(url, { method: 'PUT', headers: { 'Content-Type': type }, body });

test('a picture is put where it was announced, and its address is its key', async () => {
  const { uploadUrl, key, publicUrl } = await send(IMAGE_TARGET, {
    mimeType: 'image/png',
    filename: 'Me & you.PNG',
  });
  expect((await send(CONFIRM_IMAGE, { key })).success).toBe(false);
  expect((await put(uploadUrl, 'image/png')).ok).toBe(true);
  expect(await send(CONFIRM_IMAGE, { key })).toEqual({ success: true, publicUrl });

  expect(new URL(publicUrl ?? '').pathname).toBe(`/${key}`);
  expect(key).toMatch(/\.png$/);
  const piece = await fetch(publicUrl ?? '', { headers: { Range: 'bytes=2-4' } });
  expect([piece.status, piece.headers.get('Content-Range'), await piece.text()]).toEqual([
    206,
    'bytes 2-4/10',
    '234',
  ]);
});

test('an upload address is good for one key, one type, one method and a while', async () => {
  const { uploadUrl = '', key = '' } = await send(IMAGE_TARGET, { mimeType: 'image/png', filename: 'a.png' });
  expect((await put(uploadUrl, 'text/html')).status).toBe(403);
  expect((await put(uploadUrl.replace(key, 'uploads/images/other.png'), 'image/png')).status).toBe(403);
  expect((await put(`${backend.url}/${key}`, 'image/png')).status).toBe(403);
  const later = Date.now() + 16 * 60_000;
  jest.spyOn(Date, 'now').mockImplementation(() => later);
  expect((await put(uploadUrl, 'image/png')).status).toBe(403);
  jest.restoreAllMocks();
});

test('a page is no picture, whatever it calls itself', async () => {
  const page = { mimeType: 'text/html', filename: 'a.png' };
  await expect(send(IMAGE_TARGET, page)).rejects.toThrow("can't be uploaded here");

  // Browsers take the last of several types, and run any XML.
  const mimeType = 'image/png, text/html';
  const { uploadUrl, publicUrl = '' } = await send(IMAGE_TARGET, { mimeType, filename: 'a.png' });
  await put(uploadUrl, mimeType, '<script>alert(1)</script>');
  expect((await fetch(publicUrl)).headers.get('Content-Security-Policy')).toBe('sandbox');
});

test('a song is confirmed once it has arrived whole, and opens only by a signed address', async () => {
  const song = { type: 'AUDIO', mimeType: 'audio/mpeg', filename: 'song.mp3', artistId: profileId };
  const { mediaId, uploadUrl, objectKey } = await send(MEDIA_TARGET, song);
  expect((await send(CONFIRM_MEDIA, { mediaId, etag: 'uploaded-1' })).success).toBe(false);

  await backend.control('faults', { operation: 'Upload', status: 503 });
  expect((await put(uploadUrl, 'audio/mpeg')).status).toBe(503);
  await backend.control('faults', { operation: 'Upload', delayMs: 10 });
  const stored = await put(uploadUrl, 'audio/mpeg');
  const etag = stored.headers.get('ETag')?.replaceAll('"', '');
  expect((await send(CONFIRM_MEDIA, { mediaId, etag: 'another' })).success).toBe(false);
  expect(await send(CONFIRM_MEDIA, { mediaId, etag })).toEqual({ success: true, status: 'READY' });
  expect((await fetch(`${backend.url}/${objectKey}`)).status).toBe(403);
});
