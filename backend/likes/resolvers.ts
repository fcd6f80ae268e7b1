import { randomUUID } from 'node:crypto';
import { requireContent, requireOpenContent } from '../content/reachable';
import type { MutationResolvers, QueryResolvers } from '../graphql/resolvers.generated';
import { addressOf } from '../media/addresses';
import { isFollowing } from '../people/follows';
import { profilesOf, requireActingProfile } from '../profiles/ownership';

export const likeQueries = {
  contentLikers(_, { contentId, type }, context) {
    const { database, origin, viewer } = context;
    requireContent(context, type, contentId);
    const own = profilesOf(database, viewer);
    return database.likes
      .filter((like) => like.contentId === contentId)
      .reverse()
      .flatMap(({ profileId }) => {
        const person = database.profiles.get(profileId);
        if (!person) return [];
        const role = database.users.get(person.userId)?.role ?? 'fan';
        return {
          profileId,
          fullName: person.fullName,
          username: person.username,
          profileUrl: addressOf(person.picture, origin),
          isVerified: role === 'artist' && person.isApproved,
          role,
          isFollowing: own.some(({ id }) => isFollowing(database, id, profileId)),
        };
      });
  },
} satisfies QueryResolvers;

export const likeMutations = {
  toggleLike(_, { contentId, type, profileId }, context) {
    const { likes } = context.database;
    const { id } = requireActingProfile(context, profileId);
    requireOpenContent(context, type, contentId);
    const like = likes.find((row) => row.contentId === contentId && row.profileId === id);
    if (like) likes.delete(like.id);
    else likes.add({ id: randomUUID(), contentId, profileId: id, createdAt: new Date().toISOString() });
    const count = likes.filter((row) => row.contentId === contentId).length;
    return { success: true, message: null, liked: !like, count };
  },
} satisfies MutationResolvers;
