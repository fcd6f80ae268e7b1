/*
 * Draws a ringed tick. The ring just fits the box: 6 + 5.5 + half the stroke of 1 makes 12.
 */
import { Circle, Path } from 'react-native-svg';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function CheckOutlineIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} viewBox="0 0 12 12" defaultWidth={12} defaultHeight={12} strokeWidth={1}>
      <Circle cx={6} cy={6} r={5.5} />
      <Path d="m3.7 6.2 1.6 1.6 3-3.5" strokeWidth={1.2} />
    </OutlineIcon>
  );
}
