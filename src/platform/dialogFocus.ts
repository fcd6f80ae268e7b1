import { type RefObject, useRef } from 'react';
import type { View } from 'react-native';

/** For the card of a dialog, while it is open. The phone's screen reader finds its way by itself. */
export function useDialogFocus(_isOpen = true): RefObject<View | null> {
  return useRef<View>(null);
}
