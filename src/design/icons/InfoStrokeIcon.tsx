/*
 * Draws an "i" in a ring reaching 10 units from its centre: radius 9.25 plus half the line of 1.5.
 */
import { Circle, Path } from 'react-native-svg';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function InfoStrokeIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} strokeWidth={1.5}>
      <Circle cx={10} cy={10} r={9.25} />
      <Path d="M10 9.2v5" />
      <Path d="M10 6.1h.01" strokeWidth={1.9} />
    </OutlineIcon>
  );
}
