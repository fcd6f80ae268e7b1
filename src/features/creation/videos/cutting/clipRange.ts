/** The part of a video that is kept: fractions of its duration. */
export interface ClipRange {
  start: number;
  end: number;
}

export const WHOLE_VIDEO: ClipRange = { start: 0, end: 1 };

const SHORTEST_SECONDS = 1;
/** So little is not worth cutting off. */
const SPARED_SECONDS = 0.15;

/** Where a handle comes to lie that is dragged to `wanted`: the other one keeps its distance. */
export function moveHandle(
  range: ClipRange,
  handle: keyof ClipRange,
  wanted: number,
  duration: number,
): ClipRange {
  if (duration <= 0) return range;
  const gap = SHORTEST_SECONDS / duration;
  return handle === 'start'
    ? { ...range, start: Math.max(0, Math.min(wanted, range.end - gap)) }
    : { ...range, end: Math.min(1, Math.max(wanted, range.start + gap)) };
}

/** Null when the whole video stays. */
export function getCut({ start, end }: ClipRange, duration: number) {
  const startSeconds = start * duration;
  const endSeconds = end * duration;
  const isWhole = startSeconds <= SPARED_SECONDS && endSeconds >= duration - SPARED_SECONDS;
  if (duration <= 0 || isWhole) return null;
  return { startSeconds, endSeconds: Math.max(endSeconds, startSeconds + SHORTEST_SECONDS) };
}
