/*
 * Shows an artist's three counts side by side, each over its label. The counts arrive as finished
 * texts and are displayed as they are. Followers and subscribers can be pressed if the caller
 * passes a handler; uploads is never given one.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { fontFamily, spacing } from '#/design/tokens';
import type { ArtistProfileView } from '../artistProfileView';

interface ProfileStatsProps
  extends Pick<ArtistProfileView, 'followersCount' | 'subscribersCount' | 'uploadsCount'> {
  onFollowersPress?: () => void;
  onSubscribersPress?: () => void;
}

export function ProfileStats({
  followersCount,
  subscribersCount,
  uploadsCount,
  onFollowersPress,
  onSubscribersPress,
}: ProfileStatsProps) {
  const t = useTranslation('Feed.artistProfile.stats');
  return (
    <View style={styles.stats}>
      <Stat count={followersCount} label={t('followers')} onPress={onFollowersPress} />
      <Stat count={subscribersCount} label={t('subscribers')} onPress={onSubscribersPress} />
      <Stat count={uploadsCount} label={t('uploads')} />
    </View>
  );
}

function Stat({ count, label, onPress }: { count: string; label: string; onPress?: () => void }) {
  const { textTertiary } = useTheme().theme.colors;
  // Undefined without a handler, and spreading undefined adds no props. Such a count is then not
  // announced as a button, and it is disabled as well. With a handler, "12" and "followers" are
  // read together as "12 followers".
  const button = onPress && { accessibilityRole: 'button' as const, accessibilityLabel: `${count} ${label}` };
  return (
    <Pressable {...button} disabled={!onPress} onPress={onPress} style={styles.stat}>
      <Text style={styles.count}>{count}</Text>
      <Text variant="p2" color={textTertiary}>
        {label}
      </Text>
    </Pressable>
  );
}

/**
 * The least width keeps short counts from crowding together, and the row wraps when they do not
 * fit.
 */
const styles = StyleSheet.create({
  stats: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s6 },
  stat: { minWidth: 64, gap: spacing.s0 },
  count: { fontFamily: fontFamily.semiBold },
});
