import { useState } from 'react';
import { useSession } from '#/core/session/sessionStore';
import { type FeedPost, publishedKind } from '#/features/catalogue/feedPosts/records';
import type { PublishedContent } from '#/features/catalogue/publishedLists';
import { useIsOwnArtist } from '#/features/people/artists/ownProfiles';
import { useEditContent } from '#/features/tabs/useEditContent';
import { CommentsBottomSheet } from '../comments/CommentsBottomSheet';
import { ReportBottomSheet } from '../reports/ReportBottomSheet';
import { mapPostTypeToReportContentType } from '../reports/records';
import { DeletePostModal } from './DeletePostModal';
import { PostMenuBottomSheet } from './PostMenuBottomSheet';
import type { FeedBottomSheets } from './useFeedBottomSheet';

interface FeedSheetsProps {
  sheets: FeedBottomSheets;
  /** Told once the server has deleted something. */
  onDeleted?: () => void;
}

/** What the buttons of feed cards open over their screen. */
export function FeedSheets({ sheets, ...on }: FeedSheetsProps) {
  return (
    <>
      {sheets.selectedPost && <PostMenu {...sheets} {...on} post={sheets.selectedPost} />}
      <CommentsBottomSheet content={sheets.commented} onClose={sheets.closeComments} />
    </>
  );
}

interface PostMenuProps extends FeedBottomSheets, Omit<FeedSheetsProps, 'sheets'> {
  post: FeedPost;
}

function PostMenu({ post, openSheet, showSheet, share, onDeleted }: PostMenuProps) {
  const { user } = useSession();
  const editContent = useEditContent();
  const [postToDelete, setPostToDelete] = useState<PublishedContent | null>(null);

  const { id, author } = post;
  const postType = publishedKind(post);
  /** By the id alone: artists share names. */
  const isOwnPost = Boolean(author.profileId) && author.profileId === user?.profileId;
  const isOwnArtist = useIsOwnArtist();
  /** Nobody follows or reports another of their own profiles. */
  const isByOthers = !isOwnArtist(author.profileId);

  return (
    <>
      <PostMenuBottomSheet
        isOpen={openSheet === 'menu'}
        onClose={() => showSheet(null)}
        isOwnPost={isOwnPost}
        artistProfileId={isByOthers ? author.profileId : undefined}
        onEdit={() => editContent(postType, id)}
        onDelete={() => setPostToDelete({ id, postType })}
        onShare={() => share(post)}
        onReport={isByOthers ? () => showSheet('report') : undefined}
      />
      <ReportBottomSheet
        isOpen={openSheet === 'report'}
        onClose={() => showSheet(null)}
        contentId={id}
        contentType={mapPostTypeToReportContentType(postType)}
      />
      <DeletePostModal post={postToDelete} onClose={() => setPostToDelete(null)} onDeleted={onDeleted} />
    </>
  );
}
