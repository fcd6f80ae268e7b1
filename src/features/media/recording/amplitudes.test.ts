/*
 * Checks the arithmetic that turns sound levels and times into bars and a line's place, with
 * values at and just beyond the limits.
 */
import {
  createEmptyWaveform,
  IDLE_WAVEFORM_AMPLITUDES,
  meteringToAmplitude,
  previewPlayheadRatio,
  waveformBarIndex,
  withLevel,
} from './amplitudes';

// A level maps by (level + 50) / 50, so -25 gives 0.5; the result is then held between 0.08 and 1.
test.each([
  [undefined, 0.08],
  [Number.NaN, 0.08],
  [-60, 0.08],
  [-45, 0.1],
  [-25, 0.5],
  [3, 1],
])('%p dB is a bar of %p', (level, amplitude) => expect(meteringToAmplitude(level)).toBeCloseTo(amplitude));

// One bar covers 60,000 / 64 = 937.5 ms.
test.each([
  [-1, 0],
  [937, 0],
  [937.5, 1],
  [60_000, 63],
  [61_000, 63],
])('%p ms are in bar %p', (ms, bar) => expect(waveformBarIndex(ms)).toBe(bar));

// 1000 and 1100 ms both fall in bar 1, where 0.5 outlasts the later 0.1.
test('a bar keeps its loudest moment', () => {
  const loud = withLevel(createEmptyWaveform(), 1000, -25);
  const waveform = withLevel(withLevel(loud, 1100, -45), 2000, 0);
  expect(waveform.slice(0, 4)).toEqual([0, 0.5, 1, 0]);
});

test('the resting pattern swells in the middle, the same on both sides', () => {
  const bars = IDLE_WAVEFORM_AMPLITUDES.map((bar) => Number(bar.toFixed(3)));
  expect(bars).toEqual([...bars].reverse());
  expect([bars[0], bars[1], bars[27]]).toEqual([0.08, 0.08, 0.959]);
});

// Ratios are of the full minute: 5400 / 60,000 = 0.09.
test.each([
  ['before it is played', false, 0, 5400, 0.09],
  ['while it plays', true, 3000, 5400, 0.05],
  ['where it was paused', false, 3000, 5400, 0.05],
  ['never behind its end', true, 9000, 5400, 0.09],
  ['nowhere without a recording', false, 0, 0, null],
])('the line stands %s', (_, isPlaying, positionMs, durationMs, ratio) => {
  const playhead = previewPlayheadRatio({ isPlaying, positionMs, durationMs });
  expect(playhead === null ? null : Number(playhead.toFixed(3))).toBe(ratio);
});
