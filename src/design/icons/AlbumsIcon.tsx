/*
 * Draws a stack of albums: a card 17 wide with a circle at its centre, and above it lines of 12
 * and 7.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function AlbumsIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100}>
      <Rect x={3.5} y={8.5} width={17} height={12.5} rx={3} />
      <Circle cx={12} cy={14.75} r={2.8} />
      <Path d="M6 5.4h12M8.5 2.5h7" />
    </OutlineIcon>
  );
}
