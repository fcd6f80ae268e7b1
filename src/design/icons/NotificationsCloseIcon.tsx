/*
 * A bell crossed out from corner to corner. Its outline is broken where the slash passes, and the
 * pen is as wide as in NotificationsIcon, so the two match.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function NotificationsCloseIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.black900} strokeWidth={1.64957}>
      <Path d="M8 4.9a6 6 0 0 1 10 4.5c0 2.3.5 3.9 1.1 5.1M15.6 17.4H5.1c-1 0-1.5-1.1-.9-1.9C5.2 14.2 6 12.4 6 9.4c0-.5.1-1 .2-1.5M9.9 20.4a2.4 2.4 0 0 0 4.2 0M3.5 3.5l17 17" />
    </OutlineIcon>
  );
}
