/*
 * Draws a chevron with its tip at 11.25, halfway down a box of 30. The fixed `testID` after the
 * spread replaces a caller's own.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function ChevronLeft(props: IconProps) {
  return (
    <OutlineIcon
      {...props}
      viewBox="0 0 30 30"
      defaultWidth={30}
      defaultHeight={30}
      defaultColor={palette.black500}
      strokeWidth={2}
      testID="chevronLeftIcon"
    >
      <Path d="m18.25 8-7 7 7 7" />
    </OutlineIcon>
  );
}
