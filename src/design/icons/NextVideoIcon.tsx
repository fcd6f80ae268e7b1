/*
 * Strokes a rounded triangle and the bar at its right as one path, at OutlineIcon's default pen
 * width of 1.8, white unless told otherwise.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function NextVideoIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100}>
      <Path d="M15 10.9a1.3 1.3 0 0 1 0 2.2l-8.5 5.3a1.3 1.3 0 0 1-2-1.1V6.7a1.3 1.3 0 0 1 2-1.1l8.5 5.3ZM19.5 5v14" />
    </OutlineIcon>
  );
}
