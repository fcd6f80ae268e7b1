/*
 * Draws a waste bin with lid, handle and two ribs as one path, so a single colour and line width
 * cover every part.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function DeleteIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100}>
      <Path d="M4 6.5h16M9 6.3V5a1.5 1.5 0 0 1 1.5-1.5h3A1.5 1.5 0 0 1 15 5v1.3M6 6.5l.75 11.7a2.5 2.5 0 0 0 2.5 2.3h5.5a2.5 2.5 0 0 0 2.5-2.3L18 6.5M10 11v5M14 11v5" />
    </OutlineIcon>
  );
}
