/*
 * Draws the four rounded corners of a frame, with each side left open between 8 and 16.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function ExpandableIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100} strokeWidth={2}>
      <Path d="M3 8V5a2 2 0 0 1 2-2h3M16 3h3a2 2 0 0 1 2 2v3M21 16v3a2 2 0 0 1-2 2h-3M8 21H5a2 2 0 0 1-2-2v-3" />
    </OutlineIcon>
  );
}
