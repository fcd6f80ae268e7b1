import { FALLBACK_ARTIST_AVATAR } from '#/core/images/artistPicture';
import { type FeedItem, mapFeedItemToFeedPost } from './mappers';

const NOW = new Date('2026-12-22T12:00:00Z');
const CREATED_AT = '2026-12-22T10:00:00.000Z';

const item = (fields: object) =>
  ({
    id: 'item',
    profileId: 'profile',
    isExclusive: true,
    isBookmarked: true,
    counts: { likeCount: 3, commentCount: 2 },
    createdAt: CREATED_AT,
    artistName: ' Luna ',
    artistPicture: 'https://media.example/luna.jpg',
    ...fields,
  }) as FeedItem;

const picture = (name: string) => ({ uri: `https://media.example/${name}` });
const url = (name: string) => picture(name).uri;

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

it.each([
  [
    'a photo post',
    { type: 'post', text: ' Hello ', images: ['', url('a.jpg'), url('b.jpg')] },
    {
      postType: 'post',
      content: 'Hello',
      imageUrl: picture('a.jpg'),
      images: [picture('a.jpg'), picture('b.jpg')],
    },
  ],
  [
    'a post of text only',
    { type: 'post', text: 'Hello', images: [] },
    { postType: 'post', content: 'Hello' },
  ],
  [
    'a picture in a folder named videos',
    { type: 'post', text: null, images: [url('videos/a.jpg')] },
    {
      postType: 'post',
      content: ' ',
      imageUrl: picture('videos/a.jpg'),
      images: [picture('videos/a.jpg')],
    },
  ],
  [
    'a post whose first file is a video',
    { type: 'post', text: null, images: [url('a.MOV'), url('still.jpg')] },
    {
      postType: 'video',
      isPost: true,
      content: '',
      video: { title: 'Video', artist: 'Luna', cover: picture('still.jpg'), videoUrl: url('a.MOV') },
    },
  ],
  [
    'a song',
    { type: 'song', title: 'Tide', mainArtist: 'Luna & Sol', artWorkUrl: url('tide.jpg') },
    {
      postType: 'song',
      song: {
        id: 'item',
        profileId: 'profile',
        title: 'Tide',
        artist: 'Luna & Sol',
        cover: picture('tide.jpg'),
      },
    },
  ],
  [
    'a video that is held back',
    { type: 'video', title: 'Live', description: null, coverImageUrl: url('live.jpg'), videoUrl: null },
    {
      postType: 'video',
      content: '',
      video: { title: 'Live', cover: picture('live.jpg'), videoUrl: '' },
    },
  ],
  [
    'an album',
    { type: 'album', title: 'Shore', description: ' Ten songs ', mainArtists: ' ', artWorkUrl: ' ' },
    {
      postType: 'album',
      content: 'Ten songs',
      album: { title: 'Shore', artist: 'Luna', cover: FALLBACK_ARTIST_AVATAR },
    },
  ],
  [
    'an event without a venue',
    { type: 'event', title: 'Gig', date: '2027-01-05', time: '19:30', venueName: '', address: 'Havnegade 1' },
    {
      postType: 'event',
      event: {
        id: 'item',
        title: 'Gig',
        date: '2027-01-05',
        time: '19:30',
        location: 'Havnegade 1',
        imageUrl: FALLBACK_ARTIST_AVATAR,
      },
    },
  ],
  [
    'a competition',
    {
      type: 'competition',
      title: 'Remix',
      endDate: '2026-12-01',
      coverImage: url('remix.jpg'),
      entryCount: 9,
      participantAvatars: [' ', ...Array.from({ length: 12 }, () => url('fan.jpg'))],
    },
    {
      postType: 'competition',
      competition: {
        title: 'Remix',
        entryCount: 9,
        participantAvatars: Array(12).fill(picture('fan.jpg')),
        cover: picture('remix.jpg'),
        endDate: '2026-12-01',
      },
    },
  ],
])('shows %s', (_kind, fields, expected) => {
  const post = mapFeedItemToFeedPost(item(fields));
  expect(post).toEqual({
    id: 'item',
    author: { name: 'Luna', avatar: picture('luna.jpg'), profileId: 'profile' },
    createdAt: CREATED_AT,
    likes: 3,
    comments: 2,
    isLiked: false,
    isBookmarked: true,
    isExclusive: true,
    isPremiumLocked: true,
    knownAt: NOW.getTime(),
    ...expected,
  });
});

it('does without what a server may leave out', () => {
  const sparse = {
    type: 'post',
    artistName: ' ',
    artistPicture: ' ',
    counts: null,
    createdAt: null,
    text: '',
  };
  expect(mapFeedItemToFeedPost(item(sparse))).toMatchObject({
    author: { name: 'Artist', avatar: FALLBACK_ARTIST_AVATAR },
    createdAt: NOW.toISOString(),
    likes: undefined,
    comments: undefined,
  });
});

it('leaves out a kind that it does not know', () => {
  expect(mapFeedItemToFeedPost(item({ type: 'poll' }))).toBeNull();
});
