import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { spacing } from './tokens';

/** A share of the window, but never less than what is inside needs above the system's buttons. */
export function useSheetHeight(share: number, contentHeight: number): number {
  const { bottom } = useSafeAreaInsets();
  return Math.max(useWindowDimensions().height * share, contentHeight + Math.max(bottom, spacing.s4));
}
