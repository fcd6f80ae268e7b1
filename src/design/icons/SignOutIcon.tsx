/*
 * A door frame open at the right, and an arrow that starts at the frame's edge and leaves through
 * the opening.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function SignOutIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.black900}>
      <Path d="M10 3.5H7a3 3 0 0 0-3 3v11a3 3 0 0 0 3 3h3" />
      <Path d="M10 12h10.5M16.5 8l4 4-4 4" />
    </OutlineIcon>
  );
}
