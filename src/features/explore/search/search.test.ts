import { act, renderHook } from '@testing-library/react-native';
import { request, wrapper } from '#/core/testing/queries';
import { signIn } from '#/core/testing/session';
import { mapSearchResultsToItems } from './mappers';
import { useSearchResults } from './queries';

jest.mock('#/core/api/graphql');

const artist = {
  id: '7',
  username: 'ada',
  fullName: 'Ada',
  profilePicture: null,
  tier: null,
  isTrending: false,
};
const NOTHING = { artists: [], songs: [], videos: [], albums: [], posts: [], events: [] };
const answering = (fullName: string) => ({ search: { ...NOTHING, artists: [{ ...artist, fullName }] } });

test('artists, songs, albums, videos: each with a name of its own and its author', () => {
  const shared = { id: '7', title: 'Tide', isExclusive: false, isPublished: true, description: null };
  const items = mapSearchResultsToItems({
    ...NOTHING,
    artists: [
      { ...artist, id: '1', fullName: '' },
      { ...artist, id: '2', fullName: ' ' },
    ],
    videos: [{ ...shared, coverImageUrl: null, artistName: 'Ada' }],
    albums: [{ ...shared, artWorkUrl: null, mainArtists: null }],
    songs: [{ ...shared, artWorkUrl: null, mainArtist: ' Ada ', profileId: 'p', artistUsername: null }],
  });
  expect(items.map(({ id, title, subtitle }) => [id, title, subtitle])).toEqual([
    ['artist-1', 'ada', 'Artist'],
    ['artist-2', 'Artist', 'Artist'],
    ['song-7', 'Tide', 'Song – Ada'],
    ['album-7', 'Tide', 'Album – Artist'],
    ['video-7', 'Tide', 'Video – Ada'],
  ]);
});

test('one request when typing pauses; an emptied field forgets what was found', async () => {
  jest.useFakeTimers();
  signIn();
  request.mockImplementation(async (_, { input }) => answering((input as { query: string }).query));
  const { result, rerender } = renderHook(useSearchResults, { initialProps: '', wrapper });
  const titles = () => result.current.results.map(({ title }) => title);
  const pause = async (ms: number) => {
    await act(() => jest.advanceTimersByTimeAsync(ms));
    // What has been drawn by then may ask, and be answered.
    await act(() => jest.advanceTimersByTimeAsync(1));
  };

  for (const typed of ['a', ' ab', ' abc ']) {
    rerender(typed);
    expect(result.current.isSearching).toBe(true);
    await pause(200);
  }
  expect(request).not.toHaveBeenCalled();
  await pause(200);
  expect(request).toHaveBeenCalledTimes(1);
  expect(titles()).toEqual(['abc']);

  // What was found before stays until the next answer.
  rerender('abcd');
  expect(titles()).toEqual(['abc']);
  rerender('');
  expect(titles()).toEqual([]);
  expect(result.current.isSearching).toBe(false);
  rerender('x');
  expect(titles()).toEqual([]);
  request.mockRejectedValue(new Error('Out of order'));
  await pause(400);
  expect(result.current).toMatchObject({ results: [], isSearching: false, hasFailed: true });
});
