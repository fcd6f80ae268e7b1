import { useDeferredValue } from 'react';

/** False while a component is drawn for the first time. What isn't seen at once can wait for that. */
export const useHasBeenDrawn = (): boolean => useDeferredValue(true, false);
