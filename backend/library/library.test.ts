/*
 * Runs the app's own library queries and mutations against a started test backend and checks what
 * comes back. openLibrary signs a fan in and binds the requests to that fan's profile. The tests
 * share one backend, so what one of them saves is still there for the next: the second leaves
 * oskar with one song, which the third doesn't meet because it looks at his posts alone.
 */
import {
  GET_LIBRARY_ALBUMS_QUERY,
  GET_LIBRARY_POSTS_QUERY,
  GET_LIBRARY_SONGS_QUERY,
  GET_LIBRARY_VIDEOS_QUERY,
  MY_LIBRARY_COUNTS_QUERY,
  SAVE_CONTENT_MUTATION,
  UNSAVE_CONTENT_MUTATION,
} from '../../src/features/reactions/saves/documents';
import { seededDatabase } from '../seed/seed';
import { startTestBackend, type TestBackend } from '../testBackend';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend();
});
afterAll(() => backend.stop());

/**
 * Ids are looked up here but sent to the backend, so both must be seeded with the same ones.
 */
const { songs, posts, events } = seededDatabase();
const songId = (title: string) => songs.find((song) => song.title === title)?.id ?? '';

async function openLibrary(email: string) {
  const { user, ask } = await backend.signIn(email);
  const { profileId } = user;
  return {
    profileId,
    // Gives back the whole response and takes another profile's id, because the refusal of a
    // stranger is tested with it. The lists below are unwrapped to what they hold.
    counts: async (of = profileId) => ask(MY_LIBRARY_COUNTS_QUERY, { profileId: of }),
    songs: async () => (await ask(GET_LIBRARY_SONGS_QUERY, { profileId })).data.getLibrarySongs.songs,
    albums: async () => (await ask(GET_LIBRARY_ALBUMS_QUERY, { profileId })).data.getLibraryAlbums.albums,
    videos: async () => (await ask(GET_LIBRARY_VIDEOS_QUERY, { profileId })).data.getLibraryVideos.videos,
    posts: async () => (await ask(GET_LIBRARY_POSTS_QUERY, { profileId })).data.getLibraryPosts.posts,
    save: (contentId: string, contentType: 'SONG' | 'POST') =>
      ask(SAVE_CONTENT_MUTATION, { profileId, contentId, contentType }),
    unsave: (contentId: string, contentType: 'SONG' | 'POST') =>
      ask(UNSAVE_CONTENT_MUTATION, { profileId, contentId, contentType }),
  };
}

test('a library is listed by kind, last saved first, and counted, for its owner only', async () => {
  const brandon = await openLibrary('brandon@fan.test');
  expect((await brandon.songs()).map(({ title }) => title)).toEqual(['Koldt vand', 'Ebb, 04:12']);
  expect((await brandon.albums()).map(({ title }) => title)).toEqual(['Windows Open']);
  expect((await brandon.videos()).map(({ title }) => title)).toEqual([
    'Warm-up, take one',
    expect.stringContaining('Night crossing'),
  ]);
  expect((await brandon.posts()).map(({ images }) => images.length)).toEqual([2, 1]);
  expect((await brandon.counts()).data.myLibraryCounts.counts).toEqual({
    SONG: 2,
    ALBUM: 1,
    VIDEO: 2,
    POST: 2,
    PLEDGE: 0,
    PITCH: 0,
    total: 7,
  });

  const freja = await openLibrary('freja@fan.test');
  expect((await freja.counts(brandon.profileId)).error).toMatch('belongs to somebody else');
});

test('saving twice keeps one, and unsaving what is not saved is no failure', async () => {
  const oskar = await openLibrary('oskar@fan.test');
  const [first, second] = [songId('Havblik'), songId('Sinus & Sauna')];
  // The third save finds the row of the first and leaves it where it is. Were it added again or
  // moved up, Havblik would come out on top.
  for (const id of [first, second, first]) expect((await oskar.save(id, 'SONG')).error).toBeUndefined();

  const saved = await oskar.songs();
  expect(saved.map(({ title }) => title)).toEqual(['Sinus & Sauna', 'Havblik']);
  // The one on top is for subscribers only.
  expect(saved.map(({ songUrl }) => typeof songUrl === 'string')).toEqual([false, true]);

  // The second round finds no row to delete and still reports success.
  for (const id of [first, first]) {
    expect((await oskar.unsave(id, 'SONG')).data.unsaveContent.success).toBe(true);
  }
  expect(await oskar.songs()).toHaveLength(1);
});

test('an event is kept among the posts, where an exclusive post tells nothing', async () => {
  const oskar = await openLibrary('oskar@fan.test');
  const event = events.find(({ isExclusive }) => !isExclusive);
  const post = posts.find(({ isExclusive, images }) => isExclusive && images.length > 0);
  for (const saved of [event, post]) await oskar.save(saved?.id ?? '', 'POST');
  // The event was saved first and so comes last, with its title as text. The exclusive post is
  // listed, but with its text withheld.
  expect((await oskar.posts()).map(({ text }) => text)).toEqual([null, event?.title]);
  expect((await oskar.counts()).data.myLibraryCounts.counts?.POST).toBe(2);
});
