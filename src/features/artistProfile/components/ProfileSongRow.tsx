import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '#/design/components/Text';
import { LockIcon } from '#/design/icons/LockIcon';
import { PauseIcon } from '#/design/icons/PauseIcon';
import { PlayIcon } from '#/design/icons/PlayIcon';
import { StarIcon } from '#/design/icons/StarIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { fontFamily, radius, spacing, stroke } from '#/design/tokens';
import type { ArtistSong } from '#/features/catalogue/songs/records';
import { LockedPicture } from './LockedPicture';
import { ProfileLikes } from './ProfileLikes';

interface ProfileSongRowProps {
  song: ArtistSong;
  /** From 0. */
  index: number;
  isLast: boolean;
  isPlaying: boolean;
  onPress: () => void;
}

export function ProfileSongRow({ song, index, isLast, isPlaying, onPress }: ProfileSongRowProps) {
  const { colors } = useTheme().theme;
  const { title, image, duration, likes, isLiked, isExclusive, locked } = song;
  const action = locked ? 'Locked song' : isPlaying ? 'Pause song' : 'Play song';
  const Icon = locked ? LockIcon : isPlaying ? PauseIcon : PlayIcon;

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${action}: ${title}`}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Text variant="p2SemiBold" color={colors.textTertiary} align="center" style={styles.number}>
        {index + 1}
      </Text>
      <View style={styles.artwork}>
        <LockedPicture source={image} lockSize={16} isLocked={locked} />
      </View>
      <View
        style={[styles.content, !isLast && { borderBottomWidth: stroke.s2, borderColor: colors.divider }]}
      >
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
            <ProfileLikes likes={likes} isLiked={isLiked} size={12} color={colors.textSecondary} />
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
          <Icon width={12} height={12} color={colors.textPrimary} />
        </View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, paddingHorizontal: spacing.s4 },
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
