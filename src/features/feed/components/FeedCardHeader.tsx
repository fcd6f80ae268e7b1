import { Pressable, StyleSheet, View } from 'react-native';
import { ACCESSIBILITY_ROLE } from '#/core/constants/accessibility';
import type { PostType } from '#/core/constants/postTypes';
import { formatRelativeTimestamp } from '#/core/dates/relativeTime';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { StarIcon } from '#/design/icons/StarIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, radius, spacing } from '#/design/tokens';
import type { FeedAuthor, FeedPost } from '#/features/catalogue/feedPosts/records';

interface FeedCardHeaderProps {
  post: FeedPost;
  /** Stands over a picture, whose colours don't follow the theme. */
  onMedia?: boolean;
  onAuthorPress?: (author: FeedAuthor) => void;
}

/** Who published it and when, and what it is. */
export function FeedCardHeader({ post, onMedia = false, onAuthorPress }: FeedCardHeaderProps) {
  const t = useTranslation('Feed');
  const { theme, isDark } = useTheme();
  const { author } = post;
  const isOnDark = onMedia || isDark;

  return (
    <View style={styles.header}>
      <Pressable
        accessibilityRole={ACCESSIBILITY_ROLE.BUTTON}
        accessibilityLabel={t('accessibility.authorProfile', { author: author.name })}
        disabled={!onAuthorPress}
        onPress={() => onAuthorPress?.(author)}
        style={({ pressed }) => [styles.author, pressed && styles.pressed]}
      >
        <Picture
          source={author.avatar}
          style={[styles.avatar, { backgroundColor: theme.colors.surfaceDisabled }]}
        />
        <View style={styles.names}>
          <Text variant="h5" numberOfLines={1} color={onMedia ? palette.white100 : undefined}>
            {author.name}
          </Text>
          <Text variant="infoText" color={isOnDark ? palette.whiteAlpha50 : palette.blackAlpha50}>
            {formatRelativeTimestamp(post.createdAt)}
          </Text>
        </View>
      </Pressable>
      {(post.isExclusive || post.isPremiumLocked) && (
        <StarIcon width={20} height={20} color={palette.orange500} fill={palette.orange500} />
      )}
      <KindBadge kind={post.postType} />
    </View>
  );
}

function KindBadge({ kind }: { kind: PostType }) {
  const t = useTranslation('Feed');
  const { isDark } = useTheme();
  const { color, light, dark } = BADGE_COLORS[kind];

  return (
    <View style={[styles.badge, { backgroundColor: isDark ? palette.black900 : light }]}>
      {/* The dark colours are tints: over a bright picture they need the ground of their own. */}
      {isDark && <View style={[StyleSheet.absoluteFill, { backgroundColor: dark }]} />}
      <Text variant="link" color={color}>
        {t(`postTypes.${kind}`)}
      </Text>
    </View>
  );
}

const BADGE_COLORS: Record<PostType, { color: string; light: string; dark: string }> = {
  post: { color: palette.orange500, light: palette.orange100, dark: palette.badgeOrangeDark },
  video: { color: palette.badgeRed, light: palette.badgeRedLight, dark: palette.badgeRedDark },
  song: { color: palette.blue300, light: palette.blue200, dark: palette.blue200 },
  album: { color: palette.green400, light: palette.green300, dark: palette.badgeGreenDark },
  competition: {
    color: palette.purple100,
    light: palette.badgePurpleLight,
    dark: palette.badgePurpleDark,
  },
  event: { color: palette.yellow100, light: palette.white150, dark: palette.badgeYellowDark },
};

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2, padding: spacing.s4 },
  author: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  pressed: { opacity: 0.7 },
  avatar: { width: 44, height: 44, borderRadius: radius.full },
  names: { flex: 1 },
  badge: {
    paddingHorizontal: spacing.s2_5,
    paddingVertical: spacing.s1,
    borderRadius: radius.full,
    overflow: 'hidden',
  },
});
