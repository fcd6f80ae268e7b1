import { UPDATE_VIDEO_MUTATION } from '../../src/features/catalogue/videos/documents';
import {
  GET_CURRENT_COMPETITIONS_QUERY,
  GET_RECENT_RELEASED_ALBUMS_QUERY,
  GET_RECOMMENDED_VIDEOS_QUERY,
  GET_TRENDING_TRACKS_QUERY,
} from '../../src/features/explore/documents';
import { GET_ARTISTS_BY_GENRE_QUERY } from '../../src/features/explore/genres/documents';
import { SEARCH_QUERY } from '../../src/features/explore/search/documents';
import { profileId } from '../seed/accounts';
import { genreId } from '../seed/genres';
import { startTestBackend, type TestBackend } from '../testBackend';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend();
});
afterAll(() => backend.stop());

const titlesOf = (rows: readonly { title: string }[]) => rows.map(({ title }) => title);

test.each([
  ['brandon@fan.test', true],
  ['freja@fan.test', false],
])('what is exclusive plays only for subscribers: to %s, Juno Brask is open: %s', async (email, isOpen) => {
  const { ask } = await backend.signIn(email);
  const tracks = (await ask(GET_TRENDING_TRACKS_QUERY, { limit: 5 })).data.getTrendingTracks;
  expect(tracks).toHaveLength(5);
  const track = tracks.find(({ title }) => title === 'Sinus & Sauna');
  expect(track).toMatchObject({ isExclusive: true, songUrl: isOpen ? expect.any(String) : null });

  const videos = (await ask(GET_RECOMMENDED_VIDEOS_QUERY, { limit: 50 })).data.getRecommendedVideos;
  const video = videos.find(({ title }) => title.endsWith('from the pier'));
  expect(video?.videoUrl).toEqual(isOpen ? expect.any(String) : null);
});

test('competitions run, and tell who may take part; albums are the newest', async () => {
  const { ask } = await backend.signIn('freja@fan.test');
  const competitions = (await ask(GET_CURRENT_COMPETITIONS_QUERY)).data.getCurrentCompetitions;
  expect(titlesOf(competitions)).not.toContain('Draw the ferry');
  expect(competitions[0]).toMatchObject({ title: 'Be the twentieth voice', hasAccess: null });
  expect(competitions.filter(({ hasAccess }) => hasAccess === false)).toMatchObject([
    { title: 'Dance on your stairs', isExclusive: true, artistName: 'Amara Delorme' },
  ]);

  const albums = (await ask(GET_RECENT_RELEASED_ALBUMS_QUERY, { limit: 2 })).data.getRecentReleasedAlbums;
  expect(titlesOf(albums)).toEqual(['Windows Open', 'Nattens sejlplan']);
});

test('a genre has its artists, who keep their addresses to themselves', async () => {
  const { ask } = await backend.signIn('amara@artist.test');
  const artistsOf = async (name: 'R&B' | 'Soul') =>
    (await ask(GET_ARTISTS_BY_GENRE_QUERY, { genreId: genreId(name) })).data.getArtistsByGenre;
  expect(await artistsOf('R&B')).toMatchObject([{ username: 'amaradelorme', email: 'amara@artist.test' }]);
  expect(await artistsOf('Soul')).toContainEqual(
    expect.objectContaining({ username: 'juno.brask.jazz', email: null }),
  );
});

describe('a search', () => {
  const NOTHING = { artists: [], songs: [], videos: [], posts: [] };
  const searchAs = async (email: string, query: string, limit?: number) => {
    const { ask } = await backend.signIn(email);
    return (await ask(SEARCH_QUERY, { input: { query, limit } })).data.search ?? NOTHING;
  };

  test('finds names and titles in any case, at most so many of each kind', async () => {
    const found = await searchAs('freja@fan.test', ' JUNO ', 3);
    expect(found.artists.map(({ username }) => username).sort()).toEqual(['juno.brask.jazz', 'junobrask']);
    expect(titlesOf(found.songs)).toEqual(['Koldt vand', 'Slow Harbour', 'Sinus & Sauna']);
    expect(titlesOf((await searchAs('freja@fan.test', 'pier')).videos)).toEqual([
      'Sinus & Sauna, live from the pier',
    ]);
    expect((await searchAs('freja@fan.test', '  ')).artists).toEqual([]);
  });

  test('keeps to itself what the caller may not read, and what is not published', async () => {
    const everything = (await searchAs('maren@artist.test', 'maren', 50)).posts;
    const exclusive = everything.find(({ isExclusive, text }) => isExclusive && text);
    const words = exclusive?.text?.slice(0, 30) ?? '';
    expect((await searchAs('maren@artist.test', words)).posts).toHaveLength(1);
    expect((await searchAs('oskar@fan.test', words)).posts).toEqual([]);

    const kor = await backend.signIn('kor@artist.test');
    const [video] = (await searchAs('oskar@fan.test', 'warm-up')).videos;
    const input = { profileId: profileId('koboltkor'), isPublished: false };
    await kor.ask(UPDATE_VIDEO_MUTATION, { videoId: video?.id ?? '', input });
    expect((await searchAs('kor@artist.test', 'warm-up')).videos).toEqual([]);
  });
});
