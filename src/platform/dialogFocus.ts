import { type RefObject, useEffect, useRef } from 'react';
import { AccessibilityInfo, type View } from 'react-native';

/** For a dialog with a label, while it is open: the screen reader goes there, and begins with the label. */
export function useDialogFocus(isOpen = true): RefObject<View | null> {
  const ref = useRef<View>(null);

  useEffect(() => {
    if (isOpen && ref.current) AccessibilityInfo.sendAccessibilityEvent(ref.current, 'focus');
  }, [isOpen]);

  return ref;
}
