import { findNew, onceSenderOf } from '#/core/api/onceSender';
import { changeComment, changeComments } from './cachedComments';
import { type Comment, type CommentedContent, type CommentReply, isWrittenBy } from './records';
import { createComment, createCommentReply, getCommentReplies, getComments } from './service';

/** As whom the viewer writes. */
type Writer = Pick<CommentReply, 'username' | 'avatar' | 'role'> & { profileId: string };

const newEntry = (id: string, writer: Writer, comment: string): CommentReply => ({
  id,
  profileId: writer.profileId,
  role: writer.role,
  username: writer.username,
  comment,
  createdAt: new Date().toISOString(),
  avatar: writer.avatar,
  isUnlisted: true,
});

interface Writing {
  writer: Writer;
  text: string;
  /** The id of what is commented on or answered. */
  about: string;
  create: () => Promise<string | null>;
  load: () => Promise<CommentReply[]>;
  known?: readonly CommentReply[];
}

/** After a lost answer, the same words don't come twice. Answers with null when the list has to tell the rest. */
async function sendOnce({ writer, text, about, create, load, known }: Writing): Promise<string | null> {
  const isSame = (entry: CommentReply) => isWrittenBy(entry, writer) && entry.comment === text;
  const id = await onceSenderOf<CommentReply>(`comment ${writer.profileId} ${about} ${text}`).send(
    async (arrived) => (arrived ? null : create()),
    await findNew(load, isSame, known),
  );
  return id ?? null;
}

/** `known` are the comments that are shown. False when only the list can show the new one. */
export async function publishComment(
  content: CommentedContent,
  known: readonly Comment[],
  writer: Writer,
  text: string,
): Promise<boolean> {
  const id = await sendOnce({
    writer,
    text,
    about: content.contentId,
    create: () => createComment({ profileId: writer.profileId, text, ...content }),
    load: () => getComments(content),
    known,
  });
  if (!id) return false;
  const comment = { ...newEntry(id, writer, text), replies: [], replyCount: 0 };
  changeComments(content, (others) => [comment, ...others]);
  return true;
}

export async function publishReply(
  content: CommentedContent,
  commentId: string,
  known: readonly Comment[],
  writer: Writer,
  text: string,
): Promise<void> {
  const thread = known.find(({ id }) => id === commentId);
  const areAllLoaded = thread?.replies.length === thread?.replyCount;
  const id = await sendOnce({
    writer,
    text,
    about: commentId,
    create: () => createCommentReply({ profileId: writer.profileId, commentId, text }),
    load: () => getCommentReplies(commentId),
    known: areAllLoaded ? thread?.replies : undefined,
  });
  changeComment(content, commentId, (comment) => ({
    ...comment,
    replies: id ? [...comment.replies, newEntry(id, writer, text)] : comment.replies,
    replyCount: comment.replyCount + 1,
  }));
}
