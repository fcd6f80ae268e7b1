/*
 * A plus inside a ring, each with its own colour. The ring sets its own stroke, and everything
 * else takes `iconColor`, which replaces any `color` the caller passes.
 */
import { Circle, Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function PlusIconInCircle({
  iconColor = palette.orange500,
  borderColor = palette.orange500,
  ...rest
}: IconProps) {
  return (
    <OutlineIcon
      {...rest}
      viewBox="0 0 50 50"
      defaultWidth={20}
      defaultHeight={20}
      color={iconColor}
      strokeWidth={3}
    >
      <Circle cx={25} cy={25} r={22} stroke={borderColor} />
      <Path d="M25 15v20M15 25h20" />
    </OutlineIcon>
  );
}
