/*
 * Draws an arrow whose shaft and head meet at the tip, at x 4.5.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function ArrowLeft(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100}>
      <Path d="M20 12H4.5M10.5 6l-6 6 6 6" />
    </OutlineIcon>
  );
}
