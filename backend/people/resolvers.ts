/*
 * Lists artists and followers, and lets a profile follow or unfollow an artist. The queries start
 * from `artistsOf` or from the stored follows, and shape the rows for the viewer, with pictures
 * turned into addresses on the request's origin. The mutations first make sure that the viewer may
 * act as the given profile. They then answer expected obstacles with `success: false` instead of
 * throwing.
 */
import { randomUUID } from 'node:crypto';
import type { RequestContext } from '../graphql/context';
import type { MutationResolvers, QueryResolvers } from '../graphql/resolvers.generated';
import { addressOf } from '../media/addresses';
import { notify } from '../notifications/notify';
import { profilesOf, requireActingProfile } from '../profiles/ownership';
import type { Profile } from '../profiles/records';
import { artistsOf, mostFollowedArtists, TRENDING_COUNT } from './artists';
import { followedBy, isFollowing } from './follows';

export const peopleQueries = {
  getArtistList: (_, _arguments, context) =>
    artistsOf(context.database).map((artist) => summaryOf(context, artist)),
  getFollowedArtistList(_, { profileId }, context) {
    // Collected once as a set, so each artist below costs one lookup and not a walk through all
    // follows.
    const followed = followedBy(context.database, profileId);
    return artistsOf(context.database)
      .filter(({ id }) => followed.has(id))
      .map((artist) => summaryOf(context, artist));
  },
  getUnfollowedArtistList(_, { profileId }, context) {
    const followed = followedBy(context.database, profileId);
    // The profile itself is left out as well, since it would otherwise be offered to itself.
    return artistsOf(context.database)
      .filter(({ id }) => id !== profileId && !followed.has(id))
      .map((artist) => summaryOf(context, artist));
  },

  getArtistFollowers(_, { profileId }, { database, origin, viewer }) {
    // Covers all profiles of the viewer: a follower counts as followed when any one of them
    // follows that profile.
    const followed = followedBy(database, ...profilesOf(database, viewer).map(({ id }) => id));
    // Reversed, so that the follow added last comes first.
    const follows = database.follows.filter(({ artistId }) => artistId === profileId).reverse();
    return follows.flatMap(({ followerId }) => {
      const follower = database.profiles.get(followerId);
      // A follow whose profile is gone is dropped: `flatMap` turns the empty list into no entry at
      // all.
      if (!follower) return [];
      // Without a user record the follower counts as a fan, and so as not verified.
      const role = database.users.get(follower.userId)?.role ?? 'fan';
      return {
        id: follower.id,
        userId: follower.userId,
        username: follower.username,
        fullName: follower.fullName,
        profilePicture: addressOf(follower.picture, origin),
        role,
        isVerified: role !== 'fan',
        isFollowing: followed.has(follower.id),
      };
    });
  },

  // The place in the whole ranking decides `isTrending`, not the limit: with a limit of 15 the
  // first ten are trending and the last five are not. A negative limit becomes 0, because `slice`
  // would otherwise count from the end.
  getTrendingArtists: (_, { limit }, { database, origin }) =>
    mostFollowedArtists(database)
      .slice(0, Math.max(0, limit ?? TRENDING_COUNT))
      .map((artist, index) => ({
        id: artist.id,
        userId: artist.userId,
        username: artist.username,
        fullName: artist.fullName,
        profilePictureUrl: addressOf(artist.picture, origin),
        isTrending: index < TRENDING_COUNT,
      })),
} satisfies QueryResolvers;

export const peopleMutations = {
  createFollowArtist(_, { fanId, artistProfileId }, context) {
    const { database, viewer } = context;
    const follower = requireActingProfile(context, fanId);
    const artist = artistsOf(database).find(({ id }) => id === artistProfileId);
    if (!artist) return { success: false, message: "This artist doesn't exist." };
    // Compares owners, so one's other profiles are refused too.
    if (artist.userId === viewer.id) {
      return { success: false, message: 'You cannot follow your own profile' };
    }
    // A repeated call skips both the row and the notification but still reports success, so
    // pressing twice does no harm.
    if (!isFollowing(database, follower.id, artist.id)) {
      const since = new Date().toISOString();
      database.follows.add({ id: randomUUID(), followerId: follower.id, artistId: artist.id, since });
      notify(context, artist.id, {
        by: follower,
        does: 'started following you',
        type: 'follow',
        isOnce: true,
      });
    }
    return { success: true, message: `You are following ${artist.fullName}.` };
  },

  unfollowArtist(_, { fanId, artistProfileId }, context) {
    const { database } = context;
    const follower = requireActingProfile(context, fanId);
    // Searches the follows and not `artistsOf`, so a follow can be ended even when the artist is
    // no longer in that list.
    const follow = database.follows.find(
      ({ followerId, artistId }) => followerId === follower.id && artistId === artistProfileId,
    );
    if (!follow) return { success: false, message: 'You are not following this artist.' };
    database.follows.delete(follow.id);
    return { success: true, message: 'You no longer follow this artist.' };
  },
} satisfies MutationResolvers;

/**
 * The address shown is the viewer's own, and only on profiles they own; on others it is null.
 */
function summaryOf({ origin, viewer }: RequestContext, { id, userId, username, fullName, picture }: Profile) {
  return {
    id,
    username,
    fullName,
    email: userId === viewer.id ? viewer.email : null,
    profilePicture: addressOf(picture, origin),
  };
}
