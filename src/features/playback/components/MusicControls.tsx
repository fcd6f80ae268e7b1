import { StyleSheet, View } from 'react-native';
import { Loader } from '#/design/components/Loader';
import { NextTrackIcon } from '#/design/icons/NextTrackIcon';
import { PauseIcon } from '#/design/icons/PauseIcon';
import { PlayIcon } from '#/design/icons/PlayIcon';
import { PreviousTrackIcon } from '#/design/icons/PreviousTrackIcon';
import { RepeatIcon } from '#/design/icons/RepeatIcon';
import { ShuffleIcon } from '#/design/icons/ShuffleIcon';
import { palette, radius } from '#/design/tokens';
import { useMiniPlayer } from '../useMiniPlayer';
import { PlayerButton } from './PlayerButton';

/** A song that plays without a window has no neighbours to go to. */
export function MusicControls({ canSkip }: { canSkip: boolean }) {
  const player = useMiniPlayer();
  const { isPlaying, isLoadingPlaylist, isShuffle, isLoop, albumPlaybackId } = player;
  const Icon = isPlaying ? PauseIcon : PlayIcon;
  const colorWhen = (isOn: boolean) => (isOn ? palette.orange500 : palette.white100);

  return (
    <View style={styles.controls}>
      <PlayerButton
        label="Shuffle"
        selected={isShuffle}
        // Only an album has an order to shuffle.
        onPress={albumPlaybackId ? player.toggleShuffle : undefined}
        style={styles.control}
      >
        <ShuffleIcon width={25} height={25} color={colorWhen(isShuffle)} />
      </PlayerButton>
      <PlayerButton
        label="Previous track"
        onPress={canSkip ? player.playPrevious : undefined}
        style={styles.control}
      >
        <PreviousTrackIcon width={31} height={31} color={palette.white100} />
      </PlayerButton>
      <PlayerButton
        label={isPlaying ? 'Pause' : 'Play'}
        busy={isLoadingPlaylist}
        onPress={player.togglePlay}
        style={styles.play}
      >
        {isLoadingPlaylist ? (
          <Loader size="small" color={palette.black900} />
        ) : (
          <Icon width={20} height={20} color={palette.black900} />
        )}
      </PlayerButton>
      <PlayerButton label="Next track" onPress={canSkip ? player.playNext : undefined} style={styles.control}>
        <NextTrackIcon width={31} height={31} color={palette.white100} />
      </PlayerButton>
      <PlayerButton label="Repeat" selected={isLoop} onPress={player.toggleLoop} style={styles.control}>
        <RepeatIcon width={26} height={26} color={colorWhen(isLoop)} />
      </PlayerButton>
    </View>
  );
}

const styles = StyleSheet.create({
  controls: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  control: { width: 38, height: 38 },
  play: { width: 55, height: 55, borderRadius: radius.full, backgroundColor: palette.white100 },
});
