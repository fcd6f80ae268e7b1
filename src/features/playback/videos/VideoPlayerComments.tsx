import { FlatList, Pressable, StyleSheet } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { GenericBottomSheet, type SheetControl } from '#/design/components/GenericBottomSheet';
import { Text } from '#/design/components/Text';
import { ChevronDown } from '#/design/icons/ChevronDown';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { CommentComposer } from '#/features/reactions/comments/CommentComposer';
import { getCommentsSheetHeight } from '#/features/reactions/comments/CommentsBottomSheet';
import { CommentsPending } from '#/features/reactions/comments/CommentsPending';
import { useComments } from '#/features/reactions/comments/useComments';
import { useWindowSize } from '#/platform/windowSize';
import type { PlayableVideo } from './records';
import { VideoCommentItem } from './VideoCommentItem';

interface VideoPlayerCommentsProps extends SheetControl {
  /** It stays the same one, whatever plays above. */
  video: PlayableVideo;
}

/** What people say about a video, below its picture. */
export function VideoPlayerComments({ video, ...control }: VideoPlayerCommentsProps) {
  const t = useTranslation('Feed');
  const { colors } = useTheme().theme;
  const thread = useComments(video.id, video.kind);
  const { replyTarget, currentUser } = thread;

  return (
    <GenericBottomSheet
      label={t('videoPlayer.topReplies')}
      {...control}
      snapPoints={[getCommentsSheetHeight(useWindowSize().height)]}
      // The list scrolls; the sheet is pulled by its handle.
      enableContentPanningGesture={false}
      isBackdropClear
      backgroundColor={colors.surface}
      handleIndicatorColor={colors.inputBorder}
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
            onPress={control.onClose}
            style={styles.header}
          >
            <Text variant="h5">{t('videoPlayer.topReplies')}</Text>
            <ChevronDown width={16} height={16} color={colors.textPrimary} />
          </Pressable>
        }
        ListFooterComponent={<CommentsPending thread={thread} />}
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
        draft={thread.draft}
        onSubmit={thread.addComment}
      />
    </GenericBottomSheet>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: spacing.s4, paddingBottom: spacing.s4 },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2, paddingVertical: spacing.s3 },
});
