import { useIsFocused } from 'expo-router';
import { StatusBar, type StatusBarProps } from 'react-native';

/** For a screen whose status bar isn't the theme's. The screens that are opened on top of it aren't concerned. */
export function ScreenStatusBar(props: Pick<StatusBarProps, 'barStyle' | 'hidden'>) {
  return useIsFocused() ? <StatusBar {...props} /> : null;
}
