import { Pressable, StyleSheet, View } from 'react-native';
import type { ImageSource } from '#/core/images/imageSource';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { StarIcon } from '#/design/icons/StarIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, palette, radius, spacing } from '#/design/tokens';
import { ContentLikes } from './ContentLikes';
import { ALBUM_COLUMNS } from './gridRows';
import { LockedPicture } from './LockedPicture';
import { PictureBadge } from './PictureBadge';

interface AlbumCell {
  id: string;
  title: string;
  artist: string;
  image: ImageSource;
  likes?: number;
  isLiked?: boolean;
  hasStar: boolean;
  isLocked: boolean;
}

interface AlbumRowProps<Album extends AlbumCell> {
  albums: readonly Album[];
  onPress: (album: Album) => void;
}

/** Cards share the width of the screen; one alone keeps its size. */
export function AlbumRow<Album extends AlbumCell>({ albums, onPress }: AlbumRowProps<Album>) {
  return (
    <View style={styles.row}>
      {Array.from({ length: ALBUM_COLUMNS }, (_, column) => {
        const album = albums[column];
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: lists hand a row on, and its pictures are kept for the next ones.
          <View key={column} style={styles.column}>
            {album && <AlbumCard album={album} onPress={() => onPress(album)} />}
          </View>
        );
      })}
    </View>
  );
}

function AlbumCard({ album, onPress }: { album: AlbumCell; onPress: () => void }) {
  const t = useTranslation('Feed');
  const { colors } = useTheme().theme;
  const { title, artist, image, likes, isLiked, isLocked, hasStar } = album;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={
        isLocked ? `${title}. ${t('premium.subscribeToUnlock')}` : artist ? `${title} by ${artist}` : title
      }
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && { opacity: PRESSED_OPACITY }]}
    >
      <View style={styles.artwork}>
        <LockedPicture source={image} lockSize={30} isLocked={isLocked} />
        {likes !== undefined && !isLocked && (
          <PictureBadge corner="bottomLeft">
            <ContentLikes likes={likes} isLiked={isLiked} size={16} color={palette.white100} />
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
        {(hasStar || isLocked) && (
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
  artwork: { aspectRatio: 1, borderRadius: radius.r5, overflow: 'hidden' },
  caption: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1, minHeight: 35 },
});
