import { type FocusEvent, useState } from 'react';
import type * as phone from './withoutTouch';

/** A browser tells nobody of its screen reader. The mouse leaves the focus behind too, but doesn't make it visible. */
export const useIsUsedWithoutTouch: typeof phone.useIsUsedWithoutTouch = () => {
  const [hasKeyboard, setHasKeyboard] = useState(false);
  const onFocus = ({ target }: FocusEvent) => setHasKeyboard(target.matches(':focus-visible'));
  const onBlur = ({ currentTarget, relatedTarget }: FocusEvent) => {
    // What is hidden in between couldn't take the focus.
    if (!currentTarget.contains(relatedTarget)) setHasKeyboard(false);
  };
  return [hasKeyboard, { onFocus, onBlur } as object];
};
