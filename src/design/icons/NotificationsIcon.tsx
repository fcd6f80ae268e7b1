/*
 * Draws a bell as a closed dome with a separate open arc under it. Change the pen width together
 * with NotificationsCloseIcon, or the pair stops matching.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function NotificationsIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.black900} strokeWidth={1.64957}>
      <Path d="M6 9.4a6 6 0 0 1 12 0c0 3 .8 4.8 1.8 6.1.6.8.1 1.9-.9 1.9H5.1c-1 0-1.5-1.1-.9-1.9C5.2 14.2 6 12.4 6 9.4Z" />
      <Path d="M9.9 20.4a2.4 2.4 0 0 0 4.2 0" />
    </OutlineIcon>
  );
}
