/*
 * Asks a test backend what plays before and after a song or a track, using the client's own
 * queries, as a fan and as an artist. `aroundSong` and `aroundTrack` turn titles into ids and send
 * the query, and `told` shortens the answer to lines that are easy to compare.
 */
import {
  GET_PLAY_ALBUM_LISTS_QUERY,
  GET_PLAY_SONG_LISTS_QUERY,
} from '../../src/features/playback/player/documents';
import { seededDatabase } from '../seed/seed';
import { startTestBackend, type TestBackend } from '../testBackend';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend();
});
afterAll(() => backend.stop());

/**
 * A second copy of the seed, used only to look up ids. This works because seeding gives the same
 * ids here as in the backend.
 */
const { songs, albums } = seededDatabase();
const FAN = 'oskar@fan.test';
const ARTIST = 'kor@artist.test';

interface Item {
  title: string;
  position: string;
  songUrl: string | null;
}

const told = (items: Item[] | undefined) =>
  items?.map(({ title, position, songUrl }) => `${position}: ${title}${songUrl ? '' : ' (no address)'}`);

/**
 * A title that isn't found is sent as empty ids, which is how the case of a missing song is made.
 */
async function aroundSong(email: string, title: string) {
  const { ask } = await backend.signIn(email);
  const song = songs.find((each) => each.title === title);
  const variables = { profileId: song?.profileId ?? '', songId: song?.id ?? '' };
  return (await ask(GET_PLAY_SONG_LISTS_QUERY, variables)).data.getPlaySongLists;
}

async function aroundTrack(email: string, albumTitle: string, title: string, shuffle = false) {
  const { ask } = await backend.signIn(email);
  const album = albums.find((each) => each.title === albumTitle);
  const songId = album?.tracks.find((track) => track.title === title)?.id ?? '';
  const variables = { profileId: album?.profileId ?? '', albumId: album?.id ?? '', songId, shuffle };
  return (await ask(GET_PLAY_ALBUM_LISTS_QUERY, variables)).data.getPlayAlbumLists;
}

test('a song’s neighbours are its artist’s others that one may hear, in a circle', async () => {
  // With a single other song in the circle, that one stands on both sides.
  expect(told((await aroundSong(FAN, 'Gold on the Stairs')).data?.items)).toEqual([
    'previous: Dixième étage',
    'current: Gold on the Stairs',
    'next: Dixième étage',
  ]);
  // No other song is left that this fan may hear, so it becomes its own neighbour.
  expect(told((await aroundSong(FAN, 'Koldt vand')).data?.items)).toEqual([
    'previous: Koldt vand',
    'current: Koldt vand',
    'next: Koldt vand',
  ]);
  // The song that was asked for is listed even if the caller may not hear it, but without an
  // address.
  expect(told((await aroundSong(FAN, 'Sinus & Sauna')).data?.items)).toEqual([
    'previous: Koldt vand',
    'current: Sinus & Sauna (no address)',
    'next: Koldt vand',
  ]);
  expect(await aroundSong(FAN, 'No such song')).toMatchObject({ success: false, data: null });
});

test('an album plays round, and whole for artists', async () => {
  // The list runs from the current track to the end of the album and on from its start. The track
  // before the current one therefore comes twice: as the previous one and as the last of the next.
  // 'Fyrtårn' is missing for the fan and present for the artist below.
  expect(told((await aroundTrack(FAN, 'Nattens sejlplan', 'Bildæk B')).data?.items)).toEqual([
    'previous: Sidste færge hjem',
    'current: Bildæk B',
    'next: Kajplads 9',
    'next: Sidste færge hjem',
  ]);
  expect(told((await aroundTrack(ARTIST, 'Nattens sejlplan', 'Bildæk B')).data?.items)).toEqual([
    'previous: Sidste færge hjem',
    'current: Bildæk B',
    'next: Fyrtårn',
    'next: Kajplads 9',
    'next: Sidste færge hjem',
  ]);
  expect(await aroundTrack(FAN, 'Nattens sejlplan', 'Havblik')).toMatchObject({ success: false });
});

test('a shuffled album has each track once, and the same order wherever one stands in it', async () => {
  // Turns the list until 'Laundry Day' is first, so that windows of the same circle compare as
  // equal wherever they begin: C, D, A, B becomes A, B, C, D if A is that track.
  const orderFrom = async (title: string) => {
    const items = (await aroundTrack(ARTIST, 'Windows Open', title, true)).data?.items ?? [];
    const titles = items.map((item) => item.title);
    const start = titles.indexOf('Laundry Day');
    return [...titles.slice(start), ...titles.slice(0, start)];
  };
  const order = await orderFrom('Laundry Day');
  // Sorted on both sides, as the shuffled order depends on hashed ids and isn't written down here.
  expect([...order].sort()).toEqual(
    ['Bonne nuit, Madame Roux', 'Dixième étage', 'Gold on the Stairs', 'Laundry Day'].sort(),
  );
  expect(await orderFrom('Dixième étage')).toEqual(order);
});

test('a track can be played alone, but then an artist needs a subscription as well', async () => {
  const { ask } = await backend.signIn(ARTIST);
  const album = albums.find(({ title }) => title === 'Nattens sejlplan');
  const trackId = album?.tracks.find(({ title }) => title === 'Fyrtårn')?.id ?? '';
  // The track's id goes in as `songId` and no album is named, so the rules for single songs apply.
  // The artist gets no address for 'Fyrtårn' here, though its album plays whole for them.
  const variables = { profileId: album?.profileId ?? '', songId: trackId };
  const { data } = await ask(GET_PLAY_SONG_LISTS_QUERY, variables);
  expect(told(data.getPlaySongLists.data?.items)).toEqual([
    'previous: Sidste færge hjem',
    'current: Fyrtårn (no address)',
    'next: Sidste færge hjem',
  ]);
});
