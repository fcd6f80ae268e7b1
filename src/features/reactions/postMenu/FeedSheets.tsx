import type BottomSheet from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';
import { BOTTOM_TABS } from '#/core/constants/tabs';
import { editRequestFor } from '#/core/navigation/editRequest';
import { useSession } from '#/core/session/sessionStore';
import { useHasBeenDrawn } from '#/core/startup/useHasBeenDrawn';
import { useBottomSheetTransition } from '#/design/useBottomSheetTransition';
import type { FeedPost } from '#/features/catalogue/feedPosts/records';
import { useShowTab } from '#/features/tabs/useShowTab';
import { CommentsBottomSheet } from '../comments/CommentsBottomSheet';
import { ReportBottomSheet } from '../reports/ReportBottomSheet';
import { mapPostTypeToReportContentType } from '../reports/records';
import { DeletePostModal } from './DeletePostModal';
import { PostMenuBottomSheet } from './PostMenuBottomSheet';
import type { FeedBottomSheets } from './useFeedBottomSheet';

/** What the buttons of feed cards open over their screen. The cards come first. */
export function FeedSheets({ sheets }: { sheets: FeedBottomSheets }) {
  return useHasBeenDrawn() ? <Sheets sheets={sheets} /> : null;
}

function Sheets({ sheets: { postMenu, comments, selectedPost, share } }: { sheets: FeedBottomSheets }) {
  const { user } = useSession();
  const showTab = useShowTab();
  const report = useRef<BottomSheet>(null);
  const { transitionTo, completeTransition } = useBottomSheetTransition();
  const [postToDelete, setPostToDelete] = useState<FeedPost | null>(null);

  const author = selectedPost?.author;
  /** By the id alone: artists share names. */
  const isOwnPost = Boolean(author?.profileId) && author?.profileId === user?.profileId;
  const withPost = (act: (post: FeedPost) => void) => () => selectedPost && act(selectedPost);

  return (
    <>
      <PostMenuBottomSheet
        bottomSheetRef={postMenu}
        isOwnPost={isOwnPost}
        artistProfileId={author?.profileId}
        onEdit={withPost(({ postType, id }) => showTab(BOTTOM_TABS.PROFILE, editRequestFor(postType, id)))}
        onDelete={withPost(setPostToDelete)}
        onShare={withPost(share)}
        onReport={() => transitionTo(postMenu, report)}
        onClose={() => completeTransition()}
      />
      <ReportBottomSheet
        bottomSheetRef={report}
        contentId={selectedPost?.id}
        contentType={mapPostTypeToReportContentType(selectedPost?.postType)}
      />
      <CommentsBottomSheet controllerRef={comments} />
      <DeletePostModal post={postToDelete} onClose={() => setPostToDelete(null)} />
    </>
  );
}
