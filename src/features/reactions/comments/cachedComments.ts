import { queryOptions, skipToken } from '@tanstack/react-query';
import { queryClient } from '#/core/query/queryClient';
import { onPersonLeaves } from '#/core/session/personLeaves';
import {
  type Comment,
  type CommentedContent,
  type CommentReply,
  commentKeys,
  countComments,
  type KnownComments,
} from './records';
import { getComments } from './service';

/** Comments and replies that the server has deleted: an answer that was on its way may still have them. */
const deletedIds = new Set<string>();

onPersonLeaves(() => deletedIds.clear());

/** The one way to a list of comments, for who shows it and for who loads it ahead. */
export function commentsQuery(content: CommentedContent) {
  const queryKey = commentKeys.list(content);
  return queryOptions({
    queryKey,
    queryFn: async () => {
      const fetched = await getComments(content);
      const cached = queryClient.getQueryData<Comment[]>(keyOfKnown(content)) ?? [];
      const loaded = new Map(cached.map(({ id, replies }) => [id, replies]));
      return [
        ...stillUnlisted(cached, fetched),
        ...withoutDeleted(fetched).map((comment) => ({ ...comment, replies: loaded.get(comment.id) ?? [] })),
      ];
    },
  });
}

/** What was written here while the list couldn't be had. */
export const writtenWithoutListQuery = (content: CommentedContent) =>
  queryOptions<Comment[]>({ queryKey: commentKeys.writtenWithoutList(content), queryFn: skipToken });

/** Started just before the comments are shown. A newer number that is another one tells that the list is outdated. */
export function prefetchComments(content: CommentedContent, known: KnownComments): void {
  const query = commentsQuery(content);
  const { data = [], dataUpdatedAt = 0 } = queryClient.getQueryState<Comment[]>(query.queryKey) ?? {};
  const isOutdated = known.knownAt > dataUpdatedAt && known.comments !== countComments(data);
  void queryClient.prefetchQuery({ ...query, ...(isOutdated && { staleTime: 0 }) });
}

/** The list's; before it has come, that of what was written here without it, which joins it then. */
export function keyOfKnown(content: CommentedContent) {
  const key = commentKeys.list(content);
  return queryClient.getQueryData(key) ? key : commentKeys.writtenWithoutList(content);
}

/** Joins the server's replies of one comment with those written here meanwhile. */
export function mergeReplies(fetched: CommentReply[], cached: CommentReply[]): CommentReply[] {
  return [...withoutDeleted(fetched), ...stillUnlisted(cached, fetched)];
}

export function changeComments(content: CommentedContent, change: (comments: Comment[]) => Comment[]): void {
  queryClient.setQueryData<Comment[]>(keyOfKnown(content), (comments) => change(comments ?? []));
}

export function changeComment(
  content: CommentedContent,
  commentId: string,
  change: (comment: Comment) => Comment,
): void {
  changeComments(content, (comments) =>
    comments.map((comment) => (comment.id === commentId ? change(comment) : comment)),
  );
}

export function removeComment(content: CommentedContent, commentId: string): void {
  deletedIds.add(commentId);
  changeComments(content, (comments) => comments.filter(({ id }) => id !== commentId));
}

export function removeReply(content: CommentedContent, commentId: string, replyId: string): void {
  deletedIds.add(replyId);
  changeComment(content, commentId, ({ replies, replyCount, ...comment }) => ({
    ...comment,
    replies: replies.filter(({ id }) => id !== replyId),
    replyCount: Math.max(0, replyCount - 1),
  }));
}

const withoutDeleted = <Entry extends CommentReply>(entries: Entry[]) =>
  entries.filter(({ id }) => !deletedIds.has(id));

function stillUnlisted<Entry extends CommentReply>(cached: Entry[], fetched: CommentReply[]): Entry[] {
  const listed = new Set(fetched.map(({ id }) => id));
  return cached.filter(({ id, isUnlisted }) => isUnlisted && !listed.has(id));
}
