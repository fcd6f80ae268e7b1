/*
 * Draws one numbered song in an artist's list, with its artwork, facts and a play sign. The whole
 * song area is a single button, and the play sign is only a picture inside it. The bookmark button
 * stands beside that area rather than in it, so the two are pressed separately. The locked state
 * overrides the playing state in what is shown and spoken, but the press is still passed on, which
 * leaves the caller to decide what it does.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '#/design/components/Text';
import { LockIcon } from '#/design/icons/LockIcon';
import { PauseIcon } from '#/design/icons/PauseIcon';
import { PlayIcon } from '#/design/icons/PlayIcon';
import { StarIcon } from '#/design/icons/StarIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { fontFamily, radius, spacing, stroke } from '#/design/tokens';
import { ContentLikes } from '#/features/catalogue/components/ContentLikes';
import { LockedPicture } from '#/features/catalogue/components/LockedPicture';
import type { ArtistSong } from '#/features/catalogue/songs/records';
import { UntilSongComes } from '#/features/playback/components/UntilSongComes';
import { SongBookmarkButton } from '#/features/reactions/saves/SongBookmarkButton';

/**
 * The row does not know the player or the list: whether it is playing, and whether it comes last,
 * is told by the caller. The index is only used for the number, so index 0 shows as 1.
 */
interface ProfileSongRowProps {
  song: ArtistSong;
  /** From 0. */
  index: number;
  /**
   * The last row has no divider below it.
   */
  isLast: boolean;
  isPlaying: boolean;
  onPress: () => void;
}

export function ProfileSongRow({ song, index, isLast, isPlaying, onPress }: ProfileSongRowProps) {
  const { colors } = useTheme().theme;
  const { title, image, duration, likes, isLiked, isExclusive, locked } = song;
  // Locked is asked first, so a locked song is never announced as playing or playable. A song
  // titled "Dawn" that is playing reads "Pause song: Dawn".
  const action = locked ? 'Locked song' : isPlaying ? 'Pause song' : 'Play song';
  // Has to ask in the same order as the action above, or the sign and the spoken label would
  // contradict each other. The capital letter lets JSX treat the variable as a component.
  const Icon = locked ? LockIcon : isPlaying ? PauseIcon : PlayIcon;

  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${action}: ${title}`}
        onPress={onPress}
        style={({ pressed }) => [styles.song, pressed && styles.pressed]}
      >
        <Text variant="p2SemiBold" color={colors.textTertiary} align="center" style={styles.number}>
          {index + 1}
        </Text>
        <View style={styles.artwork}>
          <LockedPicture source={image} lockSize={16} isLocked={locked} />
        </View>
        <View style={styles.content}>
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
              <ContentLikes likes={likes} isLiked={isLiked} size={12} color={colors.textSecondary} />
            </View>
          </View>
          {isExclusive && (
            <StarIcon
              width={16}
              height={16}
              color={colors.primary}
              fill={colors.primary}
              accessibilityLabel="Exclusive song"
            />
          )}
          <View style={[styles.play, { backgroundColor: colors.control }]}>
            <UntilSongComes songId={song.id} color={colors.textPrimary}>
              <Icon width={12} height={12} color={colors.textPrimary} />
            </UntilSongComes>
          </View>
        </View>
      </Pressable>
      {!locked && <SongBookmarkButton songId={song.id} title={title} />}
      {!isLast && <View style={[styles.line, { backgroundColor: colors.divider }]} />}
    </View>
  );
}

/**
 * The song area grows into whatever space the bookmark button leaves, and to the full row when a
 * locked song has none. The divider is positioned absolutely and adds no height. Its left distance
 * is a fixed number, so it does not follow changes to the number, the artwork or the gaps. The
 * number has a least width only, which lets longer ones take more room.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, paddingHorizontal: spacing.s4 },
  song: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  // From the title on.
  line: { position: 'absolute', left: 84, right: spacing.s4, bottom: 0, height: stroke.s2 },
  pressed: { opacity: 0.7 },
  number: { minWidth: spacing.s4 },
  artwork: { width: 40, height: 40, borderRadius: radius.r5, overflow: 'hidden' },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    minHeight: 60,
    paddingVertical: spacing.s2,
  },
  words: { flex: 1 },
  title: { fontFamily: fontFamily.semiBold },
  facts: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  play: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
});
