/*
 * Draws a clock with a thin line of 1.5 and hands that reach further out than those of
 * `ClockIcon`.
 */
import { Circle, Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function ClockOutline(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100} strokeWidth={1.5}>
      <Circle cx={12} cy={12} r={9} />
      <Path d="M12 6.5V12l3.8 2.2" />
    </OutlineIcon>
  );
}
