/*
 * Draws a feather as a closed vane, with a quill running out to the lower left and one short barb.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function FeatherIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100}>
      <Path d="M20.5 3.5C13 3 6.5 7 6.5 14v3.5H10c7 0 11-6.5 10.5-14ZM3.5 20.5 14.5 9.5M10.5 13.5H16" />
    </OutlineIcon>
  );
}
