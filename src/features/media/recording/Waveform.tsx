import { StyleSheet, View } from 'react-native';
import { percentWidth } from '#/core/playback/playbackPosition';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, radius } from '#/design/tokens';
import type { Amplitudes } from './amplitudes';

interface WaveformProps {
  amplitudes: Amplitudes;
  /** Where the line stands, from 0 to 1; null for none. */
  playheadRatio: number | null;
  /** It only stands for what will come. */
  dimmed: boolean;
}

/** How loud a recording is, part by part. */
export function Waveform({ amplitudes, playheadRatio, dimmed }: WaveformProps) {
  const { colors } = useTheme().theme;
  return (
    <View style={styles.area}>
      <View style={[styles.bars, dimmed && styles.dimmed]}>
        {amplitudes.map((amplitude, index) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a bar is its place.
            key={index}
            style={[styles.bar, { height: amplitude * BARS_HEIGHT, backgroundColor: colors.textPrimary }]}
          />
        ))}
      </View>
      {playheadRatio !== null && <View style={[styles.playhead, { left: percentWidth(playheadRatio) }]} />}
    </View>
  );
}

const BARS_HEIGHT = 148;
const LINE_WIDTH = 2;

const styles = StyleSheet.create({
  area: { height: 168, justifyContent: 'center' },
  bars: {
    height: BARS_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  dimmed: { opacity: 0.35 },
  bar: { width: LINE_WIDTH, borderRadius: radius.full },
  playhead: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: LINE_WIDTH,
    marginLeft: -LINE_WIDTH / 2,
    backgroundColor: palette.orange500,
  },
});
