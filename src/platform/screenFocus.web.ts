import { useEffect, useLayoutEffect, useRef } from 'react';
import type * as phone from './screenFocus';

/** Who goes on from a button by keyboard finds themselves there again when they come back to its screen. */
export const useScreenFocus: typeof phone.useScreenFocus = (isInFront) => {
  const left = useRef<HTMLElement>(null);

  // Once it is covered, nothing on it has the focus any more.
  useLayoutEffect(() => {
    if (!isInFront) return;
    return () => {
      left.current = document.querySelector<HTMLElement>(':focus-visible:not(input, textarea)');
    };
  }, [isInFront]);

  useEffect(() => {
    if (isInFront && document.activeElement === document.body) left.current?.focus({ preventScroll: true });
  }, [isInFront]);
};
