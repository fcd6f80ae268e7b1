import { Pressable, StyleSheet, View } from 'react-native';
import { formatCount } from '#/core/texts/formatCount';
import { Text } from '#/design/components/Text';
import { HeartIcon } from '#/design/icons/HeartIcon';
import { LockIcon } from '#/design/icons/LockIcon';
import { PauseIcon } from '#/design/icons/PauseIcon';
import { PlayIcon } from '#/design/icons/PlayIcon';
import { StarIcon } from '#/design/icons/StarIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { fontFamily, radius, spacing, stroke } from '#/design/tokens';
import type { AlbumDetailTrack } from '#/features/catalogue/albums/records';
import { usePostLikes } from '#/features/reactions/likes/queries';
import { SongBookmarkButton } from '#/features/reactions/saves/SongBookmarkButton';
import { UntilSongComes } from '../components/UntilSongComes';

interface AlbumTracksProps {
  tracks: readonly AlbumDetailTrack[];
  isLocked: (track: AlbumDetailTrack) => boolean;
  isPlaying: (trackId: string) => boolean;
  onPress: (track: AlbumDetailTrack) => void;
}

export function AlbumTracks({ tracks, isLocked, isPlaying, onPress }: AlbumTracksProps) {
  const { colors } = useTheme().theme;
  if (tracks.length === 0) {
    return (
      <Text color={colors.textSecondary} style={styles.empty}>
        No tracks in this album yet.
      </Text>
    );
  }
  return tracks.map((track, index) => (
    <Track
      key={track.id}
      track={track}
      number={index + 1}
      isLocked={isLocked(track)}
      isPlaying={isPlaying(track.id)}
      onPress={() => onPress(track)}
    />
  ));
}

interface TrackProps {
  track: AlbumDetailTrack;
  number: number;
  isLocked: boolean;
  isPlaying: boolean;
  onPress: () => void;
}

function Track({ track, number, isLocked, isPlaying, onPress }: TrackProps) {
  const { colors } = useTheme().theme;
  const { id, title, duration, isPremium } = track;
  const { likes } = usePostLikes({ contentId: id, type: 'SONG' });
  const action = isLocked ? 'Locked song:' : isPlaying ? 'Pause' : 'Play';
  const Icon = isLocked ? LockIcon : isPlaying ? PauseIcon : PlayIcon;

  return (
    <View style={[styles.row, { borderColor: colors.divider }]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${action} ${title}`}
        onPress={onPress}
        style={({ pressed }) => [styles.track, pressed && styles.pressed]}
      >
        <Text variant="p2SemiBold" color={colors.textTertiary} align="center" style={styles.number}>
          {number}
        </Text>
        <View style={styles.words}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          <View style={styles.facts}>
            {duration !== '' && (
              <Text variant="p2" color={colors.textSecondary}>
                {duration}
              </Text>
            )}
            {likes !== undefined && (
              <>
                <HeartIcon width={13} height={13} color={colors.textSecondary} />
                <Text variant="p2" color={colors.textSecondary}>
                  {formatCount(likes)}
                </Text>
              </>
            )}
          </View>
        </View>
        {isPremium && <StarIcon width={18} height={18} color={colors.primary} fill={colors.primary} />}
        <View style={styles.bookmarkRoom} />
        <View style={[styles.play, { backgroundColor: colors.control }]}>
          <UntilSongComes songId={id} color={colors.textPrimary}>
            <Icon width={12} height={12} color={colors.textPrimary} />
          </UntilSongComes>
        </View>
      </Pressable>
      {/* Beside the row's own button, so that each can be reached by itself, and over it, before the play sign. */}
      <View style={styles.bookmark}>
        <SongBookmarkButton songId={id} title={title} />
      </View>
    </View>
  );
}

const PLAY_SIZE = 32;
const BOOKMARK_SIZE = 20;

const styles = StyleSheet.create({
  empty: { padding: spacing.s4 },
  row: { justifyContent: 'center', marginHorizontal: spacing.s4, borderTopWidth: stroke.s2 },
  track: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    minHeight: 64,
    paddingVertical: spacing.s2,
  },
  pressed: { opacity: 0.7 },
  number: { minWidth: spacing.s4 },
  words: { flex: 1 },
  title: { fontFamily: fontFamily.semiBold },
  facts: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1, minHeight: 18 },
  bookmarkRoom: { width: BOOKMARK_SIZE },
  bookmark: { position: 'absolute', right: PLAY_SIZE + spacing.s3 },
  play: {
    width: PLAY_SIZE,
    height: PLAY_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
});
