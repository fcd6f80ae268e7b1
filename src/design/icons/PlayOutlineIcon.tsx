/*
 * An open play triangle in its own 13 by 16 box. Its left edge is at x = 1 and half the pen takes
 * 0.75, so 0.25 remains before the stroke would be clipped.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function PlayOutlineIcon(props: IconProps) {
  return (
    <OutlineIcon
      {...props}
      viewBox="0 0 13 16"
      defaultWidth={13}
      defaultHeight={16}
      defaultColor={palette.white100}
      strokeWidth={1.5}
    >
      <Path d="M11.5 7.1a1.05 1.05 0 0 1 0 1.8l-8.9 5.4A1.05 1.05 0 0 1 1 13.4V2.6a1.05 1.05 0 0 1 1.6-.9l8.9 5.4Z" />
    </OutlineIcon>
  );
}
