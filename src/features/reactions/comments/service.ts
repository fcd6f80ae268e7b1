import { graphqlRequest } from '#/core/api/graphql';
import type {
  ApiCreateCommentInput,
  ApiCreateCommentReplyInput,
  ApiGetCommentRepliesQuery,
} from '#/core/api/operations.generated';
import { requireSuccess } from '#/core/api/requireSuccess';
import { toIsoCreatedAt } from '#/core/dates/createdAt';
import {
  CREATE_COMMENT_MUTATION,
  CREATE_COMMENT_REPLY_MUTATION,
  DELETE_COMMENT_MUTATION,
  DELETE_COMMENT_REPLY_MUTATION,
  GET_COMMENT_REPLIES_QUERY,
  GET_COMMENTS_QUERY,
} from './documents';
import type { Comment, CommentedContent, CommentReply } from './records';

/** Newest first, without their replies. */
export async function getComments(content: CommentedContent): Promise<Comment[]> {
  const { getComments: rows } = await graphqlRequest(GET_COMMENTS_QUERY, content);
  return rows.map((row) => ({ ...toReply(row), replies: [], replyCount: row.replyCount ?? 0 }));
}

/** Oldest first. */
export async function getCommentReplies(commentId: string): Promise<CommentReply[]> {
  const { getCommentReplies: rows } = await graphqlRequest(GET_COMMENT_REPLIES_QUERY, { commentId });
  return rows.map(toReply);
}

/** Answers with the new comment's id; null when the server has taken it and doesn't say. */
export async function createComment(input: ApiCreateCommentInput): Promise<string | null> {
  const { createComment: answer } = await graphqlRequest(CREATE_COMMENT_MUTATION, { input });
  return requireSuccess(answer).data?.id ?? null;
}

export async function createCommentReply(input: ApiCreateCommentReplyInput): Promise<string | null> {
  const { createCommentReply: answer } = await graphqlRequest(CREATE_COMMENT_REPLY_MUTATION, { input });
  return requireSuccess(answer).data?.id ?? null;
}

export async function deleteComment(commentId: string, profileId: string): Promise<void> {
  requireSuccess((await graphqlRequest(DELETE_COMMENT_MUTATION, { commentId, profileId })).deleteComment);
}

export async function deleteCommentReply(replyId: string, profileId: string): Promise<void> {
  const answer = await graphqlRequest(DELETE_COMMENT_REPLY_MUTATION, { replyId, profileId });
  requireSuccess(answer.deleteCommentReply);
}

function toReply(row: ApiGetCommentRepliesQuery['getCommentReplies'][number]): CommentReply {
  return {
    id: row.id,
    profileId: row.profileId,
    role: row.role,
    username: row.username || 'user',
    comment: row.text,
    createdAt: toIsoCreatedAt(row.createdAt),
    avatar: row.avatar ?? '',
  };
}
