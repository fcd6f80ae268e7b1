import type { ViewToken } from '@shopify/flash-list';
import { renderHook } from '@testing-library/react-native';
import { nextActiveCard, useActiveCard } from './activeCard';

it.each([
  ['the first card in view', null, ['a', 'b'], 'a'],
  ['the active one, also when one above it comes into view', 'b', ['a', 'b'], 'b'],
  ['the next one, once less than half of it is left', 'a', ['b', 'c'], 'b'],
  ['none, when none is half in view', 'a', [], null],
])('active is %s', (_, activeId, idsInView, expected) => {
  expect(nextActiveCard(activeId, idsInView)).toBe(expected);
});

it('skips cards that only go by, and leaves at once those that have gone', async () => {
  jest.useFakeTimers();
  const { result } = await renderHook(() => useActiveCard(true));
  const { activeCard, viewability } = result.current;
  const activeAfter = (ms: number, ...idsInView: string[]) => {
    const viewableItems = idsInView.map((id) => ({ item: { id } }) as ViewToken<{ id: string }>);
    viewability.onViewableItemsChanged({ viewableItems });
    jest.advanceTimersByTime(ms);
    return activeCard.getState().postId;
  };
  expect(activeAfter(200, 'a')).toBeNull();
  expect(activeAfter(200, 'b')).toBeNull();
  expect(activeAfter(300, 'b', 'c')).toBe('b');
  expect(activeAfter(300, 'c', 'b')).toBe('b');
  expect(activeAfter(0, 'c')).toBeNull();
  expect(activeAfter(300, 'c')).toBe('c');
  jest.useRealTimers();
});
