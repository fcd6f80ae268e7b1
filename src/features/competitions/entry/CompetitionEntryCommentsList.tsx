import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { CommentPreviewItem } from '#/features/reactions/comments/CommentPreviewItem';
import { CommentsPending } from '#/features/reactions/comments/CommentsPending';
import { RepliesToggle } from '#/features/reactions/comments/RepliesToggle';
import type { ReplyTarget } from '#/features/reactions/comments/records';
import type { useComments } from '#/features/reactions/comments/useComments';

interface CompetitionEntryCommentsListProps {
  thread: ReturnType<typeof useComments>;
  hasTitle: boolean;
  onReply: (target: ReplyTarget) => void;
}

export function CompetitionEntryCommentsList({
  thread,
  hasTitle,
  onReply,
}: CompetitionEntryCommentsListProps) {
  const t = useTranslation('Feed');
  const { colors } = useTheme().theme;
  const { comments, isLoading, isError } = thread;
  return (
    <>
      {hasTitle && (
        <Text variant="pSemiBold" role="heading">
          {t('competitionEntries.viewComments')}
        </Text>
      )}
      <CommentsPending thread={thread} />
      {!isLoading && !isError && comments.length === 0 && (
        <View style={styles.slot}>
          <Text color={colors.textSecondary}>{t('competitionEntries.noComments')}</Text>
        </View>
      )}
      {comments.map((comment) => (
        <View key={comment.id}>
          <CommentPreviewItem comment={comment} onReply={onReply} />
          {thread.getVisibleReplies(comment).map((reply) => (
            <CommentPreviewItem
              key={reply.id}
              comment={reply}
              parentCommentId={comment.id}
              onReply={onReply}
            />
          ))}
          {thread.getHiddenReplyCount(comment) > 0 && (
            <RepliesToggle
              text={t('comments.viewMoreReplies', { count: thread.getHiddenReplyCount(comment) })}
              onPress={() => void thread.expandReplies(comment.id)}
            />
          )}
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  slot: { minHeight: 72, alignItems: 'center', justifyContent: 'center' },
});
