import type BottomSheet from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';
import { BOTTOM_TABS } from '#/core/constants/tabs';
import { editRequestFor } from '#/core/navigation/editRequest';
import { useSession } from '#/core/session/sessionStore';
import { useBottomSheetTransition } from '#/design/useBottomSheetTransition';
import type { FeedPost } from '#/features/catalogue/feedPosts/records';
import { useShowTab } from '#/features/tabs/useShowTab';
import { CommentsBottomSheet } from '../comments/CommentsBottomSheet';
import { ReportBottomSheet } from '../reports/ReportBottomSheet';
import { mapPostTypeToReportContentType } from '../reports/records';
import { DeletePostModal } from './DeletePostModal';
import { PostMenuBottomSheet } from './PostMenuBottomSheet';
import type { FeedBottomSheets } from './useFeedBottomSheet';

/** What the buttons of feed cards open over their screen. Each sheet is made when it is first wanted. */
export function FeedSheets({ sheets }: { sheets: FeedBottomSheets }) {
  return (
    <>
      {sheets.selectedPost && <PostMenu {...sheets} post={sheets.selectedPost} />}
      <CommentsBottomSheet controllerRef={sheets.comments} />
    </>
  );
}

function PostMenu({ post, postMenu, share }: FeedBottomSheets & { post: FeedPost }) {
  const { user } = useSession();
  const showTab = useShowTab();
  const report = useRef<BottomSheet>(null);
  const { transitionTo, completeTransition } = useBottomSheetTransition();
  const [postToDelete, setPostToDelete] = useState<FeedPost | null>(null);

  const { id, postType, author } = post;
  /** By the id alone: artists share names. */
  const isOwnPost = Boolean(author.profileId) && author.profileId === user?.profileId;

  return (
    <>
      <PostMenuBottomSheet
        bottomSheetRef={postMenu}
        isOpenAtFirst
        isOwnPost={isOwnPost}
        artistProfileId={author.profileId}
        onEdit={() => showTab(BOTTOM_TABS.PROFILE, editRequestFor(postType, id))}
        onDelete={() => setPostToDelete(post)}
        onShare={() => share(post)}
        onReport={() => transitionTo(postMenu, report)}
        onClose={() => completeTransition()}
      />
      <ReportBottomSheet
        bottomSheetRef={report}
        contentId={id}
        contentType={mapPostTypeToReportContentType(postType)}
      />
      <DeletePostModal post={postToDelete} onClose={() => setPostToDelete(null)} />
    </>
  );
}
