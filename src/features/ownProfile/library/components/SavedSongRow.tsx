import { Pressable, StyleSheet, View } from 'react-native';
import { artistPicture } from '#/core/images/artistPicture';
import { formatCount } from '#/core/texts/formatCount';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { PauseIcon } from '#/design/icons/PauseIcon';
import { PlayIcon } from '#/design/icons/PlayIcon';
import { StarIcon } from '#/design/icons/StarIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { fontFamily, radius, spacing, stroke } from '#/design/tokens';
import { ContentLikes } from '#/features/catalogue/components/ContentLikes';
import { UntilSongComes } from '#/features/playback/components/UntilSongComes';
import { useSongRows } from '#/features/playback/useMiniPlayer';
import { useContentLikeCounts } from '#/features/reactions/likes/queries';
import type { LibrarySong } from '#/features/reactions/saves/records';
import { SongBookmarkButton } from '#/features/reactions/saves/SongBookmarkButton';

/** A press plays the song, or pauses it. The bookmark lies beside, so that each can be reached by itself. */
export function SavedSongRow({ song }: { song: LibrarySong }) {
  const t = useTranslation('SavedSongs.accessibility');
  const { colors } = useTheme().theme;
  const { id, title, mainArtist, artWorkUrl, isExclusive, profileId } = song;
  const songs = useSongRows();
  const isPlaying = songs.isPlaying(id);
  const likes = useContentLikeCounts([id], 'SONG').get(id);
  const Icon = isPlaying ? PauseIcon : PlayIcon;

  return (
    <View style={[styles.row, { borderColor: colors.outline }]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${t(isPlaying ? 'pause' : 'play')}: ${title}`}
        onPress={() => songs.pressSong(id, profileId)}
        style={({ pressed }) => [styles.song, pressed && styles.pressed]}
      >
        <Picture source={artistPicture(artWorkUrl)} style={styles.artwork} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          <View style={styles.facts}>
            <Text variant="p2" color={colors.textSecondary} numberOfLines={1} style={styles.artist}>
              {mainArtist}
            </Text>
            <ContentLikes
              likes={likes ? formatCount(likes.likes) : ''}
              isLiked={likes?.isLiked}
              size={12}
              color={colors.textTertiary}
            />
          </View>
        </View>
        {isExclusive && <StarIcon width={16} height={16} color={colors.primary} fill={colors.primary} />}
        <View style={[styles.play, { backgroundColor: colors.control }]}>
          <UntilSongComes songId={id} color={colors.textPrimary}>
            <Icon width={10} height={10} color={colors.textPrimary} />
          </UntilSongComes>
        </View>
      </Pressable>
      <SongBookmarkButton songId={id} title={title} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    marginHorizontal: spacing.s4,
    borderBottomWidth: stroke.s2,
  },
  song: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.s3, minHeight: 64 },
  pressed: { opacity: 0.7 },
  artwork: { width: 40, height: 40, borderRadius: radius.r5 },
  texts: { flex: 1 },
  title: { fontFamily: fontFamily.semiBold },
  facts: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  artist: { flexShrink: 1 },
  play: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
});
