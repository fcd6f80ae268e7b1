/*
 * Tests the feeds over HTTP against one backend that all tests here share, and `pageOf` on its own
 * with a handmade list. Each test signs in as somebody from the seed and reads a feed to its last
 * page. What to expect is mostly taken from `seededDatabase()`, so the seed has to give the same
 * ids whenever it is called.
 */
import sharp from 'sharp';
import { GET_ALBUM_BY_ID_QUERY } from '../../src/features/catalogue/albums/documents';
import { GET_DISCOVER_FEED_QUERY, GET_FEED_QUERY } from '../../src/features/feed/documents';
import { seededDatabase } from '../seed/seed';
import { startTestBackend, type TestBackend } from '../testBackend';
import { pageOf } from './pages';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend();
});
afterAll(() => backend.stop());

/**
 * One loose shape for every kind of item: what only some kinds have is optional, and what may be
 * withheld can be null.
 */
interface Item {
  id: string;
  profileId: string;
  type: string;
  title?: string;
  text?: string | null;
  images?: string[];
  videoUrl?: string | null;
  coverImageUrl?: string;
  createdAt: string;
  counts: { likeCount: number; commentCount: number };
}

async function signIn(email: string) {
  const { user, token } = await backend.signIn(email);
  // Returns the whole response body, so callers take `data` out of it themselves.
  const ask = async (query: string, variables: object) =>
    (await backend.post('/graphql', { query, variables }, token)).json();
  return {
    ask,
    // Follows `nextCursor` until it is null. The pages are counted so that a test can check their
    // size as well.
    async readAll(query: string): Promise<{ items: Item[]; pages: number }> {
      const items: Item[] = [];
      let cursor: string | null = null;
      let pages = 0;
      do {
        // Spreading null adds nothing, so the first request has no cursor at all.
        const { data } = await ask(query, {
          profileId: user.profileId,
          ...(cursor && { cursor }),
        });
        // The field under `data` is named after the query, so its value is taken by position. That
        // value has a `data` of its own beside `success`.
        const [{ data: page }] = Object.values(data) as [
          { data: { items: Item[] | null; pagination: { nextCursor: string | null } } },
        ];
        items.push(...(page.items ?? []));
        cursor = page.pagination.nextCursor;
        pages++;
      } while (cursor);
      return { items, pages };
    },
  };
}

/**
 * Posts have no title and are found by their text. A text that is withheld is null and never
 * matches, so the search fails with a message that says what was missing.
 */
const itemCalled = (items: Item[], beginning: string) => {
  const found = items.find(({ title, text }) => (title ?? text)?.startsWith(beginning));
  if (!found) throw new Error(`Nothing begins with "${beginning}"`);
  return found;
};

test('pages of ten hold everything once, newest first', async () => {
  const { readAll } = await signIn('oskar@fan.test');
  const { items, pages } = await readAll(GET_DISCOVER_FEED_QUERY);

  const { posts, songs, albums, videos, events, competitions } = seededDatabase();
  const published = [posts, songs, albums, videos, events, competitions].flatMap((table) => [...table]);
  // Both lists are sorted by id, so order plays no part here, but an item that is missing or comes
  // twice breaks the equality.
  expect(items.map(({ id }) => id).sort()).toEqual(published.map(({ id }) => id).sort());
  // 23 items would make three pages and 20 just two, since a page that is exactly full at the end
  // has no cursor.
  expect(pages).toBe(Math.ceil(published.length / 10));
  const times = items.map(({ createdAt }) => createdAt);
  // ISO times in one format sort correctly as text.
  expect(times).toEqual([...times].sort().reverse());
});

test('the next page goes on where the last one ended, whatever came or went meanwhile', () => {
  const at = (minute: number, id: string) => ({ id, createdAt: `2026-12-01T12:0${minute}:00.000Z` });
  // 'b' and 'c' share their time, so the first page ends in the middle of a tie that only the id
  // can settle.
  const items = [at(1, 'a'), at(2, 'c'), at(2, 'b'), at(3, 'd')];
  const first = pageOf(items, { limit: 2 });
  expect(first.items.map(({ id }) => id)).toEqual(['d', 'b']);

  // The very item that the cursor names is gone and a newer one has come. The cursor still holds
  // its time and id, so 'new' and 'd' lie before that place, 'c' and 'a' after it.
  const later = [at(4, 'new'), ...items.filter(({ id }) => id !== 'b')];
  const second = pageOf(later, { limit: 2, cursor: first.pagination.nextCursor });
  expect(second).toEqual({
    items: [at(2, 'c'), at(1, 'a')],
    pagination: { limit: 2, hasMore: false, nextCursor: null },
  });
});

