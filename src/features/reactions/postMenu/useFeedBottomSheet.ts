import type BottomSheet from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';
import { POST_TYPE, toLikeContentType } from '#/core/constants/postTypes';
import { openBottomSheet } from '#/design/playerCover';
import { type FeedPost, publishedKind } from '#/features/catalogue/feedPosts/records';
import type { CommentsController } from '../comments/CommentsBottomSheet';
import { prefetchComments } from '../comments/cachedComments';
import { shareFeedItem } from '../sharing/shareFeedItem';

export type FeedBottomSheets = ReturnType<typeof useFeedBottomSheet>;

/** For a screen with feed cards: what their buttons open. The sheets themselves are `FeedSheets`. */
export function useFeedBottomSheet() {
  const postMenu = useRef<BottomSheet>(null);
  const [selectedPost, setSelectedPost] = useState<FeedPost | null>(null);
  const comments = useRef<CommentsController>(null);

  return {
    postMenu,
    /** Whose menu was opened last. */
    selectedPost,
    openPostMenu: (post: FeedPost) => {
      setSelectedPost(post);
      void openBottomSheet(postMenu);
    },

    comments,
    openComments: (post: FeedPost) => {
      const content = { contentId: post.id, type: toLikeContentType(publishedKind(post)) ?? 'POST' };
      prefetchComments(content);
      comments.current?.open(content);
    },

    share: ({ id, postType, author }: FeedPost) => {
      const eventId = postType === POST_TYPE.EVENT ? id : undefined;
      void shareFeedItem({ id, postType, eventId, authorName: author.name });
    },
  };
}
