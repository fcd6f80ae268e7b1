import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { ChevronRight } from '#/design/icons/ChevronRight';
import { ThreeDotsIcon } from '#/design/icons/ThreeDotsIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, radius, spacing } from '#/design/tokens';
import { useMiniPlayer } from '#/features/playback/useMiniPlayer';
import type { SearchItem } from './records';

interface SearchResultItemProps {
  item: SearchItem;
  isOpening: boolean;
  onPress: () => void;
}

export function SearchResultItem({ item, onPress, ...rest }: SearchResultItemProps) {
  const { colors } = useTheme().theme;
  const isAwaited = useMiniPlayer((player) => item.type === 'song' && player.awaitedSongId === item.songId);
  const isOpening = rest.isOpening || isAwaited;
  const { type, title, subtitle, image } = item;
  const isPage = type === 'artist' || type === 'album';
  const Icon = isPage ? ChevronRight : ThreeDotsIcon;

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${title}, ${subtitle}`}
      aria-busy={isOpening}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && { opacity: PRESSED_OPACITY }]}
    >
      <Picture
        source={image}
        style={[
          styles.image,
          { backgroundColor: colors.surfaceDisabled },
          type === 'artist' && styles.portrait,
        ]}
      />
      <View style={styles.texts}>
        <Text variant="pSemiBold" numberOfLines={1}>
          {title}
        </Text>
        <Text variant="infoText" color={colors.textSecondary} numberOfLines={1}>
          {subtitle}
        </Text>
      </View>
      {isOpening ? (
        <ActivityIndicator size="small" color={colors.textSecondary} />
      ) : (
        <Icon width={18} height={18} color={colors.textSecondary} />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingVertical: spacing.s2,
    paddingHorizontal: spacing.s4,
  },
  image: { width: 44, height: 44, borderRadius: radius.r3 },
  portrait: { borderRadius: radius.full },
  texts: { flex: 1 },
});
