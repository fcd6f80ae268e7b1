/*
 * Draws a small "i" in a ring. At the default size one unit is one point; the letter's line is 1.3
 * against the ring's 1.1.
 */
import { Circle, Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function InfoOutlineIcon(props: IconProps) {
  return (
    <OutlineIcon
      {...props}
      viewBox="0 0 14 14"
      defaultWidth={14}
      defaultHeight={14}
      defaultColor={palette.white100}
      strokeWidth={1.1}
    >
      <Circle cx={7} cy={7} r={5.9} />
      <Path d="M7 6.6v3.2M7 4.3h.01" strokeWidth={1.3} />
    </OutlineIcon>
  );
}
