import { Pressable, StyleSheet, View } from 'react-native';
import { artistPicture } from '#/core/images/artistPicture';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing, stroke } from '#/design/tokens';
import { CommentComposer } from '#/features/reactions/comments/CommentComposer';
import type { useComments } from '#/features/reactions/comments/useComments';

interface CompetitionEntryCommentComposerProps {
  thread: ReturnType<typeof useComments>;
  hasEnded: boolean;
  /** Another object each time somebody wants to write: the cursor goes into the field. */
  wantsToWrite: object | null;
  onDisabledPress: () => void;
  onFocusChange: (isFocused: boolean) => void;
  onWritingChange: (isWriting: boolean) => void;
}

/** Once the competition is over, it only looks like a field. */
export function CompetitionEntryCommentComposer({
  thread,
  hasEnded,
  wantsToWrite,
  onDisabledPress,
  ...handlers
}: CompetitionEntryCommentComposerProps) {
  const t = useTranslation('Feed');
  const { colors } = useTheme().theme;
  const { replyTarget, currentUser } = thread;
  if (hasEnded) {
    return (
      <View style={[styles.ended, { borderColor: colors.line }]}>
        <Picture source={artistPicture(currentUser.avatar)} style={styles.avatar} />
        <Pressable
          accessibilityRole="button"
          onPress={onDisabledPress}
          style={[styles.field, { backgroundColor: colors.inputBackground }]}
        >
          <Text color={colors.placeholder}>{t('competitionEntries.addComment')}</Text>
        </Pressable>
      </View>
    );
  }
  const answering = replyTarget && t('comments.replyPlaceholder', { username: replyTarget.username });
  return (
    <>
      {answering && (
        <View style={[styles.banner, { borderColor: colors.line }]}>
          <Text variant="p2" numberOfLines={1} color={colors.textSecondary} style={styles.answering}>
            {answering}
          </Text>
          <Text variant="p2SemiBold" role="button" onPress={() => thread.setReplyTarget(null)}>
            {t('comments.cancel')}
          </Text>
        </View>
      )}
      <CommentComposer
        avatar={currentUser.avatar}
        placeholder={answering ?? t('competitionEntries.addComment')}
        answers={wantsToWrite}
        draft={thread.draft}
        onSubmit={thread.addComment}
        {...handlers}
      />
    </>
  );
}

const styles = StyleSheet.create({
  ended: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    paddingHorizontal: spacing.s4,
    paddingTop: spacing.s3,
    paddingBottom: spacing.s2_5,
    borderTopWidth: stroke.s2,
  },
  avatar: { width: 32, height: 32, borderRadius: radius.full },
  field: {
    flex: 1,
    height: 40,
    justifyContent: 'center',
    paddingHorizontal: spacing.s4,
    borderRadius: radius.full,
  },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s2,
    borderTopWidth: stroke.s2,
  },
  answering: { flex: 1 },
});
