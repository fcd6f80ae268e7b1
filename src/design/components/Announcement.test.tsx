/*
 * Keeps one `useAnnouncement` hook mounted while its screen goes in front and back, and counts the
 * calls to the mocked screen reader function. The counts are running totals, so the order of the
 * expectations matters.
 */
import { renderHook } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { InFront } from '#/core/navigation/inFront';
import { useAnnouncement } from './Announcement';

test('what happens is said once, when its screen is in front', async () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockImplementation();
  let isInFront = false;
  const { rerender } = await renderHook(({ id }: { id: string }) => useAnnouncement('Hey', id), {
    initialProps: { id: 'first' },
    wrapper: ({ children }) => <InFront when={isInFront}>{children}</InFront>,
  });
  // The wrapper reads `isInFront` while it renders, so the variable is set before the rerender.
  const timesSaid = async (isNowInFront: boolean, id: string) => {
    isInFront = isNowInFront;
    await rerender({ id });
    return say.mock.calls.length;
  };
  expect(await timesSaid(false, 'first')).toBe(0);
  expect(await timesSaid(true, 'first')).toBe(1);
  expect(await timesSaid(false, 'first')).toBe(1);
  expect(await timesSaid(true, 'first')).toBe(1);
  expect(await timesSaid(true, 'second')).toBe(2);
});
