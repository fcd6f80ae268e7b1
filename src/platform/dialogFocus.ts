import { type RefObject, useEffect, useRef } from 'react';
import { AccessibilityInfo, type HostInstance, type View, type ViewProps } from 'react-native';

/** For a dialog with a label, while it is open: the screen reader goes there, and begins with the label. */
export function useDialogFocus(isOpen = true): RefObject<View | null> {
  const ref = useRef<View>(null);

  useEffect(() => {
    if (isOpen && ref.current) AccessibilityInfo.sendAccessibilityEvent(ref.current, 'focus');
  }, [isOpen]);

  return ref;
}

/**
 * For what dialogs lie over: when the last one has closed, the screen reader goes back to the button that it has pressed
 * there. The view around it all takes the properties.
 */
export function useFocusAfterDialogs(isCovered: boolean): ViewProps {
  const pressed = useRef<HostInstance | null>(null);

  useEffect(() => {
    if (isCovered || !pressed.current) return;
    AccessibilityInfo.sendAccessibilityEvent(pressed.current, 'focus');
    pressed.current = null;
  }, [isCovered]);

  // Android calls only a screen reader's presses, and a keyboard's, clicks.
  const onClickCapture = ({ target }: { target: HostInstance }) => {
    pressed.current = target;
  };
  return { onClickCapture } as ViewProps;
}
