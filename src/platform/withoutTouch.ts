import { useEffect, useState } from 'react';
import { AccessibilityInfo, type ViewProps } from 'react-native';

/**
 * Whether somebody listens to the screen or has come here by keyboard: what goes away by itself would be lost to them.
 * The view that holds it takes the handlers.
 */
export function useIsUsedWithoutTouch(): [boolean, Pick<ViewProps, 'onFocus' | 'onBlur'>] {
  const [isReadAloud, setIsReadAloud] = useState(false);
  const [hasFocus, setHasFocus] = useState(false);

  useEffect(() => {
    AccessibilityInfo.isScreenReaderEnabled().then(setIsReadAloud, () => {});
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setIsReadAloud);
    return () => subscription.remove();
  }, []);

  return [isReadAloud || hasFocus, { onFocus: () => setHasFocus(true), onBlur: () => setHasFocus(false) }];
}
