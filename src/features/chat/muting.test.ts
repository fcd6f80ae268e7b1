import { isMuteActive, muteUntilFromDuration } from './muting';

test('a mute lasts as long as it was chosen to', () => {
  expect(muteUntilFromDuration('8_hours', 1000)).toBe(1000 + 8 * 3_600_000);
  expect(muteUntilFromDuration('until_change')).toBeNull();
});

test.each([
  [true, null, true],
  [true, undefined, true],
  [true, 1001, true],
  [true, 1000, false],
  [false, null, false],
  [undefined, 2000, false],
])('muted %s until %s: %s', (muted, until, isActive) => {
  expect(isMuteActive(muted, until, 1000)).toBe(isActive);
});
