import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { CloseCross } from '#/design/icons/CloseCross';
import { useTheme } from '#/design/theme/ThemeProvider';
import { FIELD_HEIGHT, PRESSED_OPACITY, radius, spacing } from '#/design/tokens';
import { useArtistList } from '#/features/people/artists/queries';
import type { SelectedArtist } from '#/features/profiles/selectedArtist';

interface ArtistFieldProps {
  artist: SelectedArtist | null;
  onChoose: () => void;
  onRemove: () => void;
}

export function ArtistField({ artist, onChoose, onRemove }: ArtistFieldProps) {
  const t = useTranslation('CreatePledge');
  const { colors } = useTheme().theme;
  // A saved pledge knows its artist by id and picture only.
  const { data: artists } = useArtistList({ enabled: artist !== null && !artist.name });
  const listed = artists?.find(({ id }) => id === artist?.id);
  const name = artist?.name || listed?.fullName || listed?.username || t('selectedArtistFallback');

  return (
    <View style={[styles.pill, { backgroundColor: colors.pill }]}>
      <Pressable
        accessibilityRole="button"
        onPress={onChoose}
        style={({ pressed }) => [styles.choice, pressed && { opacity: PRESSED_OPACITY }]}
      >
        {artist?.avatar && <Picture source={artist.avatar} style={styles.avatar} />}
        <Text variant="pSemiBold" numberOfLines={1} style={styles.name}>
          {artist ? name : t('selectArtist')}
        </Text>
      </Pressable>
      {artist && (
        <IconButton
          Icon={CloseCross}
          label={t('clearArtist', { name })}
          color={colors.textSecondary}
          onPress={onRemove}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    height: FIELD_HEIGHT,
    paddingHorizontal: spacing.s5,
    borderRadius: radius.full,
  },
  choice: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  avatar: { width: 32, height: 32, borderRadius: radius.full },
  name: { flexShrink: 1 },
});
