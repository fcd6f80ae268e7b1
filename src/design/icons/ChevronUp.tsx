/*
 * Draws `ChevronDown` upside down: the tip is at y 9 instead of 15. Its `testID` is fixed too.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function ChevronUp(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.black500} strokeWidth={2} testID="chevronUpIcon">
      <Path d="m6 15 6-6 6 6" />
    </OutlineIcon>
  );
}
