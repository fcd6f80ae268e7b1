import { act, renderHook } from '@testing-library/react-native';
import { useDebounce } from './useDebounce';

it('waits until typing pauses, but takes an emptied field at once', () => {
  jest.useFakeTimers();
  const { result, rerender } = renderHook(useDebounce<string>, { initialProps: '' });

  for (const typed of ['a', 'ab', 'abc']) {
    rerender(typed);
    act(() => jest.advanceTimersByTime(299));
    expect(result.current).toBe('');
  }
  act(() => jest.advanceTimersByTime(1));
  expect(result.current).toBe('abc');

  rerender('');
  expect(result.current).toBe('');
});
