/*
 * Checks the limits of scale and position for a picture that fills the width of the screen but not
 * its height.
 */
import { isZoomed, pan, pinch, WHOLE } from './zoom';

const PHONE = { width: 400, height: 800 };
/** Shown whole, it is 400 wide and 200 high. */
const WIDE = { width: 2000, height: 1000 };

// 1.03 is kept as the scale but still counts as whole.
test.each([
  [0.5, 1, false],
  [1.03, 1.03, false],
  [2, 2, true],
  [9, 4, true],
])('fingers that move apart by %d make it %d times as large', (factor, scale, zoomed) => {
  const zoom = pinch(WHOLE, factor, WIDE, PHONE);
  expect(zoom.scale).toBe(scale);
  expect(isZoomed(zoom)).toBe(zoomed);
});

// At 2 the picture is 800 wide, which leaves (800 - 400) / 2 = 200 each way.
test.each([
  ['within its width', 2, [150, 0], [150, 0]],
  ['no further than its edge', 2, [-900, 0], [-200, 0]],
  ['not up while it is lower than the screen', 4, [0, 50], [0, 0]],
])('a picture is moved %s', (_, scale, [dx = 0, dy = 0], [x, y]) => {
  expect(pan({ ...WHOLE, scale }, dx, dy, WIDE, PHONE)).toEqual({ scale, x, y });
});

test('a picture that gets smaller again comes back into the middle', () => {
  expect(pinch({ scale: 4, x: 600, y: 0 }, 0.25, WIDE, PHONE)).toEqual(WHOLE);
});
