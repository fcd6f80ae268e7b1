import { queryClient } from '#/core/query/queryClient';
import { signIn } from '#/core/testing/session';
import { type CachedFeed, FEED_TABS, feedKeys } from '#/features/catalogue/feedPosts/records';
import { createVideo, getVideosByArtist, updateVideo } from '#/features/catalogue/videos/service';
import { uploadPublicImageResult, uploadVideoMedia } from '#/features/media/uploads/service';
import { coverAsset, EMPTY_VIDEO, type VideoForm, videoUpload } from './videoUpload';

jest.mock('#/features/catalogue/videos/service');
jest.mock('#/features/media/uploads/service');

const VIDEO = {
  id: 'video-1',
  userId: 'maren',
  profileId: 'profile',
  mediaId: 'medium',
  title: 'Night',
  description: '',
  coverImageUrl: 'https://files.test/new.jpg',
  coverImageKey: 'new.jpg',
  isExclusive: false,
  isPublished: true,
  videoUrl: 'https://files.test/night.mp4',
  videoUrlExpiresIn: 3600,
  createdAt: '2026-12-23T20:00:00.000Z',
  updatedAt: '2026-12-23T20:00:00.000Z',
};
const FORM: VideoForm = {
  ...EMPTY_VIDEO,
  title: 'Night',
  video: { uri: 'file:///night.mp4', mimeType: 'video/mp4', filename: 'night' },
  cover: coverAsset('file:///cover.jpg'),
};

const work = (form: VideoForm, itemId: string | null): Parameters<typeof videoUpload.upload>[0] => ({
  profileId: 'profile',
  itemId,
  form,
  onProgress: () => {},
  send: (request) => request(),
});

const feed = () =>
  queryClient
    .getQueryData<CachedFeed>(feedKeys.posts('profile', FEED_TABS.FOLLOWING))
    ?.pages.flatMap(({ posts }) => posts.map(({ id }) => id));

beforeEach(() => {
  signIn();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  jest.mocked(uploadVideoMedia).mockResolvedValue({ mediaId: 'medium', objectKey: 'night.mp4' });
  jest.mocked(uploadPublicImageResult).mockRejectedValue(new Error('UPLOAD_FAILED'));
});
afterEach(() => {
  jest.clearAllMocks();
  jest.restoreAllMocks();
  queryClient.clear();
});

test('a new video goes out without a cover that failed; until then, the feed plays it from this device', async () => {
  let during: string[] | undefined;
  jest.mocked(createVideo).mockImplementation(async () => {
    during = feed();
    return VIDEO;
  });
  await videoUpload.upload(work(FORM, null));
  expect(jest.mocked(createVideo).mock.calls[0]?.[0].coverImageKey).toBeUndefined();
  expect(during).toEqual([expect.stringContaining('video-temp-')]);
  expect(feed()).toEqual(['video-1']);
});

test('a refused video leaves nothing in the feed', async () => {
  jest.mocked(createVideo).mockRejectedValue(new Error('The stage is full.'));
  await expect(videoUpload.upload(work(FORM, null))).rejects.toThrow('The stage is full.');
  expect(feed()).toEqual([]);
});

test('an edit gives a video that went out without a cover the picture that its form shows', async () => {
  jest.mocked(uploadPublicImageResult).mockResolvedValue({ key: 'frame.jpg', publicUrl: '' });
  jest.mocked(updateVideo).mockResolvedValue(VIDEO);
  const edit = { ...EMPTY_VIDEO, title: 'Night' };
  for (const firstCoverUri of ['file:///frame.jpg', 'https://files.test/held.jpg']) {
    await videoUpload.upload(work({ ...edit, firstCoverUri }, 'video-1'));
  }
  const keys = jest.mocked(updateVideo).mock.calls.map(([, { coverImageKey }]) => coverImageKey);
  expect(keys).toEqual(['frame.jpg', undefined]);
});

test('an edit whose cover fails changes nothing', async () => {
  await expect(videoUpload.upload(work(FORM, 'video-1'))).rejects.toThrow('UPLOAD_FAILED');
  expect(updateVideo).not.toHaveBeenCalled();
});

test('a video that has arrived after all keeps its file: another one is published beside it', async () => {
  jest.mocked(getVideosByArtist).mockResolvedValue([VIDEO]);
  const sent = { mediaId: 'medium', fileUri: 'file:///night.mp4' };
  expect(await videoUpload.findArrived(sent, FORM, 'profile')).toBe('video-1');
  const other = { ...FORM, video: { uri: 'file:///day.mp4', mimeType: 'video/mp4', filename: 'day' } };
  expect(await videoUpload.findArrived(sent, other, 'profile')).toBeUndefined();
});
