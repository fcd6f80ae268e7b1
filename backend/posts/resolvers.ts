/*
 * Answers the queries and mutations on artists' posts and decides how much of a post a reader
 * gets. The rules shared with other content, such as who owns or may open it, come from the
 * content helpers, while text and pictures are checked here. Posts leave through postAnswer, which
 * asks whatIsSeenOf for the text and pictures that this reader may have. When an exclusive post is
 * changed or deleted, its pictures are noted in formerExclusivePictures.
 */
import { checkList, checkText } from '../checks';
import { findContent, listContent, mayOpen } from '../content/access';
import { changedContent, newContent, requireOwnContent } from '../content/changes';
import { deleteContent } from '../content/deletion';
import type { RequestContext } from '../graphql/context';
import type { MutationResolvers, QueryResolvers } from '../graphql/resolvers.generated';
import { addressOf } from '../media/addresses';
import { ownFileKey } from '../media/ownFiles';
import { notifyFollowers } from '../notifications/publishing';
import { requireActingArtist } from '../profiles/ownership';
import type { Post } from './records';

const MAX_TEXT = 5000;
const MAX_IMAGES = 10;

export const postQueries = {
  getPostByArtistProfile: (_, { profileId }, context) =>
    listContent(context, context.database.posts, profileId).map((post) => postAnswer(context, post)),
  getPostById(_, { postId }, context) {
    const post = findContent(context, context.database.posts, postId);
    return post && postAnswer(context, post);
  },
} satisfies QueryResolvers;

export const postMutations = {
  createPost(_, { input }, context) {
    const { id: profileId } = requireActingArtist(context, input.profileId);
    // The text and pictures are checked while the record is being put together, before add runs,
    // so a refusal stores nothing and no follower hears of it. isPublished stands after the input
    // and wins over it.
    const post = context.database.posts.add({
      ...newContent(profileId, { ...input, isPublished: true }),
      text: checkPostText(input.text),
      images: checkImages(context, input.imageKeys),
    });
    notifyFollowers(context, 'post', post);
    return { success: true, message: 'The post is out.', data: postAnswer(context, post) };
  },
  updatePost(_, { postId, input }, context) {
    const post = requireOwnContent(context, context.database.posts, postId, input.profileId);
    // A shallow copy is enough: the assignment below gives the post new values and leaves the old
    // list of pictures alone. Without the copy, keepClosed would see the new list and setting.
    const before = { ...post };
    // A field left out keeps its value, while null empties it: null is checked as '' for the text
    // and as [] for the pictures. The checks run before anything is assigned, so a refused text or
    // picture leaves the post as it was.
    Object.assign(post, {
      text: input.text === undefined ? post.text : checkPostText(input.text),
      images:
        input.imageKeys === undefined ? post.images : checkImages(context, input.imageKeys, post.images),
      ...changedContent(post, input),
    });
    keepClosed(context, before);
    return { success: true, message: 'The post is changed.', data: postAnswer(context, post) };
  },
  deletePost(_, { postId, profileId }, context) {
    // Looked up beforehand, as the post can't be found once it is deleted. Its pictures are noted
    // only if the deletion succeeded.
    const post = context.database.posts.get(postId);
    const answer = deleteContent(context, context.database.posts, postId, profileId);
    if (post && answer.success) keepClosed(context, post);
    return answer;
  },
} satisfies MutationResolvers;

function keepClosed({ database }: RequestContext, { isExclusive, images }: Post) {
  // Goes by the setting of the post that is passed in: an exclusive post that is opened to
  // everybody still has its pictures noted, because updatePost passes the state before the change.
  if (isExclusive) for (const picture of images) database.formerExclusivePictures.add(picture);
}

const checkPostText = (text: string | null | undefined) => checkText('a post', text ?? '', MAX_TEXT);

function checkImages(context: RequestContext, keys: string[] | null | undefined, held: string[] = []) {
  return checkList('pictures', keys ?? [], MAX_IMAGES).map((key) => ownFileKey(context, key, held));
}

export function postAnswer(context: RequestContext, post: Post) {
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
  // An image can also be an address outside our store, for which the store has no object.
  const isOurs = (file: string) => objects.get(file) !== null;
  if (!mayOpen(context, post)) {
    // Only files in our store get a blurred address. Others are left out, as their plain address
    // would show the picture itself.
    return {
      text: null,
      images: post.images.filter(isOurs).map((key) => objects.blurredAddress(origin, key)),
    };
  }
  // An exclusive picture in our store gets a signed address, the rest a plain one. Files without
  // an address drop out of the list below.
  const sharpAddress = (file: string) =>
    post.isExclusive && isOurs(file) ? objects.signedAddress(origin, file).url : addressOf(file, origin);
  return { text: post.text, images: post.images.flatMap((file) => sharpAddress(file) ?? []) };
}
