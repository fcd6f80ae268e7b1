import { skipToken, useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { useStore } from 'zustand';
import { findNew, onceSenderOf, sendAndCheck } from '#/core/api/onceSender';
import type { CommentContentType } from '#/core/constants/postTypes';
import { showFailure } from '#/core/notices/noticeStore';
import { queryClient } from '#/core/query/queryClient';
import { refreshQueries } from '#/core/query/refreshQueries';
import { useSession } from '#/core/session/sessionStore';
import { useProfile } from '#/features/profiles/queries';
import { refreshAfterRefusal } from '../refreshAfterRefusal';
import {
  changeComment,
  changeComments,
  commentsQuery,
  keyOfKnown,
  mergeReplies,
  removeComment,
  removeReply,
  writtenWithoutListQuery,
} from './cachedComments';
import { type CommentDraft, openDraft, sendDraft } from './commentDrafts';
import { type Comment, type CommentReply, commentKeys, countComments, isWrittenBy } from './records';
import {
  createComment,
  createCommentReply,
  deleteComment,
  deleteCommentReply,
  getCommentReplies,
  getComments,
} from './service';

export interface ReplyTarget {
  /** The comment that the reply will belong to. */
  commentId: string;
  /** Who is answered: its author, or that of one of its replies. */
  username: string;
}

/** What a person has done with the comments of one thing. */
interface Reading {
  contentId: string | null;
  draft: CommentDraft;
  /** Comments whose replies are shown, and those whose replies are on their way. */
  expanded: ReadonlySet<string>;
  loading: ReadonlySet<string>;
  /** Comments and replies whose deletion is on its way. */
  deleting: ReadonlySet<string>;
}

const newReading = (contentId: string | null, draft: CommentDraft): Reading => ({
  contentId,
  draft,
  expanded: new Set(),
  loading: new Set(),
  deleting: new Set(),
});

/** The comments of one thing; of nothing while the id is null. Changes show once the server has confirmed them. */
export function useComments(contentId: string | null, type: CommentContentType = 'POST') {
  const { user } = useSession();
  const { data: profile } = useProfile();
  const currentUser = {
    username: profile?.username || user?.email || 'you',
    avatar: profile?.profilePicture ?? '',
    profileId: user?.profileId || null,
  };

  const content = { contentId: contentId ?? '', type };
  const query = commentsQuery(content);
  const list = useQuery({ ...query, queryFn: contentId ? query.queryFn : skipToken });
  const { data: written = [] } = useQuery(writtenWithoutListQuery(content));
  const comments = list.data ?? written;

  const place = `${currentUser.profileId} ${type} ${contentId}`;
  const [reading, setReading] = useState(() => newReading(contentId, openDraft(place)));
  if (reading.contentId !== contentId) setReading(newReading(contentId, openDraft(place)));
  const { draft } = reading;
  const replyTarget = useStore(draft, (now) => now.replyTarget);
  /** Answers may come when something else is being read. */
  const changeReading = (change: (reading: Reading) => Partial<Reading>) =>
    setReading((current) => (current.contentId === contentId ? { ...current, ...change(current) } : current));

  const loadReplies = async (commentId: string) => {
    changeReading(({ loading }) => ({ loading: new Set(loading).add(commentId) }));
    try {
      const fetched = await getCommentReplies(commentId);
      changeComment(content, commentId, (comment) => {
        const replies = mergeReplies(fetched, comment.replies);
        return { ...comment, replies, replyCount: replies.length };
      });
    } catch (error) {
      showFailure(error);
    }
    changeReading(({ loading }) => ({ loading: without(loading, commentId) }));
  };

  /** Loads them first, unless all are there. */
  const expandReplies = async (commentId: string) => {
    changeReading(({ expanded }) => ({ expanded: new Set(expanded).add(commentId) }));
    const cached = queryClient.getQueryData<Comment[]>(keyOfKnown(content));
    const comment = cached?.find(({ id }) => id === commentId);
    if (comment && comment.replies.length < comment.replyCount) await loadReplies(commentId);
  };

  const newEntry = (id: string, profileId: string, comment: string): CommentReply => ({
    id,
    profileId,
    role: user?.role ?? null,
    username: currentUser.username,
    comment,
    createdAt: new Date().toISOString(),
    avatar: currentUser.avatar,
    isUnlisted: true,
  });

  /** After a lost answer, the same words don't come twice. Answers with null when the list has to tell the rest. */
  const write = async (
    text: string,
    about: string,
    create: () => Promise<string | null>,
    load: () => Promise<CommentReply[]>,
    known?: readonly CommentReply[],
  ) => {
    const isSame = (entry: CommentReply) => isWrittenBy(entry, currentUser) && entry.comment === text;
    const id = await onceSenderOf<CommentReply>(`comment ${currentUser.profileId} ${about} ${text}`).send(
      async (arrived) => (arrived ? null : create()),
      await findNew(load, isSame, known),
    );
    return id ?? null;
  };

  /** Also drops a target that has gone meanwhile: what was written to it can still become a comment. */
  const reload = async () => {
    await refreshQueries({ queryKey: commentKeys.list(content), exact: true });
    const ids = queryClient.getQueryData<Comment[]>(keyOfKnown(content))?.map(({ id }) => id);
    draft.setState(({ replyTarget }) => ({
      replyTarget: replyTarget && ids?.includes(replyTarget.commentId) ? replyTarget : null,
    }));
  };

  const addReply = async ({ commentId }: ReplyTarget, profileId: string, text: string) => {
    const thread = comments.find(({ id }) => id === commentId);
    const areAllLoaded = thread?.replies.length === thread?.replyCount;
    const id = await write(
      text,
      commentId,
      () => createCommentReply({ profileId, commentId, text }),
      () => getCommentReplies(commentId),
      areAllLoaded ? thread?.replies : undefined,
    );
    changeComment(content, commentId, (comment) => ({
      ...comment,
      replies: id ? [...comment.replies, newEntry(id, profileId, text)] : comment.replies,
      replyCount: comment.replyCount + 1,
    }));
    void expandReplies(commentId);
  };

  const addOwnComment = async (profileId: string, text: string) => {
    const id = await write(
      text,
      content.contentId,
      () => createComment({ profileId, text, ...content }),
      () => getComments(content),
      comments,
    );
    if (id) {
      const comment = { ...newEntry(id, profileId, text), replies: [], replyCount: 0 };
      changeComments(content, (others) => [comment, ...others]);
    }
    if (!id || !queryClient.getQueryData(commentKeys.list(content))) void reload();
  };

  /** Posts what the draft holds: a comment, or a reply while somebody is being answered. Answers whether it was taken. */
  const addComment = async (): Promise<boolean> => {
    const { text: typed, replyTarget, isSending } = draft.getState();
    // As servers keep it: many empty lines in a row would push the others' comments out of sight.
    const text = typed.trim().replace(/\n\s*\n/g, '\n\n');
    const { profileId } = currentUser;
    if (!text || !profileId || !contentId || isSending) return false;
    try {
      await sendDraft(place, draft, () =>
        replyTarget ? addReply(replyTarget, profileId, text) : addOwnComment(profileId, text),
      );
      return true;
    } catch (error) {
      showFailure(error);
      refreshAfterRefusal(error);
      void reload();
      return false;
    }
  };

  /** Both take the viewer's own only. */
  const remove = async (
    deletedId: string,
    deleteOnServer: (profileId: string) => Promise<void>,
    load: () => Promise<CommentReply[]>,
    removeHere: () => void,
  ) => {
    const { profileId } = currentUser;
    if (!profileId || reading.deleting.has(deletedId)) return;
    changeReading(({ deleting }) => ({ deleting: new Set(deleting).add(deletedId) }));
    try {
      await sendAndCheck(
        () => deleteOnServer(profileId),
        async () => (await load()).every(({ id }) => id !== deletedId),
      );
      removeHere();
    } catch (error) {
      showFailure(error);
      void reload();
    }
    changeReading(({ deleting }) => ({ deleting: without(deleting, deletedId) }));
  };

  const { expanded, loading, deleting } = reading;
  const getVisibleReplies = ({ id, replies }: Comment) => (expanded.has(id) ? replies : []);

  return {
    /** Newest first. */
    comments,
    /** With their replies. */
    totalCount: countComments(comments),
    isLoading: list.isLoading,
    isDeleting: (id: string) => deleting.has(id),
    /** There is no list, because it couldn't be had. What was written here without it is shown all the same. */
    isError: list.isError && !list.data,
    retry: () => void list.refetch(),
    draft,
    replyTarget,
    setReplyTarget: (target: ReplyTarget | null) => draft.setState({ replyTarget: target }),
    addComment,
    deleteComment: (commentId: string) =>
      remove(
        commentId,
        (profileId) => deleteComment(commentId, profileId),
        () => getComments(content),
        () => removeComment(content, commentId),
      ),
    deleteReply: (commentId: string, replyId: string) =>
      remove(
        replyId,
        (profileId) => deleteCommentReply(replyId, profileId),
        () => getCommentReplies(commentId),
        () => removeReply(content, commentId, replyId),
      ),
    expandReplies,
    collapseReplies: (commentId: string) =>
      changeReading((current) => ({ expanded: without(current.expanded, commentId) })),
    getVisibleReplies,
    /** How many could still be shown. */
    getHiddenReplyCount: (comment: Comment) =>
      loading.has(comment.id) ? 0 : Math.max(0, comment.replyCount - getVisibleReplies(comment).length),
    canHideReplies: (comment: Comment) => getVisibleReplies(comment).length > 0,
    isLoadingReplies: ({ id }: Comment) => loading.has(id),
    /** For a composer that is put away: only what was sent waits for it to come back. */
    resetDraftState: () => changeReading(() => ({ draft: openDraft(place) })),
    currentUser,
  };
}

function without(ids: ReadonlySet<string>, id: string): ReadonlySet<string> {
  return new Set([...ids].filter((other) => other !== id));
}
