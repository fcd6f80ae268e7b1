import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';
import { CommentComposerModal } from '#/features/reactions/comments/CommentComposerModal';
import { CommentPreviewItem } from '#/features/reactions/comments/CommentPreviewItem';
import { CommentsPending } from '#/features/reactions/comments/CommentsPending';
import { RepliesToggle } from '#/features/reactions/comments/RepliesToggle';
import type { ReplyTarget } from '#/features/reactions/comments/records';
import { useComments } from '#/features/reactions/comments/useComments';

const SHOWN_COMMENTS = 2;

/** The newest comments, and a way to all of them. The last one shown also has its replies. */
export function AlbumDetailComments({ albumId, onShowAll }: { albumId: string; onShowAll: () => void }) {
  const t = useTranslation('Feed');
  const { colors } = useTheme().theme;
  const thread = useComments(albumId, 'ALBUM');
  const { replyTarget, currentUser } = thread;
  const [isWriting, setIsWriting] = useState(false);

  const write = (target: ReplyTarget | null) => {
    // What has come back still answers whom it answered.
    if (target) thread.setReplyTarget(target);
    setIsWriting(true);
  };
  const isKnown = !thread.isLoading && !thread.isError;
  const shown = thread.comments.slice(0, SHOWN_COMMENTS);
  const second = shown[1];
  const hiddenReplies = second ? thread.getHiddenReplyCount(second) : 0;

  return (
    <View style={[styles.card, { backgroundColor: colors.faint }]}>
      <View style={styles.header}>
        <Text variant="pSemiBold" role="heading">
          {t('albumDetail.comments')}
        </Text>
        {isKnown && (
          <Text role="button" color={colors.textSecondary} onPress={onShowAll}>
            {t('albumDetail.showAllComments', { count: thread.totalCount })}
          </Text>
        )}
      </View>

      <CommentsPending thread={thread} />
      {shown.map((comment) => (
        <CommentPreviewItem key={comment.id} comment={comment} onReply={write} />
      ))}
      {second &&
        thread
          .getVisibleReplies(second)
          .map((reply) => (
            <CommentPreviewItem key={reply.id} comment={reply} parentCommentId={second.id} onReply={write} />
          ))}
      {second && hiddenReplies > 0 && (
        <RepliesToggle
          text={t('comments.viewMoreReplies', { count: hiddenReplies })}
          onPress={() => void thread.expandReplies(second.id)}
        />
      )}

      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('comments.addComment')}
        onPress={() => write(null)}
        style={[styles.pill, { backgroundColor: colors.background }]}
      >
        <Text color={colors.placeholder}>{t('comments.addComment')}</Text>
      </Pressable>
      <CommentComposerModal
        visible={isWriting}
        replyTarget={replyTarget}
        avatar={currentUser.avatar}
        draft={thread.draft}
        onSubmit={thread.addComment}
        onClose={() => {
          setIsWriting(false);
          thread.resetDraftState();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: spacing.s7, marginHorizontal: spacing.s4, padding: spacing.s3, borderRadius: radius.r5 },
  header: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: spacing.s2 },
  pill: {
    minHeight: 40,
    justifyContent: 'center',
    marginTop: spacing.s3,
    paddingHorizontal: spacing.s4,
    borderRadius: radius.full,
  },
});
