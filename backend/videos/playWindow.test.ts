import { GET_PLAY_VIDEO_LISTS_QUERY } from '../../src/features/playback/videos/documents';
import { profileId } from '../seed/accounts';
import { seededDatabase } from '../seed/seed';
import { startTestBackend, type TestBackend } from '../testBackend';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend();
});
afterAll(() => backend.stop());

const { videos } = seededDatabase();
const idOf = (beginning: string) => videos.find(({ title }) => title.startsWith(beginning))?.id ?? '';

async function windowOf(email: string, title: string, artist: string) {
  const { ask } = await backend.signIn(email);
  const variables = { videoId: idOf(title), profileId: profileId(artist) };
  return (await ask(GET_PLAY_VIDEO_LISTS_QUERY, variables)).data.getPlayVideoLists;
}

const titlesOf = async (...of: Parameters<typeof windowOf>) =>
  (await windowOf(...of)).data?.items.map(({ position, title }) => `${position}: ${title}`);

test('videos lie in a circle: the artist’s, then everybody else’s, without what the caller may not play', async () => {
  expect(await titlesOf('oskar@fan.test', 'Takkernes tid', 'stormelg')).toEqual([
    'previous: Last song at the cellar',
    'current: Takkernes tid',
    'next: Warm-up, take one',
  ]);
  // Brandon subscribes to the one who made the first of the others.
  expect((await titlesOf('brandon@fan.test', 'Takkernes tid', 'stormelg'))?.at(-1)).toContain(
    'Sinus & Sauna',
  );
  // The next window goes on in the same circle.
  expect(await titlesOf('oskar@fan.test', 'Warm-up', 'stormelg')).toEqual([
    'previous: Takkernes tid',
    'current: Warm-up, take one',
    'next: Min fars jakke, på landevejen',
  ]);
});

test('a video that the caller may not play comes without an address, one that is gone is refused', async () => {
  const { data } = await windowOf('oskar@fan.test', 'Sinus & Sauna', 'junobrask');
  const addresses = data?.items.map(({ position, videoUrl }) => [position, typeof videoUrl === 'string']);
  expect(addresses).toEqual([
    ['previous', true],
    ['current', false],
    ['next', true],
  ]);
  expect(await windowOf('oskar@fan.test', 'No such video', 'junobrask')).toMatchObject({ success: false });
});
