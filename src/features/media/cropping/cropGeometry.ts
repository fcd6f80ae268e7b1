import type { Size } from '#/design/components/Picture';

/** At the smallest zoom, the picture fills the frame ("cover") or lies wholly in it ("contain"). */
export type FitMode = 'cover' | 'contain';

export const IMAGE_CROP = {
  MIN_SCALE: 1,
  MAX_SCALE: 3,
  /** Of the longest side that is written, in pixels. */
  MAX_OUTPUT_SIZE: 1920,
  /** Width by height, of events, competitions and pledges. */
  COVER_ASPECT_RATIO: 1.4,
  /** Of their picture in the feed. */
  FEED_ASPECT_RATIO: 9 / 16,
} as const;

/** After a clockwise turn by quarter turns, given in degrees. Gestures call it as well. */
export function getOrientedSize(width: number, height: number, rotation: number): Size {
  'worklet';
  return rotation === 90 || rotation === 270 ? { width: height, height: width } : { width, height };
}

/** The largest frame of this shape, width by height, that fits. */
export function getCropFrameSize(availableWidth: number, availableHeight: number, aspectRatio: number): Size {
  const ratio = aspectRatio > 0 ? aspectRatio : 1;
  const height = availableWidth / ratio;
  return height <= availableHeight
    ? { width: availableWidth, height }
    : { width: availableHeight * ratio, height: availableHeight };
}

function getFitScales(imageWidth: number, imageHeight: number, frameWidth: number, frameHeight: number) {
  if (Math.min(imageWidth, imageHeight, frameWidth, frameHeight) <= 0) return { contain: 1, cover: 1 };
  const [across, down] = [frameWidth / imageWidth, frameHeight / imageHeight];
  return { contain: Math.min(across, down), cover: Math.max(across, down) };
}

/** Points of the screen for a pixel, at the smallest zoom. */
export function getFitBaseScale(
  imageWidth: number,
  imageHeight: number,
  frameWidth: number,
  frameHeight: number,
  fitMode: FitMode,
): number {
  return getFitScales(imageWidth, imageHeight, frameWidth, frameHeight)[fitMode];
}

/** In both modes the deepest zoom shows three times the size that fills the frame. */
export function getMaxUserScale(
  imageWidth: number,
  imageHeight: number,
  frameWidth: number,
  frameHeight: number,
  fitMode: FitMode,
): number {
  if (fitMode === 'cover') return IMAGE_CROP.MAX_SCALE;
  const { contain, cover } = getFitScales(imageWidth, imageHeight, frameWidth, frameHeight);
  return contain > 0 ? (IMAGE_CROP.MAX_SCALE * cover) / contain : IMAGE_CROP.MAX_SCALE;
}

export interface CropRegionInput {
  /** Before the turn, like the height. */
  imageWidth: number;
  imageHeight: number;
  rotation: number;
  baseScale: number;
  /** The person's zoom. */
  scale: number;
  /** From the frame's centre to the picture's, on the screen. */
  translateX: number;
  translateY: number;
  cropWidth: number;
  cropHeight: number;
}

/** In whole pixels of the turned picture. */
export interface CropRegion extends Size {
  originX: number;
  originY: number;
}

/**
 * Keep the order of the sums: their floors fall on values a hair below a whole number, and another order moves a crop
 * by a pixel.
 */
export function calculateCropRegion(input: CropRegionInput): CropRegion {
  const { baseScale, scale, cropWidth, cropHeight } = input;
  const oriented = getOrientedSize(input.imageWidth, input.imageHeight, input.rotation);
  const displayedWidth = oriented.width * baseScale * scale;
  const displayedHeight = oriented.height * baseScale * scale;
  const left = (displayedWidth - cropWidth) / 2 - input.translateX;
  const top = (displayedHeight - cropHeight) / 2 - input.translateY;

  const x = (left / displayedWidth) * oriented.width;
  const y = (top / displayedHeight) * oriented.height;
  const w = (cropWidth / displayedWidth) * oriented.width;
  const h = (cropHeight / displayedHeight) * oriented.height;
  const x0 = clamp(x, oriented.width);
  const y0 = clamp(y, oriented.height);
  const width = Math.max(1, Math.floor(clamp(x + w, oriented.width) - x0));
  const height = Math.max(1, Math.floor(clamp(y + h, oriented.height) - y0));

  return { originX: Math.floor(x0), originY: Math.floor(y0), width, height };
}

const clamp = (value: number, most: number) => Math.min(Math.max(value, 0), most);
