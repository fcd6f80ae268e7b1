/*
 * Lays out the full player from top to bottom: a header, the artwork with title, progress and
 * controls, and the action bar at the foot. The song is enough for the picture and the names,
 * while the item decides whether one can skip and whether the action bar is there. Closing, the
 * menu and comments are passed up as callbacks, and the progress and controls below it reach the
 * player store by themselves.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '#/design/components/IconButton';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { ChevronDown } from '#/design/icons/ChevronDown';
import { ThreeDotsIcon } from '#/design/icons/ThreeDotsIcon';
import { palette, radius, spacing } from '#/design/tokens';
import type { CommentedContent } from '#/features/reactions/comments/records';
import type { PlayerSong, PlaylistItem } from '../player/records';
import { MusicActionBar } from './MusicActionBar';
import { MusicControls } from './MusicControls';
import { PlaybackProgress } from './PlaybackProgress';
import { SoundButton } from './SoundButton';

interface MusicPlayerProps {
  song: PlayerSong;
  /** What the server knows of it; nothing while a song plays alone. */
  item: PlaylistItem | undefined;
  onClose: () => void;
  /** For the song's owner. */
  onMenuPress?: () => void;
  /**
   * Handed on to the action bar, so it can't be called while item is undefined.
   */
  onCommentsPress: (content: CommentedContent) => void;
}

/** What the full player shows: the song, what moves it, and what one can say about it. */
export function MusicPlayer({ song, item, onClose, onMenuPress, onCommentsPress }: MusicPlayerProps) {
  // The insets are added to the screen's own padding, which keeps the buttons clear of the status
  // bar and the system's area at the foot.
  const { top, bottom } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  // Four fifths of the window's width, up to the limit. A width of 360 gives 288, while 390 would
  // give 312 and is held at 308.
  const artworkSize = Math.min(width * 0.8, LARGEST_ARTWORK);

  // The artwork's size is the flexBasis of its room, which in this column is a height. canSkip
  // needs an item with an audioSource: an item without one disables previous and next just as a
  // missing item does.
  return (
    <View style={[styles.screen, { paddingTop: top + spacing.s4, paddingBottom: bottom + spacing.s3 }]}>
      <View style={styles.header}>
        <IconButton
          Icon={ChevronDown}
          label="Close player"
          size={18}
          color={palette.white100}
          style={styles.close}
          onPress={onClose}
        />
        <SoundButton color={palette.white100} style={styles.round} />
        {onMenuPress && (
          <IconButton
            Icon={ThreeDotsIcon}
            label="More options"
            color={palette.white100}
            style={styles.round}
            onPress={onMenuPress}
          />
        )}
      </View>
      <View style={styles.main}>
        {/* It takes what the controls leave over. */}
        <View style={[styles.artworkRoom, { flexBasis: artworkSize }]}>
          <Picture source={song.cover} accessibilityLabel="Audio visualizer" style={styles.artwork} />
        </View>
        <View>
          <Text color={palette.white100} numberOfLines={1} style={styles.title} variant="h2" role="heading">
            {song.title}
          </Text>
          <Text color={palette.white100} numberOfLines={1}>
            {song.artist}
          </Text>
        </View>
        <PlaybackProgress />
        <MusicControls canSkip={Boolean(item?.audioSource)} />
      </View>
      {item && <MusicActionBar item={item} onCommentsPress={onCommentsPress} />}
    </View>
  );
}

const LARGEST_ARTWORK = 308;

/**
 * On a low window artworkRoom is the part that shrinks. The picture fills its height and stays
 * square through aspectRatio, so it gets narrower too and the controls keep their size. The
 * automatic margin of close pushes the other header buttons to the right.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: spacing.s4, gap: spacing.s6 },
  header: { flexDirection: 'row', gap: spacing.s3 },
  close: { width: 39, height: 39, marginRight: 'auto' },
  round: { width: 40, height: 40, borderRadius: radius.full, backgroundColor: palette.black700 },
  main: { flex: 1, gap: spacing.s6 },
  artworkRoom: { flexShrink: 1, alignItems: 'center' },
  artwork: { height: '100%', aspectRatio: 1, borderRadius: radius.r4 },
  title: { fontSize: 28, lineHeight: 34 },
});
