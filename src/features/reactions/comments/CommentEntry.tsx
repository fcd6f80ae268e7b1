import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useRelativeTime } from '#/core/dates/useRelativeTime';
import { artistPicture } from '#/core/images/artistPicture';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Picture } from '#/design/components/Picture';
import { useSwipeActions } from '#/design/components/SwipeableRow';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';
import type { CommentReply } from './records';

interface CommentEntryProps {
  entry: CommentReply;
  avatarSize?: number;
  /** Without it, name and picture lead nowhere. */
  onAuthorPress?: () => void;
  /** A line leads down to its replies. */
  hasThread?: boolean;
  /** Below the words: what can be done with them. */
  children: ReactNode;
}

/** One comment or reply: who, when, what. */
export function CommentEntry({
  entry,
  avatarSize = AVATAR_SIZE,
  onAuthorPress,
  hasThread = false,
  children,
}: CommentEntryProps) {
  const { colors } = useTheme().theme;
  const { username, comment, createdAt, avatar } = entry;
  const age = useRelativeTime(createdAt);
  const actions = useSwipeActions();
  const Author = onAuthorPress ? Pressable : View;
  const author = onAuthorPress && {
    accessibilityRole: 'button' as const,
    accessibilityLabel: username,
    onPress: onAuthorPress,
  };

  return (
    <View style={styles.entry}>
      <View style={styles.side}>
        <Author {...author}>
          <Picture
            source={artistPicture(avatar)}
            style={[styles.avatar, { width: avatarSize, height: avatarSize }]}
          />
        </Author>
        {hasThread && <View style={[styles.threadLine, { backgroundColor: colors.border }]} />}
      </View>
      <View style={styles.words}>
        <View style={styles.byline}>
          <Author {...author} style={styles.name}>
            <Text variant="p2SemiBold" numberOfLines={1}>
              {username}
            </Text>
          </Author>
          <Text variant="infoText" color={colors.textTertiary}>
            {age}
          </Text>
        </View>
        {/* They stand for the whole comment. */}
        <View accessible {...actions}>
          <Text variant="p2">{comment}</Text>
        </View>
        {children}
      </View>
    </View>
  );
}

export function ReplyButton({ onPress }: { onPress: () => void }) {
  const t = useTranslation('Feed.comments');
  const { colors } = useTheme().theme;
  return (
    <Text
      variant="infoText"
      color={colors.textTertiary}
      role="button"
      onPress={onPress}
      style={styles.replyButton}
    >
      {t('reply')}
    </Text>
  );
}

const AVATAR_SIZE = 32;

/** Where the words begin: replies stand below them. */
export const COMMENT_INDENT = AVATAR_SIZE + spacing.s2;

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', gap: spacing.s2, paddingVertical: spacing.s2 },
  side: { alignItems: 'center', gap: spacing.s1 },
  avatar: { borderRadius: radius.full },
  threadLine: { flex: 1, width: 2, minHeight: 24, borderRadius: radius.full },
  words: { flex: 1 },
  byline: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  name: { flexShrink: 1 },
  // Higher than it looks, for a finger.
  replyButton: { alignSelf: 'flex-start', paddingVertical: spacing.s3, marginVertical: -spacing.s2 },
});
