import { type RefObject, useRef } from 'react';
import type { View } from 'react-native';

/** For the card of a dialog. The phone's screen reader finds its way by itself. */
export function useDialogFocus(): RefObject<View | null> {
  return useRef<View>(null);
}
