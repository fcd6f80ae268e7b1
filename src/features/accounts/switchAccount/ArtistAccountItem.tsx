import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { VerifyIcon } from '#/design/icons/VerifyIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, radius, spacing } from '#/design/tokens';
import type { ArtistAccountOption } from './artistAccountOptions';

interface ArtistAccountItemProps {
  account: ArtistAccountOption;
  /** It has been chosen, and is on its way. */
  isAwaited: boolean;
  onSelect: () => void;
}

export function ArtistAccountItem({ account, isAwaited, onSelect }: ArtistAccountItemProps) {
  const { colors } = useTheme().theme;
  const { name, handle, avatar } = account;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Switch to ${name}`}
      aria-busy={isAwaited}
      onPress={onSelect}
      style={({ pressed }) => [styles.row, pressed && { opacity: PRESSED_OPACITY }]}
    >
      <Picture source={avatar} style={[styles.avatar, { backgroundColor: colors.surfaceDisabled }]} />
      <View style={styles.names}>
        <View style={styles.handle}>
          <Text variant="pSemiBold" numberOfLines={1} style={styles.shrinking}>
            {handle}
          </Text>
          <VerifyIcon width={17} height={17} />
        </View>
        <Text color={colors.textSecondary} numberOfLines={1}>
          {name}
        </Text>
      </View>
      {isAwaited && <ActivityIndicator size="small" color={colors.textPrimary} />}
    </Pressable>
  );
}

const AVATAR_SIZE = 54;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  avatar: { width: AVATAR_SIZE, height: AVATAR_SIZE, borderRadius: radius.full },
  names: { flex: 1 },
  handle: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1_5 },
  shrinking: { flexShrink: 1 },
});
