/*
 * Draws a downward chevron. The `testID` follows the spread, so it replaces one given by the
 * caller.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function ChevronDown(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.black500} strokeWidth={2} testID="chevronDownIcon">
      <Path d="m6 9 6 6 6-6" />
    </OutlineIcon>
  );
}
