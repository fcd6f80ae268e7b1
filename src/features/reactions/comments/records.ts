import type { CommentContentType } from '#/core/constants/postTypes';
import { QUERY_KEYS } from '#/core/constants/queryKeys';

export interface CommentReply {
  id: string;
  /** Empty when the server leaves it out, as it may in replies. */
  profileId: string;
  /** Of its author, in any letter case. */
  role: string | null;
  /** Its author's. */
  username: string;
  comment: string;
  /** ISO 8601. */
  createdAt: string;
  /** The address of a picture; empty when there is none. */
  avatar: string;
  /** Written here, and not yet in any list that the server has sent. */
  isUnlisted?: boolean;
}

/** Comments have one level of replies. */
export interface Comment extends CommentReply {
  /** Those loaded so far, oldest first. */
  replies: CommentReply[];
  /** How many there are. */
  replyCount: number;
}

export interface ReplyTarget {
  /** The comment that the reply will belong to. */
  commentId: string;
  /** Who is answered: its author, or that of one of its replies. */
  username: string;
}

export interface CommentedContent {
  contentId: string;
  type: CommentContentType;
}

/** How many there are of something, as a list said it. */
export interface KnownComments {
  comments?: number;
  /** 0 when no list has told. */
  knownAt: number;
}

export const commentKeys = {
  list: ({ contentId, type }: CommentedContent) => [QUERY_KEYS.COMMENTS, type, contentId] as const,
  writtenWithoutList: (content: CommentedContent) => [...commentKeys.list(content), 'written'] as const,
};

interface Author {
  profileId: string | null;
  username: string;
}

/** The id is the better sign, where there is one. */
export const isWrittenBy = (entry: CommentReply, author: Author): boolean =>
  entry.profileId ? entry.profileId === author.profileId : entry.username === author.username;

/** Comments and replies together. */
export const countComments = (comments: readonly Comment[]) =>
  comments.reduce((sum, { replyCount }) => sum + 1 + replyCount, 0);
