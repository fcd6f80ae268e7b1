import { request } from '#/core/testing/queries';
import { signIn } from '#/core/testing/session';
import { mapTrendingArtistToExploreArtist } from './mappers';
import type { ArtistSummary } from './records';
import { createFollowArtist, getFollowedArtistList, unfollowArtist } from './service';

jest.mock('#/core/api/graphql');

const artist = (id: string, email: string | null = null, username = id): ArtistSummary => ({
  id,
  username,
  fullName: `Artist ${id}`,
  email,
  profilePicture: null,
});

beforeEach(() => {
  signIn({ id: 'user', role: 'artist', profileId: 'own' });
});

describe('the followed list', () => {
  // Two profiles of one account, and one that tells no address.
  const listed = [artist('a', 'two@example.org'), artist('b', 'two@example.org'), artist('c')];

  test.each([
    ['by id, also when others share the address', artist('a', 'two@example.org', 'old'), listed[0]],
    ['by address when the id is unknown', artist('x', 'two@example.org'), listed[1]],
    ['by username when there is no address either', artist('x', null, 'c'), listed[2]],
    ['as it is when nothing fits', artist('x', null, ''), artist('x', null, '')],
  ])('finds a row in the full list %s', async (_, row, found) => {
    request.mockResolvedValue({ getFollowedArtistList: [row], getArtistList: listed });
    expect(await getFollowedArtistList()).toEqual([found]);
  });

  it('needs no full list', async () => {
    request.mockResolvedValue({ getFollowedArtistList: listed, getArtistList: [] });
    expect(await getFollowedArtistList('somebody')).toEqual(listed);
    expect(request).toHaveBeenCalledWith(expect.anything(), { profileId: 'somebody' });
  });

  it('is empty after the one refusal that means so, and fails after any other', async () => {
    request.mockRejectedValueOnce(new Error('Failed to fetch followed artist list.'));
    expect(await getFollowedArtistList()).toEqual([]);
    request.mockRejectedValue(new Error('Down.'));
    await expect(getFollowedArtistList()).rejects.toThrow('Down.');
  });
});

test.each(['own', 'user'])('nobody follows themselves (%s)', async (id) => {
  await expect(createFollowArtist(id)).rejects.toThrow('You cannot follow your own profile');
  expect(request).not.toHaveBeenCalled();
});

test('a refusal is a failure, unless the artist was not followed anyway', async () => {
  request.mockResolvedValue({ createFollowArtist: { success: false, message: 'No.' } });
  await expect(createFollowArtist('a')).rejects.toThrow('No.');
  request.mockResolvedValue({ unfollowArtist: { success: false, message: 'No.' } });
  await expect(unfollowArtist('a')).rejects.toThrow('No.');
  request.mockResolvedValue({
    unfollowArtist: { success: false, message: 'You are NOT following this artist.' },
  });
  await expect(unfollowArtist('a')).resolves.toBeUndefined();
  expect(request).toHaveBeenCalledWith(expect.anything(), { fanId: 'own', artistProfileId: 'a' });
});

test.each([
  [{ fullName: ' Maren ', username: 'maren' }, 'Maren'],
  [{ fullName: ' ', username: 'maren' }, 'maren'],
  [{ fullName: '', username: '' }, 'Artist'],
])('the card of %j says "%s"', (names, name) => {
  const trending = { id: 'a', userId: 'u', profilePictureUrl: 'https://x.test/a.jpg', isTrending: true };
  expect(mapTrendingArtistToExploreArtist({ ...trending, ...names })).toEqual({
    id: 'a',
    userId: 'u',
    username: names.username,
    name,
    image: { uri: 'https://x.test/a.jpg' },
  });
  expect(mapTrendingArtistToExploreArtist({ ...artist('a'), ...names })).not.toHaveProperty('userId');
});
