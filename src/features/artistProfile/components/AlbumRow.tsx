import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { StarIcon } from '#/design/icons/StarIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, radius, spacing } from '#/design/tokens';
import type { ArtistAlbum } from '#/features/catalogue/albums/records';
import { ALBUM_COLUMNS } from '../tabRows';
import { LockedPicture } from './LockedPicture';
import { PictureBadge } from './PictureBadge';
import { ProfileLikes } from './ProfileLikes';

interface AlbumRowProps {
  albums: readonly ArtistAlbum[];
  artist: string;
  onPress: (album: ArtistAlbum) => void;
}

/** Cards share the width of the screen; one alone keeps its size. */
export function AlbumRow({ albums, artist, onPress }: AlbumRowProps) {
  return (
    <View style={styles.row}>
      {Array.from({ length: ALBUM_COLUMNS }, (_, column) => {
        const album = albums[column];
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: lists hand a row on, and its pictures are kept for the next ones.
          <View key={column} style={styles.column}>
            {album && <ProfileAlbumCard album={album} artist={artist} onPress={() => onPress(album)} />}
          </View>
        );
      })}
    </View>
  );
}

interface ProfileAlbumCardProps {
  album: ArtistAlbum;
  artist: string;
  onPress: () => void;
}

function ProfileAlbumCard({ album, artist, onPress }: ProfileAlbumCardProps) {
  const t = useTranslation('Feed');
  const { colors } = useTheme().theme;
  const { title, image, likes, isLiked, isLocked, favorite } = album;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={isLocked ? `${title}. ${t('premium.subscribeToUnlock')}` : `${title} by ${artist}`}
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <View style={styles.artwork}>
        <LockedPicture source={image} lockSize={30} isLocked={isLocked} />
        {likes !== '' && !isLocked && (
          <PictureBadge corner="bottomLeft">
            <ProfileLikes likes={likes} isLiked={isLiked} size={16} color={palette.white100} />
          </PictureBadge>
        )}
      </View>
      <View style={styles.caption}>
        <View style={styles.column}>
          <Text variant="p2SemiBold" numberOfLines={1}>
            {title}
          </Text>
          <Text variant="link" color={colors.textSecondary} numberOfLines={1}>
            {artist}
          </Text>
        </View>
        {(favorite || isLocked) && (
          <StarIcon width={16} height={16} color={colors.primary} fill={colors.primary} />
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: spacing.s3,
    paddingHorizontal: spacing.s4,
    paddingTop: spacing.s3,
  },
  column: { flex: 1 },
  card: { gap: spacing.s2 },
  pressed: { opacity: 0.8 },
  artwork: { aspectRatio: 1, borderRadius: radius.r5, overflow: 'hidden' },
  caption: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1, minHeight: 35 },
});
