/*
 * Draws a capsule above three full-width lines, spaced 3.75 apart from 12.25 down to 19.75, in one
 * path with a 1.6 pen.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function PlayListIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100} strokeWidth={1.6}>
      <Path d="M5 3.5h14a2 2 0 0 1 0 4H5a2 2 0 0 1 0-4ZM3 12.25h18M3 16h18M3 19.75h18" />
    </OutlineIcon>
  );
}
