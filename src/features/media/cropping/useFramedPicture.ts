import { useEffect, useEffectEvent, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { messageOf } from '#/core/api/messageOf';
import type { Size } from '#/design/components/Picture';
import { readPictureSize } from '#/platform/pictureFiles';
import {
  calculateCropRegion,
  type FitMode,
  getFitBaseScale,
  getMaxUserScale,
  getOrientedSize,
  IMAGE_CROP,
} from './cropGeometry';

/** The picture is laid out larger than it is shown at first, so that it stays sharp when it is zoomed. */
const DETAIL = 2;

interface FramedPicture {
  uri: string;
  frame: Size;
  fitMode: FitMode;
  /** Clockwise, in degrees. */
  rotation?: number;
  /** As many times the smallest zoom; left out, the picture's size decides. */
  maxZoom?: number;
  /** The frame's picture is being written: it stays where it is. */
  isBusy: boolean;
}

/**
 * A picture under a frame: fingers zoom it about the frame's centre and move it, and it never leaves a gap. One use is
 * for one picture; another picture needs a use of its own (`key`).
 */
export function useFramedPicture({ uri, frame, fitMode, rotation = 0, maxZoom, isBusy }: FramedPicture) {
  const size = usePictureSize(uri);
  const isReady = size instanceof Object;
  const { width, height } = isReady ? size : { width: 0, height: 0 };
  const oriented = getOrientedSize(width, height, rotation);
  const baseScale = getFitBaseScale(oriented.width, oriented.height, frame.width, frame.height, fitMode);
  const maxScale =
    maxZoom ?? getMaxUserScale(oriented.width, oriented.height, frame.width, frame.height, fitMode);

  const position = useSharedValue({ scale: 1, x: 0, y: 0 });
  const pinchedFrom = useSharedValue(1);
  const draggedFrom = useSharedValue({ x: 0, y: 0 });

  const place = (wantedScale: number, x: number, y: number) => {
    'worklet';
    const scale = Math.min(Math.max(wantedScale, IMAGE_CROP.MIN_SCALE), maxScale);
    const mostX = Math.max(0, (oriented.width * baseScale * scale - frame.width) / 2);
    const mostY = Math.max(0, (oriented.height * baseScale * scale - frame.height) / 2);
    position.set({
      scale,
      x: Math.min(Math.max(x, -mostX), mostX),
      y: Math.min(Math.max(y, -mostY), mostY),
    });
  };

  const zoomTo = (scale: number) => {
    'worklet';
    const { x, y } = position.get();
    place(scale, x, y);
  };

  // The picture has been turned, or the window has another size.
  const stayInFrame = useEffectEvent(() => zoomTo(position.get().scale));
  // biome-ignore lint/correctness/useExhaustiveDependencies: these change how far the picture may go
  useEffect(() => stayInFrame(), [rotation, frame.width, frame.height]);

  const pinch = Gesture.Pinch()
    .enabled(isReady && !isBusy)
    .onStart(() => pinchedFrom.set(position.get().scale))
    .onUpdate((event) => zoomTo(pinchedFrom.get() * event.scale));
  const drag = Gesture.Pan()
    .enabled(isReady && !isBusy)
    .onStart(() => draggedFrom.set(position.get()))
    .onUpdate(({ translationX, translationY }) => {
      const { x, y } = draggedFrom.get();
      place(position.get().scale, x + translationX, y + translationY);
    });

  const movement = useAnimatedStyle(() => {
    const { scale, x, y } = position.get();
    return {
      transform: [
        { translateX: x },
        { translateY: y },
        { rotate: `${rotation}deg` },
        { scale: scale / DETAIL },
      ],
    };
  });
  const look = { width: width * baseScale * DETAIL, height: height * baseScale * DETAIL };

  return {
    isReady,
    isUnreadable: size === 'unreadable',
    gesture: Gesture.Simultaneous(pinch, drag),
    pictureStyle: [look, movement],
    position,
    maxScale,
    zoomTo,
    /** What lies in the frame now, in the picture or in a copy of it of another size. */
    getRegion: (copy: Size = { width, height }) => {
      const { scale, x, y } = position.get();
      const shown = getOrientedSize(copy.width, copy.height, rotation);
      return calculateCropRegion({
        imageWidth: copy.width,
        imageHeight: copy.height,
        rotation,
        baseScale: getFitBaseScale(shown.width, shown.height, frame.width, frame.height, fitMode),
        scale,
        translateX: x,
        translateY: y,
        cropWidth: frame.width,
        cropHeight: frame.height,
      });
    },
  };
}

function usePictureSize(uri: string): Size | 'loading' | 'unreadable' {
  const [size, setSize] = useState<Size | 'loading' | 'unreadable'>('loading');

  useEffect(() => {
    let isStillWanted = true;
    const answer = (known: Size | 'unreadable') => {
      if (isStillWanted) setSize(known);
    };
    readPictureSize(uri).then(answer, (error: unknown) => {
      console.warn('A chosen picture could not be read', messageOf(error));
      answer('unreadable');
    });
    return () => {
      isStillWanted = false;
    };
  }, [uri]);

  return size;
}
