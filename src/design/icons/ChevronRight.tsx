/*
 * Draws the mirror image of `ChevronLeft`: its tip is at 18.75, which is 30 less 11.25. Its
 * `testID` also overrides the caller's.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function ChevronRight(props: IconProps) {
  return (
    <OutlineIcon
      {...props}
      viewBox="0 0 30 30"
      defaultWidth={30}
      defaultHeight={30}
      defaultColor={palette.black500}
      strokeWidth={2}
      testID="chevronRightIcon"
    >
      <Path d="m11.75 8 7 7-7 7" />
    </OutlineIcon>
  );
}
