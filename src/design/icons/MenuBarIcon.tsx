/*
 * Draws three left-aligned bars, 30, 20 and 10 long. The 50-unit box shrinks to 16, so the line of
 * 4 shows as 1.28.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function MenuBarIcon(props: IconProps) {
  return (
    <OutlineIcon
      {...props}
      viewBox="0 0 50 50"
      defaultWidth={16}
      defaultHeight={16}
      defaultColor={palette.white100}
      strokeWidth={4}
    >
      <Path d="M10 15h30" />
      <Path d="M10 25h20" />
      <Path d="M10 35h10" />
    </OutlineIcon>
  );
}
