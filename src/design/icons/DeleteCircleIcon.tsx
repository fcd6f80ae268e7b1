/*
 * Draws a circle with a slash. The slash ends on the ring: 9 × cos 45° is 6.36, and 12 − 6.36 is
 * 5.64.
 */
import { Circle, Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function DeleteCircleIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.black900}>
      <Circle cx={12} cy={12} r={9} />
      <Path d="m5.64 5.64 12.72 12.72" />
    </OutlineIcon>
  );
}
