import { skipToken, useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { useStore } from 'zustand';
import { sendAndCheck } from '#/core/api/onceSender';
import type { CommentContentType } from '#/core/constants/postTypes';
import { showFailure } from '#/core/notices/noticeStore';
import { queryClient } from '#/core/query/queryClient';
import { refreshQueries } from '#/core/query/refreshQueries';
import { useSession } from '#/core/session/sessionStore';
import { useProfile } from '#/features/profiles/queries';
import { refreshAfterRefusal } from '../refreshAfterRefusal';
import {
  changeComment,
  commentsQuery,
  keyOfKnown,
  mergeReplies,
  removeComment,
  removeReply,
  writtenWithoutListQuery,
} from './cachedComments';
import { type CommentDraft, openDraft, sendDraft } from './commentDrafts';
import { publishComment, publishReply } from './publishComment';
import { type Comment, type CommentReply, commentKeys, countComments, type ReplyTarget } from './records';
import { deleteComment, deleteCommentReply, getCommentReplies, getComments } from './service';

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

  /** Also drops a target that has gone meanwhile: what was written to it can still become a comment. */
  const reload = async () => {
    await refreshQueries({ queryKey: commentKeys.list(content), exact: true });
    const ids = queryClient.getQueryData<Comment[]>(keyOfKnown(content))?.map(({ id }) => id);
    draft.setState(({ replyTarget }) => ({
      replyTarget: replyTarget && ids?.includes(replyTarget.commentId) ? replyTarget : null,
    }));
  };

  /** Posts what the draft holds: a comment, or a reply while somebody is being answered. Answers whether it was taken. */
  const addComment = async (): Promise<boolean> => {
    const { text: typed, replyTarget, isSending } = draft.getState();
    // As servers keep it: many empty lines in a row would push the others' comments out of sight.
    const text = typed.trim().replace(/\n\s*\n/g, '\n\n');
    const { profileId } = currentUser;
    if (!text || !profileId || !contentId || isSending) return false;
    const writer = { ...currentUser, profileId, role: user?.role ?? null };
    const publish = async () => {
      if (replyTarget) {
        const { commentId } = replyTarget;
        await publishReply(content, commentId, comments, writer, text);
        void expandReplies(commentId);
      } else {
        const isShown = await publishComment(content, comments, writer, text);
        if (!isShown || !queryClient.getQueryData(commentKeys.list(content))) void reload();
      }
    };
    try {
      await sendDraft(place, draft, publish);
      return true;
    } catch (error) {
      showFailure(error);
      refreshAfterRefusal(error);
      void reload();
      return false;
    }
  };

  /** A comment or a reply, if it is the viewer's own. */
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
