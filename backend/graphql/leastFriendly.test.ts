import { SEARCH_QUERY } from '../../src/features/explore/search/documents';
import { CREATE_PLEDGE_MUTATION } from '../../src/features/pledges/documents';
import { GET_FAN_PROFILE_STATS_QUERY } from '../../src/features/profiles/documents';
import { GET_LIBRARY_SONGS_QUERY } from '../../src/features/reactions/saves/documents';
import { startTestBackend, type TestBackend } from '../testBackend';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend();
});
afterAll(() => backend.stop());

/** The answer as it is sent: the app's reading of it fills the gaps. */
async function asSent(query: string, variablesFor: (profileId: string) => object) {
  const { token, user } = await backend.signIn('kystlinje@brand.test');
  const body = { query, variables: variablesFor(user.profileId) };
  return (await backend.post('/graphql', body, token)).json();
}

test('what is empty is told as null, also where a value is promised; so are records with nothing in them', async () => {
  const library = await asSent(GET_LIBRARY_SONGS_QUERY, (profileId) => ({ profileId }));
  expect(library.data.getLibrarySongs.songs).toBeNull();
  const stats = await asSent(GET_FAN_PROFILE_STATS_QUERY, (profileId) => ({ profileId }));
  expect(stats.data.getProfileStats).toMatchObject({ followingCount: 2, savedContentCount: null });
  const search = await asSent(SEARCH_QUERY, () => ({ input: { query: 'qqqq' } }));
  expect(search).toEqual({ data: { search: null } });
});

const pledge = { title: 'A concert', description: '', targetAmount: 100, endDate: '2027-01-15' };
test.each([
  ['null', { location: null }],
  ['an empty text', { location: '' }],
])('%s is no way to leave something out', async (_, empty) => {
  const input = (fanProfileId: string) => ({ input: { ...pledge, ...empty, fanProfileId } });
  const { errors } = await asSent(CREATE_PLEDGE_MUTATION, input);
  expect(errors[0].message).toMatch('"location" is empty');
});
