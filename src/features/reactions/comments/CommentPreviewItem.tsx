import { StyleSheet, View } from 'react-native';
import { useRelativeTime } from '#/core/dates/useRelativeTime';
import { artistPicture } from '#/core/images/artistPicture';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';
import type { CommentReply } from './records';
import type { ReplyTarget } from './useComments';

interface CommentPreviewItemProps {
  comment: CommentReply;
  /** Of a reply: the comment that it belongs to. Whoever answers it answers there. */
  parentCommentId?: string;
  onReply: (target: ReplyTarget) => void;
}

/** A comment on the page of what it is about: to be read and answered, and no more. */
export function CommentPreviewItem({ comment, parentCommentId, onReply }: CommentPreviewItemProps) {
  const t = useTranslation('Feed.comments');
  const { colors } = useTheme().theme;
  const { id, username } = comment;
  const age = useRelativeTime(comment.createdAt);
  const isNested = parentCommentId !== undefined;

  return (
    <View style={[styles.row, isNested && styles.nested]}>
      <Picture
        source={artistPicture(comment.avatar)}
        style={[styles.avatar, isNested && styles.nestedAvatar]}
      />
      <View style={styles.words}>
        <View style={styles.byline}>
          <Text variant="p2SemiBold" numberOfLines={1} style={styles.name}>
            {username}
          </Text>
          <Text variant="infoText" color={colors.textTertiary}>
            {age}
          </Text>
        </View>
        <Text variant="p2">{comment.comment}</Text>
        <Text
          variant="infoText"
          color={colors.textTertiary}
          role="button"
          onPress={() => onReply({ commentId: parentCommentId ?? id, username })}
          style={styles.reply}
        >
          {t('reply')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.s2_5, paddingVertical: spacing.s2 },
  nested: { marginLeft: spacing.s8 },
  avatar: { width: 44, height: 44, borderRadius: radius.full },
  nestedAvatar: { width: 32, height: 32 },
  words: { flex: 1 },
  byline: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  name: { flexShrink: 1 },
  reply: { alignSelf: 'flex-start', paddingVertical: spacing.s1 },
});
