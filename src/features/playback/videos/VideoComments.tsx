import type BottomSheet from '@gorhom/bottom-sheet';
import type { RefObject } from 'react';
import { ActivityIndicator, FlatList, Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { GenericBottomSheet } from '#/design/components/GenericBottomSheet';
import { Text } from '#/design/components/Text';
import { TryAgain } from '#/design/components/TryAgain';
import { ChevronDown } from '#/design/icons/ChevronDown';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { CommentComposer } from '#/features/reactions/comments/CommentComposer';
import { getCommentsSheetHeight } from '#/features/reactions/comments/CommentsBottomSheet';
import { useComments } from '#/features/reactions/comments/useComments';
import type { PlayableVideo } from './records';
import { VideoCommentItem } from './VideoCommentItem';

interface VideoCommentsProps {
  /** Closes the sheet; it opens by itself when it is mounted. */
  sheet: RefObject<BottomSheet | null>;
  /** It stays the same one, whatever plays above. */
  video: PlayableVideo;
  onClosed: () => void;
}

/** What people say about a video, below its picture. */
export function VideoComments({ sheet, video, onClosed }: VideoCommentsProps) {
  const t = useTranslation('Feed');
  const { colors } = useTheme().theme;
  const thread = useComments(video.id, 'VIDEO');
  const { replyTarget, currentUser } = thread;

  return (
    <GenericBottomSheet
      bottomSheetRef={sheet}
      snapPoints={[getCommentsSheetHeight(useWindowDimensions().height)]}
      startIndex={0}
      enablePanDownToClose
      // The list scrolls; the sheet is pulled by its handle.
      enableContentPanningGesture={false}
      isBackdropClear
      backgroundColor={colors.background}
      handleIndicatorColor={colors.inputBorder}
      onClose={onClosed}
    >
      <FlatList
        data={thread.comments}
        keyExtractor={({ id }) => id}
        keyboardShouldPersistTaps="handled"
        nestedScrollEnabled
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t('videoPlayer.closeComments')}
            onPress={() => sheet.current?.close()}
            style={styles.header}
          >
            <Text variant="h5">{t('videoPlayer.topReplies')}</Text>
            <ChevronDown width={16} height={16} color={colors.textPrimary} />
          </Pressable>
        }
        ListEmptyComponent={
          thread.isLoading ? (
            <ActivityIndicator color={colors.textTertiary} />
          ) : thread.isError ? (
            <TryAgain
              text={t('comments.loadError')}
              color={colors.textTertiary}
              retry={thread.retry}
              style={styles.failed}
            />
          ) : null
        }
        renderItem={({ item }) => (
          <VideoCommentItem
            comment={item}
            visibleReplies={thread.getVisibleReplies(item)}
            hiddenReplyCount={thread.getHiddenReplyCount(item)}
            onReply={thread.setReplyTarget}
            onViewMoreReplies={thread.expandReplies}
          />
        )}
      />
      <CommentComposer
        avatar={currentUser.avatar}
        placeholder={
          replyTarget
            ? t('comments.replyPlaceholder', { username: replyTarget.username })
            : t('videoPlayer.replyTo', { username: video.artist })
        }
        answers={replyTarget}
        onSubmit={thread.addComment}
      />
    </GenericBottomSheet>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: spacing.s4, paddingBottom: spacing.s4 },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2, paddingVertical: spacing.s3 },
  failed: { paddingVertical: spacing.s6 },
});
