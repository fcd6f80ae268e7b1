import { useRef } from 'react';

export const REPEAT_PRESS_MS = 400;

/** A question to ask at each press: false for one that comes right after the last accepted press. */
export function useRepeatedPressGuard(deafMs = REPEAT_PRESS_MS): () => boolean {
  const lastAccepted = useRef(0);

  return () => {
    const now = Date.now();
    const sinceLast = now - lastAccepted.current;
    // Somebody may have set the clock back: then the last press is no measure.
    if (sinceLast >= 0 && sinceLast < deafMs) return false;
    lastAccepted.current = now;
    return true;
  };
}
