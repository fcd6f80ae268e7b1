/*
 * Draws the mirror image of `ArrowLeft` in a box 24 wide: its tip is at 19.5.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function ArrowRight(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100}>
      <Path d="M4 12h15.5M13.5 6l6 6-6 6" />
    </OutlineIcon>
  );
}
