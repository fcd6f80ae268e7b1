/*
 * A box left open at its top right, with an arrow leaving from the centre, 12 12, through the
 * opening. Falls back to black800.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function OpenLinkIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.black800}>
      <Path d="M10.5 4.5h-3a3 3 0 0 0-3 3v9a3 3 0 0 0 3 3h9a3 3 0 0 0 3-3v-3M14.5 4.5h5v5M19.5 4.5 12 12" />
    </OutlineIcon>
  );
}
