import { uploadChatAttachment, uploadPublicImage } from '#/features/media/uploads/service';
import { getMediaUploadConfig, uploadChatMedia } from './uploadChatMedia';

jest.mock('#/features/media/uploads/service');

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'warn').mockImplementation();
  jest.mocked(uploadPublicImage).mockImplementation(async ({ uri }) => `https://open/${uri}`);
  jest.mocked(uploadChatAttachment).mockImplementation(async ({ uri }) => `https://chat/${uri}`);
});
afterEach(() => jest.restoreAllMocks());

test.each([
  ['file:///a.HEIC?x=1.png', 'image', 'heic', 'image/heic'],
  ['content://media/17', 'video', 'mp4', 'video/mp4'],
  ['blob:http://here/4f', 'audio', 'm4a', 'audio/mp4'],
  ['file:///a.jpeg', 'gallery', 'jpg', 'image/jpeg'],
] as const)('%s as %s', (uri, type, extension, mimeType) => {
  expect(getMediaUploadConfig(uri, type)).toEqual([extension, mimeType]);
});

test('each picture of a gallery goes up, one that is too large as an attachment', async () => {
  jest.mocked(uploadPublicImage).mockRejectedValueOnce(new Error('too large'));
  const media = { type: 'gallery', url: 'a.jpg', images: ['a.jpg', 'b.jpg', 'HTTPS://far/c.jpg'] } as const;
  expect(await uploadChatMedia({ ...media, images: [...media.images] })).toEqual({
    type: 'gallery',
    url: 'https://chat/a.jpg',
    images: ['https://chat/a.jpg', 'https://open/b.jpg', 'HTTPS://far/c.jpg'],
  });
});

test('a recording that cannot go up fails', async () => {
  jest.mocked(uploadChatAttachment).mockRejectedValue(new Error('no'));
  await expect(uploadChatMedia({ type: 'audio', url: 'file:///a.m4a' })).rejects.toThrow('no');
  expect(uploadPublicImage).not.toHaveBeenCalled();
});