test('a feed holds what one follows and what one has published', async () => {
  const readFeed = async (email: string) => (await (await signIn(email)).readAll(GET_FEED_QUERY)).items;
  expect(await readFeed('oskar@fan.test')).toEqual([]);
  const artists = new Set((await readFeed('kor@artist.test')).map(({ profileId }) => profileId));
  const { profiles } = seededDatabase();
  // `getFeed` starts with the profile it is asked for and adds those it follows, so an artist's
  // own username can appear here.
  expect([...artists].map((id) => profiles.get(id)?.username).sort()).toEqual(['koboltkor', 'marenskov']);
});

// Two artists are named Juno Brask. Brandon subscribes to one, Freja to the other.
test.each([
  ['brandon@fan.test', { post: false, video: true }],
  ['freja@fan.test', { post: true, video: false }],
  ['juno@artist.test', { post: false, video: true }],
  ['oskar@fan.test', { post: false, video: false }],
])('%s gets what is exclusive by the artist’s id: %p', async (who, opened) => {
  const { readAll } = await signIn(who);
  const { items } = await readAll(GET_DISCOVER_FEED_QUERY);

  const [seededPost] = seededDatabase().posts.filter(({ text }) =>
    text.startsWith('For you who keep the lamp on'),
  );
  // Found by id, because the text is null for those who may not read it.
  const post = items.find(({ id }) => id === seededPost?.id);
  const picture = await fetch(post?.images?.[0] ?? '');
  const { width = 0, height = 0 } = await sharp(await picture.arrayBuffer()).metadata();
  expect(post?.text).toBe(opened.post ? seededPost?.text : null);
  // Who may not open the post still gets a picture, but one of at most 24 pixels on its longer
  // side.
  expect(Math.max(width, height) > 24).toBe(opened.post);
  // The small picture has to stay upright like the real one, so this holds in every row.
  expect(height).toBeGreaterThan(width);
  // The plain path from the seed is refused even in the row where the post is open.
  expect((await fetch(`${backend.url}/${seededPost?.images[0]}`)).status).toBe(403);

  const video = itemCalled(items, 'Sinus & Sauna, live');
  // The cover is there for everybody, and only the stream depends on access.
  expect((await fetch(video.coverImageUrl ?? '')).status).toBe(200);
  expect(video.videoUrl !== null).toBe(opened.video);
  if (video.videoUrl) {
    expect((await fetch(video.videoUrl)).headers.get('Content-Type')).toBe('video/mp4');
    // Without its query the same address is refused, so knowing the path alone isn't enough.
    expect((await fetch(video.videoUrl.split('?')[0] ?? '')).status).toBe(403);
  }
});

test('an exclusive song in a free album has no stream', async () => {
  const { ask, readAll } = await signIn('oskar@fan.test');
  const album = itemCalled((await readAll(GET_DISCOVER_FEED_QUERY)).items, 'Nattens sejlplan');
  const { data } = await ask(GET_ALBUM_BY_ID_QUERY, { albumId: album.id });
  const streams = data.getAlbumById.albumSongs.map(
    ({ songUrl }: { songUrl: string | null }) => songUrl !== null,
  );
  // Access is decided for each song and not for the album: three play, and the exclusive one comes
  // last without an address.
  expect(streams).toEqual([true, true, true, false]);
});

test('counts are those of the likers, and of comments with their replies', async () => {
  const { readAll } = await signIn('brandon@fan.test');
  const { counts, id } = itemCalled((await readAll(GET_FEED_QUERY)).items, '02:40');
  const likers = seededDatabase().likes.filter(({ contentId }) => contentId === id);
  // The likes are counted from the seed, while the 4 is written out and has to change along with
  // the seeded comments.
  expect(counts).toEqual({ likeCount: likers.length, commentCount: 4 });
});
