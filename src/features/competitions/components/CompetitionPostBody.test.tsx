import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CompetitionPostBody } from './CompetitionPostBody';

const avatars = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ uri: `https://example.org/${index}.jpg` }));

const show = (change: Partial<Parameters<typeof CompetitionPostBody>[0]> = {}) =>
  render(
    <CompetitionPostBody
      title="Remix"
      endDate="2026-12-22"
      participantAvatars={[]}
      onSeeDetails={() => {}}
      {...change}
    />,
  );

afterEach(() => jest.useRealTimers());

test('the last day is counted down by seconds, to its end', () => {
  jest.useFakeTimers({ now: new Date(2026, 11, 22, 23, 59, 57, 999) });
  const { rerender } = show();
  expect(screen.getByText('00:00:02')).toBeTruthy();
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByText('00:00:01')).toBeTruthy();
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByText('Ended')).toBeTruthy();

  const next = { title: 'Cover', endDate: '2026-12-25', participantAvatars: [], onSeeDetails: () => {} };
  rerender(<CompetitionPostBody {...next} />);
  expect(screen.getByText('3d 0h 0m')).toBeTruthy();
});

test.each([
  { pictures: 3, entryCount: 12, more: true },
  { pictures: 9, entryCount: undefined, more: true },
  { pictures: 3, entryCount: 3, more: false },
])('$pictures pictures of $entryCount entries; more than shown: $more', ({ pictures, entryCount, more }) => {
  const onEntriesPress = jest.fn();
  show({ participantAvatars: avatars(pictures), entryCount, onEntriesPress });
  expect(screen.queryByText('8+') !== null).toBe(more);
  fireEvent.press(screen.getByTestId('competition-entries'));
  expect(onEntriesPress).toHaveBeenCalled();
});

test('without entries there is no row for them', () => {
  show({ entryCount: 0 });
  expect(screen.queryByTestId('competition-entries')).toBeNull();
});
