import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '#/core/texts/I18nProvider';
import { adjustable } from '#/design/adjustable';
import { Announcement } from '#/design/components/Announcement';
import { Button } from '#/design/components/Button';
import { IconButton } from '#/design/components/IconButton';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { Window } from '#/design/components/Window';
import { CloseCross } from '#/design/icons/CloseCross';
import { ScreenRotateIcon } from '#/design/icons/ScreenRotateIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { fontSize, lineHeight, palette, radius, spacing, stroke } from '#/design/tokens';
import type { UploadAsset } from '../uploads/records';
import { CropFrame } from './CropFrame';
import type { FitMode } from './cropGeometry';
import { useImageCropper, ZOOM_THUMB_SIZE } from './useImageCropper';

/** Texts in place of the cropper's own. */
export interface ImageCropperCopy {
  title?: string;
  close?: string;
  zoom?: string;
  rotate?: string;
  rotateButton?: string;
  cancel?: string;
  apply?: string;
}

interface ImageCropperProps {
  /** The cropper is open while it has one: the caller takes it away in both answers. */
  image: UploadAsset | null | undefined;
  /** Of the frame: width by height. */
  aspectRatio?: number;
  fitMode?: FitMode;
  copy?: ImageCropperCopy;
  onCancel: () => void;
  /** Given a new JPEG. */
  onConfirm: (photo: UploadAsset) => void;
}

/** Fits a photo into a frame: it can be zoomed, moved and turned. */
export function ImageCropper({ image, aspectRatio = 1, fitMode = 'cover', ...rest }: ImageCropperProps) {
  if (!image) return null;
  // Another photo, or another frame, starts over.
  const key = `${image.uri} ${aspectRatio} ${fitMode}`;
  return <Cropper key={key} image={image} aspectRatio={aspectRatio} fitMode={fitMode} {...rest} />;
}

type CropperProps = Required<Omit<ImageCropperProps, 'copy'>> &
  Pick<ImageCropperProps, 'copy'> & { image: UploadAsset };

function Cropper({ image, aspectRatio, fitMode, copy, onCancel, onConfirm }: CropperProps) {
  const t = useTranslation('Feed.artistOwnerProfile.newPost.crop');
  const tPhoto = useTranslation('EditProfile');
  const { colors } = useTheme().theme;
  const insets = useSafeAreaInsets();
  const cropper = useImageCropper({ image, aspectRatio, fitMode, onConfirm });
  const { frame, framed, isBusy } = cropper;
  const canChange = framed.isReady && !isBusy;
  const title = copy?.title ?? t('title');

  return (
    <Window
      transparent
      animationType="fade"
      onRequestClose={() => !isBusy && onCancel()}
      accessibilityLabel={title}
    >
      <View
        style={[
          styles.backdrop,
          { paddingTop: insets.top + spacing.s4, paddingBottom: insets.bottom + spacing.s4 },
        ]}
      >
        <ScrollView
          style={[styles.dialog, { backgroundColor: colors.background }]}
          contentContainerStyle={styles.content}
          bounces={false}
        >
          <View style={styles.row}>
            <Text variant="h5" numberOfLines={1} accessibilityRole="header" style={styles.fill}>
              {title}
            </Text>
            <IconButton
              Icon={CloseCross}
              label={copy?.close ?? t('close')}
              size={14}
              look="round"
              circle={32}
              disabled={isBusy}
              onPress={onCancel}
            />
          </View>
          <CropFrame
            uri={image.uri}
            frame={frame}
            framed={framed}
            backdrop={
              fitMode === 'contain' && (
                <Picture source={{ uri: image.uri }} blurRadius={24} style={StyleSheet.absoluteFill} />
              )
            }
          >
            <View style={[StyleSheet.absoluteFill, styles.edge]} />
          </CropFrame>
          {cropper.hasFailed && (
            <Announcement variant="p2" align="center" color={colors.error}>
              {tPhoto('photoCropError')}
            </Announcement>
          )}
          <Control label={copy?.zoom ?? t('zoom')} isEnabled={canChange}>
            <GestureDetector gesture={cropper.zoomGesture}>
              <View
                {...adjustable(canChange ? cropper.stepZoom : undefined)}
                accessibilityLabel={copy?.zoom ?? t('zoom')}
                aria-valuemin={0}
                aria-valuemax={100}
                aria-valuenow={cropper.zoom}
                collapsable={false}
                testID="zoom-slider"
                onLayout={({ nativeEvent }) => cropper.setZoomTrackWidth(nativeEvent.layout.width)}
                style={styles.slider}
              >
                <View style={[styles.track, { backgroundColor: colors.surfaceDisabled }]} />
                <Animated.View style={[styles.track, styles.filled, cropper.animatedZoomFillStyle]} />
                <Animated.View style={[styles.thumb, cropper.animatedZoomThumbStyle]} />
              </View>
            </GestureDetector>
          </Control>
          <Control label={copy?.rotate ?? t('rotate')} isEnabled={canChange}>
            <Button
              title={copy?.rotateButton ?? t('rotateButton')}
              variant="tertiary"
              textVariant="p2SemiBold"
              icon={<ScreenRotateIcon width={16} height={16} color={colors.textPrimary} />}
              disabled={!canChange}
              onPress={cropper.handleRotate}
              style={styles.fill}
            />
          </Control>
          <View style={styles.row}>
            <Button
              title={copy?.cancel ?? t('cancel')}
              variant="outline"
              disabled={isBusy}
              onPress={onCancel}
              numberOfLines={1}
              adjustsFontSizeToFit
              style={styles.half}
              titleStyle={styles.halfTitle}
            />
            <Button
              title={copy?.apply ?? t('apply')}
              loading={isBusy}
              disabled={!framed.isReady}
              onPress={() => void cropper.handleConfirm()}
              numberOfLines={1}
              adjustsFontSizeToFit
              style={styles.half}
              titleStyle={styles.halfTitle}
            />
          </View>
        </ScrollView>
      </View>
    </Window>
  );
}

interface ControlProps {
  label: string;
  isEnabled: boolean;
  children: ReactNode;
}

function Control({ label, isEnabled, children }: ControlProps) {
  return (
    <View style={styles.row}>
      <Text variant="p2SemiBold" style={[styles.controlLabel, !isEnabled && styles.disabled]}>
        {label}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.blackAlpha85,
  },
  dialog: { flexGrow: 0, width: '100%', maxWidth: 400, borderRadius: radius.r7 },
  content: { gap: spacing.s4, paddingVertical: spacing.s4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, paddingHorizontal: spacing.s4 },
  fill: { flex: 1 },
  disabled: { opacity: 0.5 },
  edge: { borderWidth: stroke.s2, borderColor: palette.whiteAlpha30, pointerEvents: 'none' },
  controlLabel: { width: 56 },
  slider: { flex: 1, height: 36, justifyContent: 'center' },
  track: { position: 'absolute', left: 0, right: 0, height: 4, borderRadius: radius.full },
  filled: { right: undefined, backgroundColor: palette.orange500 },
  thumb: {
    position: 'absolute',
    width: ZOOM_THUMB_SIZE,
    height: ZOOM_THUMB_SIZE,
    borderRadius: radius.full,
    backgroundColor: palette.orange500,
  },
  half: { flex: 1, minHeight: 48, paddingHorizontal: spacing.s2 },
  halfTitle: { fontSize: fontSize.md, lineHeight: lineHeight.md },
});
