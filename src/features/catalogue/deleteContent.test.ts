import { queryClient } from '#/core/query/queryClient';
import { request } from '#/core/testing/queries';
import { deleteContent } from './deleteContent';
import { feedKeys, publishedKind } from './feedPosts/records';
import { mapPostToFeedPost } from './posts/mappers';

jest.mock('#/core/api/graphql');

const FEED = feedKeys.posts('me', 'following');
const VIDEOS = ['videos', 'profile', 'me', null];
const ids = () => [
  queryClient
    .getQueryData<{ pages: { posts: { id: string }[] }[] }>(FEED)
    ?.pages[0]?.posts.map(({ id }) => id),
  queryClient.getQueryData<{ id: string }[]>(VIDEOS)?.map(({ id }) => id),
];

beforeEach(() => {
  const posts = [
    { id: 'post-video-5', postType: 'video' },
    { id: '5', postType: 'song' },
    { id: '15', postType: 'video' },
  ];
  queryClient.setQueryData(FEED, { pages: [{ posts }], pageParams: [null] });
  queryClient.setQueryData(VIDEOS, [{ id: '5' }, { id: '15' }]);
});

it('takes the deleted video off all lists, and nothing else', async () => {
  request.mockResolvedValue({ deleteVideo: { success: true } });
  await deleteContent({ id: 'post-video-5', postType: 'video' }, 'me');
  expect(request.mock.lastCall?.[1]).toEqual({ videoId: '5', profileId: 'me' });
  expect(ids()).toEqual([['5', '15'], ['15']]);
});

it('takes an album off the lists of all artists’ albums, and out of what a search has found', async () => {
  queryClient.setQueryData(['recentReleasedAlbums'], [{ id: '5' }, { id: '6' }]);
  queryClient.setQueryData(['search', 'open', 20], { albums: [{ id: '5' }], songs: [{ id: '5' }] });
  request.mockResolvedValue({ deleteAlbum: { success: true } });
  await deleteContent({ id: '5', postType: 'album' }, 'me');
  expect(queryClient.getQueryData(['recentReleasedAlbums'])).toEqual([{ id: '6' }]);
  expect(queryClient.getQueryData(['search', 'open', 20])).toEqual({ albums: [], songs: [{ id: '5' }] });
});

it('deletes a post that is shown as a video', async () => {
  const post = {
    id: 'p',
    profileId: 'me',
    text: '',
    isExclusive: false,
    createdAt: '',
    images: ['pier.mp4'],
  };
  const shown = mapPostToFeedPost(post, { name: 'Maren', avatar: 1 });
  queryClient.setQueryData(FEED, { pages: [{ posts: [shown] }], pageParams: [null] });
  request.mockResolvedValue({ deletePost: { success: true } });
  await deleteContent({ id: shown.id, postType: publishedKind(shown) }, 'me');
  expect(request.mock.lastCall?.[1]).toEqual({ postId: 'p', profileId: 'me' });
  expect(ids()[0]).toEqual([]);
});

it('a refusal leaves everything where it is', async () => {
  request.mockResolvedValue({ deleteVideo: { success: false, message: 'It plays.' } });
  await expect(deleteContent({ id: '5', postType: 'video' }, 'me')).rejects.toThrow('It plays.');
  expect(ids()).toEqual([
    ['post-video-5', '5', '15'],
    ['5', '15'],
  ]);
});

it('an album’s track, which no list of songs has, isn’t taken for deleted when that is refused', async () => {
  const message = 'It belongs to an album.';
  request.mockResolvedValue({ deleteSong: { success: false, message }, getSongsByArtist: [] });
  await expect(deleteContent({ id: 'track', postType: 'song' }, 'me')).rejects.toThrow(message);
});
