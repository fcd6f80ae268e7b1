/*
 * Draws a magnifying glass. The view box is 25 wide, so the default width is set to match it and
 * the height is not.
 */
import { Circle, Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function ExploreIcon(props: IconProps) {
  return (
    <OutlineIcon
      {...props}
      viewBox="0 0 25 24"
      defaultWidth={25}
      defaultColor={palette.white100}
      strokeWidth={2}
    >
      <Circle cx={11.5} cy={11} r={7} />
      <Path d="m16.7 16.2 4.6 4.6" />
    </OutlineIcon>
  );
}
