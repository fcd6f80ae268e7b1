/*
 * Draws a written page with a pencil over its lower right corner, where the page's outline is left
 * open so that the two don't cross.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function DocumentPencilIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100}>
      <Path d="M10.5 20.5h-3a3 3 0 0 1-3-3v-11a3 3 0 0 1 3-3h8a3 3 0 0 1 3 3v3M8.3 8.2h6.4M8.3 12h3.4" />
      <Path d="m13.7 20.6.5-2.8 4.9-4.9a1.6 1.6 0 0 1 2.3 2.3l-4.9 4.9-2.8.5Z" />
    </OutlineIcon>
  );
}
