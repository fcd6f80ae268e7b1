import { MY_LIBRARY_COUNTS_QUERY } from '../../src/features/ownProfile/library/documents';
import { startTestBackend, type TestBackend } from '../testBackend';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend();
});
afterAll(() => backend.stop());

test('a library is counted by kind, for its owner only', async () => {
  const brandon = await backend.signIn('brandon@fan.test');
  const { profileId } = brandon.user;
  const { data } = await brandon.ask(MY_LIBRARY_COUNTS_QUERY, { profileId });
  expect(data.myLibraryCounts.counts).toEqual({
    SONG: 2,
    ALBUM: 1,
    VIDEO: 2,
    POST: 2,
    PLEDGE: 0,
    PITCH: 0,
    total: 7,
  });

  const freja = await backend.signIn('freja@fan.test');
  expect((await freja.ask(MY_LIBRARY_COUNTS_QUERY, { profileId })).error).toMatch('belongs to somebody else');
});
