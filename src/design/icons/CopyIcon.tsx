/*
 * Draws two overlapping sheets. The rear one is an open path, so none of its line shows through
 * the unfilled front sheet.
 */
import { Path, Rect } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function CopyIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100}>
      <Rect x={8.5} y={8.5} width={12} height={12} rx={3} />
      <Path d="M5.5 15.4a2.5 2.5 0 0 1-2-2.4V6.5a3 3 0 0 1 3-3H13a2.5 2.5 0 0 1 2.4 2" />
    </OutlineIcon>
  );
}
