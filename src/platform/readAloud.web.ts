import type { AccessibilityProps } from 'react-native';
import type * as phone from './readAloud';

/** Browsers know "selected" of tabs and options only. */
export const chosen: typeof phone.chosen = (isChosen) => ({ 'aria-pressed': isChosen }) as AccessibilityProps;

/** Browsers read a value of sliders and the like only: here it is part of the name. */
export const nameAndRest: typeof phone.nameAndRest = (...parts) => ({
  accessibilityLabel: parts.filter(Boolean).join(', '),
});
