import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useWindowSize } from '#/platform/windowSize';
import { spacing } from './tokens';

/** What lies behind stays in sight. */
const LARGEST_SHARE = 0.92;

/**
 * A share of the window, but never less than what is inside needs above the system's buttons. `contentHeight` is that of
 * texts in their usual size.
 */
export function useSheetHeight(share: number, contentHeight: number): number {
  const { bottom } = useSafeAreaInsets();
  const { height } = useWindowSize();
  const { fontScale } = useWindowDimensions();
  const needed = contentHeight * Math.max(fontScale, 1) + Math.max(bottom, spacing.s4);
  return Math.min(Math.max(height * share, needed), height * LARGEST_SHARE);
}
