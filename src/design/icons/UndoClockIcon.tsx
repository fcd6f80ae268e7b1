/*
 * A clock whose rim is open at the left and ends in an arrowhead. The hub's stroke is wider than
 * its radius, so it shows as a solid dot.
 */
import { Circle, Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function UndoClockIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100} strokeWidth={1.5}>
      <Path d="M4.8 6.6A9 9 0 1 1 3 12.5" />
      <Path d="M4.5 3v3.8h3.8" />
      <Path d="M12 7v5" />
      <Path d="M12 12h4" />
      <Circle cx={12} cy={12} r={0.5} />
    </OutlineIcon>
  );
}
