/*
 * Previews the cover as one cell of the profile's grid and lets the artist move and zoom it.
 * useFramedPicture holds the position and the gesture; the cell draws the whole 9:16 picture and
 * veils what falls outside the 3:4 frame. The crop isn't reported while it changes: the parent
 * calls the function in getCrop at the time of saving, with the file to be cut. That function
 * exists while a picture is shown.
 */
import { type Ref, useImperativeHandle } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { withTiming } from 'react-native-reanimated';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, spacing } from '#/design/tokens';
import { useFramedPicture } from '#/features/media/cropping/useFramedPicture';
import { readPictureSize } from '#/platform/pictureFiles';
import type { GetCrop } from './useCoverChoice';

const COLUMNS = 3;
const VIDEO_RATIO = 9 / 16;
const GRID_RATIO = 3 / 4;
/**
 * The limit given to useFramedPicture for zooming in.
 */
const MAX_ZOOM = 4;

interface ProfileGridCropProps {
  /** The same picture in another size keeps its place; another picture needs a use of its own. */
  uri: string | undefined;
  isBusy: boolean;
  getCrop: Ref<GetCrop>;
}

/** A cover as the profile's grid shows it: the artist chooses which part. */
export function ProfileGridCrop({ uri, isBusy, getCrop }: ProfileGridCropProps) {
  const t = useTranslation('Feed.artistOwnerProfile.newVideo');
  const { colors } = useTheme().theme;
  // The preview is as wide as a third of the window, and follows it when the window is resized.
  const width = useWindowDimensions().width / COLUMNS;
  return (
    <View style={styles.tab}>
      <View style={[styles.ground, { backgroundColor: colors.backgroundTertiary }]}>
        {uri ? (
          <Cell uri={uri} width={width} isBusy={isBusy} getCrop={getCrop} />
        ) : (
          <ActivityIndicator size="large" color={palette.orange500} />
        )}
      </View>
      <Text variant="p2" align="center" style={styles.hint}>
        {t('dragToCrop')}
      </Text>
    </View>
  );
}

/**
 * Narrows uri to a string: the cell is mounted once there is a picture.
 */
interface CellProps extends ProfileGridCropProps {
  uri: string;
  width: number;
}

function Cell({ uri, width, isBusy, getCrop }: CellProps) {
  const { isDark } = useTheme();
  // At a window width of 360 the cell is 120 wide: the frame is 120 / (3/4) = 160 high and the
  // cell 120 / (9/16) = 213.3.
  const frame = { width, height: width / GRID_RATIO };
  const cell = { width, height: width / VIDEO_RATIO };
  const framed = useFramedPicture({ uri, frame, fitMode: 'cover', maxZoom: MAX_ZOOM, isBusy });
  const { position } = framed;

  // Without a dependency list the handle is renewed after each render, so it uses the current
  // framed. React clears it when the cell unmounts, and the parent then finds no crop.
  useImperativeHandle(getCrop, () => async (saved) => {
    // The size is read from the file being saved, which may be the sharp frame and not the small
    // picture on show. The region is thus in that file's measure. Here width and height are the
    // region's and hide the cell's.
    const { originX, originY, width, height } = framed.getRegion(await readPictureSize(saved));
    return { originX, originY, width, height };
  });

  // Two taps bring the picture back to its unzoomed, centred place. The position is a shared
  // value, so it can be animated without a render.
  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd(() => position.set(withTiming({ scale: 1, x: 0, y: 0 })));
  // Each veil covers half of the difference: with the heights 213.3 and 160, that is 26.7 at the
  // top and at the bottom.
  const mask = [
    styles.mask,
    {
      height: (cell.height - frame.height) / 2,
      backgroundColor: isDark ? palette.blackAlpha85 : palette.whiteAlpha82,
    },
  ];

  // Simultaneous lets the double tap be recognised beside the framing gesture, where one would
  // otherwise cancel the other.
  return (
    <GestureDetector gesture={Gesture.Simultaneous(framed.gesture, doubleTap)}>
      <View collapsable={false} testID="grid-cell" style={[styles.cell, cell]}>
        {framed.isReady && (
          <Animated.View style={framed.pictureStyle}>
            <Picture
              source={{ uri }}
              accessibilityLabel="Profile grid crop preview"
              style={StyleSheet.absoluteFill}
            />
          </Animated.View>
        )}
        <View style={[mask, styles.top]} />
        <View style={[mask, styles.bottom]} />
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
  ground: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  cell: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  mask: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  top: { top: 0 },
  bottom: { bottom: 0 },
  hint: { padding: spacing.s4 },
});
