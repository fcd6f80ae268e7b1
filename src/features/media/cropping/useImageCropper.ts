/*
 * Drives a crop dialog: it sizes the frame, keeps the quarter turns, and links a zoom slider and
 * zoom steps to the framing hook. Position lives in that hook's shared value, which fingers,
 * slider and steps all change, so the slider's styles follow each of them. Confirming writes the
 * framed region as a JPEG and gives it to the caller.
 */
import { useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { messageOf } from '#/core/api/messageOf';
import { writeJpeg } from '#/platform/pictureFiles';
import { useWindowSize } from '#/platform/windowSize';
import { getTimestampedImageFilename } from '../files/fileTypes';
import type { UploadAsset } from '../uploads/records';
import { type FitMode, getCropFrameSize, IMAGE_CROP } from './cropGeometry';
import { useFramedPicture } from './useFramedPicture';

export const ZOOM_THUMB_SIZE = 20;

const SMALLEST_ROOM = 240;
const LARGEST_ROOM = 360;
/** So many from the smallest zoom to the largest, for who can't drag. */
const ZOOM_STEPS = 10;
/** What the dialog needs beside and around the frame. */
const BESIDE_FRAME = 32;
const AROUND_FRAME = 280;
/** Of the window's height: a portrait frame leaves room for the controls. */
const PORTRAIT_SHARE = 0.42;

interface ImageCropperOptions {
  image: Pick<UploadAsset, 'uri'>;
  aspectRatio: number;
  fitMode: FitMode;
  onConfirm: (photo: UploadAsset) => void;
}

/** For one image: another one needs a use of its own. */
export function useImageCropper({ image, aspectRatio, fitMode, onConfirm }: ImageCropperOptions) {
  const frame = useFrameSize(aspectRatio);
  const [rotation, setRotation] = useState(0);
  const [isBusy, setIsBusy] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const framed = useFramedPicture({ uri: image.uri, frame, fitMode, rotation, isBusy });
  const { isReady, position, maxScale, zoomTo } = framed;

  // The tiny minimum keeps the divisions below from dividing by zero when the largest zoom equals
  // the smallest.
  const zoomRange = Math.max(0.0001, maxScale - IMAGE_CROP.MIN_SCALE);
  /** Of 100, as a screen reader tells it. */
  const [zoom, setZoom] = useState(0);
  const tellZoom = (scale: number) => setZoom(Math.round((100 * (scale - IMAGE_CROP.MIN_SCALE)) / zoomRange));
  const stepZoom = (direction: 1 | -1) => {
    // With a largest zoom of 3 the range is 2 and a step is 0.2, so one step up from 1 gives 1.2,
    // told as 10. Limiting here as well keeps the told value equal to the one applied.
    const wanted = position.get().scale + (direction * zoomRange) / ZOOM_STEPS;
    const scale = Math.min(Math.max(wanted, IMAGE_CROP.MIN_SCALE), maxScale);
    zoomTo(scale);
    tellZoom(scale);
  };

  const trackWidth = useSharedValue(0);
  const followFinger = (x: number) => {
    'worklet';
    // The width is 0 until the track has been measured, and dividing by it would give no usable
    // zoom.
    if (trackWidth.get() <= 0) return;
    const progress = Math.min(Math.max(x / trackWidth.get(), 0), 1);
    zoomTo(IMAGE_CROP.MIN_SCALE + progress * (maxScale - IMAGE_CROP.MIN_SCALE));
  };
  // With no minimum distance, a mere touch on the track already sets the zoom. The percentage is
  // React state, so the gesture's end hands it over to the JavaScript thread.
  const zoomGesture = Gesture.Pan()
    .enabled(isReady && !isBusy)
    .minDistance(0)
    .onBegin(({ x }) => followFinger(x))
    .onUpdate(({ x }) => followFinger(x))
    .onEnd(() => scheduleOnRN(tellZoom, position.get().scale));

  const animatedZoomFillStyle = useAnimatedStyle(() => ({
    width: (trackWidth.get() * (position.get().scale - IMAGE_CROP.MIN_SCALE)) / zoomRange,
  }));
  // The thumb's own width is taken off its path so that it ends flush with the track. On a track
  // of 300, halfway is 280 / 2 = 140, which puts its centre at 150.
  const animatedZoomThumbStyle = useAnimatedStyle(() => ({
    left:
      (Math.max(0, trackWidth.get() - ZOOM_THUMB_SIZE) * (position.get().scale - IMAGE_CROP.MIN_SCALE)) /
      zoomRange,
  }));

  // The region is measured in the turned picture, so the rotation has to go along with it.
  const handleConfirm = async () => {
    setIsBusy(true);
    setHasFailed(false);
    try {
      const uri = await writeJpeg(image.uri, {
        rotate: rotation,
        crop: framed.getRegion(),
        maxEdge: IMAGE_CROP.MAX_OUTPUT_SIZE,
        quality: 0.9,
      });
      onConfirm({ uri, mimeType: 'image/jpeg', filename: getTimestampedImageFilename('photo-cropped') });
    } catch (error) {
      console.error('Failed to crop image:', messageOf(error));
      setHasFailed(true);
    }
    setIsBusy(false);
  };

  return {
    frame,
    framed,
    isBusy,
    hasFailed,
    zoomGesture,
    zoom,
    stepZoom,
    animatedZoomFillStyle,
    animatedZoomThumbStyle,
    setZoomTrackWidth: (width: number) => trackWidth.set(width),
    // Wrapping 270 to 0 keeps to the angles for which the geometry swaps width and height.
    handleRotate: () => setRotation((rotation + 90) % 360),
    handleConfirm,
  };
}

function useFrameSize(aspectRatio: number) {
  const { width, height } = useWindowSize();
  const isPortrait = aspectRatio > 0 && aspectRatio < 1;
  // At a window height of 800 a portrait frame gets at most 336 points. With a ratio of 9/16 and
  // enough width, it becomes 189 by 336.
  const longest = isPortrait ? Math.min(LARGEST_ROOM, Math.round(height * PORTRAIT_SHARE)) : LARGEST_ROOM;
  return getCropFrameSize(
    Math.max(SMALLEST_ROOM, Math.min(width - BESIDE_FRAME, longest)),
    Math.max(SMALLEST_ROOM, Math.min(height - AROUND_FRAME, longest)),
    aspectRatio,
  );
}
