/*
 * Draws a cross from two diagonals between 6 and 18, green unless the caller gives a colour.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function CloseCross(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.green100} strokeWidth={2}>
      <Path d="m6 6 12 12M18 6 6 18" />
    </OutlineIcon>
  );
}
