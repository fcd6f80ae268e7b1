import { useState } from 'react';
import { POST_TYPE, toLikeContentType } from '#/core/constants/postTypes';
import { type FeedPost, publishedKind } from '#/features/catalogue/feedPosts/records';
import { prefetchComments } from '../comments/cachedComments';
import type { CommentedContent } from '../comments/records';
import { shareFeedItem } from '../sharing/shareFeedItem';

export type FeedBottomSheets = ReturnType<typeof useFeedBottomSheet>;

/** For a screen with feed cards: what their buttons open. The sheets themselves are `FeedSheets`. */
export function useFeedBottomSheet() {
  const [selectedPost, selectPost] = useState<FeedPost | null>(null);
  const [openSheet, setOpenSheet] = useState<'menu' | 'report' | null>(null);
  const [commented, setCommented] = useState<CommentedContent | null>(null);

  return {
    /** Whose menu was opened last. */
    selectedPost,
    openSheet,
    showSheet: setOpenSheet,
    openPostMenu: (post: FeedPost) => {
      selectPost(post);
      setOpenSheet('menu');
    },

    commented,
    closeComments: () => setCommented(null),
    openComments: (post: FeedPost) => {
      const content = { contentId: post.id, type: toLikeContentType(publishedKind(post)) ?? 'POST' };
      prefetchComments(content, post);
      setCommented(content);
    },

    share: ({ id, postType, author }: FeedPost) => {
      const eventId = postType === POST_TYPE.EVENT ? id : undefined;
      void shareFeedItem({ id, postType, eventId, authorName: author.name });
    },
  };
}
