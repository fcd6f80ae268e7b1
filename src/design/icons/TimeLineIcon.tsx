/*
 * Two points on a vertical line, with three rows of text beside them. The line runs from 8 to 16,
 * from rim to rim, so the points stay open.
 */
import { Circle, Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function TimeLineIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100}>
      <Circle cx={5.5} cy={6} r={2} />
      <Circle cx={5.5} cy={18} r={2} />
      <Path d="M5.5 8v8M11 6h9M11 12h6M11 18h9" />
    </OutlineIcon>
  );
}
