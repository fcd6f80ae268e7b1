/*
 * Turns touches on a row of video pictures into frame indexes. A drag is measured over the strip's
 * laid-out width and a press comes from the cell itself; both report through onShow and finish
 * with onEnd. The selected index lives with the caller, so the cursor moves when the new value
 * comes back as a property. Until the frames arrive, the strip shows empty cells and takes no
 * drag.
 */
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { Picture } from '#/design/components/Picture';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, radius } from '#/design/tokens';
import { CURSOR_WIDTH, FILMSTRIP_COUNT, type FilmstripFrame, getCursorLeft, getFrameAt } from './filmstrip';

const HEIGHT = 64;
/**
 * How far the cursor stands out above and below the strip. The rounded clipping is on the cells
 * and not on the strip, or this part would be cut off.
 */
const CURSOR_OVERHANG = 4;

interface FilmstripProps {
  /**
   * Undefined until the pictures are made.
   */
  frames: readonly FilmstripFrame[] | undefined;
  /** Null when the cover isn't from the video. */
  selected: number | null;
  /** The large picture of the selected frame. */
  selectedUri: string | undefined;
  /**
   * Called for a press, and during a drag when the finger reaches a frame other than the selected
   * one.
   */
  onShow: (index: number) => void;
  /**
   * Tells the caller that the finger is done, so that it may fetch the sharp picture.
   */
  onEnd: () => void;
}

/** Pictures of the whole video, and a cursor that snaps to one of them. */
export function Filmstrip({ frames, selected, selectedUri, onShow, onEnd }: FilmstripProps) {
  const { colors } = useTheme().theme;
  // Stands in until the first layout and keeps the arithmetic away from a width of zero.
  const [width, setWidth] = useState(1);
  /** A browser takes the end of a drag for a press where it began. */
  const wasDragged = useRef(false);
  // The callbacks run on the JavaScript thread, because they touch a ref and call the caller's
  // functions.
  const drag = Gesture.Pan()
    .runOnJS(true)
    .enabled(frames !== undefined)
    .onBegin(() => {
      // Each touch begins as a possible press; onStart marks it as a drag once the pan is
      // recognised.
      wasDragged.current = false;
    })
    .onStart(() => {
      wasDragged.current = true;
    })
    .onUpdate(({ x }) => {
      // On a strip 400 wide, x = 210 gives floor(210 / 400 * 8) = 4, the fifth picture.
      const index = getFrameAt(x, width);
      // Updates come far more often than the frame changes, so repeats are dropped here.
      if (index !== selected) onShow(index);
    })
    .onFinalize(onEnd);

  return (
    <GestureDetector gesture={drag}>
      <View
        collapsable={false}
        testID="filmstrip"
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={styles.strip}
      >
        <View style={[styles.cells, { backgroundColor: colors.control }]}>
          {frames
            ? frames.map(({ fileUri, timeSeconds }, index) => (
                <Pressable
                  key={timeSeconds}
                  accessibilityRole="button"
                  accessibilityLabel={`Select frame at ${timeSeconds.toFixed(1)} seconds`}
                  onPress={() => {
                    if (wasDragged.current) return;
                    onShow(index);
                    // onShow counts as scrubbing for the caller, which holds back the sharp
                    // picture until onEnd.
                    onEnd();
                  }}
                  style={styles.cell}
                >
                  <Picture source={{ uri: fileUri }} style={styles.fill} />
                </Pressable>
              ))
            : Array.from({ length: FILMSTRIP_COUNT }, (_, index) => (
                <View
                  // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
                  key={index}
                  accessible
                  accessibilityLabel={`Loading frame ${index + 1}`}
                  style={styles.cell}
                />
              ))}
          {frames && <View style={[StyleSheet.absoluteFill, styles.dimmed]} />}
        </View>
        {frames && selected !== null && selectedUri && (
          <View style={[styles.cursor, { left: getCursorLeft(selected, width) }]}>
            <Picture
              source={{ uri: selectedUri }}
              accessibilityLabel="Selected filmstrip frame"
              style={styles.fill}
            />
          </View>
        )}
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  strip: { height: HEIGHT },
  cells: { flex: 1, flexDirection: 'row', borderRadius: radius.r6, overflow: 'hidden' },
  cell: { flex: 1, height: HEIGHT },
  fill: { flex: 1 },
  dimmed: { backgroundColor: palette.blackAlpha65, pointerEvents: 'none' },
  cursor: {
    position: 'absolute',
    top: -CURSOR_OVERHANG,
    bottom: -CURSOR_OVERHANG,
    width: CURSOR_WIDTH,
    borderWidth: 4,
    borderColor: palette.blue300,
    borderRadius: radius.r6,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
});
