import { StatusBar, type StatusBarProps } from 'react-native';
import { useIsInFront } from '#/core/navigation/inFront';
import { getStatusBarStyle } from '../theme/statusBarStyle';
import { useTheme } from '../theme/ThemeProvider';

/**
 * For a screen or window whose signs in the status bar aren't those of what lies behind. Left out, they go by the theme
 * in here. What is opened on top isn't concerned.
 */
export function ScreenStatusBar({ barStyle, hidden }: Pick<StatusBarProps, 'barStyle' | 'hidden'>) {
  const { isDark } = useTheme();
  return useIsInFront() && <StatusBar barStyle={barStyle ?? getStatusBarStyle(isDark)} hidden={hidden} />;
}
