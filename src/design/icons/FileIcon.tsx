/*
 * Draws a sheet with its top right corner folded; the fold's line joins the two ends of the cut,
 * 13.5,3 and 19,8.5.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function FileIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100}>
      <Path d="M13.5 3H7.5A2.5 2.5 0 0 0 5 5.5v13A2.5 2.5 0 0 0 7.5 21h9a2.5 2.5 0 0 0 2.5-2.5V8.5L13.5 3ZM13.5 3v3.5a2 2 0 0 0 2 2H19" />
    </OutlineIcon>
  );
}
