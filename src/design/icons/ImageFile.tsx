/*
 * Draws a picture in a rounded frame, with a small ring above a line of hills, which is left open
 * and runs nearly from side to side.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function ImageFile(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.black300} strokeWidth={1.5}>
      <Rect x={2.75} y={3.5} width={18.5} height={17} rx={4} />
      <Circle cx={8} cy={8.8} r={1.75} />
      <Path d="m3.3 18 4.5-4.3a2 2 0 0 1 2.8 0l2.9 2.7 1.7-1.6a2 2 0 0 1 2.8 0l3.1 3" />
    </OutlineIcon>
  );
}
