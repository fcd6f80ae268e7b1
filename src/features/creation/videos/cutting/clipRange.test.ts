import { getCut, moveHandle, WHOLE_VIDEO } from './clipRange';

test.each([
  ['start', 0.95, 10, { start: 0.9, end: 1 }],
  ['start', -1, 10, { start: 0, end: 1 }],
  ['end', 0.02, 10, { start: 0, end: 0.1 }],
  ['end', 2, 10, { start: 0, end: 1 }],
  // Shorter than a clip can be: neither handle leaves its end.
  ['start', 0.5, 0.8, { start: 0, end: 1 }],
  ['end', 0.5, 0.8, { start: 0, end: 1 }],
  // Not known yet.
  ['start', 0.5, 0, { start: 0, end: 1 }],
] as const)('the %s dragged to %d of %d s', (handle, wanted, duration, range) =>
  expect(moveHandle(WHOLE_VIDEO, handle, wanted, duration)).toEqual(range),
);

test.each([
  [0, 1, 10, null],
  [0.01, 0.99, 10, null],
  [0.02, 1, 10, { startSeconds: 0.2, endSeconds: 10 }],
  [0.5, 0.8, 0, null],
  [0.3, 0.6, 10, { startSeconds: 3, endSeconds: 6 }],
])('%d to %d of %d s', (start, end, duration, cut) => expect(getCut({ start, end }, duration)).toEqual(cut));
