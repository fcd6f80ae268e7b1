import type { View } from 'react-native';

export interface ViewFrame {
  x: number;
  y: number;
  width: number;
  height: number;
}

/**
 * Where a view stands in the app's window. `measureInWindow` leaves out Android's status bar, behind which screens
 * and modal windows begin.
 */
export function measureView(view: View | null, onMeasured: (frame: ViewFrame) => void): void {
  view?.measure((_x, _y, width, height, x, y) => onMeasured({ x, y, width, height }));
}
