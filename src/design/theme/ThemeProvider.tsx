import { createContext, type ReactNode, useContext, useEffect } from 'react';
import { useColorScheme } from 'react-native';
import { initializeOnce } from '#/core/startup/initializeOnce';
import { hydrateSavedAppearance, useAppearanceStore } from './appearanceStore';
import { type AppTheme, darkTheme, lightTheme } from './themes';

interface ThemeContextValue {
  theme: AppTheme;
  isDark: boolean;
  setDarkMode: (isDark: boolean) => void;
}

const ThemeContext = createContext<ThemeContextValue>({
  theme: lightTheme,
  isDark: false,
  setDarkMode: () => {},
});

const startAppearance = initializeOnce(hydrateSavedAppearance, 'Appearance initialization failed');

export function ThemeProvider({ children }: { children: ReactNode }) {
  const systemScheme = useColorScheme();
  const darkModeEnabled = useAppearanceStore((state) => state.darkModeEnabled);
  const setDarkMode = useAppearanceStore((state) => state.setDarkModeEnabled);
  const isDark = darkModeEnabled ?? systemScheme === 'dark';

  useEffect(() => {
    startAppearance();
  }, []);

  return (
    <ThemeContext value={{ theme: isDark ? darkTheme : lightTheme, isDark, setDarkMode }}>
      {children}
    </ThemeContext>
  );
}

export function useTheme(): ThemeContextValue {
  return useContext(ThemeContext);
}
