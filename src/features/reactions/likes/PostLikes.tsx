import { Pressable, StyleSheet, View } from 'react-native';
import { ACCESSIBILITY_ROLE } from '#/core/constants/accessibility';
import { useHaptics } from '#/core/haptics/useHaptics';
import { formatCount } from '#/core/texts/formatCount';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { Heart } from '#/design/icons/Heart';
import { spacing } from '#/design/tokens';
import { chosen } from '#/platform/readAloud';
import { usePostLikes } from './queries';
import type { LikedContent } from './records';

interface PostLikesProps extends LikedContent {
  /** Whether somebody looks at the card: only then the likes are asked for. */
  isActive: boolean;
  /** What the card came with, and when. */
  known: { likes?: number; knownAt: number };
  authorName: string;
  color: string;
  /** Opens the list of those who like it. */
  onLikesPress: () => void;
}

/** The heart, and how many like it. */
export function PostLikes({ authorName: author, color, onLikesPress, ...options }: PostLikesProps) {
  const t = useTranslation('Feed');
  const { lightImpact } = useHaptics();
  const { isLiked, likes, isError, toggle } = usePostLikes(options);
  const count = formatCount(likes);
  const uncounted = isError ? 'accessibility.likesUnavailable' : 'accessibility.likesLoading';

  const press = () => {
    lightImpact();
    void toggle();
  };

  return (
    <View style={styles.group}>
      <Pressable
        accessibilityRole={ACCESSIBILITY_ROLE.BUTTON}
        accessibilityLabel={t(isLiked ? 'accessibility.unlike' : 'accessibility.like', { author })}
        {...chosen(isLiked)}
        hitSlop={{ ...HIT_SLOP, left: spacing.s3 }}
        onPress={press}
      >
        <Heart isLiked={isLiked} size={22} color={color} />
      </Pressable>
      <Pressable
        accessibilityRole={ACCESSIBILITY_ROLE.BUTTON}
        accessibilityLabel={t(count ? 'accessibility.likesCount' : uncounted, { count, author })}
        accessibilityHint={t('accessibility.likesCountHint')}
        hitSlop={HIT_SLOP}
        onPress={onLikesPress}
        style={styles.count}
      >
        <Text color={color}>{count}</Text>
      </Pressable>
    </View>
  );
}

/** The two lie side by side: neither reaches over to the other. */
const HIT_SLOP = { top: spacing.s3, bottom: spacing.s3 };

const styles = StyleSheet.create({
  group: { flexDirection: 'row', alignItems: 'center' },
  count: { minWidth: 28, paddingHorizontal: spacing.s1 },
});
