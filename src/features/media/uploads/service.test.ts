/*
 * Tests the upload service from the announcement of a file to its confirmation, with the GraphQL
 * calls and the file functions mocked. Image confirmations go through `graphqlRequest`, those of
 * songs and videos through `graphqlRequestFetch`, so the two mocks are counted apart. Each test
 * starts from answers that let an upload succeed and overrides the one it is about.
 */
import { AppError } from '#/core/api/appError';
import { graphqlRequest, graphqlRequestFetch } from '#/core/api/graphql';
import { copyToCache, type FilePut, putFile, readFileSize } from '#/platform/files';
import { STALLED_AFTER_MS } from './putUpload';
import { uploadAudioMedia, uploadChatAttachment, uploadPublicImageResult, uploadVideoMedia } from './service';

jest.mock('#/core/api/graphql');
jest.mock('#/platform/files');

const request = jest.mocked(graphqlRequest) as unknown as jest.Mock;
const confirm = jest.mocked(graphqlRequestFetch) as unknown as jest.Mock;
const put = jest.mocked(putFile);
const MB = 1024 * 1024;
/**
 * The type is untidy on purpose: it must be announced as `image/jpeg`.
 */
const photo = { uri: 'file:///a.jpg', mimeType: ' Image/JPG ', filename: 'a.jpg' };
/**
 * Neither the type nor the name tells what this is, so only the ending in the uri can, in spite of
 * its capitals and query.
 */
const film = { uri: 'file:///b.MOV?x', mimeType: 'application/octet-stream', filename: ' clip ' };
/**
 * One object answers all three requests for an address; each upload reads the fields it needs.
 */
const target = { uploadUrl: 'put', key: 'key', publicUrl: 'url', mediaId: 'made', objectKey: 'object' };

beforeEach(() => {
  // Also drops answers queued with the `Once` variants, so the defaults have to be set after it.
  jest.resetAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
  request.mockImplementation(async (text: string) =>
    text.includes('ConfirmImage')
      ? { confirmImageUpload: { success: true, key: '', publicUrl: null } }
      : { getImageUploadUrl: target, generateMediaUploadUrl: target, getChatAttachmentUploadUrl: target },
  );
  confirm.mockResolvedValue({ confirmMediaUpload: { success: true, mediaId: 'confirmed' } });
  put.mockResolvedValue({ status: 200, etag: '"tag"' });
  jest.mocked(readFileSize).mockResolvedValue(MB);
  jest.mocked(copyToCache).mockImplementation(async (_, name) => `file:///cache/${name}`);
});
afterEach(() => jest.restoreAllMocks());

// The confirmation brings no address, so the expected one is that from the announcement.
test('a photo is announced, put and confirmed', async () => {
  expect(await uploadPublicImageResult(photo)).toEqual({ key: 'key', publicUrl: 'url' });
  expect(request.mock.calls[0][1].input).toEqual({
    mimeType: 'image/jpeg',
    filename: 'a.jpg',
    isPublic: true,
  });
  expect(put.mock.calls[0]?.[0].headers).toEqual({ 'Content-Type': 'image/jpeg' });
});

// The last column counts requests. Too large a photo fails before it is announced, hence 0; the
// others are announced but never confirmed, hence 1. One byte over 20 MB is enough.
test.each([
  ['is too large', 20 * MB + 1, 200, 'Image exceeds maximum allowed size of 20MB.', 0],
  ['is empty', 0, 200, 'UPLOAD_FAILED', 1],
  ['is refused by the store', MB, 403, 'UPLOAD_FAILED', 1],
  ['gets no status', MB, 0, 'UPLOAD_FAILED', 1],
])('a photo that %s fails', async (_, size, status, message, requests) => {
  jest.mocked(readFileSize).mockResolvedValue(size);
  put.mockResolvedValue({ status, etag: null });
  await expect(uploadPublicImageResult(photo)).rejects.toThrow(message);
  expect(request).toHaveBeenCalledTimes(requests);
});

// `fileSize` claims 1 MB, but the size read from the device is 0, and that one decides before
// anything is put.
test.each([
  ['song', uploadAudioMedia],
  ['video', uploadVideoMedia],
  ['attachment', uploadChatAttachment],
])('a %s whose copy came out empty is not sent', async (_, upload) => {
  jest.mocked(readFileSize).mockResolvedValue(0);
  const song = { uri: 'content://a', mimeType: '', filename: 'a.mp3', fileSize: MB };
  await expect(upload(song, 'artist')).rejects.toThrow('UPLOAD_FAILED');
  expect(put).not.toHaveBeenCalled();
});

