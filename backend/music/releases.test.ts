/*
 * Sends the client's own mutations for songs and albums to a test backend and checks what an
 * update keeps, clears and refuses. Both tests act as the same artist on one backend, so what the
 * first creates is still there for the second. The sounds they need are borrowed from songs that
 * the artist already has.
 */
import {
  CREATE_ALBUM_MUTATION,
  GET_ALBUM_BY_ID_QUERY,
  UPDATE_ALBUM_MUTATION,
} from '../../src/features/catalogue/albums/documents';
import {
  CREATE_SONG_MUTATION,
  GET_SONGS_BY_ARTIST_QUERY,
  UPDATE_SONG_MUTATION,
} from '../../src/features/catalogue/songs/documents';
import { genreId } from '../seed/genres';
import { startTestBackend, type TestBackend } from '../testBackend';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend();
});
afterAll(() => backend.stop());

/**
 * Reads the songs anew on each call. A sound that two songs share is listed twice in `mediaIds`.
 */
async function maren() {
  const { ask, user } = await backend.signIn('maren@artist.test');
  const { profileId } = user;
  const songs = (await ask(GET_SONGS_BY_ARTIST_QUERY, { profileId })).data.getSongsByArtist;
  const mediaIds = songs.map(({ mediaId }) => mediaId);
  return { ask, profileId, mediaIds, genre: genreId('Folk') };
}

test('a song takes a sound of its artist’s only; an empty ISRC clears it, one that isn’t sent stays', async () => {
  const { ask, profileId, mediaIds, genre } = await maren();
  const song = { profileId, title: 'Night', mainArtist: 'Maren', genreId: genre, isrc: 'DK1' };
  const juno = await backend.signIn('juno@artist.test');
  const [foreign] = (await juno.ask(GET_SONGS_BY_ARTIST_QUERY, { profileId: juno.user.profileId })).data
    .getSongsByArtist;
  const create = async (mediaId = '') => ask(CREATE_SONG_MUTATION, { input: { ...song, mediaId } });
  expect((await create(foreign?.mediaId)).error).toMatch("isn't one of your uploads");
  const songId = (await create(mediaIds[0])).data.createSong.data?.id ?? '';

  const update = async (changes: object) =>
    (await ask(UPDATE_SONG_MUTATION, { songId, input: { profileId, ...changes } })).data.updateSong.data;
  // What isn't sent stays, so 'DK1' survives a change of title. An empty text is sent, and ends as
  // null.
  expect(await update({ title: 'Day' })).toMatchObject({ title: 'Day', isrc: 'DK1' });
  expect(await update({ isrc: '' })).toMatchObject({ title: 'Day', isrc: null });
});

test('an update replaces an album’s tracks, in its order; known ones keep their ids', async () => {
  const { ask, profileId, mediaIds, genre } = await maren();
  const [first = '', second = ''] = mediaIds;
  const tracks = [
    { title: 'One', mediaId: first },
    { title: 'Two', mediaId: second, isrc: 'DK2' },
  ];
  const input = { profileId, title: 'Album', genreId: genre, tracks };
  const albumId = (await ask(CREATE_ALBUM_MUTATION, { input })).data.createAlbum.data?.id ?? '';
  const songs = async () =>
    (await ask(GET_ALBUM_BY_ID_QUERY, { albumId })).data.getAlbumById?.albumSongs ?? [];
  const [one, two] = await songs();

  const update = (sent: typeof tracks) =>
    ask(UPDATE_ALBUM_MUTATION, { albumId, profileId, input: { tracks: sent } });
  // Keeps its id but sends no ISRC: 'DK2' is gone afterwards, as a track's fields are replaced and
  // not merged.
  const kept = { id: two?.id, title: 'Two again', mediaId: second };
  // 'One' isn't in this list and so leaves the album, while the new track comes first because it
  // was sent first.
  await update([{ title: 'New', mediaId: first }, kept]);
  expect(await songs()).toMatchObject([{ title: 'New' }, { id: two?.id, title: 'Two again', isrc: null }]);

  const gone = { id: one?.id, title: 'One', mediaId: first };
  // This id was good until the update above removed its track. It isn't taken as a new track with
  // a chosen id.
  expect((await update([gone])).error).toMatch("isn't on the album any more");
  expect((await update([])).error).toMatch('one track at least');
  // Both refusals came before anything was assigned, so the two tracks are still there.
  expect(await songs()).toHaveLength(2);
});
