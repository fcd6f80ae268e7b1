import { useEffect, useRef } from 'react';
import { queryClient } from '#/core/query/queryClient';
import { useTranslation } from '#/core/texts/I18nProvider';
import type { SheetControl } from '#/design/components/GenericBottomSheet';
import { MenuBottomSheet, type MenuRow } from '#/design/components/MenuBottomSheet';
import { DeleteIcon } from '#/design/icons/DeleteIcon';
import { EditIcon } from '#/design/icons/EditIcon';
import { FollowIcon } from '#/design/icons/FollowIcon';
import { NavProfileIcon } from '#/design/icons/NavProfileIcon';
import { ReportIcon } from '#/design/icons/ReportIcon';
import { ShareIcon } from '#/design/icons/ShareIcon';
import { UnfollowIcon } from '#/design/icons/UnfollowIcon';
import { feedKeys } from '#/features/catalogue/feedPosts/records';
import { useFollow } from '#/features/people/artists/useFollowing';

interface PostMenuBottomSheetProps extends SheetControl {
  isOwnPost?: boolean;
  /** Whom the menu offers to follow: nobody without it. */
  artistProfileId?: string;
  /** Each row is there when it has something to do. The menu closes first. */
  onEdit?: () => void;
  onDelete?: () => void;
  onGoToProfile?: () => void;
  onShare?: () => void;
  onReport?: () => void;
}

/** What can be done with a post, or with whatever else has an owner: one's own is edited, others' are followed. */
export function PostMenuBottomSheet({
  isOwnPost = false,
  artistProfileId,
  onEdit,
  onDelete,
  onGoToProfile,
  onShare,
  onReport,
  ...control
}: PostMenuBottomSheetProps) {
  const t = useTranslation('Feed');
  const { isFollowing, toggleFollow } = useFollow(artistProfileId ?? null, {
    onFeedChange: useFeedRefreshOnClose(control.isOpen),
  });

  const rows: MenuRow[] = [];
  if (isOwnPost) {
    if (onEdit) rows.push({ Icon: EditIcon, text: t('postMenu.edit'), onPress: onEdit });
    if (onDelete) {
      rows.push({ Icon: DeleteIcon, text: t('postMenu.delete'), isSerious: true, onPress: onDelete });
    }
  } else if (artistProfileId) {
    rows.push({
      Icon: isFollowing ? UnfollowIcon : FollowIcon,
      text: t(isFollowing ? 'postMenu.unfollow' : 'postMenu.follow'),
      staysOpen: true,
      onPress: toggleFollow,
    });
  }
  if (onGoToProfile && !isOwnPost) {
    rows.push({ Icon: NavProfileIcon, text: t('albumDetail.goToProfile'), onPress: onGoToProfile });
  }
  if (onShare && !(isOwnPost && onDelete)) {
    rows.push({ Icon: ShareIcon, text: t('postMenu.share'), onPress: onShare });
  }
  if (onReport && !isOwnPost) {
    rows.push({ Icon: ReportIcon, text: t('postMenu.report'), isSerious: true, onPress: onReport });
  }

  return <MenuBottomSheet {...control} rows={rows} />;
}

/** A follow changes the feed. New cards would pull away the one whose menu is open, so they wait until it closes. */
function useFeedRefreshOnClose(isOpen: boolean): () => void {
  const mustWait = useRef(false);
  const isDue = useRef(false);

  useEffect(() => {
    mustWait.current = isOpen;
    return () => {
      mustWait.current = false;
      if (isDue.current) refreshFeed();
      isDue.current = false;
    };
  }, [isOpen]);

  return () => {
    if (mustWait.current) isDue.current = true;
    else refreshFeed();
  };
}

const refreshFeed = () => void queryClient.invalidateQueries({ queryKey: feedKeys.all });
