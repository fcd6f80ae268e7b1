/*
 * Draws the row of shuffle, previous, play, next and repeat buttons. State and actions both come
 * from the player store, so a press changes the store and the row is drawn anew from it. What the
 * row can't learn there is whether the song has neighbours: the parent tells it through canSkip.
 */
import { StyleSheet, View } from 'react-native';
import { IconButton } from '#/design/components/IconButton';
import { Loader } from '#/design/components/Loader';
import { NextTrackIcon } from '#/design/icons/NextTrackIcon';
import { PauseIcon } from '#/design/icons/PauseIcon';
import { PlayIcon } from '#/design/icons/PlayIcon';
import { PreviousTrackIcon } from '#/design/icons/PreviousTrackIcon';
import { RepeatIcon } from '#/design/icons/RepeatIcon';
import { ShuffleIcon } from '#/design/icons/ShuffleIcon';
import { palette, radius } from '#/design/tokens';
import { useMiniPlayer } from '../useMiniPlayer';

/** A song that plays without a window has no neighbours to go to. */
export function MusicControls({ canSkip }: { canSkip: boolean }) {
  const player = useMiniPlayer();
  // The two conditions are independent: albumPlaybackId decides on shuffle, canSkip on previous
  // and next. A song that plays alone can still be paused and repeated.
  const { isPlaying, isLoadingPlaylist, isShuffle, isLoop, albumPlaybackId } = player;
  const Icon = isPlaying ? PauseIcon : PlayIcon;
  // Tints the two switches, shuffle and repeat. They also pass isOn, so their state is not told by
  // colour alone.
  const colorWhen = (isOn: boolean) => (isOn ? palette.orange500 : palette.white100);

  return (
    <View style={styles.controls}>
      <IconButton
        Icon={ShuffleIcon}
        label="Shuffle"
        size={25}
        color={colorWhen(isShuffle)}
        isOn={isShuffle}
        // Only an album has an order to shuffle.
        disabled={!albumPlaybackId}
        takesQuickPresses
        style={styles.control}
        onPress={player.toggleShuffle}
      />
      <IconButton
        Icon={PreviousTrackIcon}
        label="Previous track"
        size={31}
        color={palette.white100}
        disabled={!canSkip}
        takesQuickPresses
        style={styles.control}
        onPress={player.playPrevious}
      />
      <IconButton
        label={isPlaying ? 'Pause' : 'Play'}
        aria-busy={isLoadingPlaylist}
        takesQuickPresses
        style={styles.play}
        onPress={player.togglePlay}
      >
        {isLoadingPlaylist ? (
          <Loader size="small" color={palette.black900} />
        ) : (
          <Icon width={20} height={20} color={palette.black900} />
        )}
      </IconButton>
      <IconButton
        Icon={NextTrackIcon}
        label="Next track"
        size={31}
        color={palette.white100}
        disabled={!canSkip}
        takesQuickPresses
        style={styles.control}
        onPress={player.playNext}
      />
      <IconButton
        Icon={RepeatIcon}
        label="Repeat"
        size={26}
        color={colorWhen(isLoop)}
        isOn={isLoop}
        takesQuickPresses
        style={styles.control}
        onPress={player.toggleLoop}
      />
    </View>
  );
}

/**
 * The free width is shared out between the buttons. The four small ones and the large one take 4 ×
 * 38 + 55 = 207, so a row 343 wide leaves 136, or 34 for each of the four gaps. The fixed size of
 * play also keeps the row still when the loader takes the icon's place.
 */
const styles = StyleSheet.create({
  controls: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  control: { width: 38, height: 38 },
  play: { width: 55, height: 55, borderRadius: radius.full, backgroundColor: palette.white100 },
});
