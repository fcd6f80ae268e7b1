/*
 * Decides between the light and the dark theme and hands the result down by context. The saved
 * choice comes from the appearance store and the fallback from the system, and a change in either
 * renders the provider again. An effect then passes the new look on to the window.
 */
import { createContext, type ReactNode, useContext, useEffect } from 'react';
import { useColorScheme } from 'react-native';
import { initializeOnce } from '#/core/startup/initializeOnce';
import { setWindowLook } from '#/platform/windowLook';
import { hydrateSavedAppearance, useAppearanceStore } from './appearanceStore';
import { type AppTheme, darkTheme, lightTheme } from './themes';

interface ThemeContextValue {
  theme: AppTheme;
  isDark: boolean;
  setDarkMode: (isDark: boolean) => void;
}

/**
 * What a component gets outside any provider: the light theme, and a setter without effect.
 */
export const ThemeContext = createContext<ThemeContextValue>({
  theme: lightTheme,
  isDark: false,
  setDarkMode: () => {},
});

const startAppearance = initializeOnce(hydrateSavedAppearance, 'Appearance initialization failed');

export function ThemeProvider({ children }: { children: ReactNode }) {
  const systemScheme = useColorScheme();
  const darkModeEnabled = useAppearanceStore((state) => state.darkModeEnabled);
  const setDarkMode = useAppearanceStore((state) => state.setDarkModeEnabled);
  // `??` and not `||`: a saved `false` has to win over a dark system. A system scheme of null
  // counts as light.
  const isDark = darkModeEnabled ?? systemScheme === 'dark';
  const theme = isDark ? darkTheme : lightTheme;

  useEffect(() => {
    startAppearance();
  }, []);

  // Both themes are constants of their module, so this runs on mounting and when the appearance
  // changes, not at each render.
  useEffect(() => {
    const { background, primary } = theme.colors;
    setWindowLook({ backgroundColor: background, isDark, focusColor: primary });
  }, [theme, isDark]);

  return <ThemeContext value={{ theme, isDark, setDarkMode }}>{children}</ThemeContext>;
}

/** One appearance for what lies inside, whatever the person has chosen. */
export function FixedAppearance({ isDark, children }: { isDark: boolean; children: ReactNode }) {
  // The setter does nothing here, so a switch inside can't change the saved choice.
  const value = { theme: isDark ? darkTheme : lightTheme, isDark, setDarkMode: () => {} };
  return <ThemeContext value={value}>{children}</ThemeContext>;
}

export function useTheme(): ThemeContextValue {
  return useContext(ThemeContext);
}
