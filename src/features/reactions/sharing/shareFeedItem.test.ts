import { Share } from 'react-native';
import { useNotice } from '#/core/notices/noticeStore';
import { getFeedItemShareUrl, shareFeedItem } from './shareFeedItem';

beforeEach(() => {
  globalThis.__TOLVENRIK_SETTINGS__ = { WEB_URL: ' ', SHARE_BASE_URL: 'https://share.test/' };
});

it.each([
  [{ id: '1', postType: 'post' }, '/post/1'],
  [{ id: '1', postType: 'song' }, '/post/1'],
  [{ id: '1', postType: 'video' }, '/feed/video/1'],
  [{ id: '1', postType: 'event', eventId: '2' }, '/event/2'],
  [{ id: '1', postType: 'event' }, '/post/1'],
  [{ id: 'a b/c', postType: 'artist' }, '/artist/a%20b%2Fc'],
] as const)('the page of %j is %s', (item, path) => {
  expect(getFeedItemShareUrl(item)).toBe(`https://share.test${path}`);
});

it('names the author, and says what went wrong', async () => {
  const share = jest.spyOn(Share, 'share').mockRejectedValue(new Error('No sheet'));
  await shareFeedItem({ id: '1', postType: 'video', authorName: 'Kobolt Kor' });
  const message = 'Kobolt Kor on Tolvenrik\nhttps://share.test/feed/video/1';
  expect(share.mock.calls[0]?.[0]).toMatchObject({ message });
  expect(useNotice.getState().notice).toEqual({ tone: 'error', message: 'No sheet' });
});
