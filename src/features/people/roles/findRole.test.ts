import { request } from '#/core/testing/queries';
import { findRole } from './findRole';

jest.mock('#/core/api/graphql');

test.each([
  ['fan', 'listed', 'fan'],
  ['', 'listed', 'artist'],
  ['', 'account', 'artist'],
  ['', 'selling', 'brand'],
  ['', 'nobody', ''],
])('a profile that says %p, of %s, is %p', async (category, id, role) => {
  request.mockImplementation(async (_, variables) => ({
    getProfile: { id: 'user', profileId: id, category },
    getArtistList: [{ id: 'listed' }],
    getTrendingArtists: [{ id: 'listed', userId: 'account' }],
    getBrandPitchesByProfileId: variables?.b2bProfileId === 'selling' ? [{ id: 'pitch' }] : [],
  }));
  expect(await findRole(id)).toBe(role);
});
