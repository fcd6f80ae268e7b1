/*
 * Turns arrow keys into steps of 1 or -1 for a view that the keyboard can reach.
 */
import type { KeyboardEvent } from 'react';
import type { ViewProps } from 'react-native';
import type * as phone from './arrowKeys';

const DIRECTIONS: Partial<Record<string, 1 | -1>> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
};

export const steppedByArrows: typeof phone.steppedByArrows = (onStep) => {
  // Without a handler the view gets no tabIndex from here, so it adds no stop for Tab.
  if (!onStep) return {};
  const onKeyDown = (event: KeyboardEvent) => {
    const direction = DIRECTIONS[event.key];
    if (!direction) return;
    // The page would scroll.
    event.preventDefault();
    onStep(direction);
  };
  return { tabIndex: 0, onKeyDown } as ViewProps;
};
