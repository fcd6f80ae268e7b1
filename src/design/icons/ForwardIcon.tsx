/*
 * Draws an arrow to the right whose tail bends down at the left, its head meeting the shaft at
 * 19.5,11.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function ForwardIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100}>
      <Path d="m14 5.5 5.5 5.5-5.5 5.5M19.5 11H11a6.5 6.5 0 0 0-6.5 6.5v1" />
    </OutlineIcon>
  );
}
