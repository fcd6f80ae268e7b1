import type { AccessibilityProps } from 'react-native';

/** For a button that turns something on and off, or is one of several to choose from. Tabs say `aria-selected`. */
export const chosen = (isChosen: boolean | undefined): AccessibilityProps => ({ 'aria-selected': isChosen });

/** For a button with more in it than its name: a label takes the place of all text inside. The rest is read after it. */
export const nameAndRest = (name: string, ...rest: Rest[]): AccessibilityProps => ({
  accessibilityLabel: name,
  'aria-valuetext': inWords(rest) || undefined,
});

/** Left out where there is nothing to say. */
type Rest = string | false | null | undefined;

const inWords = (parts: readonly Rest[]) => parts.filter(Boolean).join(', ');
