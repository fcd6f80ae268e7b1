import type BottomSheet from '@gorhom/bottom-sheet';
import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import { queryClient } from '#/core/query/queryClient';
import { useTranslation } from '#/core/texts/I18nProvider';
import { MenuBottomSheet, type MenuRow } from '#/design/components/MenuBottomSheet';
import { DeleteIcon } from '#/design/icons/DeleteIcon';
import { EditIcon } from '#/design/icons/EditIcon';
import { FollowIcon } from '#/design/icons/FollowIcon';
import { NavProfileIcon } from '#/design/icons/NavProfileIcon';
import { ReportIcon } from '#/design/icons/ReportIcon';
import { ShareIcon } from '#/design/icons/ShareIcon';
import { UnfollowIcon } from '#/design/icons/UnfollowIcon';
import { feedKeys } from '#/features/catalogue/feedPosts/records';
import { useFollowing } from '#/features/people/artists/useFollowing';

interface PostMenuBottomSheetProps {
  bottomSheetRef: RefObject<BottomSheet | null>;
  /** For a menu that is made when it is first wanted. */
  isOpenAtFirst?: boolean;
  isOwnPost?: boolean;
  /** Whom the menu offers to follow: nobody without it. */
  artistProfileId?: string;
  /** Each row is there when it has something to do. The menu closes first. */
  onEdit?: () => void;
  onDelete?: () => void;
  onGoToProfile?: () => void;
  onShare?: () => void;
  onReport?: () => void;
  /** Told when the menu has closed. */
  onClose?: () => void;
}

/** What can be done with a post, or with whatever else has an owner: one's own is edited, others' are followed. */
export function PostMenuBottomSheet({
  bottomSheetRef,
  isOpenAtFirst = false,
  isOwnPost = false,
  artistProfileId,
  onEdit,
  onDelete,
  onGoToProfile,
  onShare,
  onReport,
  onClose,
}: PostMenuBottomSheetProps) {
  const t = useTranslation('Feed');
  const { onFeedChange, refreshFeedAfterClosing, setIsOpen } = useFeedRefreshOnClose();
  const { isFollowing, toggleFollow } = useFollowing({ onFeedChange });

  const rows: MenuRow[] = [];
  if (isOwnPost) {
    if (onEdit) rows.push({ Icon: EditIcon, text: t('postMenu.edit'), onPress: onEdit });
    if (onDelete) {
      rows.push({ Icon: DeleteIcon, text: t('postMenu.delete'), isSerious: true, onPress: onDelete });
    }
  } else if (artistProfileId) {
    const follows = isFollowing(artistProfileId);
    rows.push({
      Icon: follows ? UnfollowIcon : FollowIcon,
      text: t(follows ? 'postMenu.unfollow' : 'postMenu.follow'),
      staysOpen: true,
      onPress: () => void toggleFollow(artistProfileId),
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

  return (
    <MenuBottomSheet
      bottomSheetRef={bottomSheetRef}
      isOpenAtFirst={isOpenAtFirst}
      rows={rows}
      onChange={(index) => setIsOpen(index >= 0)}
      onClose={() => {
        refreshFeedAfterClosing();
        onClose?.();
      }}
    />
  );
}

/** A follow changes the feed. New cards would pull away the one whose menu is open, so they wait until it has closed. */
function useFeedRefreshOnClose() {
  const isOpen = useRef(false);
  const isDue = useRef(false);

  const refreshIfDue = () => {
    isOpen.current = false;
    if (isDue.current) void queryClient.invalidateQueries({ queryKey: feedKeys.all });
    isDue.current = false;
  };
  const leave = useEffectEvent(refreshIfDue);
  useEffect(() => () => leave(), []);

  return {
    onFeedChange: () => {
      isDue.current = true;
      if (!isOpen.current) refreshIfDue();
    },
    refreshFeedAfterClosing: refreshIfDue,
    setIsOpen: (value: boolean) => {
      isOpen.current = value;
    },
  };
}
