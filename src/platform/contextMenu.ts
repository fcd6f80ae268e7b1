import type { ViewProps } from 'react-native';

/** For what opens when a finger is held down: a screen reader offers it among the view's actions. */
export const contextMenu = (label: string, open: () => void): ViewProps => ({
  accessibilityActions: [{ name: 'menu', label }],
  onAccessibilityAction: open,
});
