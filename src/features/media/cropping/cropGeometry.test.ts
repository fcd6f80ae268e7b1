/*
 * Pins the crop arithmetic to exact pixels, including the effect of floating-point floors. The
 * helper chains turning, base scale and region in the order the framing hook uses, so the cases
 * cover these steps together.
 */
import {
  calculateCropRegion,
  type FitMode,
  getCropFrameSize,
  getFitBaseScale,
  getMaxUserScale,
  getOrientedSize,
} from './cropGeometry';

const FRAME = 358;

/**
 * The changes are spread last and so override the resting position. The base scale is taken from
 * the turned size, but the region gets the unturned one, because it does the turning itself.
 */
function crop(width: number, height: number, fitMode: FitMode, changes = {}) {
  const input = { rotation: 0, scale: 1, translateX: 0, translateY: 0, ...changes };
  const oriented = getOrientedSize(width, height, input.rotation);
  const baseScale = getFitBaseScale(oriented.width, oriented.height, FRAME, FRAME, fitMode);
  const region = calculateCropRegion({
    ...input,
    imageWidth: width,
    imageHeight: height,
    baseScale,
    cropWidth: FRAME,
    cropHeight: FRAME,
  });
  // Follows the order in which the region's properties are created: originX, originY, width,
  // height.
  return Object.values(region);
}

// Origin and size.
test.each([
  ['a wide photo fills the frame', crop(4000, 3000, 'cover'), [499, 0, 3000, 3000]],
  ['turned', crop(4000, 3000, 'cover', { rotation: 90 }), [0, 499, 3000, 3000]],
  ['whole in the frame', crop(4000, 3000, 'contain'), [0, 0, 4000, 3000]],
  [
    'zoomed and moved right as far as it goes',
    crop(4000, 3000, 'cover', { scale: 2, translateX: (FRAME * 2 * 4) / 3 / 2 - FRAME / 2 }),
    [0, 750, 1500, 1500],
  ],
  ['a small photo', crop(800, 600, 'cover'), [100, 0, 599, 600]],
])('%s', (_, region, expected) => {
  expect(region).toEqual(expected);
});

test('the frame is the largest of its shape', () => {
  expect(getCropFrameSize(360, 360, 1)).toEqual({ width: 360, height: 360 });
  // 360 / 1.4 is about 257.143, which fits. For 0.5625 the height would exceed 269, so the width
  // shrinks to 269 * 0.5625.
  expect(getCropFrameSize(360, 360, 1.4).height).toBeCloseTo(257.143, 3);
  expect(getCropFrameSize(269, 269, 0.5625)).toEqual({ width: 151.3125, height: 269 });
  expect(getCropFrameSize(100, 200, 0)).toEqual({ width: 100, height: 100 });
});

test('the deepest zoom is three times the size that fills the frame', () => {
  // Filling needs 4/3 of the contained size, and three times that is 4.
  expect(getMaxUserScale(4000, 3000, FRAME, FRAME, 'contain')).toBeCloseTo(4);
  expect(getMaxUserScale(4000, 3000, FRAME, FRAME, 'cover')).toBe(3);
  expect(getFitBaseScale(0, 3000, FRAME, FRAME, 'cover')).toBe(1);
  expect(getMaxUserScale(0, 3000, FRAME, FRAME, 'contain')).toBe(3);
});
