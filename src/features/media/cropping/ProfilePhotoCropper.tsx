/*
 * Shows one photo under a round mask, lets the person move and zoom it, and hands back the framed
 * part as a square JPEG. Mounting is keyed by the photo's URI, so zoom, error and busy state start
 * afresh with another photo. The framing hook owns size and position; confirming asks it for the
 * visible region in picture pixels, writes that region and passes the new file on. While writing,
 * the busy flag stops the gestures, cancelling and a second confirmation. A failure leaves the
 * cropper open with its message, ready for another try.
 */
import { useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Svg, { Circle, Path } from 'react-native-svg';
import { messageOf } from '#/core/api/messageOf';
import { useTranslation } from '#/core/texts/I18nProvider';
import { ScreenStatusBar } from '#/design/components/ScreenStatusBar';
import { Text } from '#/design/components/Text';
import { Window } from '#/design/components/Window';
import { palette, spacing } from '#/design/tokens';
import { writeJpeg } from '#/platform/pictureFiles';
import { getTimestampedImageFilename } from '../files/fileTypes';
import type { UploadAsset } from '../uploads/records';
import { CropFrame } from './CropFrame';
import { useFramedPicture } from './useFramedPicture';

const LARGEST_FRAME = 360;
/**
 * The width in pixels that is asked of the writer, whatever the size of the region or of the frame
 * on the screen.
 */
const WRITTEN_SIDE = 512;

interface ProfilePhotoCropperProps {
  visible: boolean;
  imageUri: string | null;
  onCancel: () => void;
  /** Given a square JPEG. The caller hides the cropper. */
  onConfirm: (photo: UploadAsset) => void;
}

/** Fits a photo into the circle of a profile picture. */
export function ProfilePhotoCropper({ visible, imageUri, ...answers }: ProfilePhotoCropperProps) {
  // Another photo starts over.
  return visible && imageUri ? <Cropper key={imageUri} uri={imageUri} {...answers} /> : null;
}

interface CropperProps extends Pick<ProfilePhotoCropperProps, 'onCancel' | 'onConfirm'> {
  uri: string;
}

function Cropper({ uri, onCancel, onConfirm }: CropperProps) {
  const t = useTranslation('EditProfile');
  const insets = useSafeAreaInsets();
  // Narrow windows keep a margin, while wide ones stop at 360 points. Width and height share this
  // one value, which the round mask relies on.
  const side = Math.min(useWindowDimensions().width - spacing.s7, LARGEST_FRAME);
  const frame = { width: side, height: side };
  const [isBusy, setIsBusy] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  // The infinite limit takes the place of the hook's own deepest zoom, so only the smallest zoom
  // is held. With "cover" the photo fills the square even there, and no empty edge can end up in
  // the crop.
  const framed = useFramedPicture({
    uri,
    frame,
    fitMode: 'cover',
    maxZoom: Number.POSITIVE_INFINITY,
    isBusy,
  });

  // Busy is set first because it also disables the gestures, so the photo stays where it was while
  // the file is written. Clearing the failure takes an earlier message away before the new try.
  const crop = async () => {
    setIsBusy(true);
    setHasFailed(false);
    try {
      const { originX, originY, width, height } = framed.getRegion();
      // The region's sides are rounded down separately and can differ by a pixel: an 800 by 600
      // photo in a 358-point frame gives 599 by 600. The shorter side, 599, makes a true square
      // that stays inside the region.
      const square = Math.min(width, height);
      const written = await writeJpeg(uri, {
        crop: { originX, originY, width: square, height: square },
        width: WRITTEN_SIDE,
        quality: 0.85,
      });
      onConfirm({
        uri: written,
        mimeType: 'image/jpeg',
        filename: getTimestampedImageFilename('profile'),
      });
    } catch (error) {
      console.error('Failed to crop image:', messageOf(error));
      setHasFailed(true);
    }
    // Reached after success and failure alike, since the catch swallows the error. Without it the
    // spinner would stay and the buttons would remain locked after a failed write.
    setIsBusy(false);
  };

  return (
    <Window
      animationType="slide"
      onRequestClose={() => !isBusy && onCancel()}
      accessibilityLabel={t('cropTitle')}
    >
      <ScreenStatusBar barStyle="light-content" />
      <View style={[styles.screen, { paddingTop: insets.top, paddingBottom: insets.bottom + spacing.s4 }]}>
        <View style={styles.header}>
          <HeaderButton
            label={t('cropCancel')}
            color={palette.white100}
            disabled={isBusy}
            onPress={onCancel}
          />
          <Text variant="pSemiBold" color={palette.white100} accessibilityRole="header">
            {t('cropTitle')}
          </Text>
          {isBusy ? (
            <ActivityIndicator color={palette.orange500} />
          ) : (
            <HeaderButton
              label={t('cropDone')}
              color={palette.orange500}
              disabled={!framed.isReady}
              onPress={() => void crop()}
            />
          )}
        </View>
        <View style={styles.middle}>
          <CropFrame uri={uri} frame={frame} framed={framed}>
            {framed.isReady && (
              <View style={styles.mask}>
                <CircleMask side={side} />
              </View>
            )}
          </CropFrame>
          <Text
            variant="p2"
            align="center"
            color={hasFailed ? palette.red100 : palette.black100}
            accessibilityLiveRegion="polite"
          >
            {hasFailed ? t('photoCropError') : framed.isReady && t('cropHint')}
          </Text>
        </View>
      </View>
    </Window>
  );
}

interface HeaderButtonProps {
  label: string;
  color: string;
  disabled: boolean;
  onPress: () => void;
}

function HeaderButton({ label, color, disabled, onPress }: HeaderButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      disabled={disabled}
      hitSlop={spacing.s3}
      onPress={onPress}
      style={disabled && styles.disabled}
    >
      <Text variant="button" color={color}>
        {label}
      </Text>
    </Pressable>
  );
}

/** Darkens what lies outside the circle. */
function CircleMask({ side }: { side: number }) {
  // The ring's radius is one less than half the side, so its 1.5-wide stroke, which reaches 0.75
  // outwards, isn't cut off at the edge of the drawing.
  const half = side / 2;
  // Half a circle, still lacking its end point. For a side of 360 the path starts at 0,180, runs
  // one arc by 360 to the right and the same arc by 360 back. The even-odd rule then leaves the
  // circle unfilled within the square.
  const arc = `a${half} ${half} 0 1 0`;
  return (
    <Svg width={side} height={side}>
      <Path
        fill={palette.blackAlpha50}
        fillRule="evenodd"
        d={`M0 0h${side}v${side}h${-side}zM0 ${half}${arc} ${side} 0${arc} ${-side} 0z`}
      />
      <Circle cx={half} cy={half} r={half - 1} fill="none" stroke={palette.white100} strokeWidth={1.5} />
    </Svg>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.black900 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    paddingHorizontal: spacing.s4,
  },
  disabled: { opacity: 0.5 },
  middle: { flex: 1, justifyContent: 'center', gap: spacing.s5 },
  mask: { position: 'absolute', pointerEvents: 'none' },
});
