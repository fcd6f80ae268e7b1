/*
 * Draws a slanted pencil with its point at 4,20; the short second stroke marks off the upper end.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function EditIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100}>
      <Path d="m4 20 1-4.4L16.1 4.5a2.4 2.4 0 0 1 3.4 3.4L8.4 19 4 20ZM13.9 6.7l3.4 3.4" />
    </OutlineIcon>
  );
}
