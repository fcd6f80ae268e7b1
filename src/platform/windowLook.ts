import * as SystemUI from 'expo-system-ui';
import { Appearance } from 'react-native';

export interface WindowLook {
  backgroundColor: string;
  isDark: boolean;
  /** Marks what the keyboard has reached, where the system doesn't do it. */
  focusColor: string;
}

/** What shows behind the screens while they slide or turn, and whether the system's own dialogs and menus are dark. */
export function setWindowLook({ backgroundColor, isDark }: WindowLook): void {
  const scheme = isDark ? 'dark' : 'light';
  // Whoever sets it stops following the system: only for somebody who chose otherwise.
  if (Appearance.getColorScheme() !== scheme) Appearance.setColorScheme(scheme);
  SystemUI.setBackgroundColorAsync(backgroundColor).catch((error: unknown) =>
    console.warn('The window keeps its background', error),
  );
}
