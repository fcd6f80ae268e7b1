/*
 * Runs the queue and the service behind it against a small server played by the mocked
 * `graphqlRequest`. Each answer stamps the addresses in it with the number of the request, so
 * `a.mp4?2` tells that the address came with the second one. That shows whether a video kept its
 * address or got a new one. `open` and `breakCurrent` wait for the answers; the delay before a
 * skip is passed by advancing the clock by 1000 ms.
 */
import { graphqlRequest } from '#/core/api/graphql';
import type { VideoOpenRequest } from './openVideoScreen';
import { createVideoQueue, type VideoQueue } from './videoQueue';

jest.mock('#/core/api/graphql');
const ask = jest.mocked(graphqlRequest) as unknown as jest.Mock;

/** What the server has, in a circle, and which of its operations fail. */
let server: { videos: string[]; failing: RegExp; closed: string[]; asked: string[] };

beforeEach(() => {
  jest.useFakeTimers();
  server = { videos: ['a', 'b', 'c', 'd'], failing: /^$/, closed: [], asked: [] };
  ask.mockImplementation(async (text: string, { videoId }: { videoId: string }) => {
    const operation = /query (\w+)/.exec(text)?.[1] ?? '';
    const turn = server.asked.push(`${operation} ${videoId}`);
    const { videos, failing, closed } = server;
    if (failing.test(operation)) throw new Error('No connection');
    const videoOf = (id: string) => ({
      id,
      profileId: 'artist',
      title: `Video ${id}`,
      videoUrl: closed.includes(id) ? null : `${id}.mp4?${turn}`,
      coverImageUrl: null,
    });
    const place = videos.indexOf(videoId);
    if (operation === 'GetPostById') return { getPostById: { images: [`post.mp4?${turn}`] } };
    if (operation === 'GetVideoById') return { getVideoById: place < 0 ? null : videoOf(videoId) };
    // `requireSuccess` refuses this, so the service goes on to ask `GetVideoById`, which has null
    // for it: the window then is empty, and the status 'missing'.
    if (place < 0) return { getPlayVideoLists: { success: false, message: 'Gone', data: null } };
    const item = (id: string, position: string) => ({
      ...videoOf(id),
      position,
      isBookmarked: false,
      counts: { likeCount: 7, commentCount: 2 },
      artistName: ' ',
    });
    // The last is followed by the first; with just 'a' and 'b', each follows the other.
    const next = videos[(place + 1) % videos.length] ?? '';
    const items = [item(next, 'previous'), item(videoId, 'current'), item(next, 'next')];
    return { getPlayVideoLists: { success: true, message: null, data: { items } } };
  });
});
afterEach(() => {
  queue.close();
  jest.useRealTimers();
});

const seed = { id: 'a', profileId: 'p', title: 'Seed', artist: 'Juno', coverUri: null, videoUrl: 'seed.mp4' };

let queue: VideoQueue;
const open = async (request: Partial<VideoOpenRequest> = {}) => {
  queue = createVideoQueue({ source: 'feed', profileId: 'p', videoId: 'a', ...request });
  queue.open();
  await answers();
};
const answers = () => jest.advanceTimersByTimeAsync(0);
const state = () => {
  const { status, current, next } = queue.videos.getState();
  return [status, current?.videoUrl ?? null, next?.id ?? null];
};
const breakCurrent = async () => {
  queue.reportBroken(queue.videos.getState().current?.id ?? '');
  await answers();
};

it('a video whose address is known plays at once, and keeps it when the others come', async () => {
  queue = createVideoQueue({ source: 'feed', profileId: 'p', videoId: 'a', seed });
  queue.open();
  expect(state()).toEqual(['open', 'seed.mp4', null]);
  await answers();
  // The answer brings `a.mp4?1`, but the address already playing is kept; the other fields are
  // taken from the answer.
  expect(state()).toEqual(['open', 'seed.mp4', 'b']);
  expect(queue.videos.getState().current).toMatchObject({ title: 'Video a', likes: 7, artist: 'Artist' });
});

it('one that breaks gets a new address first, and only then is skipped', async () => {
  await open({ seed });
  await breakCurrent();
  expect(state()).toEqual(['open', 'a.mp4?2', 'b']);
  queue.reportPlaying();

  await breakCurrent();
  expect(state()).toEqual(['skipping', 'a.mp4?2', 'b']);
  // During the delay 'a' is still current, so this report about 'b' is dropped.
  queue.reportBroken('b');
  await jest.advanceTimersByTimeAsync(1000);
  // `b.mp4?2` came as `next` with the second answer; the third question, asked for 'b', adds 'c'
  // and doesn't replace the address.
  expect(state()).toEqual(['open', 'b.mp4?2', 'c']);
  // A late report about the former one.
  queue.reportBroken('a');
  expect(state()[0]).toBe('open');
});

it('one that doesn’t come is skipped at once', async () => {
  await open({ seed });
  queue.reportBroken('a', true);
  expect(state()).toEqual(['skipping', 'seed.mp4', 'b']);
});

it('after three in a row it stops, and can be asked for the one that was pressed', async () => {
  await open({ seed });
  // Two reports each: the first gets a new address, the second counts. 'a' and 'b' make two, and
  // 'c' below is the third; nothing reports playing in between to set the count back.
  for (const _ of ['a', 'b']) {
    await breakCurrent();
    await breakCurrent();
    await jest.advanceTimersByTimeAsync(1000);
  }
  await breakCurrent();
  await breakCurrent();
  expect(state()[0]).toBe('failed');
  queue.retry();
  await answers();
  expect(state()).toEqual(['open', expect.stringContaining('a.mp4'), 'b']);
});

it('a post’s clip stays one when it is asked for once more', async () => {
  server.failing = /./;
  await open({ videoId: 'post', seed: { ...seed, id: 'post', kind: 'POST' } });
  await breakCurrent();
  expect(state()[0]).toBe('failed');
  server.failing = /^$/;
  queue.retry();
  await answers();
  expect(state()).toEqual(['open', expect.stringContaining('post.mp4'), null]);
  expect(queue.videos.getState().current?.kind).toBe('POST');
});

it('where nothing else is left to play, the broken one is an error', async () => {
  server.videos = ['a', 'b'];
  await open();
  for (const _ of ['a', 'b']) {
    await breakCurrent();
    await breakCurrent();
    await jest.advanceTimersByTimeAsync(1000);
  }
  // Two broken ones, fewer than three: it ends because 'b' is followed by 'a', which is already
  // marked as broken.
  expect(state()[0]).toBe('failed');
});

// `?2` because the list is asked for first and fails. A null address in a good answer means
// 'missing'; no answer at all means 'failed'.
it.each([
  ['no window: it plays alone', { failing: /GetPlayVideoLists/ }, ['open', 'a.mp4?2', null]],
  ['no connection', { failing: /./ }, ['failed', null, null]],
  ['a video that is gone', { videos: [] }, ['missing', null, null]],
  ['a video for others', { closed: ['a'] }, ['missing', null, null]],
])('opened by its id, with %s', async (_, change, expected) => {
  Object.assign(server, change);
  await open();
  expect(state()).toEqual(expected);
});

it('without a connection, a video that breaks is an error at once', async () => {
  await open({ seed });
  server.failing = /./;
  // 'b' is known as next, yet nothing is skipped: the first report asks for a new address, and
  // that question fails.
  await breakCurrent();
  expect(state()[0]).toBe('failed');
});
