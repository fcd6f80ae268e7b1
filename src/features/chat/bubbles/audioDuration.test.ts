import { formatAudioDuration, playedShare } from './audioDuration';

test.each([
  [0, '0:00'],
  [65, '1:05'],
  [1000, '16:40'],
  [1001, '0:01'],
  [42000, '0:42'],
  ['2:05', '2:05'],
  ['42', '1:06'],
  [undefined, '1:06'],
])('%s reads %s', (value, text) => {
  expect(formatAudioDuration(value)).toBe(text);
});

test('the share that has been played goes by the player, else by what the message says', () => {
  expect([playedShare(5, 10, 20), playedShare(5, 0, 20), playedShare(33, 0, '1:06')]).toEqual([
    0.5, 0.25, 0.5,
  ]);
});
