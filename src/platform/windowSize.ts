import { useSafeAreaFrame } from 'react-native-safe-area-context';

/**
 * The whole window, behind the system's bars too: up to Android 14, what React Native calls the window's height leaves
 * them out.
 */
export function useWindowSize(): { width: number; height: number } {
  return useSafeAreaFrame();
}
