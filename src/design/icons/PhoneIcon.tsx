/*
 * Draws a telephone handset as a single closed contour. OutlineIcon strokes it without filling it,
 * so the 2 wide pen gives the icon all its weight; black900 is the fallback.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function PhoneIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.black900} strokeWidth={2}>
      <Path d="M8.5 3.5H5.6a2.1 2.1 0 0 0-2.1 2.3C4.2 13.9 10.1 19.8 18.2 20.5a2.1 2.1 0 0 0 2.3-2.1v-2.9a1.8 1.8 0 0 0-1.4-1.7l-2.7-.6a1.8 1.8 0 0 0-1.7.5l-1.1 1.1a12.6 12.6 0 0 1-4.4-4.4l1.1-1.1a1.8 1.8 0 0 0 .5-1.7l-.6-2.7a1.8 1.8 0 0 0-1.7-1.4Z" />
    </OutlineIcon>
  );
}
