import { Pressable, StyleSheet, View } from 'react-native';
import { ACCESSIBILITY_ROLE } from '#/core/constants/accessibility';
import type { PostType } from '#/core/constants/postTypes';
import { useRelativeTime } from '#/core/dates/useRelativeTime';
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { StarIcon } from '#/design/icons/StarIcon';
import { ThreeDotsIcon } from '#/design/icons/ThreeDotsIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import type { AppTheme } from '#/design/theme/themes';
import { PRESSED_OPACITY, palette, radius, spacing } from '#/design/tokens';
import type { FeedPost } from '#/features/catalogue/feedPosts/records';
import { nameAndRest } from '#/platform/readAloud';
import type { FeedCardActions } from '../cardActions';

interface FeedCardHeaderProps {
  post: FeedPost;
  /** Stands over a picture, whose colours don't follow the theme. */
  onMedia?: boolean;
  actions: Pick<FeedCardActions, 'openAuthor' | 'openPostMenu'>;
}

/** Who published it and when, and what it is. */
export function FeedCardHeader({ post, onMedia = false, actions }: FeedCardHeaderProps) {
  const t = useTranslation('Feed');
  const { colors } = useTheme().theme;
  const { author } = post;
  const age = useRelativeTime(post.createdAt);

  return (
    <View style={styles.header}>
      <Pressable
        accessibilityRole={ACCESSIBILITY_ROLE.BUTTON}
        {...nameAndRest(t('accessibility.authorProfile', { author: author.name }), post.createdAt && age)}
        onPress={() => actions.openAuthor(author)}
        style={({ pressed }) => [styles.author, pressed && { opacity: PRESSED_OPACITY }]}
      >
        <Picture
          source={author.avatar}
          style={[styles.avatar, { backgroundColor: colors.surfaceDisabled }]}
        />
        <View style={styles.names}>
          <Text variant="h5" numberOfLines={2} color={onMedia ? colors.textInverse : undefined}>
            {author.name}
          </Text>
          <Text variant="infoText" color={onMedia ? palette.whiteAlpha50 : colors.textTertiary}>
            {post.createdAt && age}
          </Text>
        </View>
      </Pressable>
      {(post.isExclusive || post.isPremiumLocked) && (
        <StarIcon width={20} height={20} color={palette.orange500} fill={palette.orange500} />
      )}
      <KindBadge kind={post.postType} />
      {!post.isGoingUp && (
        <IconButton
          Icon={ThreeDotsIcon}
          label={t('accessibility.postMenu', { author: author.name })}
          color={onMedia ? colors.textInverse : colors.textPrimary}
          onPress={() => actions.openPostMenu(post)}
        />
      )}
    </View>
  );
}

function KindBadge({ kind }: { kind: PostType }) {
  const t = useTranslation('Feed');
  const { colors } = useTheme().theme;
  const { color, tint } = BADGE_COLORS[kind];

  return (
    <View style={[styles.badge, { backgroundColor: colors.background }]}>
      {/* The dark theme's tints are see-through: over a bright picture they need a ground of their own. */}
      <View style={[StyleSheet.absoluteFill, { backgroundColor: colors[tint] }]} />
      <Text variant="link" maxFontSizeMultiplier={1.3} color={color}>
        {t(`postTypes.${kind}`)}
      </Text>
    </View>
  );
}

const BADGE_COLORS: Record<PostType, { color: string; tint: keyof AppTheme['colors'] }> = {
  post: { color: palette.orange500, tint: 'orangeTint' },
  video: { color: palette.badgeRed, tint: 'redTint' },
  song: { color: palette.blue300, tint: 'blueTint' },
  album: { color: palette.green400, tint: 'greenTint' },
  competition: { color: palette.purple100, tint: 'purpleTint' },
  event: { color: palette.yellow100, tint: 'yellowTint' },
};

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2, padding: spacing.s4 },
  author: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  avatar: { width: 44, height: 44, borderRadius: radius.full },
  names: { flex: 1 },
  badge: {
    paddingHorizontal: spacing.s2_5,
    paddingVertical: spacing.s1,
    borderRadius: radius.full,
    overflow: 'hidden',
  },
});
