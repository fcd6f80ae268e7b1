/*
 * A screen lying on its side, with a curved arrow above it that turns clockwise. The arrowhead's
 * corner sits near the arc's right end.
 */
import { Path, Rect } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function ScreenRotateIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100} strokeWidth={2}>
      <Rect x={3} y={11} width={18} height={9.5} rx={2.5} />
      <Path d="M6.5 7.3a6 6 0 0 1 10.7-1M17.7 2.9v3.6h-3.6" />
    </OutlineIcon>
  );
}
