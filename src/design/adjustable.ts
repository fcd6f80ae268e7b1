import type { ViewProps } from 'react-native';
import { ACCESSIBILITY_ROLE } from '#/core/constants/accessibility';
import { steppedByArrows } from '#/platform/arrowKeys';

/**
 * Makes a slider, or a handle on one, that also moves in steps: for who can't drag, with the keyboard or a screen reader.
 * Forwards is 1, back is -1. Without `onStep` it stands still.
 */
export const adjustable = (onStep: ((direction: 1 | -1) => void) | undefined): ViewProps => ({
  accessible: true,
  accessibilityRole: onStep && ACCESSIBILITY_ROLE.ADJUSTABLE,
  accessibilityActions: onStep && [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }) => onStep?.(nativeEvent.actionName === 'increment' ? 1 : -1),
  ...steppedByArrows(onStep),
});
