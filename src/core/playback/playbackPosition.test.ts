/*
 * Checks the arithmetic of seeking, clocks and bars at its edges: nonsense values, overshoot and
 * rounding.
 */
import {
  clampSeekSeconds,
  displayedPlaybackPosition,
  formatPlaybackClock,
  formatRemainingClock,
  isSeekConfirmed,
  percentWidth,
  progressRatio,
} from './playbackPosition';

// The calls run while the table is built, so the test compares finished values. With the tolerance
// of 1.5 seconds, 41.4 against 40 has arrived and 41.6 has not; NaN counts as 0, which is 1 away
// from 1.
test.each([
  [clampSeekSeconds(50, 0), 0],
  [clampSeekSeconds(50, Number.NaN), 0],
  [clampSeekSeconds(-3, 100), 0],
  [clampSeekSeconds(250, 200), 200],
  [isSeekConfirmed(41.4, 40), true],
  [isSeekConfirmed(41.6, 40), false],
  [isSeekConfirmed(Number.NaN, 1), true],
  [progressRatio(10, 0), 0],
  [progressRatio(300, 200), 1],
  [formatPlaybackClock(65.9), '1:05'],
  [formatPlaybackClock(3725), '62:05'],
  [formatPlaybackClock(-5), '0:00'],
  [formatRemainingClock(30, 200), '-2:50'],
  [formatRemainingClock(300, 200), '-0:00'],
  [percentWidth(1 / 3), '33.33%'],
  [percentWidth(0.425), '42.5%'],
  [percentWidth(1.7), '100%'],
])('%s is %s', (actual, expected) => expect(actual).toBe(expected));

test('a progress bar follows the finger, then the seek, then the player', () => {
  // The pending seek is 0 on purpose: the start is a real target and must not be passed over for
  // the player's 90, as a check for truthiness would do.
  const position = { dragPosition: 30, pendingSeekPosition: 0, actualPosition: 90 };
  expect(displayedPlaybackPosition({ ...position, isDragging: true })).toBe(30);
  expect(displayedPlaybackPosition({ ...position, isDragging: false })).toBe(0);
  expect(displayedPlaybackPosition({ ...position, isDragging: false, pendingSeekPosition: null })).toBe(90);
});
