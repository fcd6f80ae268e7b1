import { type RefObject, useEffect } from 'react';
import { create } from 'zustand';

/** What a sheet's own ref holds while it is mounted. */
interface OpenableSheet {
  snapToIndex: (index: number) => void;
  close: () => void;
}

export type SheetRef = RefObject<OpenableSheet | null>;

/** The sheets that cover the mini player, each by its own ref: a sheet that asks twice is still one. */
const useCovers = create<{ sheets: ReadonlySet<SheetRef> }>()(() => ({ sheets: new Set() }));

function cover(sheet: SheetRef): void {
  useCovers.setState(({ sheets }) =>
    sheets.has(sheet) ? { sheets } : { sheets: new Set(sheets).add(sheet) },
  );
}

function uncover(sheet: SheetRef): void {
  useCovers.setState(({ sheets }) =>
    sheets.has(sheet) ? { sheets: new Set([...sheets].filter((other) => other !== sheet)) } : { sheets },
  );
}

/** While true, the mini player is invisible and lets touches through. */
export function useIsPlayerCovered(): boolean {
  return useCovers(({ sheets }) => sheets.size > 0);
}

/** For a window that going back would close: first the sheet that lies in it. False when there is none. */
export function closeOpenSheet(): boolean {
  const sheet = [...useCovers.getState().sheets].at(-1);
  sheet?.current?.close();
  return sheet !== undefined;
}

const nextFrame = () => new Promise((resolve) => requestAnimationFrame(resolve));

/** Opens a sheet once the mini player has been seen to go: it is drawn above all sheets. */
export async function openBottomSheet(sheet: SheetRef, index = 0): Promise<void> {
  if (!sheet.current) return;
  cover(sheet);
  await nextFrame();
  await nextFrame();
  if (sheet.current) sheet.current.snapToIndex(index);
  else uncover(sheet);
}

export function useOpenBottomSheet() {
  return openBottomSheet;
}

interface SheetHandlers {
  onChange?: (index: number) => void;
  onAnimate?: (fromIndex: number, toIndex: number) => void;
  onClose?: () => void;
}

/** The handlers to give the sheet with this ref: the mini player is covered from its opening until it has closed. */
export function useSyncMiniPlayerWithSheet(
  sheet: SheetRef,
  { onChange, onAnimate, onClose }: SheetHandlers = {},
): Required<SheetHandlers> {
  useEffect(() => () => uncover(sheet), [sheet]);

  return {
    onAnimate: (fromIndex, toIndex) => {
      if (toIndex >= 0) cover(sheet);
      onAnimate?.(fromIndex, toIndex);
    },
    onChange: (index) => {
      if (index >= 0) cover(sheet);
      else uncover(sheet);
      onChange?.(index);
    },
    // A sheet closed before it was fully open reports this and no change.
    onClose: () => {
      uncover(sheet);
      onClose?.();
    },
  };
}
