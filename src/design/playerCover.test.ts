/*
 * Plays a bottom sheet's reports by hand and checks whether the player counts as covered. The
 * sheet is a fake ref, and the callbacks come from the hook that is given this ref. The count of
 * covers outlives a test, so each one ends with nothing covered.
 */
import { act, renderHook } from '@testing-library/react-native';
import { openBottomSheet, useIsPlayerCovered, useSyncMiniPlayerWithSheet } from './playerCover';

const makeSheet = () => ({
  current: { snapToIndex: jest.fn(), close: jest.fn() } as {
    snapToIndex: jest.Mock;
    close: jest.Mock;
  } | null,
});

/**
 * Mounts the hook for a single render to read the present state. `result.current` keeps its value
 * after the unmount.
 */
function isCovered(): boolean {
  const { result, unmount } = renderHook(useIsPlayerCovered);
  unmount();
  return result.current;
}

test('a sheet that is opened through the opener covers the player once, until it has closed', async () => {
  const sheet = makeSheet();
  const { result } = renderHook(() => useSyncMiniPlayerWithSheet(sheet));

  // Not awaited yet, so that the next line can see that the sheet hasn't moved.
  const opening = act(() => openBottomSheet(sheet, 1));
  expect(sheet.current?.snapToIndex).not.toHaveBeenCalled();
  await opening;
  expect(sheet.current?.snapToIndex).toHaveBeenCalledWith(1);

  // Opening, open, closing: the player stays covered through all three. If opener and animation
  // each counted a cover, the one report of -1 would leave it covered.
  act(() => result.current.onAnimate(-1, 1));
  act(() => result.current.onChange(1));
  act(() => result.current.onAnimate(1, -1));
  expect(isCovered()).toBe(true);
  act(() => result.current.onChange(-1));
  expect(isCovered()).toBe(false);
});

test('the player comes back when a sheet closes before it was open, and when it goes away', () => {
  const sheets = [makeSheet(), makeSheet()];
  const [first, second] = sheets.map((sheet) => renderHook(() => useSyncMiniPlayerWithSheet(sheet)));
  act(() => first?.result.current.onAnimate(-1, 0));
  act(() => second?.result.current.onAnimate(-1, 0));

  // Two sheets cover the player, so closing one leaves it covered.
  act(() => first?.result.current.onClose());
  expect(isCovered()).toBe(true);
  second?.unmount();
  expect(isCovered()).toBe(false);
});

test('where no sheet is mounted, nothing is covered', async () => {
  const sheet = makeSheet();
  sheet.current = null;
  await openBottomSheet(sheet);
  expect(isCovered()).toBe(false);

  const leaving = makeSheet();
  // The ref is emptied while the opening is under way, as when a screen goes away in between.
  const opening = openBottomSheet(leaving);
  leaving.current = null;
  await act(() => opening);
  expect(isCovered()).toBe(false);
});
