/*
 * Draws a person as a ring for the head over a half circle for the shoulders, left open at the
 * bottom.
 */
import { Circle, Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function NavProfileIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100}>
      <Path d="M4.25 20.6a7.75 7.75 0 0 1 15.5 0" />
      <Circle cx={12} cy={7} r={4} />
    </OutlineIcon>
  );
}
