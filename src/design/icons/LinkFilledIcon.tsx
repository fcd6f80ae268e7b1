/*
 * Draws a slanted chain link as two open halves and a bar between them. The halves are half-turns
 * of each other around 10.5,11, so a change to one needs its mirror.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function LinkFilledIcon(props: IconProps) {
  return (
    <OutlineIcon
      {...props}
      viewBox="0 0 21 22"
      defaultWidth={21}
      defaultHeight={22}
      defaultColor={palette.white100}
      strokeWidth={1.7}
    >
      <Path d="M9 5.2l1.9-1.9a4.6 4.6 0 0 1 6.5 6.5l-1.9 1.9M12 16.8l-1.9 1.9a4.6 4.6 0 0 1-6.5-6.5l1.9-1.9" />
      <Path d="m7.6 13.9 5.8-5.8" />
    </OutlineIcon>
  );
}
