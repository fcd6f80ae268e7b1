import { AUDIO_RECORDER_MAX_DURATION_MS } from './recorderRules';

/** Together they stand for the longest recording, from the left to the right edge. */
export const AUDIO_RECORDER_WAVEFORM_BAR_COUNT = 64;

/** The lowest bar that can be seen. */
const QUIETEST = 0.08;

/** How loud each part was, from 0 to 1. What isn't recorded yet is 0. */
export type Amplitudes = readonly number[];

export const createEmptyWaveform = (): Amplitudes => Array(AUDIO_RECORDER_WAVEFORM_BAR_COUNT).fill(0);

const audible = (amplitude: number) => Math.min(1, Math.max(QUIETEST, amplitude));

/** Before anything is recorded: a swell with three waves in it. */
export const IDLE_WAVEFORM_AMPLITUDES: Amplitudes = createEmptyWaveform().map((_, bar, { length }) => {
  const place = (Math.PI * bar) / (length - 1);
  return audible(
    Math.sin(place) * (0.35 + 0.4 * Math.abs(Math.sin(6 * place)) + 0.25 * Math.abs(Math.sin(13 * place))),
  );
});

/** From decibels: 0 is the loudest, and below -50 nothing is heard. */
export function meteringToAmplitude(level: number | undefined): number {
  return audible(Number.isFinite(level) ? ((level ?? 0) + 50) / 50 : 0);
}

export function waveformBarIndex(ms: number): number {
  const bar = Math.floor((ms / AUDIO_RECORDER_MAX_DURATION_MS) * AUDIO_RECORDER_WAVEFORM_BAR_COUNT);
  return Math.min(AUDIO_RECORDER_WAVEFORM_BAR_COUNT - 1, Math.max(0, bar));
}

/** A bar shows the loudest moment of its time. */
export function withLevel(waveform: Amplitudes, ms: number, level: number | undefined): Amplitudes {
  const index = waveformBarIndex(ms);
  return waveform.map((bar, at) => (at === index ? Math.max(bar, meteringToAmplitude(level)) : bar));
}

interface Playback {
  isPlaying: boolean;
  positionMs: number;
  durationMs: number;
}

const ratioOf = (ms: number) => Math.min(1, ms / AUDIO_RECORDER_MAX_DURATION_MS);

const STILL_AT_START_MS = 50;

/** Where the line stands, as a part of the width; before the first play at the end of what was recorded. */
export function previewPlayheadRatio({ isPlaying, positionMs, durationMs }: Playback): number | null {
  if (durationMs <= 0) return null;
  const end = ratioOf(durationMs);
  return isPlaying || positionMs >= STILL_AT_START_MS ? Math.min(end, ratioOf(positionMs)) : end;
}
