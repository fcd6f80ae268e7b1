/*
 * Reads, writes and deletes comments and the replies below them. Both kinds lie in one table, and
 * `repliesTo` tells them apart: null for a comment, the comment's id for a reply. Replies go one
 * level deep, because `requireComment` turns down a reply as something to answer, and `deleteOwn`
 * relies on that. Writing goes through the acting profile, the check of the content and `checked`
 * to `publish`, which stores first and notifies afterwards. Each way of reading shapes its rows
 * with `answerOf`.
 */
import { randomUUID } from 'node:crypto';
import { tidyText } from '../checks';
import { newestFirst } from '../content/access';
import { requireOpenContent, requireRunningContent } from '../content/reachable';
import type { RequestContext } from '../graphql/context';
import { fieldRefusal, refusal } from '../graphql/refusals';
import type { MutationResolvers, QueryResolvers } from '../graphql/resolvers.generated';
import { addressOf } from '../media/addresses';
import { notify } from '../notifications/notify';
import { newsOfComment } from '../notifications/reactions';
import { withdrawNews } from '../notifications/withdraw';
import { requireActingProfile } from '../profiles/ownership';
import type { Profile } from '../profiles/records';
import type { Comment } from './records';

/**
 * Counted after tidying, in the characters of JavaScript strings, where many emoji count as two.
 */
const LONGEST_TEXT = 2000;
/** As tall as a few screens: others comment below it. */
const MOST_LINES = 100;

export const commentQueries = {
  getComments(_, { contentId, type }, context) {
    // Before anything is read, so comments below content that the viewer can't open don't get out.
    requireOpenContent(context, type, contentId);
    const all = context.database.comments.filter((comment) => comment.contentId === contentId);
    const replies = new Map<string | null, number>();
    // Counts in one pass instead of searching again for each comment. One comment A with two
    // replies gives { null: 1, A: 2 }; a comment without replies has no entry and gets 0 below.
    for (const { repliesTo } of all) replies.set(repliesTo, (replies.get(repliesTo) ?? 0) + 1);
    return all
      .filter(({ repliesTo }) => repliesTo === null)
      .sort(newestFirst)
      .map((comment) => ({
        ...answerOf(context, comment),
        contentId,
        type,
        replyCount: replies.get(comment.id) ?? 0,
      }));
  },

  getCommentReplies(_, { commentId }, context) {
    // Called for its refusals: the comment has to exist, be no reply itself, and stand below
    // something that is open to the viewer.
    requireComment(context, commentId);
    // The arguments of `newestFirst` are swapped, so replies run the other way round than
    // comments: the oldest comes first and a conversation reads downwards.
    return context.database.comments
      .filter(({ repliesTo }) => repliesTo === commentId)
      .sort((a, b) => newestFirst(b, a))
      .map((reply) => answerOf(context, reply));
  },
} satisfies QueryResolvers;

export const commentMutations = {
  createComment(_, { input: { profileId, contentId, type, text } }, context) {
    const author = requireActingProfile(context, profileId);
    // Asks more than reading does: what has ended, such as a competition, can still be read but
    // takes no new comments.
    requireRunningContent(context, type, contentId);
    return publish(context, author, { contentId, type, repliesTo: null, text: checked(text) });
  },

  createCommentReply(_, { input: { profileId, commentId, text } }, context) {
    const author = requireActingProfile(context, profileId);
    // Content and type come from the stored comment, not from the caller, so a reply can't end up
    // under other content than the comment it answers.
    const { contentId, type } = requireComment(context, commentId);
    requireRunningContent(context, type, contentId);
    return publish(context, author, { contentId, type, repliesTo: commentId, text: checked(text) });
  },

  // Both share one way of deleting. The last argument says which kind is meant, and an id of the
  // other kind is answered as missing.
  deleteComment: (_, { commentId, profileId }, context) => deleteOwn(context, commentId, profileId, false),
  deleteCommentReply: (_, { replyId, profileId }, context) => deleteOwn(context, replyId, profileId, true),
} satisfies MutationResolvers;

function checked(typed: string): string {
  const text = tidyText(typed);
  if (!text) throw fieldRefusal('text', 'Write something first.');
  // Exactly 2000 characters and 100 lines still pass. Tidying comes first, so four line breaks in
  // a row have become two and add one empty line, not three.
  if (text.length > LONGEST_TEXT || text.split('\n').length > MOST_LINES) {
    throw fieldRefusal('text', 'This is too long for a comment.');
  }
  return text;
}

/**
 * What the caller of `publish` decides; id, author and time are added there.
 */
type Written = Pick<Comment, 'contentId' | 'type' | 'repliesTo' | 'text'>;

function publish(context: RequestContext, author: Profile, written: Written) {
  const { database } = context;
  const createdAt = new Date().toISOString();
  const comment = database.comments.add({
    ...written,
    id: randomUUID(),
    profileId: author.id,
    createdAt,
  });
  // Only after the comment is stored, since the news is made from the stored row.
  notify(context, ...newsOfComment(database, comment, author));
  return { success: true, message: null, data: comment };
}

/** A comment that can be answered, below something that the caller may read. */
function requireComment(context: RequestContext, id: string): Comment {
  const comment = context.database.comments.get(id);
  // A reply gets the same answer as a comment that is gone. This keeps `repliesTo` pointing at a
  // comment and never at another reply.
  if (!comment || comment.repliesTo !== null) throw refusal("This comment doesn't exist any more.");
  requireOpenContent(context, comment.type, comment.contentId);
  return comment;
}

/** A comment takes its replies along. */
function deleteOwn(context: RequestContext, id: string, profileId: string, isReply: boolean) {
  const { comments } = context.database;
  const author = requireActingProfile(context, profileId);
  const comment = comments.get(id);
  // True when the kind doesn't fit: a reply for `deleteComment`, or a comment for
  // `deleteCommentReply`.
  if (!comment || (comment.repliesTo !== null) !== isReply) {
    return { statusCode: 404, success: false, message: "This comment doesn't exist any more." };
  }
  // Compares profiles, so another profile than the one that wrote the comment gets a 403.
  if (comment.profileId !== author.id) {
    return { statusCode: 403, success: false, message: 'Only who wrote a comment can delete it.' };
  }
  // Collected before the deletion and used twice, for the rows and for their news. Replies go
  // whoever wrote them; otherwise they would stay behind with a `repliesTo` that leads nowhere.
  // For a reply the list is empty.
  const replies = comments.filter(({ repliesTo }) => repliesTo === id).map((reply) => reply.id);
  for (const one of [id, ...replies]) comments.delete(one);
  withdrawNews(context.documents, [id, ...replies]);
  return { statusCode: 200, success: true, message: null };
}

function answerOf({ database, origin }: RequestContext, { id, profileId, text, createdAt }: Comment) {
  // May be missing if the profile is gone. The comment is still answered then, without name,
  // picture and role.
  const author = database.profiles.get(profileId);
  return {
    id,
    profileId,
    username: author?.username,
    avatar: addressOf(author?.picture ?? null, origin),
    role: author && database.users.get(author.userId)?.role,
    text,
    createdAt,
    updatedAt: createdAt,
  };
}
