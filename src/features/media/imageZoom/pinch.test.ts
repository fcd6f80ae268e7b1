/*
 * Checks the pinch transform on a frame that doesn't start at the top of the screen, so a
 * forgotten offset would show.
 */
import { getPinchTransform, isOnPicture, type Pinch } from './pinch';

const frame = { x: 0, y: 100, width: 300, height: 400 };
const pinch = (distance: number, x: number, y: number): Pinch => ({ distance, focus: { x, y } });
/**
 * The frame's own middle: 0 + 300 / 2 and 100 + 400 / 2. Scaling about it needs no shift.
 */
const inTheMiddle = pinch(100, 150, 300);

test.each([
  ['spreads', pinch(200, 150, 300), 2],
  ['spreads too far', pinch(900, 150, 300), 4],
  ['closes', pinch(50, 150, 300), 1],
])('a pinch that %s scales within limits', (_, now, scale) => {
  expect(getPinchTransform(frame, inTheMiddle, now)).toEqual({ scale, translateX: 0, translateY: 0 });
});

test('what lies between the fingers stays between them', () => {
  const start = pinch(100, 200, 150);
  const now = pinch(250, 230, 190);
  // The scale is 2.5, and `translateX` is 30 - 50 * 1.5 = -45.
  const { scale, translateX, translateY } = getPinchTransform(frame, start, now);
  // Where the transform puts the point that the fingers took hold of.
  const middle = { x: 150, y: 300 };
  expect(middle.x + (start.focus.x - middle.x) * scale + translateX).toBeCloseTo(now.focus.x);
  expect(middle.y + (start.focus.y - middle.y) * scale + translateY).toBeCloseTo(now.focus.y);
});

// The picture is fitted at half its size, 300 by 200, and so covers y from 200 to 400.
test.each([
  [150, 300, true],
  [10, 210, true],
  [150, 110, false],
  [150, 490, false],
])('a finger at %i, %i is on a wide picture: %s', (pageX, pageY, expected) => {
  expect(isOnPicture({ pageX, pageY }, frame, { width: 600, height: 400 })).toBe(expected);
});
