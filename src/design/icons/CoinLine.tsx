/*
 * Draws a single coin seen at a slant. The rim starts and ends at x 9 and 23, the ellipse's own
 * ends (16 ± 7), so the two must move together.
 */
import { Ellipse, Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function CoinLine(props: IconProps) {
  return (
    <OutlineIcon
      {...props}
      viewBox="0 0 32 31"
      defaultWidth={32}
      defaultHeight={31}
      defaultColor={palette.white100}
      strokeWidth={1.5}
    >
      <Ellipse cx={16} cy={13.65} rx={7} ry={3.4} />
      <Path d="M9 13.65v2.6c0 1.9 3.1 3.4 7 3.4s7-1.5 7-3.4v-2.6" />
    </OutlineIcon>
  );
}
