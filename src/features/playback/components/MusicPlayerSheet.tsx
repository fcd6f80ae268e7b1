import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { Window } from '#/design/components/Window';
import { FixedAppearance } from '#/design/theme/ThemeProvider';
import { palette } from '#/design/tokens';
import type { PlayerSong } from '../player/records';
import { useMiniPlayer } from '../useMiniPlayer';
import { MusicPlayer } from './MusicPlayer';
import { useSwipeDown } from './useSwipeDown';

/** The full player in a window of its own, over the whole app. */
export function MusicPlayerSheet({ song }: { song: PlayerSong }) {
  const { isFullPlayerOpen, closeFullPlayer } = useMiniPlayer();
  return (
    <Window
      transparent
      animationType="none"
      visible={isFullPlayerOpen}
      onRequestClose={closeFullPlayer}
      accessibilityLabel="Music player"
    >
      <FixedAppearance isDark>
        <Panel song={song} />
      </FixedAppearance>
    </Window>
  );
}

function Panel({ song }: { song: PlayerSong }) {
  const closeFullPlayer = useMiniPlayer((player) => player.closeFullPlayer);
  const { gesture, shifted } = useSwipeDown(closeFullPlayer);
  return (
    <View style={styles.backdrop}>
      <GestureDetector gesture={gesture}>
        <Animated.View style={[styles.panel, shifted]}>
          <MusicPlayer song={song} onClose={closeFullPlayer} />
        </Animated.View>
      </GestureDetector>
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: palette.black900, overflow: 'hidden' },
  panel: { flex: 1, backgroundColor: palette.black900 },
});
