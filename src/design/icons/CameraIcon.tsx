import { Circle, Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

/** Grey with an orange lens, to stand on an empty photo in either theme. */
export function CameraIcon(props: IconProps) {
  return (
    <OutlineIcon
      {...props}
      defaultWidth={36}
      defaultHeight={36}
      defaultColor={palette.black400}
      strokeWidth={1.6}
    >
      <Path d="M3 9.5a3 3 0 0 1 3-3h1.2c.5 0 1-.3 1.3-.7l.7-1.1A1.5 1.5 0 0 1 10.5 4h3a1.5 1.5 0 0 1 1.3.7l.7 1.100c.3.4.8.7 1.3.7H18a3 3 0 0 1 3 3V17a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3V9.500Z" />
      <Circle cx={12} cy={13} r={3.4} stroke={props.color || palette.orange500} />
    </OutlineIcon>
  );
}
