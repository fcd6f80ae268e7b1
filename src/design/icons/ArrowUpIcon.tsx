/*
 * Draws an upward chevron; its ends stay one unit inside the box, which leaves room for half of
 * the stroke of 2.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function ArrowUpIcon(props: IconProps) {
  return (
    <OutlineIcon
      {...props}
      viewBox="0 0 14 8"
      defaultWidth={14}
      defaultHeight={8}
      defaultColor={palette.white100}
      strokeWidth={2}
    >
      <Path d="m1 7 6-6 6 6" />
    </OutlineIcon>
  );
}
