/*
 * Checks following and the lists of artists as a fan and as an artist see them. The backend is
 * started once and not reset between tests, so the first test takes back the follow it makes, and
 * the others change nothing.
 */
import {
  CREATE_FOLLOW_ARTIST_MUTATION,
  GET_ARTIST_FOLLOWERS_QUERY,
  GET_ARTIST_LIST_QUERY,
  GET_FOLLOWED_ARTIST_LIST_QUERY,
  GET_TRENDING_ARTISTS_QUERY,
  GET_UNFOLLOWED_ARTIST_LIST_QUERY,
  UNFOLLOW_ARTIST_MUTATION,
} from '../../src/features/people/artists/documents';
import { profileId } from '../seed/accounts';
import { startTestBackend, type TestBackend } from '../testBackend';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend();
});
afterAll(() => backend.stop());

test('following moves an artist from one list to the other, and back', async () => {
  const { ask, user } = await backend.signIn('oskar@fan.test');
  const own = { profileId: user.profileId };
  const pair = { fanId: user.profileId, artistProfileId: profileId('junobrask') };
  // Gives the usernames that are followed, and whether the chosen artist is still among those not
  // followed. One comparison then shows that the artist is in exactly one of the two lists.
  const lists = async () => {
    const followed = (await ask(GET_FOLLOWED_ARTIST_LIST_QUERY, own)).data.getFollowedArtistList;
    const others = (await ask(GET_UNFOLLOWED_ARTIST_LIST_QUERY, own)).data.getUnfollowedArtistList;
    return [followed.map(({ username }) => username), others.some(({ id }) => id === pair.artistProfileId)];
  };
  expect(await lists()).toEqual([[], true]);
  // Two quick presses may both arrive.
  await Promise.all([ask(CREATE_FOLLOW_ARTIST_MUTATION, pair), ask(CREATE_FOLLOW_ARTIST_MUTATION, pair)]);
  expect(await lists()).toEqual([['junobrask'], false]);

  const { getArtistFollowers } = (await ask(GET_ARTIST_FOLLOWERS_QUERY, { profileId: pair.artistProfileId }))
    .data;
  // Followers come with the latest first, so the fan who has just followed is at index 0.
  // `isFollowing` tells whether the viewer follows that person, and here the viewer is that
  // person.
  expect(getArtistFollowers[0]).toMatchObject({ userId: user.id, role: 'fan', isFollowing: false });

  expect((await ask(UNFOLLOW_ARTIST_MUTATION, pair)).data.unfollowArtist.success).toBe(true);
  // Unfollowing twice is answered with `success: false`, not with an error.
  const again = (await ask(UNFOLLOW_ARTIST_MUTATION, pair)).data.unfollowArtist;
  expect(again).toEqual({ success: false, message: expect.stringContaining('not following') });
  expect(await lists()).toEqual([[], true]);
});

test('nobody follows in the name of another, or oneself', async () => {
  const { ask, user } = await backend.signIn('rasmus@artist.test');
  const foreign = { fanId: profileId('brandon'), artistProfileId: profileId('stormelg') };
  // Acting through somebody else's profile is thrown as an error; following oneself, below, comes
  // back as an ordinary answer without success.
  expect((await ask(CREATE_FOLLOW_ARTIST_MUTATION, foreign)).error).toMatch('belongs to somebody else');
  // Two different profiles of one person: the rule goes by the owner, not by the profile id.
  const own = { fanId: user.profileId, artistProfileId: profileId('stormelg') };
  expect((await ask(CREATE_FOLLOW_ARTIST_MUTATION, own)).data.createFollowArtist.success).toBe(false);
});

test('the list of artists holds all who were let in, and an address only of the own ones', async () => {
  const { ask } = await backend.signIn('rasmus@artist.test');
  const { getArtistList } = (await ask(GET_ARTIST_LIST_QUERY)).data;
  // The address is filled in for the viewer's own profiles and null for the rest, so this filter
  // must leave exactly the three profiles of this person.
  const own = getArtistList.filter(({ email }) => email !== null);
  expect(own.map(({ username }) => username)).toEqual(['rasmuselgaard', 'stormelg', 'lilleelg']);
  expect(getArtistList.map(({ username }) => username)).not.toContain('sonjatvede');

  // With a limit of 1 only the most followed artist is returned, and the first place is within the
  // trending count.
  const { getTrendingArtists } = (await ask(GET_TRENDING_ARTISTS_QUERY, { limit: 1 })).data;
  expect(getTrendingArtists).toMatchObject([{ username: 'marenskov', isTrending: true }]);
});
