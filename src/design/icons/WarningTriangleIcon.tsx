/*
 * A filled triangle with an exclamation mark, 16 by 16 by default. `color` changes the triangle's
 * fill and outline; the mark sets its own stroke and stays black900.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function WarningTriangleIcon(props: IconProps) {
  return (
    <OutlineIcon
      {...props}
      defaultWidth={16}
      defaultHeight={16}
      defaultColor={palette.yellow100}
      strokeWidth={1.5}
    >
      <Path d="M12 3.5 21.8 20.5H2.2L12 3.5Z" fill={props.color || palette.yellow100} />
      <Path d="M12 9.5v5M12 17.7h.01" stroke={palette.black900} strokeWidth={2} />
    </OutlineIcon>
  );
}