test('an upload ends when nothing moves any more, however long it has taken', async () => {
  jest.useFakeTimers();
  let running: FilePut | undefined;
  put.mockImplementation((file) => {
    running = file;
    return new Promise((_, reject) => {
      file.signal.addEventListener('abort', () => reject(new Error('called off')));
    });
  });
  const progress = jest.fn();
  const upload = uploadPublicImageResult(photo, progress);
  // Attached before the clock moves, so the rejection already has a handler when it comes.
  const outcome = expect(upload).rejects.toThrow('UPLOAD_NETWORK_ERROR');
  // Each round stops 1 ms short of the limit and then reports bytes, which starts the wait anew.
  // Three rounds last nearly three times the limit without an abort, and 3 of 4 bytes make 0.75.
  for (const sent of [1, 2, 3]) {
    await jest.advanceTimersByTimeAsync(STALLED_AFTER_MS - 1);
    running?.onSent(sent, 4);
  }
  expect(running?.signal.aborted).toBe(false);
  expect(progress).toHaveBeenLastCalledWith(0.75);
  // Now nothing is reported for the full limit, so the signal aborts.
  await jest.advanceTimersByTimeAsync(STALLED_AFTER_MS);
  await outcome;
});

test('a film is announced as what it is, and the confirmed id counts', async () => {
  const options = { visibility: 'SUBSCRIBERS' } as const;
  expect(await uploadVideoMedia(film, 'artist', options)).toEqual({
    mediaId: 'confirmed',
    objectKey: 'object',
  });
  expect(request.mock.calls[0][1].input).toEqual({
    type: 'VIDEO',
    mimeType: 'video/quicktime',
    filename: 'clip.mov',
    fileSize: MB,
    visibility: 'SUBSCRIBERS',
    artistId: 'artist',
  });
  // The store's etag came in quotation marks and is passed on without them.
  expect(confirm.mock.calls[0][1].input).toEqual({ mediaId: 'made', etag: 'tag' });
  // The ending `.png` rules out a video, and the general type can't make up for it.
  await expect(uploadVideoMedia({ ...film, uri: 'a.png' }, 'artist')).rejects.toThrow('UPLOAD_INVALID_VIDEO');
});

const offline = new AppError({ message: 'Offline', code: 'NETWORK_ERROR' });
const refused = new AppError({ message: 'Unknown', code: 'GRAPHQL_ERROR' });

// Failures of the network and a `success: false` are tried again, up to four tries in all; a
// refusal by the back end ends it at once. After three network failures the default answer
// confirms.
test.each([
  ['three failures of the network', [offline, offline, offline], 'confirmed', 4],
  ['a refusal', [refused], 'Unknown', 1],
  ['four times "not there yet"', [false, false, false, false], 'UPLOAD_CONFIRM_FAILED', 4],
])('the confirmation after %s', async (_, answers, outcome, tries) => {
  jest.useFakeTimers();
  for (const answer of answers) {
    if (answer) confirm.mockRejectedValueOnce(answer);
    else confirm.mockResolvedValueOnce({ confirmMediaUpload: { success: false } });
  }
  // Turns both outcomes into a text, so one table can compare them and a rejection is handled
  // before the clock moves.
  const upload = uploadAudioMedia({ uri: '/a', mimeType: '', filename: '' }, 'artist').then(
    ({ mediaId }) => mediaId,
    (error: Error) => error.message,
  );
  // All four tries and the waits between them must fit into this time.
  await jest.advanceTimersByTimeAsync(6800);
  expect(await upload).toBe(outcome);
  expect(confirm).toHaveBeenCalledTimes(tries);
});

// The mocked put never reports bytes, so the progress told here comes from passing time. It halts
// at 0.95 until the upload is through, and only then tells 1. Status 0 is accepted for a song,
// unlike for a photo.
test('a song seems to move on, and stops shortly before the end', async () => {
  jest.useFakeTimers();
  put.mockImplementation(
    () => new Promise((resolve) => setTimeout(() => resolve({ status: 0, etag: null }), 4000)),
  );
  const onProgress = jest.fn();
  const upload = uploadAudioMedia({ uri: '/a', mimeType: '', filename: 'a.mp3' }, 'artist', { onProgress });
  await jest.advanceTimersByTimeAsync(4000);
  await upload;
  const told = onProgress.mock.calls.map(([fraction]) => fraction);
  expect([told[0], told[8], told.at(-2), told.at(-1)]).toEqual([0.1, 0.9, 0.95, 1]);
});

test('two attachments of one moment are two files, and without a clear yes there is no address', async () => {
  // With the clock standing still, the time alone can't tell the two cached copies apart.
  jest.spyOn(Date, 'now').mockReturnValue(1);
  const attachment = { uri: 'content://x', mimeType: 'audio/mp4', filename: 'voice.M4A' };
  await Promise.all([uploadChatAttachment(attachment), uploadChatAttachment(attachment)]);
  const [first, second] = put.mock.calls.map(([{ uri }]) => uri);
  expect(first).toMatch(/\.m4a$/);
  expect(first).not.toBe(second);

  // An attachment has no later confirmation to catch a failed put, so status 0 counts as a
  // failure.
  put.mockResolvedValue({ status: 0, etag: null });
  await expect(uploadChatAttachment(attachment)).rejects.toThrow('UPLOAD_FAILED');
});
