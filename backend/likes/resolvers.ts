/*
 * Lists who likes a thing, and switches a profile's like on or off. Both check the content before
 * they touch the likes. A like is found by content and profile together, and toggleLikeOf keeps it
 * to one row for each such pair by deleting the row it finds and adding one only when there is
 * none.
 */
import { randomUUID } from 'node:crypto';
import { requireContent, requireRunningContent } from '../content/reachable';
import type { RequestContext } from '../graphql/context';
import type { LikeContentType, MutationResolvers, QueryResolvers } from '../graphql/resolvers.generated';
import { addressOf } from '../media/addresses';
import { notify } from '../notifications/notify';
import { newsOfLike } from '../notifications/reactions';
import { followedBy } from '../people/follows';
import { profilesOf, requireActingProfile } from '../profiles/ownership';

export const likeQueries = {
  contentLikers(_, { contentId, type }, context) {
    const { database, origin, viewer } = context;
    requireContent(context, type, contentId);
    // Gathered over all of the viewer's profiles, so isFollowing is true if any one of them
    // follows the liker.
    const followed = followedBy(database, ...profilesOf(database, viewer).map(({ id }) => id));
    return database.likes
      .filter((like) => like.contentId === contentId)
      .reverse()
      .flatMap(({ profileId }) => {
        const person = database.profiles.get(profileId);
        // A like whose profile is gone is left out here, though toggleLikeOf still counts it.
        if (!person) return [];
        const role = database.users.get(person.userId)?.role ?? 'fan';
        return {
          profileId,
          fullName: person.fullName,
          username: person.username,
          profileUrl: addressOf(person.picture, origin),
          isVerified: role !== 'fan',
          role,
          isFollowing: followed.has(profileId),
        };
      });
  },
} satisfies QueryResolvers;

export const likeMutations = {
  toggleLike: (_, like, context) => ({ success: true, message: null, ...toggleLikeOf(context, like) }),
} satisfies MutationResolvers;

/** Answers how it is afterwards. */
export function toggleLikeOf(
  context: RequestContext,
  { contentId, type, profileId }: { contentId: string; type: LikeContentType; profileId: string },
) {
  const { likes } = context.database;
  const liker = requireActingProfile(context, profileId);
  requireRunningContent(context, type, contentId);
  const like = likes.find((row) => row.contentId === contentId && row.profileId === liker.id);
  if (like) likes.delete(like.id);
  else {
    likes.add({ id: randomUUID(), contentId, profileId: liker.id, createdAt: new Date().toISOString() });
    // Only a new like is news; taking one back notifies nobody.
    notify(context, ...newsOfLike(context.database, { contentId, type }, liker));
  }
  // The row was looked up before the change, so liked is its opposite, while the count is taken
  // afterwards: of 3 likes with one's own among them, false and 2 remain.
  return { liked: !like, count: likes.filter((row) => row.contentId === contentId).length };
}
