import type BottomSheet from '@gorhom/bottom-sheet';
import { Fragment, type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { queryClient } from '#/core/query/queryClient';
import { useTranslation } from '#/core/texts/I18nProvider';
import { GenericBottomSheet } from '#/design/components/GenericBottomSheet';
import { Text } from '#/design/components/Text';
import { DeleteIcon } from '#/design/icons/DeleteIcon';
import { EditIcon } from '#/design/icons/EditIcon';
import { FollowIcon } from '#/design/icons/FollowIcon';
import type { IconComponent } from '#/design/icons/iconProps';
import { NavProfileIcon } from '#/design/icons/NavProfileIcon';
import { ReportIcon } from '#/design/icons/ReportIcon';
import { ShareIcon } from '#/design/icons/ShareIcon';
import { UnfollowIcon } from '#/design/icons/UnfollowIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, spacing, stroke } from '#/design/tokens';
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
  const { colors } = useTheme().theme;
  const { bottom } = useSafeAreaInsets();
  const { onFeedChange, refreshFeedAfterClosing, setIsOpen } = useFeedRefreshOnClose();
  const { isFollowing, toggleFollow } = useFollowing({ onFeedChange });

  const closeAnd = (act: () => void) => () => {
    bottomSheetRef.current?.close();
    act();
  };
  const rows: MenuRow[] = [];
  if (isOwnPost) {
    if (onEdit) rows.push({ Icon: EditIcon, text: t('postMenu.edit'), onPress: closeAnd(onEdit) });
    if (onDelete) {
      rows.push({
        Icon: DeleteIcon,
        text: t('postMenu.delete'),
        isSerious: true,
        onPress: closeAnd(onDelete),
      });
    }
  } else if (artistProfileId) {
    const follows = isFollowing(artistProfileId);
    rows.push({
      Icon: follows ? UnfollowIcon : FollowIcon,
      text: t(follows ? 'postMenu.unfollow' : 'postMenu.follow'),
      onPress: () => void toggleFollow(artistProfileId),
    });
  }
  if (onGoToProfile && !isOwnPost) {
    rows.push({
      Icon: NavProfileIcon,
      text: t('albumDetail.goToProfile'),
      onPress: closeAnd(onGoToProfile),
    });
  }
  if (onShare && !(isOwnPost && onDelete)) {
    rows.push({ Icon: ShareIcon, text: t('postMenu.share'), onPress: closeAnd(onShare) });
  }
  if (onReport && !isOwnPost) {
    rows.push({ Icon: ReportIcon, text: t('postMenu.report'), isSerious: true, onPress: closeAnd(onReport) });
  }

  return (
    <GenericBottomSheet
      bottomSheetRef={bottomSheetRef}
      snapPoints={[HANDLE_HEIGHT + rows.length * ROW_HEIGHT + Math.max(bottom, spacing.s4)]}
      startIndex={isOpenAtFirst ? 0 : -1}
      enablePanDownToClose
      backgroundColor={colors.backgroundSecondary}
      handleIndicatorColor={colors.inputBorder}
      onChange={(index) => setIsOpen(index >= 0)}
      onClose={() => {
        refreshFeedAfterClosing();
        onClose?.();
      }}
    >
      {rows.map((row, index) => (
        <Fragment key={row.text}>
          {index > 0 && <View style={[styles.divider, { backgroundColor: colors.line }]} />}
          <Row {...row} />
        </Fragment>
      ))}
    </GenericBottomSheet>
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

interface MenuRow {
  Icon: IconComponent;
  text: string;
  isSerious?: boolean;
  onPress: () => void;
}

function Row({ Icon, text, isSerious = false, onPress }: MenuRow) {
  const { colors } = useTheme().theme;
  const color = isSerious ? palette.red100 : colors.textPrimary;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={text}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Icon width={22} height={22} color={color} />
      <Text color={color}>{text}</Text>
    </Pressable>
  );
}

/** Of the bar by which a sheet is pulled. */
const HANDLE_HEIGHT = 28;
const ROW_HEIGHT = 56;

const styles = StyleSheet.create({
  row: {
    height: ROW_HEIGHT - stroke.s2,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingHorizontal: spacing.s5,
  },
  pressed: { opacity: 0.7 },
  divider: { height: stroke.s2, marginHorizontal: spacing.s5 },
});
