export const FILMSTRIP_COUNT = 8;
export const CURSOR_WIDTH = 48;

export interface FilmstripFrame {
  fileUri: string;
  /** The very moment that the picture shows. */
  timeSeconds: number;
}

/** The middle of each eighth of the video. */
export function getFrameTimes(duration: number): number[] {
  return Array.from({ length: FILMSTRIP_COUNT }, (_, index) => ((index + 0.5) * duration) / FILMSTRIP_COUNT);
}

/** The frame under a finger. Beside the strip, it is the one at that end. */
export function getFrameAt(x: number, stripWidth: number): number {
  const index = Math.floor((x / Math.max(1, stripWidth)) * FILMSTRIP_COUNT);
  return Math.min(Math.max(index, 0), FILMSTRIP_COUNT - 1);
}

/** The cursor's left edge: it lies in the frame's middle, and never beyond the strip. */
export function getCursorLeft(index: number, stripWidth: number): number {
  const left = ((index + 0.5) * stripWidth) / FILMSTRIP_COUNT - CURSOR_WIDTH / 2;
  return Math.max(0, Math.min(left, stripWidth - CURSOR_WIDTH));
}

/** A strip that was made anew has other moments: the nearest one takes the place of what was chosen. */
export function findNearestFrame(frames: readonly FilmstripFrame[], timeSeconds: number): number {
  const distances = frames.map((frame) => Math.abs(frame.timeSeconds - timeSeconds));
  return distances.indexOf(Math.min(...distances));
}
