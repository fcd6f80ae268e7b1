import { findContent, listContent, mayOpen } from '../content/access';
import { deleteContent } from '../content/deletion';
import type { RequestContext } from '../graphql/context';
import type { MutationResolvers, QueryResolvers } from '../graphql/resolvers.generated';
import { addressOf } from '../media/addresses';
import type { Post } from './records';

export const postQueries = {
  getPostByArtistProfile: (_, { profileId }, context) =>
    listContent(context, context.database.posts, profileId).map((post) => postAnswer(context, post)),
  getPostById(_, { postId }, context) {
    const post = findContent(context, context.database.posts, postId);
    return post && postAnswer(context, post);
  },
} satisfies QueryResolvers;

export const postMutations = {
  deletePost: (_, { postId, profileId }, context) =>
    deleteContent(context, context.database.posts, postId, profileId),
} satisfies MutationResolvers;

function postAnswer(context: RequestContext, post: Post) {
  return {
    id: post.id,
    userId: context.database.profiles.get(post.profileId)?.userId ?? '',
    profileId: post.profileId,
    ...whatIsSeenOf(context, post),
    isExclusive: post.isExclusive,
    createdAt: post.createdAt,
    updatedAt: post.updatedAt,
  };
}

/** Who hasn't paid for an exclusive post sees that there are pictures, and no more. */
export function whatIsSeenOf(context: RequestContext, post: Post): { text: string | null; images: string[] } {
  const { objects, origin } = context;
  const isOurs = (file: string) => objects.get(file) !== null;
  if (!mayOpen(context, post)) {
    return {
      text: null,
      images: post.images.filter(isOurs).map((key) => objects.blurredAddress(origin, key)),
    };
  }
  const sharpAddress = (file: string) =>
    post.isExclusive && isOurs(file) ? objects.signedAddress(origin, file).url : addressOf(file, origin);
  return { text: post.text, images: post.images.flatMap((file) => sharpAddress(file) ?? []) };
}
