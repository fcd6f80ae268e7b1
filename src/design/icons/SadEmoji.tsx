/*
 * A face with a downturned mouth. The eyes are strokes of almost no length, which the pen's round
 * ends make into dots 2.4 across.
 */
import { Circle, Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function SadEmoji(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100}>
      <Circle cx={12} cy={12} r={9} />
      <Path d="M8.3 16.2a4.5 4.5 0 0 1 7.4 0" />
      <Path d="M9 9.7h.01M15 9.7h.01" strokeWidth={2.4} />
    </OutlineIcon>
  );
}
