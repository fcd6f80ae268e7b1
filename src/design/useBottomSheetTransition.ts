import { type RefObject, useRef } from 'react';
import { openBottomSheet, type SheetRef } from './playerCover';

type ClosableSheet = SheetRef & RefObject<{ close: () => void } | null>;

/** From one sheet to another: the second opens when the first has closed. */
export function useBottomSheetTransition() {
  const next = useRef<SheetRef | null>(null);

  return {
    transitionTo: (from: ClosableSheet, to: SheetRef) => {
      if (from.current) {
        next.current = to;
        from.current.close();
      } else {
        next.current = null;
        void openBottomSheet(to);
      }
    },
    /** For the first sheet's `onClose` or `onChange`. Answers whether another sheet opens now. */
    completeTransition: (index = -1): boolean => {
      const sheet = next.current;
      if (index !== -1 || !sheet) return false;
      next.current = null;
      void openBottomSheet(sheet);
      return true;
    },
    cancelTransition: () => {
      next.current = null;
    },
  };
}
