/*
 * A head and the arc of the shoulders, in outline. The box and the default size are both 22, so at
 * that size one drawing unit is one layout unit.
 */
import { Circle, Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function ProfileLineIcon(props: IconProps) {
  return (
    <OutlineIcon
      {...props}
      viewBox="0 0 22 22"
      defaultWidth={22}
      defaultHeight={22}
      defaultColor={palette.black400}
      strokeWidth={1.64957}
    >
      <Path d="M3.7 19.6a7.3 7.3 0 0 1 14.6 0" />
      <Circle cx={11} cy={6.6} r={3.9} />
    </OutlineIcon>
  );
}
