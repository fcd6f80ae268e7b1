/*
 * Draws an open eye: a closed almond-shaped outline between x 2.5 and 21.5, with a ring for the
 * iris at 12,12.
 */
import { Circle, Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function EyeIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100}>
      <Path d="M2.5 12c2-4.2 5.4-6.7 9.5-6.7s7.5 2.5 9.5 6.7c-2 4.2-5.4 6.7-9.5 6.7S4.5 16.2 2.5 12Z" />
      <Circle cx={12} cy={12} r={3} />
    </OutlineIcon>
  );
}
