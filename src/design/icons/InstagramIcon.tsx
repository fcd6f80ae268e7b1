/*
 * Draws Instagram's camera in one colour. The dot is a stroke .01 long, widened to 2.6 so that it
 * outweighs the line of 2.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function InstagramIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100} strokeWidth={2}>
      <Rect x={2.5} y={2.5} width={19} height={19} rx={5.5} />
      <Circle cx={12} cy={12} r={4.4} />
      <Path d="M17.3 6.7h.01" strokeWidth={2.6} />
    </OutlineIcon>
  );
}
