/** What stands for the sound of a voice message: heights of bars in points, and small dots. */
export type WaveformItem = number | 'dot';

export const PILL_WAVEFORM_DOT = 'dot';

const dots = (count: number) => Array<WaveformItem>(count).fill(PILL_WAVEFORM_DOT);

/** A recording that waits to be sent. */
export const PILL_WAVEFORM_ITEMS: readonly WaveformItem[] = [
  ...dots(6),
  ...[10, 14, 18, 22, 20, 16, 14, 18, 12],
  ...dots(2),
  ...[12, 16, 20, 22, 18, 14, 10],
  ...dots(2),
  ...[10, 14, 18, 22, 18, 14, 12, 10],
];

export const RECORDING_ACTIVE_DOTS: readonly WaveformItem[] = dots(8);

/** A message that brings no waveform of its own. */
export const DEFAULT_AUDIO_BUBBLE_WAVEFORM: readonly number[] = [
  6, 8, 12, 18, 24, 20, 14, 10, 16, 24, 28, 22, 14, 10, 16, 22, 26, 22, 14, 18, 24, 20, 14, 10, 8, 6,
];
