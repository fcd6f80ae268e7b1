/*
 * Draws a bar from two sources: the title, artist and cover come from the song prop, while the
 * play state and the playlist come from the player store. The playlist item, found through the
 * store, carries the id and saved state that the bookmark button needs, so that button comes and
 * goes with it. Presses go back to the store as togglePlay or openFullPlayer, and a swipe goes
 * there as dismiss. The colour set is picked once for each render and handed down to the parts.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { ACCESSIBILITY_ROLE } from '#/core/constants/accessibility';
import { IconButton } from '#/design/components/IconButton';
import { Loader } from '#/design/components/Loader';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { playButtonGlassProps } from '#/design/glass/glassRules';
import { BookmarkIcon } from '#/design/icons/BookmarkIcon';
import { PauseIcon } from '#/design/icons/PauseIcon';
import { PlayIcon } from '#/design/icons/PlayIcon';
import { MINI_PLAYER_CONTAINER_HEIGHT } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, radius, spacing } from '#/design/tokens';
import { useSongBookmark } from '#/features/reactions/saves/useSongBookmark';
import { nameAndRest } from '#/platform/readAloud';
import { currentPlaylistItem } from '../player/playWindow';
import type { PlayerSong, PlaylistItem } from '../player/records';
import { useMiniPlayer } from '../useMiniPlayer';
import { PlaybackLine } from './PlaybackProgress';
import { SoundButton } from './SoundButton';
import { useMiniPlayerSwipe } from './useMiniPlayerSwipe';

/** The bar with the current song. A press opens the full player, a swipe to the side ends the music. */
export function MiniPlayer({ song }: { song: PlayerSong }) {
  const { playlist, isPlaying, isLoadingPlaylist, togglePlay, openFullPlayer, dismiss } = useMiniPlayer();
  // The hook gives two halves of one movement: the gesture goes to the detector, and the shifted
  // style to the animated view inside it. With one of them missing, the bar would not follow the
  // finger.
  const { gesture, shifted } = useMiniPlayerSwipe(dismiss);
  // This may be undefined, as while a song plays alone. The bar still shows, since its words and
  // cover come from song, and just the bookmark is left out.
  const item = currentPlaylistItem(playlist);
  // It stands out from the screens by having the other theme's colours.
  const colors = useTheme().isDark ? LIGHT : DARK;
  const Icon = isPlaying ? PauseIcon : PlayIcon;

  // The bookmark, sound and play buttons are siblings of the large Pressable, not its children, so
  // a press on one of them does not open the full player as well. Within the play button the
  // colors prop follows the spread glass props, because the later prop wins. PlaybackLine is told
  // its ground by comparing colors with LIGHT by identity, so colors has to stay one of the two
  // constants and not become a copy.
  return (
    <GestureDetector gesture={gesture}>
      <Animated.View style={[styles.bar, { backgroundColor: colors.bar }, shifted]}>
        <Pressable
          accessibilityRole={ACCESSIBILITY_ROLE.BUTTON}
          {...nameAndRest('Open music player', song.title, song.artist)}
          onPress={openFullPlayer}
          style={styles.song}
        >
          <Picture source={song.cover} style={styles.cover} />
          <View style={styles.names}>
            <Text
              variant="pSemiBold"
              color={colors.content}
              numberOfLines={1}
              maxFontSizeMultiplier={LARGEST_SCALE}
            >
              {song.title}
            </Text>
            <Text variant="p2" color={colors.artist} numberOfLines={1} maxFontSizeMultiplier={LARGEST_SCALE}>
              {song.artist}
            </Text>
          </View>
        </Pressable>
        {item && <BookmarkButton item={item} color={colors.content} />}
        <SoundButton color={colors.content} />
        <IconButton
          label={isPlaying ? 'Pause' : 'Play'}
          aria-busy={isLoadingPlaylist}
          takesQuickPresses
          style={styles.play}
          onPress={togglePlay}
        >
          <LinearGradient {...playButtonGlassProps} colors={colors.play} style={StyleSheet.absoluteFill} />
          {isLoadingPlaylist ? (
            <Loader size="small" color={colors.content} />
          ) : (
            <Icon width={14} height={14} color={colors.content} />
          )}
        </IconButton>
        <View style={styles.progress}>
          <PlaybackLine isOnLight={colors === LIGHT} />
        </View>
      </Animated.View>
    </GestureDetector>
  );
}

/**
 * This is a component of its own because useSongBookmark needs a song's id and a hook can't be
 * called under a condition. MiniPlayer mounts it when there is an item.
 */
function BookmarkButton({ item, color }: { item: PlaylistItem; color: string }) {
  const { id: songId, isBookmarked: initialBookmarked, knownAt } = item;
  const { isBookmarked, toggleBookmark } = useSongBookmark({ songId, initialBookmarked, knownAt });
  return (
    <IconButton
      Icon={BookmarkIcon}
      label="Bookmark song"
      size={22}
      color={color}
      isOn={isBookmarked}
      onPress={toggleBookmark}
    />
  );
}

/** More would run into the line at the bar's foot. */
const LARGEST_SCALE = 1.2;

/**
 * Must have the same keys as LIGHT, since the bar reads whichever of the two was picked. Its
 * gradient is the one that the glass props bring along.
 */
const DARK = {
  bar: palette.black800,
  content: palette.white100,
  artist: palette.whiteAlpha50,
  play: playButtonGlassProps.colors,
};
/**
 * "as const" keeps play a tuple of two colours. As a plain string array it would lose its length,
 * and the gradient's type asks for at least two.
 */
const LIGHT = {
  bar: palette.white100,
  content: palette.black900,
  artist: palette.black500,
  play: [palette.blackAlpha10, palette.blackAlpha5] as const,
};

/**
 * The song part takes the width that the buttons leave over, and the full height, so that the
 * whole left side can be pressed. The progress line is laid over the bar's foot and takes no
 * touches, so presses there reach what lies beneath it.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    height: MINI_PLAYER_CONTAINER_HEIGHT,
    paddingRight: spacing.s3,
    borderRadius: radius.r6,
    overflow: 'hidden',
  },
  song: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    height: '100%',
    paddingLeft: spacing.s3,
  },
  cover: { width: 48, height: 48, borderRadius: radius.r4 },
  names: { flex: 1, gap: spacing.s0 },
  play: { width: 40, height: 40, borderRadius: radius.full, overflow: 'hidden' },
  progress: {
    position: 'absolute',
    left: spacing.s4,
    right: spacing.s4,
    bottom: 6,
    pointerEvents: 'none',
  },
});
