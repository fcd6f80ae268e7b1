import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { artistPicture } from '#/core/images/artistPicture';
import { formatCount } from '#/core/texts/formatCount';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { CommentIcon } from '#/design/icons/CommentIcon';
import { Heart } from '#/design/icons/Heart';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';
import { COMMENT_INDENT, CommentEntry, ReplyButton } from '#/features/reactions/comments/CommentEntry';
import type { Comment, CommentReply, ReplyTarget } from '#/features/reactions/comments/records';
import { chosen } from '#/platform/readAloud';

interface VideoCommentItemProps {
  comment: Comment;
  visibleReplies: CommentReply[];
  hiddenReplyCount: number;
  onReply: (target: ReplyTarget) => void;
  onViewMoreReplies: (commentId: string) => void;
}

/** A comment under a video, with its replies. */
export function VideoCommentItem({
  comment,
  visibleReplies,
  hiddenReplyCount,
  onReply,
  onViewMoreReplies,
}: VideoCommentItemProps) {
  const t = useTranslation('Feed.comments');
  const { colors } = useTheme().theme;
  const { id: commentId, username, replies, replyCount } = comment;

  return (
    <View style={styles.thread}>
      <CommentEntry entry={comment} hasThread={replyCount > 0}>
        <View style={styles.chips}>
          <LikeChip username={username} />
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t('replyPlaceholder', { username })}
            hitSlop={spacing.s2}
            onPress={() => onReply({ commentId, username })}
            style={styles.chip}
          >
            <CommentIcon width={16} height={16} color={colors.textTertiary} />
            <Text variant="infoText" color={colors.textTertiary}>
              {formatCount(replyCount)}
            </Text>
          </Pressable>
        </View>
      </CommentEntry>
      {visibleReplies.map((reply) => (
        <View key={reply.id} style={styles.indented}>
          <CommentEntry entry={reply}>
            <ReplyButton onPress={() => onReply({ commentId, username: reply.username })} />
          </CommentEntry>
        </View>
      ))}
      {hiddenReplyCount > 0 && (
        <Pressable
          accessibilityRole="button"
          onPress={() => onViewMoreReplies(commentId)}
          style={[styles.indented, styles.hidden]}
        >
          {replies.length > 0 && (
            <View style={styles.faces}>
              {replies.slice(0, 3).map((reply) => (
                <Picture
                  key={reply.id}
                  source={artistPicture(reply.avatar)}
                  style={[styles.face, { borderColor: colors.surface }]}
                />
              ))}
            </View>
          )}
          <Text variant="infoText" color={colors.textTertiary}>
            {t('showReplies')}
          </Text>
        </Pressable>
      )}
    </View>
  );
}

/** The server takes no likes of comments: this one stays on the phone, as long as the row does. */
function LikeChip({ username: author }: { username: string }) {
  const t = useTranslation('Feed.accessibility');
  const { colors } = useTheme().theme;
  const [isLiked, setIsLiked] = useState(false);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t(isLiked ? 'unlike' : 'like', { author })}
      {...chosen(isLiked)}
      hitSlop={spacing.s2}
      onPress={() => setIsLiked(!isLiked)}
      style={styles.chip}
    >
      <Heart isLiked={isLiked} size={16} color={colors.textTertiary} />
      <Text variant="infoText" color={colors.textTertiary}>
        {Number(isLiked)}
      </Text>
    </Pressable>
  );
}

const FACE_SIZE = 18;

const styles = StyleSheet.create({
  thread: { marginBottom: spacing.s2 },
  indented: { marginLeft: COMMENT_INDENT },
  chips: { flexDirection: 'row', gap: spacing.s4, paddingTop: spacing.s2 },
  chip: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  hidden: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2, paddingVertical: spacing.s1 },
  // The faces overlap.
  faces: { flexDirection: 'row', paddingLeft: 6 },
  face: { width: FACE_SIZE, height: FACE_SIZE, marginLeft: -6, borderWidth: 1.5, borderRadius: radius.full },
});
