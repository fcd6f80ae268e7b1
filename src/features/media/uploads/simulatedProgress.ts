const BYTES_PER_MS = 40_000;
const SHORTEST_MS = 2500;
const LONGEST_MS = 120_000;
const MOST_BEFORE_THE_END = 0.95;

/** How far the upload of a song or a video seems to be. It waits shortly before the end. */
export function estimateProgress(elapsedMs: number, fileSize = 0): number {
  const wholeMs = Math.min(Math.max(fileSize / BYTES_PER_MS, SHORTEST_MS), LONGEST_MS);
  return Math.min(elapsedMs / wholeMs, MOST_BEFORE_THE_END);
}
