/*
 * A person with a minus sign at the left. The figure is centred on x = 14 rather than 12 to make
 * room for it.
 */
import { Circle, Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function UnfollowIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100}>
      <Circle cx={14} cy={7.4} r={3.8} />
      <Path d="M6.3 20.5a7.7 7.7 0 0 1 15.4 0" />
      <Path d="M2.5 8h5" />
    </OutlineIcon>
  );
}
