/*
 * Checks the strip's arithmetic at its edges and between frames.
 */
import { findNearestFrame, getCursorLeft, getFrameAt, getFrameTimes } from './filmstrip';

// Frames are 50 wide here, so 49 and 51 fall on either side of a border.
test.each([
  [-20, 0],
  [0, 0],
  [49, 0],
  [51, 1],
  [399, 7],
  [600, 7],
])('a finger at %d of 400 chooses frame %d', (x, index) => expect(getFrameAt(x, 400)).toBe(index));

// At 240, frame 0 would put the cursor at 15 - 24 = -9, so it is held at 0.
test.each([
  [0, 400, 1],
  [7, 400, 351],
  [0, 240, 0],
  [7, 240, 192],
  [7, 40, 0],
])('over frame %d of a strip of %d, the cursor begins at %d', (index, width, left) =>
  expect(getCursorLeft(index, width)).toBe(left),
);

test('the chosen moment is found again in another strip', () => {
  const frames = getFrameTimes(8).map((timeSeconds) => ({ fileUri: '', timeSeconds }));
  expect(frames[0]?.timeSeconds).toBe(0.5);
  expect([0.0625, 3.4, 3.6, 9].map((time) => findNearestFrame(frames, time))).toEqual([0, 3, 3, 7]);
});
