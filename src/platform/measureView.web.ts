import type { View } from 'react-native';
import type { ViewFrame } from './measureView';

/** In a wide browser window the app is a column: places are counted from its edge. */
export function measureView(view: View | null, onMeasured: (frame: ViewFrame) => void): void {
  if (!view) return;
  const { left, top, width, height } = (view as unknown as HTMLElement).getBoundingClientRect();
  onMeasured({ x: left - document.documentElement.getBoundingClientRect().left, y: top, width, height });
}
