import { graphqlRequest, graphqlRequestFetch } from '#/core/api/graphql';
import { createAlbum } from './albums/service';
import { createPost } from './posts/service';
import { createSong } from './songs/service';
import { createVideo } from './videos/service';

jest.mock('#/core/api/graphql');

const made = { success: true, message: '', data: { id: '1', createdAt: '2026-12-24T18:00:00.000Z' } };
const answer = { createSong: made, createAlbum: made, createVideo: made, createPost: made };
const own = { profileId: 'me', title: 'Ebb' };
const song = { ...own, mediaId: 'sound', mainArtist: 'Maren', genreId: 'folk' };
const video = { ...own, mediaId: 'clip' };
const album = { ...own, genreId: 'folk', tracks: [{ title: 'Ebb', mediaId: 'sound' }] };

const requests = [graphqlRequest, graphqlRequestFetch].map((request) => request as unknown as jest.Mock);
beforeEach(() => {
  for (const request of requests) request.mockReset().mockResolvedValue(answer);
});

test.each([
  ['song', () => createSong({ ...song, isrc: '' }), { ...song, isPublished: true }],
  ['video', () => createVideo({ ...video, description: '' }), { ...video, isPublished: true }],
  [
    'album',
    () => createAlbum({ ...album, description: '', mainArtists: '' }),
    { ...album, isPublished: true },
  ],
  ['post', () => createPost({ profileId: 'me', text: '', imageKeys: [] }), { profileId: 'me', text: '' }],
])('a new %s comes out at once, and without what it has none of', async (_, create, input) => {
  await create();
  expect(requests.flatMap((request) => request.mock.calls)).toEqual([[expect.any(String), { input }]]);
});

test.each([true, null])('without its record, nothing has come out, whatever %s means', async (success) => {
  const empty = { success, message: null, data: null };
  for (const request of requests) request.mockResolvedValue({ createSong: empty });
  await expect(createSong(song)).rejects.toMatchObject({ code: 'REFUSED' });
});
